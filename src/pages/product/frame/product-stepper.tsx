import { NumberInput } from '@/components/common/number-input';
import type { BoxProps } from '@/ruv/components/box';
import type { IconButtonProps } from '@/ruv/components/icon-button';
import { logButtonClick } from '@/state/amplitude/clicks';
import {
  ClickEventComponentNames,
  CustomEventNames,
  EventTypes,
} from '@/state/amplitude/event-names';
import { logTOVAREvent } from '@/state/amplitude/log-event';
import { MIN_CART_QUANTITY } from '@/state/cart/limits';
import { useFormatMessage } from '@/state/intl/format-message';
import { HapticsImpactStyle } from '@/utils/haptics';

const incrementorStyleProps = ({ disabled }: { disabled: boolean }): IconButtonProps => {
  const color = disabled ? 'token.icon-disabled' : 'token.icon-default';
  return { variant: 'outline', borderRadius: 'full', borderColor: color, _icon: { color } };
};
const displayValueStyleProps = (): BoxProps => ({ bg: 'transparent', _text: { fontSize: 'lg' } });

function logQuantity(before: number, totalQuantity: number): void {
  logButtonClick(
    { attributes: { component: ClickEventComponentNames.BUTTON, name: 'Product Incrementor' } },
    { logDuplicateClickEvent: true },
  );
  const increaseOrDecrease = totalQuantity > before ? 'increase' : 'decrease';
  logTOVAREvent(
    {
      name: CustomEventNames.ITEM_QUANTITY_MODIFIED,
      type: EventTypes.Other,
      attributes: { increaseOrDecrease, totalQuantity },
    },
    { skipLoggingToBraze: true },
  );
}

interface Props {
  quantity: number;
  max: number;
  productName: string;
  onChange: (quantity: number) => void;
}

/** How many of the product go into the cart. */
export function ProductStepper({ quantity, max, productName, onChange }: Props) {
  const formatMessage = useFormatMessage();
  const named = { productName, productQuantity: quantity };
  return (
    <NumberInput
      hideNumberInput
      value={quantity}
      displayedValue={quantity}
      min={MIN_CART_QUANTITY}
      max={max}
      hapticFeedbackStyle={HapticsImpactStyle.Light}
      incrementorStyleProps={incrementorStyleProps}
      displayValueStyleProps={displayValueStyleProps}
      decrementAriaLabel={formatMessage({ id: 'decrementAriaLabel' }, named)}
      incrementAriaLabel={formatMessage({ id: 'incrementAriaLabel' }, named)}
      ariaLabel={formatMessage({ id: 'quantityAriaLabel' }, named)}
      onChange={(next) => {
        logQuantity(quantity, next);
        onChange(next);
      }}
    />
  );
}
