/*
 * Draws the top of the landing page: a wide picture chosen by the header version, and beneath it
 * the logos of both brands with a thin line between them. The images come from two separate
 * content hooks, and an empty frame holds the place until both have finished.
 */
import { Picture } from '@/components/picture';
import { Box, HStack } from '@/ruv/components/box';
import { useFeatureLoyaltyUi } from '@/state/content/use-feature-loyalty-ui';
import type { MarquellContent } from '@/state/loyalty/marquell/partner-offers';
import { useLoyaltyMarquell } from '@/state/loyalty/marquell/use-loyalty-marquell';

import { HeaderVersion } from './header-version';

/**
 * A new header version without an entry here fails to compile, and so does a name that isn't a
 * field of the landing page content.
 */
const PICTURES = {
  [HeaderVersion.Version1]: 'onLinkingHeaderImage',
  [HeaderVersion.Version2]: 'defaultHeaderImage',
  [HeaderVersion.Version3]: 'linkedHeaderImage',
} as const satisfies Record<HeaderVersion, keyof NonNullable<MarquellContent['landingPage']>>;

/**
 * Shared by the loading and the loaded state, which keeps the height steady. Of the 272px the
 * picture takes 200 and the logos 40, which leaves 32 for the padding above and below the logos.
 */
const Frame = Box.withConfig({ width: 'full', minHeight: '272px' });
const LOGO = { width: '112px', height: '40px', objectFitContain: true } as const;

/** The picture of how far the guest is, and whose offers these are. */
export function MarquellLandingHeader({ headerVersion }: { headerVersion: HeaderVersion }) {
  const { featureLoyaltyUi, featureLoyaltyUiLoading } = useFeatureLoyaltyUi();
  const { data, loading } = useLoyaltyMarquell();
  // Nothing below may jump when it comes.
  if (featureLoyaltyUiLoading || loading) return <Frame />;
  return (
    <Frame>
      <Box width="full" height="200px" borderRadius="xl" overflow="hidden">
        <Picture
          image={data?.landingPage?.[PICTURES[headerVersion]]?.locale}
          alt="MarquellHeader"
          width="full"
          height="full"
          priority="high"
        />
      </Box>
      <HStack alignItems="center" justifyContent="center" gap="$4" py="$4">
        <Picture {...LOGO} image={featureLoyaltyUi?.rewardsLogo?.locale} alt="Tamsel" />
        <Box width="1px" height="32px" bg="token.border-color-default" />
        <Picture {...LOGO} image={data?.logo?.locale} alt="MarquellLogo" />
      </HStack>
    </Frame>
  );
}
