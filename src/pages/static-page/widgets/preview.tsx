import { followLink } from '@/components/marketing/follow-link';
import { HStack, VStack } from '@/ruv/components/box';
import { LinkBase } from '@/ruv/components/link-base';
import { Header, Text } from '@/ruv/components/text';
import { toContentLink } from '@/utils/routing/content-link';

import { PagePicture } from './page-picture';
import type { Widget } from './widget';

type Content = NonNullable<Widget<'previewWidget'>['previewContent']>[number];

function Card({ previewImage, titleText, bodyText, linkText, ...links }: Content) {
  const link = toContentLink(links.localizedLinkURL?.locale || links.linkURL);
  return (
    <HStack gap="$4" width="full">
      <VStack flex={1} gap="$1">
        {titleText?.locale ? (
          <Header variant="headerTwo" bold mb="$0">
            {titleText.locale}
          </Header>
        ) : null}
        {bodyText?.locale ? <Text>{bodyText.locale}</Text> : null}
        {linkText?.locale && link ? (
          <LinkBase
            variant="headerThree"
            color={Styles.color.primary}
            minHeight="48px"
            justifyContent="center"
            onPress={() => followLink(link)}
          >
            {linkText.locale}
          </LinkBase>
        ) : null}
      </VStack>
      <PagePicture image={previewImage?.locale} minWidth="100px" width="33%" borderRadius="md" />
    </HStack>
  );
}

/** A taste of other pages. */
export const PreviewWidget = ({ previewContent }: Widget<'previewWidget'>) => (
  <VStack width="full" my="$6" gap="$6">
    {previewContent?.map((card, position) => (
      <Card key={position} {...card} />
    ))}
  </VStack>
);
