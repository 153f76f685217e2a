import { createAudioPlayer, setAudioModeAsync, type AudioSource } from 'expo-audio';

import { maySound } from './may-sound';

let isModeSet = false;

/** Plays a sound once, over what the guest listens to, and lets its player go. */
export function playOnce(source: AudioSource): void {
  if (!maySound()) return;
  if (!isModeSet) {
    isModeSet = true;
    setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'duckOthers' }).catch(
      () => undefined,
    );
  }
  const player = createAudioPlayer(source);
  player.addListener('playbackStatusUpdate', ({ didJustFinish }) => {
    if (!didJustFinish) return;
    player.remove();
    // A phone would keep the player for its listener, and has only so many.
    player.release();
  });
  player.play();
}
