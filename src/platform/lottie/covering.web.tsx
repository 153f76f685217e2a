import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';

import type { CoveringLottieProps } from './covering';

export function CoveringLottie({
  url,
  isPlaying = true,
  onLoad,
  onFinish,
  onFailure = onFinish,
  fit = 'cover',
}: CoveringLottieProps) {
  const container = useRef<HTMLDivElement>(null);
  const current = useRef<AnimationItem>(undefined);
  const latest = useRef({ isPlaying, onLoad, onFinish, onFailure });
  useEffect(() => {
    latest.current = { isPlaying, onLoad, onFinish, onFailure };
  });
  useEffect(() => {
    if (isPlaying) current.current?.play();
  }, [isPlaying]);
  useEffect(() => {
    let isGone = false;
    const fail = () => latest.current.onFailure?.();
    // An animation is decoration: without its player the page is whole all the same.
    import('lottie-web/build/player/lottie_light').then(({ default: player }) => {
      if (isGone || !container.current) return;
      const animation = player.loadAnimation({
        container: container.current,
        path: url,
        autoplay: latest.current.isPlaying,
        loop: false,
        rendererSettings: {
          preserveAspectRatio: fit === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet',
        },
      });
      current.current = animation;
      animation.addEventListener('DOMLoaded', () => latest.current.onLoad?.());
      animation.addEventListener('complete', () => latest.current.onFinish?.());
      animation.addEventListener('data_failed', fail);
    }, fail);
    return () => {
      isGone = true;
      current.current?.destroy();
      current.current = undefined;
    };
  }, [url, fit]);
  return <div ref={container} style={{ position: 'absolute', inset: 0 }} />;
}
