import { useEffect, useState } from 'react';

import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyIncentivesAvailabilityUtils } from '@/state/loyalty/availability/use-incentives-availability';
import { isLoyaltyOffer, type IncentiveContent } from '@/state/loyalty/offers/types';
import type { EngineReward } from '@/state/loyalty/rewards/parse-engine-rewards';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';
import { useStoreContext } from '@/state/store';
import { getFirstStringInLocaleBlockContent } from '@/utils/intl/content-locale';
import { logUserErrorMessage, LogUserErrorSeverity } from '@/utils/logger/log-user-error-message';

/** What the incentive brings, or the first of it. */
function findBenefit(incentive: IncentiveContent, engineReward: EngineReward | undefined) {
  const benefits: readonly ({ _id?: string; _type?: string } | null)[] = incentive.incentives ?? [];
  return isLoyaltyOffer(incentive)
    ? benefits[0]
    : benefits.find((benefit) => benefit?._id === engineReward?.rewardBenefitId);
}

function logUnavailable(incentive: IncentiveContent, type = '', id = '', message = ''): void {
  logUserErrorMessage({
    message,
    severity: LogUserErrorSeverity.Recoverable,
    context: {
      incentiveType: type,
      incentiveId: id,
      incentiveLoyaltyEngineId: incentive.loyaltyEngineId ?? '',
      displayName: isLoyaltyOffer(incentive)
        ? getFirstStringInLocaleBlockContent(incentive.name)
        : undefined,
    },
  });
}

/** Asks the menu for it; undefined until there is a first answer. */
function useIsOnMenu(
  incentive: IncentiveContent,
  engineReward: EngineReward | undefined,
  /** What the guest reads when it isn't. */
  message: string,
) {
  const menu = useRestaurantMenu();
  const { noStoreSelected } = useStoreContext();
  const { checkIncentiveAvailability } = useLoyaltyIncentivesAvailabilityUtils();
  const benefit = findBenefit(incentive, engineReward) ?? {};
  const { _id: id, _type: type } = benefit;
  const key = menu.getBenefitId(incentive, benefit);
  const [isOnMenu, setIsOnMenu] = useState<boolean>();

  useEffect(() => {
    if (noStoreSelected) return undefined;
    let isOutdated = false;
    const answer = (isAvailable: boolean) => {
      if (isOutdated) return;
      setIsOnMenu(isAvailable);
      if (isAvailable) return;
      logUnavailable(incentive, type, id, message);
    };
    checkIncentiveAvailability(key).then(answer, () => answer(true));
    return () => {
      isOutdated = true;
    };
  }, [key, menu, noStoreSelected, incentive, type, id, checkIncentiveAvailability, message]);
  return noStoreSelected ? true : isOnMenu;
}

/** Says why an incentive can't be had at the chosen restaurant now. */
export function useIncentiveAvailability({
  incentive,
  engineReward,
  isListed,
}: {
  incentive: IncentiveContent;
  engineReward: EngineReward | undefined;
  /** The loyalty engine offers it to this guest. */
  isListed: boolean;
}) {
  const formatMessage = useFormatMessage();
  const { isStoreOpenAndAvailable } = useStoreContext();
  const { getIncentiveUnavailableMessage, isServedNow } = useLoyaltyIncentivesAvailabilityUtils();
  // A restaurant that is closed, or still serves breakfast, has it later.
  const isForLater = !isStoreOpenAndAvailable || !isServedNow(incentive);
  const notNow = isLoyaltyOffer(incentive) ? 'offerNotAvailable' : 'nonAvailableReward';
  const notOnMenu = formatMessage({ id: isForLater ? notNow : 'nonAvailableItemInStore' });
  const isOnMenu = useIsOnMenu(incentive, engineReward, notOnMenu);
  const { pointCost, locked } = engineReward ?? {};
  const reason = getIncentiveUnavailableMessage({ incentive, pointCost, locked });

  const getErrorMessage = (): string => {
    if (!isListed && isLoyaltyOffer(incentive)) {
      return formatMessage({ id: 'incentiveFeedbackInvalidStore' }, { incentiveType: 'offer' });
    }
    return reason ?? (isOnMenu === false ? notOnMenu : '');
  };
  return {
    errorMessage: getErrorMessage(),
    isChecking: isListed && !reason && isOnMenu === undefined,
    /** The points would do if none were on the order already. */
    lacksPointsOnOrder: reason === formatMessage({ id: 'exceedsRewardsBalance' }),
  };
}
