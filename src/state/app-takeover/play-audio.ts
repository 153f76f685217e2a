import type { AudioSource } from 'expo-audio';
import { useEffect, useRef } from 'react';

import { playOnce } from '@/platform/audio';
import { isCA } from '@/utils/environment';

import type { Asset } from './config';

/** Plays a campaign's sound once; there is none in Canada. */
export function maybePlayAudioOnce(audio: Asset | undefined): void {
  if (audio && !isCA) playOnce(audio as AudioSource);
}

/** Plays a screen's sound once for as long as it is mounted: the first time that it may. */
export function useMaybePlayAudioOnceOnMount(audio: Asset | undefined, enabled = true): void {
  const hasPlayed = useRef(false);
  useEffect(() => {
    if (!enabled || !audio || hasPlayed.current) return;
    hasPlayed.current = true;
    maybePlayAudioOnce(audio);
  }, [audio, enabled]);
}
