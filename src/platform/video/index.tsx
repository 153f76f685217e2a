import { useVideoPlayer, type VideoSource } from 'expo-video';
import { useEffect, useRef } from 'react';

import { maySound } from '../audio/may-sound';

import { CoveringVideoView } from './covering-view';

export interface FullScreenVideoProps {
  video: VideoSource;
  isMuted: boolean;
  /** Called once: at the end, at an error, or when the player gives up. */
  onComplete: () => void;
}

/** Plays a video once over its whole parent, without controls. */
export function FullScreenVideo({ video, isMuted, onComplete }: FullScreenVideoProps) {
  const isComplete = useRef(false);
  const player = useVideoPlayer(video, (created) => {
    created.loop = false;
    created.muted = isMuted || !maySound();
  });

  useEffect(() => {
    const complete = () => {
      if (isComplete.current) return;
      isComplete.current = true;
      onComplete();
    };
    const subscriptions = [
      player.addListener('playToEnd', complete),
      player.addListener('statusChange', ({ status, oldStatus, error }) => {
        if (error || (oldStatus === 'readyToPlay' && status === 'idle')) complete();
      }),
    ];
    player.play();
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [player, onComplete]);

  return <CoveringVideoView player={player} />;
}
