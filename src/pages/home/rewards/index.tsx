import { router } from 'expo-router';
import { memo } from 'react';

import { Picture } from '@/components/picture';
import {
  ItemWidth,
  ResponsiveCarousel,
  ResponsiveCarouselSkeletonItem,
  ResponsiveCarouselWrapper,
} from '@/components/responsive-carousel';
import type { RewardsSectionFragment } from '@/generated/sanity-graphql';
import { VerticalCarouselItem } from '@/ruv/components/carousel/vertical-carousel-item';
import { RewardsBadge } from '@/ruv/components/rewards-badge';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { logLoyaltyEvent } from '@/state/amplitude/clicks';
import { CustomEventNames } from '@/state/amplitude/event-names';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { useFormatMessage } from '@/state/intl/format-message';
import {
  makeLoyaltyRewardDetailsPath,
  makeUrlForIncentive,
} from '@/state/loyalty/availability/paths';
import { useIsLoyaltyEnabled } from '@/state/loyalty/use-is-loyalty-enabled';
import { logger } from '@/utils/logger';
import { routes } from '@/utils/routing/routes';

import { useCarouselRewards, type CarouselReward } from './use-carousel-rewards';

/** Leads to where the reward is redeemed: at the counter too, or with an order only. */
function useOpenReward() {
  const {
    inRestaurantRedemptionEnabled,
    inRestaurantLoyaltyEnabledAtRestaurant,
    shouldForceRestaurantSelection,
  } = useInRestaurantRedemptionContext();
  const isForCounterToo =
    inRestaurantRedemptionEnabled &&
    (!shouldForceRestaurantSelection || inRestaurantLoyaltyEnabledAtRestaurant);

  return (reward: CarouselReward): void => {
    const menuUrl = makeUrlForIncentive(reward);
    if (!menuUrl) {
      logger.warn(`Attempting to make a url for reward that is missing data: reward ${reward._id}`);
      return;
    }
    if (!isForCounterToo) {
      router.navigate(menuUrl);
      return;
    }
    const search = menuUrl.slice(menuUrl.indexOf('?'));
    router.navigate(makeLoyaltyRewardDetailsPath({ rewardId: reward._id, search }));
    logLoyaltyEvent({ name: CustomEventNames.REWARD_SELECTED, incentives: [reward] });
  };
}

export const RewardsCarouselCard = memo(function RewardsCarouselCard({
  reward,
}: {
  reward: CarouselReward;
}) {
  const formatMessage = useFormatMessage();
  const openReward = useOpenReward();
  if (!reward.incentives?.length) return <ResponsiveCarouselSkeletonItem />;
  const { locked, pointCost } = reward;
  const name = reward.name?.locale ?? '';
  const image = reward.image?.locale;
  const cost = `${pointCost} ${formatMessage({ id: 'mirelPoints' })}`;
  return (
    <VerticalCarouselItem
      variant="rewards"
      mr="$0"
      header={name}
      image={
        image ? (
          <Picture
            image={image}
            alt={reward.imageDescription?.locale ?? name}
            width="126px"
            height="100px"
            alignSelf="center"
            objectFitContain
          />
        ) : undefined
      }
      disabled={locked}
      unavailable={!reward.isAvailabilityLoading && !reward.isAvailable}
      unavailableMessage={formatMessage({ id: 'notAvailableAtStore' })}
      rewardsBadge={
        <RewardsBadge
          isLocked={locked}
          color="__legacyToken.mirel-color"
          accessible
          aria-label={locked ? `${cost}, ${formatMessage({ id: 'locked' })}` : cost}
        >
          {String(pointCost)}
        </RewardsBadge>
      }
      onPress={() => openReward(reward)}
    />
  );
});

const keyExtractor = ({ rewardBenefitId, _id }: CarouselReward) => rewardBenefitId || _id;

export function RewardsCarousel({ rewards }: { rewards: readonly CarouselReward[] }) {
  const isMobile = useIsMobileBreakpoint();
  return (
    <ResponsiveCarousel
      data={rewards.filter(({ isAvailable }) => isAvailable)}
      renderItem={({ item }) => <RewardsCarouselCard reward={item} />}
      keyExtractor={keyExtractor}
      itemWidth={
        isMobile
          ? ItemWidth.VERTICAL_CAROUSEL_ITEM_MOBILE
          : ItemWidth.VERTICAL_CAROUSEL_ITEM_DESKTOP_LARGE
      }
      loop={false}
      bgColor="transparent"
      inactiveSlideOpacity={1}
    />
  );
}

export function RewardsSectionView({ rewards }: { rewards: readonly CarouselReward[] }) {
  const formatMessage = useFormatMessage();
  return (
    <ResponsiveCarouselWrapper
      mt="$4"
      header={formatMessage({ id: 'rewards' })}
      linkText={formatMessage({ id: 'viewAll' })}
      linkPath={routes.rewards}
      linkAccessibilityLabel={formatMessage({ id: 'viewAllRewards' })}
    >
      <RewardsCarousel rewards={rewards} />
    </ResponsiveCarouselWrapper>
  );
}

/** What points bring, picked by the editors. */
export function RewardsSection({ item }: { item: RewardsSectionFragment }) {
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  const rewards = useCarouselRewards({ rewards: item.rewardsList });
  return isLoyaltyEnabled && rewards.length > 0 ? <RewardsSectionView rewards={rewards} /> : null;
}
