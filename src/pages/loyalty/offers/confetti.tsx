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
  if (isAnimationComplete || !url) return null;

  // Also when the list has gone by then: what has fallen once mustn't fall again with the next one.
  const finish = () => {
    setTimeout(() => setIsAnimationComplete(true), AFTERGLOW_MS);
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
