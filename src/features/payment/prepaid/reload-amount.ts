import { useState } from 'react';

import type { OrderFragment } from '@/generated/graphql-gateway';
import type { User } from '@/state/auth';
import { getBalance, type PaymentAccount } from '@/state/payment/payment-kinds';
import { getSumDue } from '@/state/payment/sum-due';

/** Gift cards are loaded in these steps, in cents. */
const RELOAD_STEP = 500;

interface Sums {
  /** What has to be paid, in cents as all of these. */
  totalCents: number;
  currentPrepaidBalance: number;
  defaultReloadAmt: number;
}

/** By how much the gift card has to be loaded before it can pay. */
export function calculateReloadAmount({
  totalCents,
  currentPrepaidBalance,
  defaultReloadAmt,
}: Sums): number {
  const shortfall = totalCents - currentPrepaidBalance;
  if (shortfall <= 0) return 0;
  if (currentPrepaidBalance !== 0 && shortfall <= defaultReloadAmt) return defaultReloadAmt;
  return Math.ceil(shortfall / RELOAD_STEP) * RELOAD_STEP;
}

/** The same for the order in progress. While it is being priced, the last amount stands. */
export function useRewards({
  user,
  prepaidCard,
  serverOrder,
  tipAmount,
}: {
  user: User | null;
  prepaidCard: PaymentAccount | null;
  serverOrder: OrderFragment | null | undefined;
  /** In cents. */
  tipAmount?: number;
}): { reloadAmount: number } {
  const [lastAmount, setLastAmount] = useState(0);
  const reloadAmount =
    serverOrder?.cart && user
      ? calculateReloadAmount({
          totalCents: getSumDue(serverOrder, tipAmount),
          currentPrepaidBalance: getBalance(prepaidCard),
          defaultReloadAmt: user.details?.defaultReloadAmt ?? RELOAD_STEP,
        })
      : lastAmount;
  if (reloadAmount !== lastAmount) setLastAmount(reloadAmount);
  return { reloadAmount };
}
