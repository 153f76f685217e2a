import { format } from 'date-fns/format';

import { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import type { Cooldown } from '@/state/loyalty/cooldowns';
import { getIncentiveDayParts, type IncentiveFormatters } from '@/state/loyalty/day-parts';
import { getEvaluationResultMessage } from '@/state/loyalty/evaluation/feedback/message';
import {
  IncentiveEvaluationErrorCodes,
  type IncentiveEvaluationResult,
  type IncentiveFeedbackMap,
} from '@/state/loyalty/incentives';
import type { RewardContent } from '@/state/loyalty/offers/types';
import type { SanityRewardsMap } from '@/state/loyalty/rewards/join-rewards';
import type { RewardCategory } from '@/state/loyalty/rewards/use-reward-categories';
import type { DayPartDefinition } from '@/state/menu/day-parts';

const { NOT_AVAILABLE_IN_STORE, OUT_OF_DAY_PART, WITHIN_COOL_DOWN_PERIOD } =
  IncentiveEvaluationErrorCodes;

export interface RewardCard {
  incentive: RewardContent;
  /** Why it can't be redeemed now. */
  inlineAlertMessage?: string;
  isApplied: boolean;
}

interface Situation {
  sanityRewardsMap: SanityRewardsMap;
  /** What is in the way of each reward, by its id at the loyalty engine. */
  rewardsEvaluationMap: IncentiveFeedbackMap | undefined;
  rewardsCooldown: Cooldown;
  /** `_id` of the reward on the order, where an order takes one. */
  appliedRewardId?: string;
  cartEntries: readonly { _id: string; name: string }[];
  formatters: IncentiveFormatters;
}

/** Whether the chosen restaurant has it; until that is known, nothing is ruled out. */
export const isSoldHere = (
  { loyaltyEngineId }: Pick<RewardContent, 'loyaltyEngineId'>,
  rewardsEvaluationMap: IncentiveFeedbackMap | undefined,
): boolean =>
  !rewardsEvaluationMap?.[loyaltyEngineId ?? '']?.some(
    ({ code }) => code === NOT_AVAILABLE_IN_STORE,
  );

/** Of the part of the day in which the reward is served, if it has one of its own. */
function findDayPartName({ code, targetValue }: IncentiveEvaluationResult): string | undefined {
  if (code !== OUT_OF_DAY_PART) return undefined;
  const { incentive, dayParts } = targetValue as {
    incentive: RewardContent;
    dayParts: readonly DayPartDefinition[];
  };
  const [wanted] = getIncentiveDayParts(incentive);
  const dayPart = dayParts.find(({ key }) => key?.toLowerCase() === wanted);
  return dayPart?.displayName?.locale ?? wanted;
}

function describe(
  result: IncentiveEvaluationResult | undefined,
  { rewardsCooldown, cartEntries, formatters }: Situation,
): string | undefined {
  const { formatMessage } = formatters;
  if (rewardsCooldown.isActive) {
    const { endsAt } = rewardsCooldown;
    const hasEnd = endsAt && !Number.isNaN(endsAt.getTime());
    return hasEnd
      ? formatMessage({ id: 'rewardAvaiableAt' }, { time: format(endsAt, 'h:mm a') })
      : formatMessage({ id: 'offersAvailableAtFallback' });
  }
  if (!result || result.code === WITHIN_COOL_DOWN_PERIOD) return undefined;
  const dayPart = findDayPartName(result);
  if (dayPart) return `${dayPart} ${formatMessage({ id: 'only' })}`;
  return getEvaluationResultMessage({
    evaluationResult: result,
    formatters,
    incentiveType: LoyaltyPromotionType.REWARD,
    cartEntries,
  });
}

/** A category's cards: what is on the order first, then what can be had, then the rest. */
export function buildRewardsFromCategory(
  { rewards }: Pick<RewardCategory, 'rewards'>,
  situation: Situation,
): RewardCard[] {
  const { sanityRewardsMap, rewardsEvaluationMap, appliedRewardId } = situation;
  const cards = rewards.flatMap(({ _id }) => {
    const incentive = sanityRewardsMap[_id];
    if (!incentive || !isSoldHere(incentive, rewardsEvaluationMap)) return [];
    const results = rewardsEvaluationMap?.[incentive.loyaltyEngineId ?? ''] ?? [];
    const inlineAlertMessage = describe(results[0], situation);
    const isCoolingDown = results[0]?.code === WITHIN_COOL_DOWN_PERIOD;
    return { incentive, inlineAlertMessage, isApplied: _id === appliedRewardId, isCoolingDown };
  });
  const rank = ({ isApplied, inlineAlertMessage, isCoolingDown }: (typeof cards)[number]) => {
    if (isApplied) return 0;
    if (!inlineAlertMessage) return 1;
    return isCoolingDown ? 2 : 3;
  };
  return cards
    .sort(
      (a, b) =>
        rank(a) - rank(b) || (a.inlineAlertMessage ?? '').localeCompare(b.inlineAlertMessage ?? ''),
    )
    .map(({ isCoolingDown: _, ...card }) => card);
}
