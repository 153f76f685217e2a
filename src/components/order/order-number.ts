import { PosVendor } from '@/generated/graphql-gateway/enums';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

export interface NumberedOrder {
  orderNumberFormatted?: string | null;
  cart: { ticketNumber?: string | null; posVendor?: string | null };
}

/** Tills whose ticket numbers mean nothing at the counter. */
const WITHOUT_TICKETS: readonly (string | null | undefined)[] = [PosVendor.NCR, PosVendor.QDI];

/** The number by which the counter knows an order. */
export function getOrderNumber(
  { orderNumberFormatted, cart }: NumberedOrder,
  isFormattedNumberUsed: boolean,
): string | null {
  const ticketNumber = WITHOUT_TICKETS.includes(cart.posVendor) ? null : cart.ticketNumber || null;
  return (isFormattedNumberUsed && orderNumberFormatted) || ticketNumber;
}

export function useOrderNumber(order: NumberedOrder | null | undefined): string | null {
  const isFormattedNumberUsed = useFlag(LaunchDarklyFlag.ENABLE_ORDER_NUMBER_GENERATION);
  return order ? getOrderNumber(order, isFormattedNumberUsed) : null;
}
