import { useState } from 'react';

import { Picture } from '@/components/picture';
import { CoveringLottie } from '@/platform/lottie/covering';
import { buildFileUrl } from '@/remote/build-file-url';
import { Box } from '@/ruv/components/box';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { BadgeMedal } from './badge-drawings';
import type { AppLoyaltyBadge } from './use-loyalty-badges';

interface Props {
  badge: AppLoyaltyBadge;
  /** px. */
  size: number;
  /** Plays the badge's animation once. */
  showCelebration?: boolean;
}

export function LoyaltyBadgeImage({ badge, size, showCelebration = false }: Props) {
  const projectId = String(useFlag(LaunchDarklyFlag.SANITY_PROJECT_ID) ?? '');
  const [hasFailed, setHasFailed] = useState(false);
  const { lottie, imageId, imageAlt, earnedAt, name } = badge;
  const animation = showCelebration && !hasFailed ? buildFileUrl(lottie, projectId) : '';
  const length = `${size}px` as const;
  if (animation) {
    return (
      <Box testID="badge-celebration" width={length} height={length}>
        <CoveringLottie url={animation} fit="contain" onFailure={() => setHasFailed(true)} />
      </Box>
    );
  }
  if (imageAlt) {
    return (
      <Picture
        image={{ asset: { _id: imageId } }}
        alt={imageAlt}
        aria-label={imageAlt}
        width={length}
        height={length}
        objectFitContain
      />
    );
  }
  return (
    <Box role="img" aria-label={name ?? ''}>
      <BadgeMedal width={size} height={size} isEarned={Boolean(earnedAt)} />
    </Box>
  );
}
