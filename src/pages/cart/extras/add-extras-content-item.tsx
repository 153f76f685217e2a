import { useWindowDimensions } from 'react-native';

import { ProductListItem } from '@/components/cart/product-list-item/product-list-item';
import { NumberInput } from '@/components/common/number-input';
import { Box } from '@/ruv/components/box';
import { Checkbox } from '@/ruv/components/checkbox';
import type { IconButtonProps } from '@/ruv/components/icon-button';
import { useFormatMessage } from '@/state/intl/format-message';
import { useFormatCalories } from '@/state/menu/calories/format-calories';
import { getItemCalories } from '@/state/menu/menu-utils';
import { useMenuPricingContext } from '@/state/menu/pricing/context';
import { HapticsImpactStyle } from '@/utils/haptics';

import type { AddOnItem } from './add-ons';

/** On a narrow phone the names need the room; what can be touched stays as large. */
const NARROW: IconButtonProps = { width: '36px', height: '36px', hitSlop: 6 };

const getStepperStyle =
  (isNarrow: boolean) =>
  ({ disabled }: { disabled: boolean }): IconButtonProps => {
    const color = disabled ? 'token.icon-disabled' : 'token.icon-default';
    const size = isNarrow ? NARROW : undefined;
    return { borderRadius: 'full', borderColor: color, _icon: { color }, ...size };
  };

interface Props {
  item: AddOnItem;
  quantity: number;
  max: number;
  /** Without it the guest takes one or none. */
  isCounted: boolean;
  onChange: (quantity: number) => void;
}

/** One extra: what it is, and how many of it. */
export function AddExtrasContentItem({ item, quantity, max, isCounted, onChange }: Props) {
  const formatMessage = useFormatMessage();
  const formatCalories = useFormatCalories();
  const { pricingFunction } = useMenuPricingContext();
  const isNarrow = useWindowDimensions().width < 400;
  const name = item.name?.locale ?? '';
  const isChosen = quantity > 0;
  const product = {
    name,
    calories: formatCalories(getItemCalories(item)),
    image: item.image ? JSON.stringify(item.image) : undefined,
    price: pricingFunction({ item }),
  };

  if (isCounted) {
    const named = { productName: name, productQuantity: quantity };
    const stepper = (
      <NumberInput
        hideNumberInput
        testID="extra-content-item-number-input"
        value={quantity}
        displayedValue={quantity}
        max={max}
        ariaLabel={formatMessage({ id: 'quantityAriaLabel' }, named)}
        decrementAriaLabel={formatMessage({ id: 'decrementAriaLabel' }, named)}
        incrementAriaLabel={formatMessage({ id: 'incrementAriaLabel' }, named)}
        incrementorStyleProps={getStepperStyle(isNarrow)}
        displayValueStyleProps={() => ({ bg: 'transparent' })}
        hapticFeedbackStyle={HapticsImpactStyle.Light}
        onChange={onChange}
      />
    );
    return <ProductListItem productProps={product} controls={stepper} />;
  }
  return (
    <ProductListItem
      isClickable
      accessibilityRole="checkbox"
      accessibilityChecked={isChosen}
      accessibilityLabel={name}
      productProps={product}
      controls={
        <Box testID="extra-content-item-checkbox">
          <Checkbox isMark value={name} isChecked={isChosen} />
        </Box>
      }
      onProductClick={() => onChange(isChosen ? 0 : 1)}
    />
  );
}
