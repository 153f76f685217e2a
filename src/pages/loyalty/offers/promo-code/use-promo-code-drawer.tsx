import { router } from 'expo-router';
import { useEffect, useState } from 'react';

import { toaster } from '@/components/toaster';
import { ModalAuthScreen, ModalAuthTrigger, useAuthContext } from '@/state/auth';
import { actions, store } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { buildAppPersonalizedOffer } from '@/state/loyalty/offers/merge';
import { TRANSITION_ANIMATION_TIME_MS } from '@/utils/constants';
import { useRoute } from '@/utils/routing/use-route';

import { LoyaltyPromoCodeDrawer } from './drawer';
import type { PromoCodeOutcome } from './outcome';

/** Opens the field for a promotion code, for a press or for a link that brings one. */
export function usePromoCodeDrawer({ onAdded }: { onAdded: () => void }) {
  const formatMessage = useFormatMessage();
  const { setModalAuthState } = useAuthContext();
  const { promoCode: codeOfLink } = useRoute<{ promoCode: string }>().params;
  /** The code to begin with; the field is closed without one. */
  const [code, setCode] = useState<string>();

  useEffect(() => {
    if (!codeOfLink) return undefined;
    const timer = setTimeout(() => {
      setCode(codeOfLink);
      // It has been taken: coming back to the tab opens nothing.
      router.setParams({ promoCode: '' });
    }, TRANSITION_ANIMATION_TIME_MS);
    return () => clearTimeout(timer);
  }, [codeOfLink]);

  const signIn = (typed: string) => {
    const reopen = () => {
      setTimeout(() => setCode(typed), TRANSITION_ANIMATION_TIME_MS);
    };
    setCode(undefined);
    // One sheet goes before the next one comes.
    setTimeout(() =>
      setModalAuthState({
        screen: ModalAuthScreen.SIGN_IN,
        trigger: ModalAuthTrigger.Global,
        navigateOnSuccessRoute: undefined,
        onClose: reopen,
        onSignInSuccess: reopen,
      }),
    );
  };

  const handleSuccess = (outcome: Exclude<PromoCodeOutcome, { reason: string }>) => {
    onAdded();
    toaster.positive(formatMessage({ id: 'promoCodeAddedToOffers' }));
    if (!('offer' in outcome)) return;
    const { configOffer, engineOffer } = outcome.offer;
    store.dispatch(actions.loyalty.setCmsOffers([configOffer]));
    store.dispatch(
      actions.loyalty.unshiftAppPersonalizedOffer(
        buildAppPersonalizedOffer(configOffer, engineOffer),
      ),
    );
  };

  return {
    openPromoCodeDrawer: () => setCode(''),
    promoCodeDrawer:
      code === undefined ? null : (
        <LoyaltyPromoCodeDrawer
          // A link may bring one while the field is open.
          key={code}
          promoCode={code}
          onDismiss={() => setCode(undefined)}
          onPromoCodeRedeemSuccess={handleSuccess}
          onAuthenticationRequired={signIn}
        />
      ),
  };
}
