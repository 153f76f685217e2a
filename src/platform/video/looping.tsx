import { useEffect, useEffectEvent, useState } from 'react';

import { Film, type FilmProps } from './film';

/** For a film that doesn't say how long it is. */
const USUAL_SECONDS = 5;
const SPARE_SECONDS = 1;

interface Props extends Pick<FilmProps, 'video' | 'isMuted'> {
  /** It was seen once, can't be shown, or should be over by now. It may be called again. */
  onFirstEnd: () => void;
}

/** Plays a video over its whole parent, again and again. */
export function LoopingVideo({ onFirstEnd, ...film }: Props) {
  const [start] = useState(() => Date.now());
  const [duration, setDuration] = useState(USUAL_SECONDS);
  const end = useEffectEvent(onFirstEnd);
  useEffect(() => {
    const due = start + (duration + SPARE_SECONDS) * 1000;
    const timer = setTimeout(() => end(), due - Date.now());
    return () => clearTimeout(timer);
  }, [start, duration]);

  // A player that doesn't know yet says 0, and a stream has no end.
  const handleLoad = (seconds: number) => {
    if (seconds > 0 && Number.isFinite(seconds)) setDuration(seconds);
  };
  return <Film {...film} isLooping onLoad={handleLoad} onEnd={onFirstEnd} />;
}
