import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

interface TimedOrder {
  updatedAt?: string | null;
  /** Seconds until the kitchen begins. */
  fireOrderIn?: number | null;
}

/** The kitchen begins ahead of the time that the guest has chosen. */
export function getPickupDate(
  { updatedAt, fireOrderIn }: TimedOrder,
  secondsAhead: number,
  now = new Date(),
): Date {
  if (!updatedAt) return now;
  const delay = fireOrderIn ? fireOrderIn + secondsAhead : 0;
  return new Date(Date.parse(updatedAt) + delay * 1000);
}

export function usePickupTime(order: TimedOrder): { pickupDate: Date } {
  const secondsAhead = Number(useFlag(LaunchDarklyFlag.FIRE_ORDER_AHEAD)) || 0;
  return { pickupDate: getPickupDate(order, secondsAhead) };
}
