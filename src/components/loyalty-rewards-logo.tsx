import { BrandLogo } from '@/ruv/components/brand-logo';
import { Box, type BoxProps } from '@/ruv/components/box';
import { addWithConfig } from '@/ruv/kit/component';

function Logo(props: BoxProps) {
  return (
    <Box {...props}>
      <BrandLogo variant="ZuLogoTamselProg" p="0" />
    </Box>
  );
}

/** The loyalty programme's logo. */
export const LoyaltyRewardsLogo = addWithConfig(Logo);
