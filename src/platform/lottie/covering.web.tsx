import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';

import { noop } from '@/utils/noop';

import type { CoveringLottieProps } from './covering';

export function CoveringLottie({ url, onFinish }: CoveringLottieProps) {
  const container = useRef<HTMLDivElement>(null);
  const finish = useRef(onFinish);
  useEffect(() => {
    finish.current = onFinish;
  });
  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isGone = false;
    // An animation is decoration: without its player the page is whole all the same.
    import('lottie-web/build/player/lottie_light').then(({ default: player }) => {
      if (isGone || !container.current) return;
      animation = player.loadAnimation({
        container: container.current,
        path: url,
        autoplay: true,
        loop: false,
        rendererSettings: { preserveAspectRatio: 'xMidYMid slice' },
      });
      animation.addEventListener('complete', () => finish.current?.());
    }, noop);
    return () => {
      isGone = true;
      animation?.destroy();
    };
  }, [url]);
  return <div ref={container} style={{ position: 'absolute', inset: 0 }} />;
}
