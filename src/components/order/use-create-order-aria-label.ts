import { getMeals } from '@/state/cart/cart-entry';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { getOrderNumber, type NumberedOrder } from './order-number';

interface Labelled {
  buttonType: 'add' | 'view' | 'reorder';
  name?: string;
  modifiers?: readonly string[];
  order?:
    | (NumberedOrder & {
        cart: { cartEntries?: readonly (GatewayLine | null)[] | null };
      })
    | null;
}

/** Tells the buttons of several orders apart for those who only hear them. */
export function useCreateOrderAriaLabel() {
  const formatMessage = useFormatMessage();
  const isFormattedNumberUsed = useFlag(LaunchDarklyFlag.ENABLE_ORDER_NUMBER_GENERATION);

  return ({ buttonType, name = '', modifiers = [], order }: Labelled): string | undefined => {
    if (buttonType === 'add') {
      return modifiers.length > 0
        ? formatMessage(
            { id: 'addItemToCartWithModifiers' },
            { name, modifiers: modifiers.join(' ') },
          )
        : formatMessage({ id: 'addItemToCart' }, { name });
    }
    if (!order) return undefined;
    const ticketNumber = getOrderNumber(order, isFormattedNumberUsed);
    if (order.cart.ticketNumber && ticketNumber) {
      return formatMessage(
        { id: buttonType === 'view' ? 'viewDetailsWithOrderNumber' : 'reorderWithOrderNumber' },
        { ticketNumber },
      );
    }
    return formatMessage(
      { id: buttonType === 'view' ? 'viewOrderWithDescription' : 'reorderWithOrderDescription' },
      {
        orderDesc: getMeals(order.cart.cartEntries)
          .map(({ name }) => name ?? '')
          .join(' '),
      },
    );
  };
}
