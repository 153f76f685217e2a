import { FlatList } from 'react-native';

import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import { ProgressMeter } from '@/components/loyalty/progress-meter';
import { HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Header, Span, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import type { RewardContent } from '@/state/loyalty/offers/types';
import type { EngineReward } from '@/state/loyalty/rewards/parse-engine-rewards';

import type { RewardCard } from './build-cards';
import { IncentiveCard } from './reward-card';

/** How far the next rewards are. */
function LoyaltyRewardsMeter({
  redemptionPercentage,
  remainingPointsNeededForRedemption: missing,
}: Pick<EngineReward, 'redemptionPercentage' | 'remainingPointsNeededForRedemption'>) {
  const formatMessage = useFormatMessage();
  return (
    <VStack
      testID="rewards-meter"
      gap="$2"
      px="$4"
      py="$3"
      bg={primitive.$blackOpacity4}
      borderTopWidth={1}
      borderColor="token.border-color-default"
    >
      <HStack alignItems="center" gap="$2">
        <Icon variant="locked" size="sm" color={primitive.zu.$dodBrown} aria-hidden />
        <ProgressMeter
          flex={1}
          percentage={redemptionPercentage ?? 0}
          bg="white"
          _progress={{ bg: primitive.zu.$meltyYellow }}
        />
      </HStack>
      {missing ? (
        <HStack alignItems="center" justifyContent="center" gap="$1">
          <LoyaltyPointsIcon width="16px" height="16px" />
          <Text variant="copyTwo" flexShrink={1}>
            <Span bold>{missing}</Span>{' '}
            {formatMessage({ id: 'mirelsAwayFromUnlockingMoreRewards' })}
          </Text>
        </HStack>
      ) : null}
    </VStack>
  );
}

interface Props {
  /** The points that each of them costs. */
  label: string;
  rewards: readonly RewardCard[];
  /** What the loyalty engine says of the first. */
  engineReward: EngineReward | undefined;
  /** What the guest collects for now. */
  isNext: boolean;
  isSignedIn: boolean;
  inCooldown: boolean;
  handleOnPress: (incentive: RewardContent) => void;
}

/** Rewards that cost the same, side by side. */
export function LoyaltyRewardsCategory({
  label,
  rewards,
  engineReward,
  isNext,
  isSignedIn,
  inCooldown,
  handleOnPress,
}: Props) {
  const formatMessage = useFormatMessage();
  const isLocked = Boolean(engineReward?.locked);
  const mirels = formatMessage({ id: 'mirels' });
  const drawCard = ({ item }: { item: RewardCard }) => (
    <IncentiveCard
      {...item}
      handlePress={handleOnPress}
      locked={isLocked || !isSignedIn}
      inCooldown={inCooldown}
    />
  );
  return (
    <VStack>
      {isLocked && isNext && engineReward ? <LoyaltyRewardsMeter {...engineReward} /> : null}
      <VStack py="$3" gap="$2" {...(isLocked && { bg: primitive.$blackOpacity4 })}>
        <HStack alignItems="center" gap="$2" px="$4">
          <LoyaltyPointsIcon width="28px" height="28px" aria-hidden />
          <Header variant="headerTwo" mb="$0" aria-label={`${label} ${mirels}`}>
            {label}
          </Header>
        </HStack>
        <FlatList
          horizontal
          data={rewards}
          renderItem={drawCard}
          keyExtractor={getKey}
          showsHorizontalScrollIndicator={false}
          overScrollMode="never"
          contentContainerStyle={CARDS}
        />
      </VStack>
    </VStack>
  );
}

const CARDS = { paddingHorizontal: 16, gap: 8 };
const getKey = ({ incentive }: RewardCard) => incentive._id;
