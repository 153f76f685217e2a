import type { AudioSource } from 'expo-audio';

import { playOnce } from '@/platform/audio';
import { isCA } from '@/utils/environment';

import type { Asset } from './config';

/** Plays a campaign's sound once; there is none in Canada. */
export function maybePlayAudioOnce(audio: Asset | undefined): void {
  if (audio && !isCA) playOnce(audio as AudioSource);
}
