import { LoyaltyIncentiveCooldownContent } from '@/components/loyalty/cooldown-message';
import type { IncentiveUIData } from '@/components/loyalty/incentive-data';
import { CustomDisclaimer } from '@/components/loyalty/offer-disclaimer';
import { MarquellBadge } from '@/components/loyalty/partner-badge';
import { ProgressMeter } from '@/components/loyalty/progress-meter';
import { SanityBlockRenderer } from '@/components/rich-text';
import { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { InlineAlert } from '@/ruv/components/inline-alert';
import { Header, Span, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import type { Cooldown } from '@/state/loyalty/cooldowns';
import type { IncentiveEvaluationResult } from '@/state/loyalty/incentives';
import { isMarquellOffer } from '@/state/loyalty/marquell/partner-offers';
import { useIsPartnerOffer } from '@/state/loyalty/marquell/use-is-partner-offer';
import type { EngineReward } from '@/state/loyalty/rewards/parse-engine-rewards';

import { IncentiveEvaluationMessages } from '../evaluation-messages';
import { useOfferExpiration } from '../use-offer-expiration';
import { IncentivePicture } from './picture';
import { RewardPoints } from './reward-points';

/** How far away the points for a reward are. */
function PointsToGo({ reward }: { reward: EngineReward }) {
  const formatMessage = useFormatMessage();
  const { redemptionPercentage, remainingPointsNeededForRedemption: missing } = reward;
  return (
    <VStack alignItems="center" gap="$2">
      {typeof redemptionPercentage === 'number' ? (
        <ProgressMeter
          percentage={redemptionPercentage}
          width="240px"
          borderWidth={0}
          _progress={{ bg: primitive.zu.$meltyYellow }}
        />
      ) : null}
      {typeof missing === 'number' ? (
        <Text textAlign="center">
          {formatMessage({ id: 'yourXPointsAway' }, { points: <Span bold>{missing}</Span> })}
        </Text>
      ) : null}
    </VStack>
  );
}

interface Props {
  data: IncentiveUIData;
  engineReward: EngineReward | undefined;
  /** Why it can't be had; empty when it can. */
  errorMessage: string;
  evaluationResults: readonly IncentiveEvaluationResult[];
  offersCooldown: Cooldown;
}

/** What an offer or a reward is, what it costs, and what is in its way. */
export function IncentiveDetailsView({
  data,
  engineReward,
  errorMessage,
  evaluationResults,
  offersCooldown,
}: Props) {
  const formatMessage = useFormatMessage();
  const { isOffer, name, description, moreInfo } = data;
  const isPartnerOffer = useIsPartnerOffer(data);
  const formatExpiration = useOfferExpiration();
  const expiration = isOffer ? formatExpiration(data.endDate, isMarquellOffer(data)) : undefined;
  const { pointCost, locked } = engineReward ?? {};

  return (
    <VStack gap="$4" pb="$4">
      <IncentivePicture {...data} />
      <VStack alignItems="center" gap="$3">
        <Header variant="headerOne" accessibilityLevel={2} textAlign="center" mb="$0">
          {name}
        </Header>
        {typeof pointCost === 'number' ? (
          <RewardPoints pointCost={pointCost} locked={Boolean(locked)} />
        ) : null}
        <Box>
          <SanityBlockRenderer
            content={description ? [...description] : null}
            textProps={{ textAlign: 'center' }}
          />
        </Box>
        {isPartnerOffer ? (
          <HStack alignItems="center" gap="$2">
            <Text variant="copyTwo">{formatMessage({ id: 'providedBy' })}</Text>
            <MarquellBadge height="40px" />
          </HStack>
        ) : null}
        {locked && engineReward ? <PointsToGo reward={engineReward} /> : null}
        {expiration ? <Text variant="copyTwo">{expiration}</Text> : null}
      </VStack>

      {errorMessage ? <InlineAlert borderRadius="md" message={errorMessage} /> : null}
      {evaluationResults.length > 0 && !errorMessage ? (
        <IncentiveEvaluationMessages incentiveEvaluationResults={evaluationResults} />
      ) : null}
      {isOffer && offersCooldown.isActive ? (
        <Box bg={primitive.zu.$warningLight} borderRadius="md" p="$3">
          <LoyaltyIncentiveCooldownContent
            incentiveType={LoyaltyPromotionType.OFFER}
            availableAfter={offersCooldown.endsAt}
          />
        </Box>
      ) : null}

      {moreInfo?.length ? (
        <VStack gap="$1" mt="$2">
          {isOffer ? (
            <Header variant="headerThree" mb="$0">
              {formatMessage({ id: 'offerTerms' })}
            </Header>
          ) : null}
          <CustomDisclaimer
            content={[...moreInfo]}
            textProps={{ textAlign: isOffer ? 'left' : 'center' }}
          />
        </VStack>
      ) : null}
    </VStack>
  );
}
