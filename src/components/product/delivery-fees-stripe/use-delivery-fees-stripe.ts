import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import type { DeliveryFeeTier } from '@/state/launchdarkly/flag-value';
import { DeliveryFeesStripeVariations } from '@/state/launchdarkly/flag-variations';
import { platform } from '@/utils/environment';

/** Amounts in cents. */
export interface DeliveryFeeRecord extends DeliveryFeeTier {
  /** For restaurants that are far away. */
  geographicalFee?: number;
}

interface DeliveryFeesStripeData {
  /** What has to be in the cart at least. */
  minimum: number;
  /** From which subtotal on a small order costs nothing extra. */
  smallCartFeeThreshold: number;
  /** What the dialog explains. */
  current?: DeliveryFeeRecord;
  tiers: { tier: number; fees: number }[];
}

const sumFees = ({ fee, discount, smallCartFee, geographicalFee = 0 }: DeliveryFeeRecord): number =>
  Math.max(0, fee + smallCartFee + geographicalFee - discount);

/** What a delivery costs by the order's subtotal; nothing while the stripe is off. */
export function useDeliveryFeesStripe(): DeliveryFeesStripeData | undefined {
  const form = useFlag(LaunchDarklyFlag.DELIVERY_FEES_STRIPE);
  const table = useFlag(LaunchDarklyFlag.TIERED_DELIVERY_FEES);
  const minimum = Number(useFlag(LaunchDarklyFlag.OVERRIDE_CHECKOUT_DELIVERY_MINIMUM));
  if (!form || form === DeliveryFeesStripeVariations.DISABLED) return undefined;

  const tiers = Object.entries(table ?? {})
    .flatMap(([threshold, channels]) => {
      const fees: DeliveryFeeRecord | undefined = channels[platform()];
      return fees ? { threshold: Number(threshold), fees } : [];
    })
    .toSorted((one, other) => one.threshold - other.threshold);
  const isTitleOnly = form === DeliveryFeesStripeVariations.ENABLED_WITH_TITLE_ONLY;
  return {
    minimum,
    smallCartFeeThreshold: tiers.find(({ fees }) => fees.smallCartFee === 0)?.threshold ?? 0,
    current: isTitleOnly ? tiers[0]?.fees : undefined,
    tiers: isTitleOnly
      ? []
      : tiers.map(({ threshold, fees }, at) => ({
          tier: tiers[at + 1]?.threshold ?? threshold,
          fees: sumFees(fees),
        })),
  };
}
