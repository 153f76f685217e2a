import { useEffect, useRef } from 'react';

import { CoveringLottie } from '@/platform/lottie/covering';
import { Box } from '@/ruv/components/box';
import { useConfettiFriesAnimation } from '@/state/confetti-fries';
import { StaticImages, useStaticLottieUri } from '@/state/content/static-images';

/** The last picture stays for a moment. */
const AFTERGLOW_MS = 2000;

/** Falls once over the offers; they can be pressed all the same. */
export function ConfettiFriesAnimation() {
  const { isAnimationComplete, setIsAnimationComplete } = useConfettiFriesAnimation();
  const url = useStaticLottieUri(StaticImages.ConfettiFries);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  if (isAnimationComplete || !url) return null;

  const finish = () => {
    timer.current = setTimeout(() => setIsAnimationComplete(true), AFTERGLOW_MS);
  };
  return (
    <Box
      testID="confetti"
      pointerEvents="none"
      position="absolute"
      top="-50px"
      left="-50px"
      right="-50px"
      bottom="-50px"
    >
      <CoveringLottie url={url} onFinish={finish} />
    </Box>
  );
}
