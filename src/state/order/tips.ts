import { useState } from 'react';

import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { dollarsToCents } from '@/utils/dollars-to-cents';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** What a guest may give the courier. */
export const TipAmounts = {
  /** Shares of the order, in percent. */
  PERCENT_AMOUNTS: [15, 18, 20],
  /** Whole dollars. */
  DOLLAR_AMOUNTS: [2, 3, 4],
  PERCENT_DEFAULT: 18,
  DOLLAR_DEFAULT: 3,
  /** Cents above which shares are offered by default; the flag for it decides. */
  STYLE_THRESHOLD: 1500,
  /** Cents. */
  MAX_AMOUNT: 5000,
} as const;

/** Both presets are held side by side: which one counts depends on how large the order is. */
export interface TipSelection {
  percentAmount: number;
  dollarAmount: number;
  /** Dollars that the guest has typed; absent while the field is empty. */
  otherAmount?: number;
  isOtherSelected: boolean;
}

export const defaultTipSelection: TipSelection = {
  percentAmount: TipAmounts.PERCENT_DEFAULT,
  dollarAmount: TipAmounts.DOLLAR_DEFAULT,
  otherAmount: 0,
  isOtherSelected: false,
};

export interface TipRequest {
  /** Both in cents; together they are what a share is of. */
  subTotalCents: number;
  otherDiscountAmount: number;
  /** A choice that was made just now, and isn't in the selection yet. */
  newTipOption?: 'percent' | 'dollar';
  newTipAmount?: number;
}

/** A share of an amount in cents, or an amount in dollars. */
export const computeTipAmountCents = (amount: number, percent?: number): number =>
  percent ? Math.round((percent * amount) / 100) : dollarsToCents(amount);

/** A fixed tip is much for a very small order, and little for a large one. */
export const isTipShownAsPercentage = (baseCents: number, thresholdCents: number): boolean =>
  thresholdCents <= 0 ||
  baseCents > thresholdCents ||
  baseCents < dollarsToCents(TipAmounts.DOLLAR_DEFAULT);

/** The tip in cents that the guest's choice comes to. */
export function getTipCents(
  { subTotalCents, otherDiscountAmount, newTipOption, newTipAmount }: TipRequest,
  { isOtherSelected, otherAmount = 0, percentAmount, dollarAmount }: TipSelection,
  showsPercentage: boolean,
): number {
  const base = subTotalCents + otherDiscountAmount;
  if (newTipOption === 'dollar' && newTipAmount !== undefined) {
    return computeTipAmountCents(newTipAmount);
  }
  if (newTipOption === 'percent' && newTipAmount) return computeTipAmountCents(base, newTipAmount);
  if (isOtherSelected) return computeTipAmountCents(otherAmount);
  return showsPercentage
    ? computeTipAmountCents(base, percentAmount)
    : computeTipAmountCents(dollarAmount);
}

/** Tells for an amount in cents whether shares are offered, or dollars. */
export function useShouldShowTipPercentage(): (baseCents: number) => boolean {
  const threshold = Number(useFlag(LaunchDarklyFlag.TIP_PERCENT_THRESHOLD_CENTS)) || 0;
  return useStableCallback((baseCents) => isTipShownAsPercentage(baseCents, threshold));
}

/** The older checkout's tip, which follows each new price. */
export function useCartTip() {
  const [tipAmount, setTipAmount] = useState(0);
  const [tipSelection, setTipSelection] = useState(defaultTipSelection);
  const shouldShowTipPercentage = useShouldShowTipPercentage();
  const updateTipAmount = useStableCallback((request: TipRequest): void => {
    const base = request.subTotalCents + request.otherDiscountAmount;
    setTipAmount(getTipCents(request, tipSelection, shouldShowTipPercentage(base)));
  });
  return {
    tipAmount,
    setTipAmount,
    tipSelection,
    setTipSelection,
    updateTipAmount,
    shouldShowTipPercentage,
  };
}
