import { followLink } from '@/components/marketing/follow-link';
import { ActionButton } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { toContentLink } from '@/utils/routing/content-link';

import { PagePicture } from './page-picture';
import type { Widget } from './widget';

type Content = Widget<'callToActionWidget'>['callToActionContent'];

function CallToAction(entry: NonNullable<Content>[number]) {
  const { image, heading, subheading, body, buttonText, link } = entry;
  return (
    <VStack gap="$3">
      <PagePicture image={image?.locale} width="66%" alignSelf="center" />
      {heading?.locale ? (
        <Header variant="headerTwo" textAlign="center" mb="$0">
          {heading.locale}
        </Header>
      ) : null}
      {subheading?.locale ? (
        <Header
          variant="headerThree"
          fontWeight="normal"
          textAlign="center"
          color={Styles.color.primary}
          mb="$0"
        >
          {subheading.locale}
        </Header>
      ) : null}
      {body?.locale ? <Text textAlign="center">{body.locale}</Text> : null}
      {buttonText?.locale ? (
        <ActionButton fullWidth onPress={() => followLink(toContentLink(link?.locale))}>
          {buttonText.locale}
        </ActionButton>
      ) : null}
    </VStack>
  );
}

export const CallToActionWidget = ({ callToActionContent }: Widget<'callToActionWidget'>) => (
  <VStack width="90%" maxWidth="920px" mx="auto" gap="$16" mb="$16">
    {callToActionContent?.map((entry, position) => (
      <CallToAction key={position} {...entry} />
    ))}
  </VStack>
);
