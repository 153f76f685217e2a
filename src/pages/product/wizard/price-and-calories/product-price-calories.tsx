import { useEffect } from 'react';

import { HStack } from '@/ruv/components/box';
import { Span, Text } from '@/ruv/components/text';
import { useFormatCalories } from '@/state/menu/calories/format-calories';
import type { MenuEntryDto } from '@/state/menu/unified/menu-entry';
import { emitEvent, EventName } from '@/utils/performance/event-bus';

import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { useProductTotalPrice } from '../use-total-price';

import { OverSodiumLimitWarning } from './over-sodium-limit-warning';

/** Those of the product as it comes. */
export function useProductCalories({ nutrition }: MenuEntryDto): string {
  const formatCalories = useFormatCalories();
  return formatCalories(nutrition?.calories?.def ?? 0);
}

interface Props {
  /** Small text, and no word of salt. */
  small?: boolean;
  /** The price comes on top of something. */
  showPlusSign?: boolean;
}

/** What the product costs as it is put together, the same as on the button, and its calories. */
export function ProductPriceCalories({ small = false, showPlusSign = false }: Props) {
  const { selectedProduct, slotsSelections, productQuantity } = useProductWizardContext();
  const { cartIdEditing, rewardBenefitId } = useProductWizardFlow();
  const { formattedTotalPrice } = useProductTotalPrice(
    selectedProduct,
    slotsSelections,
    productQuantity,
    cartIdEditing,
    rewardBenefitId,
  );
  const calories = useProductCalories(selectedProduct);
  useEffect(() => emitEvent(EventName.MENU_ITEM_CALORIES_LOADED), [calories]);

  return (
    <HStack
      accessible
      accessibilityLabel={`${formattedTotalPrice} ${calories}`}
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
          {formattedTotalPrice}
        </Span>
        {' | '}
        <Span testID="product-total-calories">{calories}</Span>
      </Text>
      {small ? null : <OverSodiumLimitWarning />}
    </HStack>
  );
}
