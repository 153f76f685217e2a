import { Picture, type PictureProps } from '@/components/picture';
import { Box, type BoxProps } from '@/ruv/components/box';
import { BrandLogo } from '@/ruv/components/brand-logo';
import { addWithConfig } from '@/ruv/kit/component';
import { useFeatureLoyaltyUi } from '@/state/content/use-feature-loyalty-ui';

interface LogoProps extends BoxProps {
  /** The logo for dark grounds. */
  inverted?: boolean;
  pictureSize?: Pick<PictureProps, 'width' | 'height'>;
}

/** As large as the brand's own drawing of it, which stands in when there is no picture. */
const DEFAULT_SIZE = { width: '273px', height: '$16' } as const;

function Logo({ inverted = false, pictureSize = DEFAULT_SIZE, ...props }: LogoProps) {
  const { featureLoyaltyUi, featureLoyaltyUiLoading } = useFeatureLoyaltyUi();
  const image = inverted ? featureLoyaltyUi?.rewardsLogoInverted : featureLoyaltyUi?.rewardsLogo;
  return (
    <Box testID="zu-rewards-logo" {...props}>
      {image?.locale ? (
        <Picture image={image.locale} alt="tamsel" objectFitContain {...pictureSize} />
      ) : featureLoyaltyUiLoading ? (
        // Only its place: the drawing's words are in English.
        <Box {...pictureSize} />
      ) : (
        <BrandLogo variant="ZuLogoTamselProg" p="0" />
      )}
    </Box>
  );
}

/** The loyalty programme's logo. */
export const LoyaltyRewardsLogo = addWithConfig(Logo);
