import { Box } from '@/ruv/components/box';
import { CoveringLottie } from '@/platform/lottie/covering';
import { StaticImages, useStaticLottieUri } from '@/state/content/static-images';

/** Bursts once over the button that it stands beside. */
export function ConfettiAnimation({ onAnimationFinish }: { onAnimationFinish?: () => void }) {
  const url = useStaticLottieUri(StaticImages.ConfettiRewardsButton);
  if (!url) return null;
  return (
    <Box
      position="absolute"
      pointerEvents="none"
      left="-35px"
      bottom="-50px"
      width="170px"
      height="170px"
      zIndex={1}
    >
      <CoveringLottie key={url} url={url} onFinish={onAnimationFinish} />
    </Box>
  );
}
