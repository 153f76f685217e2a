import { TipAmounts } from '@/state/order/tips';

/** Nobody tips more than the food costs, nor more than the largest sum; both in cents. */
export const checkIfValidTip = ({
  tipAmount,
  subTotalCents,
}: {
  tipAmount: number | null | undefined;
  subTotalCents: number | null | undefined;
}): boolean =>
  typeof tipAmount === 'number' &&
  typeof subTotalCents === 'number' &&
  tipAmount <= Math.min(subTotalCents, TipAmounts.MAX_AMOUNT);
