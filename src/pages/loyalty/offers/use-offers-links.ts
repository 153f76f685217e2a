import { router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { toaster } from '@/components/toaster';
import { useConfettiFriesAnimation } from '@/state/confetti-fries';
import { actions, useAppDispatch } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyContext } from '@/state/loyalty';
import { routes } from '@/utils/routing/routes';
import { stringToBool } from '@/utils/routing/string-to-bool';
import { useRoute } from '@/utils/routing/use-route';

/** What a link to the offers asks for, each once: the parameter goes with it. */
export function useOffersLinks({ isLoading }: { isLoading: boolean }): void {
  const formatMessage = useFormatMessage();
  const dispatch = useAppDispatch();
  const { params } = useRoute<{ offerEngineId: string; success: string }>();
  const { triggerAnimation } = useConfettiFriesAnimation();
  const { refetchLoyaltyUser } = useLoyaltyContext();
  const engineId = params.offerEngineId?.trim();
  const isPartnerLinked = stringToBool(params.success ?? '');
  // A guest who has gone on meanwhile isn't called back.
  const isReady = useIsFocused() && !isLoading;

  /** Its own page says so when there is no such offer. */
  const openOffer = useEffectEvent(() => {
    router.setParams({ offerEngineId: '' });
    router.navigate(`${routes.loyaltyOfferList}/${engineId}`);
  });
  useEffect(() => {
    if (engineId && isReady) openOffer();
  }, [engineId, isReady]);

  /** The guest has just linked the retail partner's account. */
  const celebrate = useEffectEvent(() => {
    router.setParams({ success: '' });
    triggerAnimation();
    toaster.positive(formatMessage({ id: 'marquellEnjoyYourOffers' }));
    void refetchLoyaltyUser();
    // The list may be from before.
    dispatch(actions.loyalty.setShouldRefetchOffers(true));
  });
  useEffect(() => {
    if (isPartnerLinked && isReady) celebrate();
  }, [isPartnerLinked, isReady]);
}
