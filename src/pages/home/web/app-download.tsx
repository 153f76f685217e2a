import { LayoutContainer } from '@/components/layout-container';
import { Picture as ContentPicture } from '@/components/picture';
import type { AppDownloadFragment } from '@/generated/sanity-graphql';
import type { ImageReference } from '@/remote/build-image-url';
import { Box, HStack, Stack } from '@/ruv/components/box';
import { Header as Heading, Text } from '@/ruv/components/text';
import { useIsDesktopLargeBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { useFormatMessage } from '@/state/intl/format-message';
import { isNative } from '@/utils/environment';

import { ExternalLink } from './external-link';
import { AppStoreBadge, GooglePlayBadge } from './store-badges';

const Section = Stack.withConfig({
  flexDirection: { base: 'column', md: 'row' },
  alignItems: 'center',
  gap: '$6',
});
const ImageDesktop = Box.withConfig({ display: { base: 'none', md: 'flex' }, flex: 1 });
const ImageMobile = Box.withConfig({ display: { base: 'flex', md: 'none' }, width: '96px' });
const TextHalf = Box.withConfig({ flex: 1, alignItems: { base: 'center', md: 'flex-start' } });
const Header = Heading.withConfig({ bold: true, size: { base: '3xl', lg: '5xl' }, mb: '$0' });
const Picture = ContentPicture.withConfig({ width: 'full', objectFitContain: true, alt: '' });

interface BadgeProps {
  store: 'iOS' | 'android' | 'huawei';
  link: string | null | undefined;
  image: ImageReference | null | undefined;
  title: string;
}

function StoreLink({ store, link, image, title }: BadgeProps) {
  const Badge = store === 'iOS' ? AppStoreBadge : GooglePlayBadge;
  return (
    <ExternalLink href={link ?? ''} title={title} data-testid={`${store}-download-link`}>
      {image ? <ContentPicture image={image} alt={title} width="135px" /> : null}
      {image ? null : <Badge width="100%" alt={title} />}
    </ExternalLink>
  );
}

interface Props {
  item?: AppDownloadFragment['details'];
  loading?: boolean;
}

/** Invites visitors of the brand's web page to get the app. In the app it shows nothing. */
export function AppDownloadSection({ item, loading = false }: Props) {
  const formatMessage = useFormatMessage();
  const isLarge = useIsDesktopLargeBreakpoint();
  if (isNative || loading) return null;
  const image = item?.primaryImage?.locale;
  const huaweiImage = item?.huaweiDownloadImage?.locale;
  return (
    <LayoutContainer mt="150px" bg="__legacyToken.background-focus">
      <Section>
        <ImageDesktop>
          <Picture image={(isLarge && item?.primaryImageDesktop?.locale) || image} />
        </ImageDesktop>
        <TextHalf>
          <HStack alignItems="center" gap="$4">
            <ImageMobile>
              <Picture image={image} />
            </ImageMobile>
            <Box>
              <Header>{item?.headerSuperText?.locale}</Header>
              <Header>{item?.header?.locale}</Header>
            </Box>
          </HStack>
          {item?.copy?.locale ? <Text>{item.copy.locale}</Text> : null}
          <HStack gap="$3" my="$4">
            <StoreLink
              store="iOS"
              link={item?.iOSDownloadLink}
              image={item?.iOSDownloadImage?.locale}
              title={formatMessage({ id: 'iosDownloadApp' })}
            />
            <StoreLink
              store="android"
              link={item?.androidDownloadLink}
              image={item?.androidDownloadImage?.locale}
              title={formatMessage({ id: 'androidDownloadApp' })}
            />
            {huaweiImage ? (
              <StoreLink
                store="huawei"
                link={item?.huaweiDownloadLink}
                image={huaweiImage}
                title={formatMessage({ id: 'huaweiDownloadApp' })}
              />
            ) : null}
          </HStack>
          <Text variant="copyTwo">{formatMessage({ id: 'phoneAppStoresDisclaimers' })}</Text>
        </TextHalf>
      </Section>
    </LayoutContainer>
  );
}
