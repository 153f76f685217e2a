import { useSystemwidePromotionQuery } from '@/generated/sanity-graphql';
import { RunningExperiments, useExperiments } from '@/state/experiments';
import { useIsLoyaltyEnabled } from '@/state/loyalty/use-is-loyalty-enabled';
import { useLoyaltyUser } from '@/state/loyalty/use-loyalty-user';
import { isPicker } from '@/state/menu/menu-utils';

import {
  buildEntitiesWithBadgeMap,
  canEveryFirstAspectLeadToBadge,
  getShouldShowMenuObjectBadge,
  type BadgeMenuObject,
} from './badge-map';

export const useAcceleratorBadgesOnMenuExperiment = (skipExposureLogging = false): boolean =>
  useExperiments().variant(RunningExperiments.AcceleratorBadgesOnMenu, 'treatment', {
    skipExposureLogging,
  });

interface Options {
  menuData: readonly BadgeMenuObject[];
  skipExposureLogging?: boolean;
  /** Without it everything counts as sold. */
  getPricingAndAvailability?: (menuObjectId: string) => { isAvailable: boolean };
  isFirstPickerAspect?: boolean;
}

/** What earns the guest more points just now, by the promotion that suits them best. */
export function useAcceleratorBadgesOnMenu({
  menuData,
  skipExposureLogging = false,
  getPricingAndAvailability,
  isFirstPickerAspect = false,
}: Options) {
  const experimentEnabled = useAcceleratorBadgesOnMenuExperiment(skipExposureLogging);
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  const promotionId = useLoyaltyUser().loyaltyUser?.bestPromotion?.sanityId ?? '';
  const skip = !isLoyaltyEnabled || !promotionId || !experimentEnabled;
  const { data } = useSystemwidePromotionQuery({
    variables: { id: promotionId },
    fetchPolicy: 'cache-and-network',
    skip,
  });
  const promotion = skip ? undefined : data?.SystemwidePromotion;
  const rules = promotion?.systemwidePromotion ?? [];
  const cartRule = rules.flatMap((rule) => ('cartRequirement' in rule ? rule : []))[0];
  const asksForPayment = rules.some((rule) => rule.__typename === 'PaymentMethod');

  const requiredIds = (asksForPayment ? [] : (cartRule?.cartRequirement ?? [])).flatMap(
    ({ item }) => item?._id ?? [],
  );
  const cartRequirement = new Set(
    requiredIds.filter((id) => getPricingAndAvailability?.(id).isAvailable ?? true),
  );
  const badges = buildEntitiesWithBadgeMap(menuData, cartRequirement);
  const pointsMultiplier = promotion?.pointsMultiplier ?? 0;
  const bonusPoints = promotion?.bonusPoints ?? 0;

  const [menuObject] = menuData;
  const canLeadToBadge =
    menuObject !== undefined &&
    isFirstPickerAspect &&
    isPicker(menuObject) &&
    canEveryFirstAspectLeadToBadge(menuObject, badges);
  return {
    experimentEnabled,
    /** The promotion's terms are there. */
    isKnown: promotion !== undefined,
    promotionId,
    pointsMultiplier,
    bonusPoints,
    /** Ids of the products that the promotion asks for. */
    cartRequirement,
    /** Ids of all that is to carry a badge. */
    badges,
    /** Whatever is ordered earns more. */
    shouldShowFullMenuBadge:
      Boolean(pointsMultiplier || bonusPoints) &&
      (!cartRule || cartRule.cartRequirement?.length === 0),
    /** For the first of `menuData`. */
    shouldShowMenuObjectBadge:
      menuObject !== undefined &&
      (canLeadToBadge || getShouldShowMenuObjectBadge(menuObject, cartRequirement)),
  };
}
