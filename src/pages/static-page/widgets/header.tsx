import { Picture } from '@/components/picture';
import { ActionButtonRadialGradient } from '@/ruv/components/action-button-radial-gradient';
import { Box, Center } from '@/ruv/components/box';
import { Header as Heading, Text } from '@/ruv/components/text';
import { useFeatureLayout } from '@/state/content/use-feature-layout';

import { PagePicture } from './page-picture';
import type { Widget } from './widget';

const headerWidgetTheme = {
  background: {
    center: { x: 0.5, y: 0 },
    stops: [
      { color: '#ff9930', offset: 0 },
      { color: '#db680a', offset: 1 },
    ],
  },
  textColor: Styles.color.white,
};

/** Opens a page with its name, over the brand's colours or over the app's usual picture. */
export function Header({ headingContent, taglineContent, headerImage }: Widget<'headerWidget'>) {
  const { featureLayout } = useFeatureLayout();
  const heading = headingContent?.locale ?? '';
  const tagline = taglineContent?.locale;

  if (!tagline || !headerImage?.locale) {
    return (
      <Picture image={featureLayout?.defaultHeroImage?.locale} alt="" sizedByChildren>
        <Heading
          variant="headerOne"
          accessibilityLevel={1}
          textAlign="center"
          color={featureLayout?.defaultHeroImage?.locale ? headerWidgetTheme.textColor : undefined}
          pt="$5"
          pb="$2"
          px="$6"
        >
          {heading}
        </Heading>
      </Picture>
    );
  }
  return (
    <Box mb="$6">
      <Center width="full" pt="$8" pb="$32" px="$4" overflow="hidden">
        <ActionButtonRadialGradient config={headerWidgetTheme.background} />
        <Heading
          variant="headerOne"
          accessibilityLevel={1}
          fontWeight={700}
          size="5xl"
          lineHeight="2xs"
          letterSpacing={-2}
          textAlign="center"
          color={headerWidgetTheme.textColor}
        >
          {heading}
        </Heading>
        <Text
          variant="headerTwo"
          size="3xl"
          lineHeight="2xs"
          textAlign="center"
          color={headerWidgetTheme.textColor}
        >
          {tagline}
        </Text>
      </Center>
      <PagePicture image={headerImage.locale} width="90%" mt="-$24" mx="auto" borderRadius="md" />
    </Box>
  );
}
