import { ScrollView } from 'react-native';

import { LayoutContainer } from '@/components/layout-container';
import { Picture } from '@/components/picture';
import type { ImageReference } from '@/remote/build-image-url';
import { ActionButton, type ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';

interface Props {
  image?: { app?: ImageReference | null; imageDescription?: string | null } | null;
  title: string;
  description?: string;
  buttonText?: string | null;
  buttonPath?: string | null;
  buttonVariant: ActionButtonVariants;
  /** Stands above the picture. */
  logo?: React.ReactNode;
}

/** Why nothing can be redeemed here, and what the guest can do. */
export const UnavailablePage = ({
  image,
  title,
  description,
  buttonText,
  buttonPath,
  buttonVariant,
  logo,
}: Props) => (
  <LayoutContainer isFullContainer flex={1}>
    <ScrollView>
      <VStack alignItems="center" alignSelf="center" maxWidth="360px" gap="$4" px="$4" py="$8">
        {logo}
        {image?.app ? (
          <Picture
            image={image.app}
            alt={image.imageDescription ?? ''}
            width="192px"
            height="192px"
            objectFitContain
          />
        ) : null}
        <Header variant="headerOne" accessibilityLevel={1} textAlign="center" mb="$0">
          {title}
        </Header>
        {description ? <Text textAlign="center">{description}</Text> : null}
        {buttonText ? (
          <ActionButton fullWidth variant={buttonVariant} to={buttonPath ?? ''}>
            {buttonText}
          </ActionButton>
        ) : null}
      </VStack>
    </ScrollView>
  </LayoutContainer>
);
