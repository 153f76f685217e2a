import { useEffect, useEffectEvent } from 'react';

import { logLoyaltyEvent } from '@/state/amplitude/clicks';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logTOVAREvent } from '@/state/amplitude/log-event';
import { RewardRedemptionMethod } from '@/state/loyalty/incentives';
import { isLoyaltyOffer, type IncentiveContent } from '@/state/loyalty/offers/types';
import { useStoreContext } from '@/state/store';
import { useDistance } from '@/state/store/use-distance';
import { getFirstStringInLocaleBlockContent } from '@/utils/intl/content-locale';

/** What analytics hears of an incentive's page. */
export function useDetailsEvents({
  incentive,
  isKnown,
  isAvailable,
}: {
  incentive: IncentiveContent;
  /** Whether it can be had has been found out. */
  isKnown: boolean;
  isAvailable: boolean;
}) {
  const { store } = useStoreContext();
  const distanceToStore = useDistance({
    restaurant: store,
    shouldUseUserCoordinatesIfAvailable: true,
  });
  const isOffer = isLoyaltyOffer(incentive);

  const onLogIncentiveDetailsEvent = useEffectEvent(() => {
    const incentives = [incentive];
    if (isOffer) {
      const name = CustomEventNames.OFFER_DETAILS_VIEWED;
      logLoyaltyEvent({ name, incentives, attributes: { isAvailable } });
      return;
    }
    const name = CustomEventNames.REWARD_DETAILS_VIEWED;
    logLoyaltyEvent({ name, incentives }, { skipLoggingToBraze: true });
  });
  useEffect(() => {
    if (isKnown) onLogIncentiveDetailsEvent();
  }, [isKnown, isAvailable, incentive._id]);

  return {
    logOfferAndRewardAddedToOrderEvent: (method: RewardRedemptionMethod): void =>
      logTOVAREvent({
        name: isOffer
          ? CustomEventNames.OFFER_ADDED_TO_ORDER
          : CustomEventNames.REWARD_ADDED_TO_ORDER,
        type: EventTypes.Other,
        attributes: {
          engineId: incentive.loyaltyEngineId ?? '',
          sanityId: incentive._id,
          name: isOffer
            ? getFirstStringInLocaleBlockContent(incentive.name) || undefined
            : ((incentive.name as { locale?: string | null } | null)?.locale ?? ''),
          redemptionMode: method === RewardRedemptionMethod.MOBILE ? 'Online' : 'In-Store',
          distanceToStore,
        },
      }),
  };
}
