import { useRef } from 'react';

import { Film, type FilmProps } from './film';

export interface FullScreenVideoProps extends Pick<FilmProps, 'video' | 'isMuted'> {
  /** Called once: at the end, at an error, or when the player gives up. */
  onComplete: () => void;
}

/** Plays a video once over its whole parent, without controls. */
export function FullScreenVideo({ onComplete, ...film }: FullScreenVideoProps) {
  const isComplete = useRef(false);
  const complete = () => {
    if (isComplete.current) return;
    isComplete.current = true;
    onComplete();
  };
  return <Film {...film} onEnd={complete} />;
}
