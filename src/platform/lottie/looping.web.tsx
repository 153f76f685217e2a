import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef, type CSSProperties } from 'react';
import type { ImageStyle } from 'react-native';

export function LoopingLottie({ url, style }: { url: string; style: ImageStyle }) {
  const container = useRef<HTMLDivElement>(null);
  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isGone = false;
    // An animation is decoration: without its player the page is whole all the same.
    import('lottie-web/build/player/lottie_light').then(
      ({ default: player }) => {
        if (isGone || !container.current) return;
        animation = player.loadAnimation({
          container: container.current,
          path: url,
          autoplay: true,
          loop: true,
        });
      },
      () => {},
    );
    return () => {
      isGone = true;
      animation?.destroy();
    };
  }, [url]);
  return <div ref={container} style={style as CSSProperties} />;
}
