import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

interface Tier {
  /** All but the percentage in cents. */
  fee: number;
  discount: number;
  smallCartFee: number;
  serviceFeePercent: number;
}

/** By the subtotal in cents from which a tier holds, then by the platform that it is for. */
export type TieredDeliveryFees = Readonly<
  Record<string, Readonly<Partial<Record<string, Partial<Tier>>>>>
>;

export interface ActiveTier {
  /** From which subtotal on the way costs nothing; 0 when it always costs something. */
  freeDeliveryThreshold: number;
  /** From which subtotal on a cart isn't small; 0 when none is. */
  smallCartFeeThreshold: number;
  tier: Tier;
}

const NO_TIER: Tier = { fee: 0, discount: 0, smallCartFee: 0, serviceFeePercent: 0 };
const NO_ACTIVE_TIER: ActiveTier = {
  freeDeliveryThreshold: 0,
  smallCartFeeThreshold: 0,
  tier: NO_TIER,
};

export function findActiveTier(
  fees: TieredDeliveryFees | null | undefined,
  { platform, subTotalCents }: { platform: string; subTotalCents: number },
): ActiveTier {
  const starts = Object.keys(fees ?? {})
    .map(Number)
    .toSorted((a, b) => a - b);
  const tierAt = (start: number) => fees?.[start]?.[platform];
  const active = starts.findLast(
    (start) => start <= subTotalCents && Boolean(tierAt(start) ?? fees?.[start]?.web),
  );
  const tier = tierAt(active ?? 0);
  if (!tier) return NO_ACTIVE_TIER;
  return {
    freeDeliveryThreshold:
      starts.find((start) => {
        const { fee, discount = 0 } = tierAt(start) ?? {};
        return fee !== undefined && fee === discount;
      }) ?? 0,
    smallCartFeeThreshold: starts.find((start) => start > 0 && !tierAt(start)?.smallCartFee) ?? 0,
    tier: { ...NO_TIER, ...tier },
  };
}

/** What a delivery costs at a subtotal, and what it would take to make it cost less. */
export function useActiveTieredDeliveryFees(query: {
  platform: string;
  subTotalCents: number;
}): ActiveTier {
  const fees = useFlag(LaunchDarklyFlag.TIERED_DELIVERY_FEES) as TieredDeliveryFees | undefined;
  return findActiveTier(fees, query);
}
