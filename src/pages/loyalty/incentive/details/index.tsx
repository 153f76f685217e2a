import { CardModal } from '@/components/card-modal';
import { behindFlag } from '@/components/debug-tools/behind-flag';
import {
  withAddIncentiveToCart,
  type WithAddIncentiveToCart,
} from '@/components/loyalty/add-incentive/with-add-incentive-to-cart';
import { parseIncentiveData } from '@/components/loyalty/incentive-data';
import { useAuthContext } from '@/state/auth';
import { selectors, useAppSelector } from '@/state/global-state';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag } from '@/state/launchdarkly';
import { useLoyaltyContext } from '@/state/loyalty';
import { RewardRedemptionMethod, type IncentiveEvaluationResult } from '@/state/loyalty/incentives';
import { isLoyaltyOffer, type IncentiveContent } from '@/state/loyalty/offers/types';
import type { EngineReward } from '@/state/loyalty/rewards/parse-engine-rewards';
import { useOrderContext } from '@/state/order';

import { IncentiveFooter } from './footer';
import { getRedemptionWays } from './redemption-ways';
import { useIncentiveAvailability } from './use-availability';
import { useDetailsEvents } from './use-details-events';
import { useRemoveRewards } from './use-remove-rewards';
import { IncentiveDetailsView } from './view';

const IncentiveDebugTool = behindFlag(
  LaunchDarklyFlag.ENABLE_DEBUG_TOOL,
  (tools) => tools.IncentiveDebugTool,
);

interface Props {
  selectedIncentive: IncentiveContent;
  /** What the loyalty engine says of a reward. */
  engineReward?: EngineReward;
  /** The loyalty engine offers it to this guest. */
  isListed?: boolean;
}

const NO_RESULTS: readonly IncentiveEvaluationResult[] = [];

function Details({
  selectedIncentive: incentive,
  engineReward,
  isListed = true,
  addIncentiveToCart,
}: Props & WithAddIncentiveToCart) {
  const formatMessage = useFormatMessage();
  const { isAuthenticated } = useAuthContext();
  const { recent } = useOrderContext();
  const { offersCooldown } = useLoyaltyContext();
  const { inRestaurantLoyaltyEnabledAtRestaurant, enableRewardRedemption } =
    useInRestaurantRedemptionContext();
  const feedback = useAppSelector(selectors.loyalty.selectOfferFeedbackMap);
  const listedErrors = isLoyaltyOffer(incentive) ? incentive.errors : undefined;
  const evaluationResults = feedback[incentive.loyaltyEngineId ?? ''] ?? listedErrors ?? NO_RESULTS;
  const removeRewards = useRemoveRewards();
  const { errorMessage, isChecking, lacksPointsOnOrder } = useIncentiveAvailability({
    incentive,
    engineReward,
    isListed,
  });

  const data = parseIncentiveData(incentive);
  const ways = getRedemptionWays({
    isOffer: data.isOffer,
    isLocked: Boolean(engineReward?.locked),
    errorMessage,
    isOffersCooldownActive: offersCooldown.isActive,
    evaluationResults,
    isMobileOrderOnly: Boolean(incentive.mobileOrderOnly),
    isCodeTakenHere: inRestaurantLoyaltyEnabledAtRestaurant,
    isCodeOpenToRewards: enableRewardRedemption,
  });
  const { logOfferAndRewardAddedToOrderEvent } = useDetailsEvents({
    incentive,
    isKnown: !isChecking,
    isAvailable: ways.onOrder || ways.inRestaurant,
  });

  const redeem = (method: RewardRedemptionMethod) => () => {
    if (method === RewardRedemptionMethod.MOBILE) recent.setPendingRecentItem(null);
    addIncentiveToCart({ incentive, method });
    logOfferAndRewardAddedToOrderEvent(method);
  };
  const canRemoveRewards = isAuthenticated && lacksPointsOnOrder;
  const { MOBILE, IN_RESTAURANT } = RewardRedemptionMethod;
  return (
    <CardModal
      alwaysShowHeader
      scrollView
      standardPadding
      headerText={formatMessage({ id: data.isOffer ? 'offer' : 'reward' })}
      footer={
        ways.onOrder || canRemoveRewards ? (
          <IncentiveFooter
            isReward={!data.isOffer}
            isChecking={isChecking}
            onOrder={ways.onOrder ? redeem(MOBILE) : undefined}
            onRedeemInRestaurant={ways.inRestaurant ? redeem(IN_RESTAURANT) : undefined}
            onRemoveRewards={canRemoveRewards ? removeRewards : undefined}
          />
        ) : undefined
      }
    >
      <IncentiveDebugTool incentive={incentive} />
      <IncentiveDetailsView
        data={data}
        engineReward={engineReward}
        errorMessage={errorMessage}
        evaluationResults={evaluationResults}
        offersCooldown={offersCooldown}
      />
    </CardModal>
  );
}

/** The page of one offer or one reward. */
export const IncentiveDetails = withAddIncentiveToCart(Details);
