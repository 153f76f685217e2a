import { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import type { IncentiveFormatters } from '@/state/loyalty/day-parts';
import { getEvaluationResultMessage } from '@/state/loyalty/evaluation/feedback/message';
import type { IncentiveEvaluationResult } from '@/state/loyalty/incentives';
import { pushUnavailableOffersToBottom } from '@/state/loyalty/offers/list/push-unavailable-to-bottom';
import { buildAppSystemwideOffer } from '@/state/loyalty/offers/merge';
import type {
  AppSystemwideOffer,
  EngineOffer,
  SystemwideOffersFragment,
} from '@/state/loyalty/offers/types';

interface Group {
  contentOffers: readonly SystemwideOffersFragment[];
  engineOffers: readonly EngineOffer[];
  /** Ids at the loyalty engine of what is on the order: it shows there. */
  appliedIds: ReadonlySet<string>;
  /** Why the chosen restaurant doesn't have an offer now. */
  getUnavailableMessage: (offer: SystemwideOffersFragment) => string | undefined;
  cartEntries: readonly { _id: string; name: string }[];
  formatters: IncentiveFormatters;
}

const describe = (
  evaluationResult: IncentiveEvaluationResult,
  { cartEntries, formatters }: Group,
): string =>
  getEvaluationResultMessage({
    evaluationResult,
    formatters,
    incentiveType: LoyaltyPromotionType.OFFER,
    cartEntries,
  });

/** The offers of a group for this guest; what can't be had now stands last and says why. */
export function evaluateGroup(group: Group): AppSystemwideOffer[] {
  const byEngineId = new Map(group.contentOffers.map((offer) => [offer.loyaltyEngineId, offer]));
  return group.engineOffers
    .flatMap((engineOffer) => {
      const content = byEngineId.get(engineOffer.id);
      if (!content || group.appliedIds.has(engineOffer.id)) return [];
      const [error] = engineOffer.errors ?? [];
      const inlineAlertMessage = error
        ? describe(error, group)
        : group.getUnavailableMessage(content);
      return { ...buildAppSystemwideOffer(content, engineOffer), inlineAlertMessage };
    })
    .sort(pushUnavailableOffersToBottom);
}
