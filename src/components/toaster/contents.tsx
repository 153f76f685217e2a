import { StyleSheet, View } from 'react-native';

import { LoyaltyPointsMedal } from '@/components/common/loyalty-points-medal';
import { Picture } from '@/components/picture';
import type { ImageReference } from '@/remote/build-image-url';
import { Alert, type AlertStatus } from '@/ruv/components/alert';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Image, type ImageProps } from '@/ruv/components/image';
import { LinkBase } from '@/ruv/components/link-base';
import { Span, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { routes } from '@/utils/routing/routes';

const { zu, fontFamily, $white, $blackOpacity4, $blackOpacity30 } = primitive;

const raised = { bg: $white, style: { elevation: 2 } } as const;

const ToastAlert = Alert.withConfig({
  variant: 'black',
  maxWidth: 'full',
  alignSelf: 'center',
  flexDirection: 'row',
  alignItems: 'center',
  px: 4,
  py: 3,
  borderRadius: 'sm',
  mx: 0,
  mb: 0,
  'aria-live': 'polite',
});

export function StandardToast({
  text,
  variant = 'neutral',
}: {
  text: string;
  variant?: AlertStatus;
}) {
  return (
    <ToastAlert status={variant}>
      {variant === 'neutral' ? null : <Alert.Icon />}
      <Text
        size="md"
        fontWeight="medium"
        color="white"
        flexShrink={1}
        ml={variant === 'neutral' ? 0 : 3}
      >
        {text}
      </Text>
    </ToastAlert>
  );
}

export const TextMessage = Text.withConfig({
  variant: 'copyOne',
  fontWeight: 'bold',
  flex: 1,
  ml: '$1',
});

const PictureFrame = Box.withConfig({
  width: '60px',
  height: '60px',
  mr: '$2',
  borderWidth: 1,
  borderColor: $blackOpacity30,
  borderRadius: 10,
  alignItems: 'center',
  justifyContent: 'center',
});

const Check = () => (
  <View style={styles.check}>
    <Icon variant="checkMarkGreen" size="$6" aria-hidden />
  </View>
);

export function AddToCartToast({ text, image }: { text: string; image?: ImageReference | null }) {
  return (
    <HStack
      {...raised}
      alignItems="center"
      p="$3"
      my="$1"
      borderRadius={20}
      borderWidth={2}
      borderColor={$blackOpacity4}
    >
      {image ? (
        <PictureFrame>
          <Picture image={image} height="$12" width="$12" alt={text} />
          <Check />
        </PictureFrame>
      ) : null}
      <TextMessage>{text}</TextMessage>
    </HStack>
  );
}

export interface Celebration {
  title: string;
  message: string;
  points: number | string;
}

export function CelebrationToast({ title, message, points }: Celebration) {
  return (
    <HStack
      {...raised}
      alignItems="center"
      p="9px"
      borderRadius={10}
      borderWidth={1}
      borderColor={zu.$dodBrown}
    >
      <Box mx="12px">
        <LoyaltyPointsMedal points={points} size={60} />
      </Box>
      <VStack ml="12px" flexShrink={1}>
        <Text color={zu.$dodBrown} fontFamily={fontFamily.$headers} fontSize="sm">
          {title}
        </Text>
        <Text color={zu.$dodBrown} fontFamily={fontFamily.$body} fontSize={12}>
          {message}
        </Text>
      </VStack>
    </HStack>
  );
}

export function AvailableOffersToast({ text, linkText }: { text: string; linkText: string }) {
  return (
    <HStack
      {...raised}
      alignItems="center"
      justifyContent="center"
      p="$3"
      borderRadius={20}
      borderWidth={2}
      borderColor={zu.$dodBrown}
    >
      <LinkBase to={routes.offers} isInline>
        <Text variant="copyOne" fontWeight="bold">
          {text} <Span underline>{linkText}</Span>
        </Text>
      </LinkBase>
    </HStack>
  );
}

export interface RichToastProps {
  title: string;
  message: string;
  imageSource?: ImageProps['source'];
}

export function RichToast({ title, message, imageSource }: RichToastProps) {
  return (
    <HStack {...raised} alignItems="center" px="$3" my="$1" borderRadius={20}>
      {imageSource ? (
        <Image source={imageSource} width="75px" height="75px" mr="$3" alt={title} />
      ) : null}
      <VStack flexShrink={1} py="$3">
        <Text fontWeight="bold">{title}</Text>
        <Text>{message}</Text>
      </VStack>
    </HStack>
  );
}

const styles = StyleSheet.create({
  check: {
    position: 'absolute',
    top: -4,
    right: -4,
    width: 15,
    height: 15,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
