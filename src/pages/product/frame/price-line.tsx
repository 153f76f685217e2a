import { useEffect, type ReactNode } from 'react';

import { HStack } from '@/ruv/components/box';
import { Span, Text } from '@/ruv/components/text';
import { emitEvent, EventName } from '@/utils/performance/event-bus';

interface Props {
  /** Both ready to be read; each may be missing. */
  price: string;
  calories: string;
  /** The price as screen readers say it. */
  priceLabel?: string;
  /** Small text, for what isn't the page's own product. */
  small?: boolean;
  /** The price comes on top of something. */
  showPlusSign?: boolean;
  /** At the end, such as a warning. */
  icon?: ReactNode;
}

/** What the product costs, and its calories. */
export function PriceLine({
  price,
  calories,
  priceLabel = price,
  small,
  showPlusSign,
  icon,
}: Props) {
  useEffect(() => {
    if (calories) emitEvent(EventName.MENU_ITEM_CALORIES_LOADED);
  }, [calories]);
  return (
    <HStack
      accessible
      accessibilityLabel={`${priceLabel} ${calories}`.trim()}
      width="full"
      alignItems="center"
      justifyContent="center"
      gap="$2"
    >
      <Text
        variant={small ? 'copyTwo' : 'copyOne'}
        size={small ? undefined : 'lg'}
        numberOfLines={1}
        adjustsFontSizeToFit
      >
        {showPlusSign ? <Span bold>+</Span> : null}
        <Span bold testID="product-total-price">
          {price}
        </Span>
        {price && calories ? ' | ' : null}
        <Span testID="product-total-calories">{calories}</Span>
      </Text>
      {icon}
    </HStack>
  );
}
