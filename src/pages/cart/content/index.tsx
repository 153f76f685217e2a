import { useAppTakeover } from '@/state/app-takeover';
import { useMaybePlayAudioOnceOnMount } from '@/state/app-takeover/play-audio';

import { NewerCartContent } from './cart-content';

/** The cart of the checkout that the guest gets. */
export function CartContent() {
  useMaybePlayAudioOnceOnMount(useAppTakeover().cart?.audio);
  return <NewerCartContent />;
}
