import {
  buildNotListedEvaluationResult,
  type IncentiveEvaluationResult,
  type IncentiveFeedbackMap,
} from '../incentives';

interface EvaluatedIncentive {
  id: string;
  errors?: IncentiveEvaluationResult[] | null;
}

/** What is in the way of incentives, by their ids. What passes every rule has no entry. */
export const createFeedbackMap = (
  incentives: readonly EvaluatedIncentive[],
): IncentiveFeedbackMap =>
  Object.fromEntries(
    incentives.flatMap(({ id, errors }) => (errors?.length ? [[id, errors]] : [])),
  );

/** The same for what is on the cart: what the engine leaves out can no longer be had. */
export function createAppliedFeedbackMap(
  kind: 'offer' | 'reward',
  appliedIds: readonly string[],
  incentives: readonly EvaluatedIncentive[],
): IncentiveFeedbackMap {
  const listed = new Set(incentives.map(({ id }) => id));
  const missing = appliedIds.filter((id) => !listed.has(id));
  return {
    ...createFeedbackMap(incentives),
    ...Object.fromEntries(missing.map((id) => [id, [buildNotListedEvaluationResult(kind)]])),
  };
}
