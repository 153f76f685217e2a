import { useAppTakeover } from '@/state/app-takeover';
import { useMaybePlayAudioOnceOnMount } from '@/state/app-takeover/play-audio';
import { useEnableCheckoutV2Experiment } from '@/state/payment/use-enable-checkout-v2-experiment';

import { NewerCartContent } from './newer-cart-content';
import { OlderCartContent } from './older-cart-content';

/** The cart of the checkout that the guest gets. */
export function CartContent() {
  useMaybePlayAudioOnceOnMount(useAppTakeover().cart?.audio);
  return useEnableCheckoutV2Experiment() ? <NewerCartContent /> : <OlderCartContent />;
}
