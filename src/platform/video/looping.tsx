import { useVideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';

import { maySound } from '../audio/may-sound';

import { CoveringVideoView } from './covering-view';
import type { FullScreenVideoProps } from './index';

/** For a film that doesn't say how long it is. */
const USUAL_SECONDS = 5;
const SPARE_SECONDS = 1;

interface Props extends Omit<FullScreenVideoProps, 'onComplete'> {
  /** It was seen once, can't be shown, or should be over by now. It may be called again. */
  onFirstEnd: () => void;
}

/** Plays a video over its whole parent, again and again. */
export function LoopingVideo({ video, isMuted, onFirstEnd }: Props) {
  const player = useVideoPlayer(video, (created) => {
    created.loop = true;
    created.muted = isMuted || !maySound();
  });
  const end = useEffectEvent(onFirstEnd);

  useEffect(() => {
    const start = Date.now();
    const endAfter = (seconds: number) =>
      setTimeout(() => end(), start + (seconds + SPARE_SECONDS) * 1000 - Date.now());
    let timer = endAfter(USUAL_SECONDS);
    const subscriptions = [
      player.addListener('playToEnd', () => end()),
      player.addListener('statusChange', ({ status, error }) => {
        if (error) end();
        // Before that it says 0.
        if (status === 'readyToPlay' && player.duration > 0) {
          clearTimeout(timer);
          timer = endAfter(Number.isFinite(player.duration) ? player.duration : USUAL_SECONDS);
        }
      }),
    ];
    player.play();
    return () => {
      clearTimeout(timer);
      subscriptions.forEach((subscription) => subscription.remove());
    };
  }, [player]);

  return <CoveringVideoView player={player} />;
}
