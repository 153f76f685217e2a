import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import type { BoxProps } from '@/ruv/components/box';
import { Box } from '@/ruv/components/box';
import { LinkBase } from '@/ruv/components/link-base';
import { blockContentToPlainText } from '@/utils/intl/content-locale';
import { routes } from '@/utils/routing/routes';

import { useLoyaltyClaimPoints } from './use-claim-points-content';

interface Props extends BoxProps {
  /** An outlined button instead of underlined words. */
  renderAsButton?: boolean;
}

/** Leads to where points are claimed with a receipt. The editors name it, or leave it out. */
export function LoyaltyClaimPointsLink({ renderAsButton = false, ...box }: Props) {
  const { data, loading } = useLoyaltyClaimPoints();
  const label = blockContentToPlainText(data?.claimOnHistory?.linkText?.locale);
  if (!label) {
    // What stands below the button mustn't jump when it comes.
    return renderAsButton && loading && !data ? <Box height="48px" {...box} /> : null;
  }
  return (
    <Box alignItems="center" {...box}>
      {renderAsButton ? (
        <ActionButton variant={ActionButtonVariants.OUTLINE} to={routes.claimPointsBase}>
          {label}
        </ActionButton>
      ) : (
        <LinkBase isUnderlined py="$3" to={routes.claimPointsBase}>
          {label}
        </LinkBase>
      )}
    </Box>
  );
}
