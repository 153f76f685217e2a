import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';

import type { LottieProps } from './index';

/** The player is loaded beside the app's own scripts, not with them. */
export function FullScreenLottie({ source, coverColor, onFinish, onFailure }: LottieProps) {
  const container = useRef<HTMLDivElement>(null);
  const handlers = useRef({ onFinish, onFailure });

  useEffect(() => {
    handlers.current = { onFinish, onFailure };
  });

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isGone = false;
    import('lottie-web/build/player/lottie_light').then(
      ({ default: player }) => {
        if (isGone || !container.current) return;
        animation = player.loadAnimation({
          container: container.current,
          // The player writes into what it plays.
          animationData: structuredClone(source),
          autoplay: true,
          loop: false,
          rendererSettings: { preserveAspectRatio: 'xMidYMid slice' },
        });
        animation.addEventListener('DOMLoaded', () => {
          if (container.current) container.current.style.backgroundColor = '';
        });
        animation.addEventListener('complete', () => handlers.current.onFinish());
        animation.addEventListener('data_failed', () => handlers.current.onFailure());
      },
      () => handlers.current.onFailure(),
    );
    return () => {
      isGone = true;
      animation?.destroy();
    };
  }, [source]);

  return (
    <div
      ref={container}
      style={{ position: 'absolute', inset: 0, overflow: 'hidden', backgroundColor: coverColor }}
    />
  );
}
