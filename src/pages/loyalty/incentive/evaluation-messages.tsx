import { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import { VStack } from '@/ruv/components/box';
import { InlineAlert } from '@/ruv/components/inline-alert';
import { selectors, useAppSelector } from '@/state/global-state';
import { getEvaluationResultMessage } from '@/state/loyalty/evaluation/feedback/message';
import { useIncentiveFormatters } from '@/state/loyalty/formatters';
import type { IncentiveEvaluationResult } from '@/state/loyalty/incentives';

/** What is still in an offer's way. */
export function IncentiveEvaluationMessages({
  incentiveEvaluationResults,
}: {
  incentiveEvaluationResults: readonly IncentiveEvaluationResult[];
}) {
  const formatters = useIncentiveFormatters();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const incentiveType = LoyaltyPromotionType.OFFER;
  return (
    <VStack width="full" gap="$2">
      {incentiveEvaluationResults.map((evaluationResult) => (
        <InlineAlert
          key={evaluationResult.code}
          accessible
          borderRadius="md"
          message={getEvaluationResultMessage({
            evaluationResult,
            formatters,
            incentiveType,
            cartEntries,
          })}
        />
      ))}
    </VStack>
  );
}
