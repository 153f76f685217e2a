import type { ReactElement, ReactNode } from 'react';

import { createKitComponent, styleOf } from '../../kit/component';
import { Box, HStack, VStack } from '../box';
import { Image } from '../image';
import { InlineAlert } from '../inline-alert';
import { Pressable, type PressableProps } from '../pressable';
import { Header, Text } from '../text';

interface CardContent {
  calories?: ReactNode;
  price?: ReactNode;
  cta?: ReactElement;
  rewardsBadge?: ReactElement;
  unavailable?: boolean;
  unavailableMessage?: string;
  variant?: 'category' | 'rewards' | (string & {});
}

export interface VerticalCarouselItemProps
  extends Omit<PressableProps, 'children' | 'variant'>, CardContent {
  header?: string;
  image?: ReactElement;
  imageAlt?: string;
  imageUri?: string;
}

const WIDTH = ['126px', '126px', '156px'] as const;
const SMALL = [12, 14] as const;

function Footer({
  calories,
  price,
  cta,
  rewardsBadge,
  unavailable,
  unavailableMessage,
  variant,
}: CardContent) {
  if (variant === 'category') return null;
  if (unavailable) {
    return (
      <InlineAlert
        status="info"
        message={unavailableMessage}
        borderBottomLeftRadius={12}
        borderBottomRightRadius={12}
        width={['150px', '150px', '182px']}
      />
    );
  }
  return (
    <VStack alignItems="center" px="$3" pb="$5">
      <HStack gap="$2" mb="$2">
        {price ? (
          <Text fontWeight={700} fontSize={SMALL}>
            {price}
          </Text>
        ) : null}
        {calories ? <Text fontSize={SMALL}>{calories}</Text> : null}
      </HStack>
      {rewardsBadge}
      {cta}
    </VStack>
  );
}

/** A card for food: its picture, its name, what it costs. */
export const VerticalCarouselItem = createKitComponent<
  VerticalCarouselItemProps & { kind?: string }
>(
  'VerticalCarouselItem',
  (look, ordinary) => {
    const {
      header,
      image,
      imageAlt,
      imageUri,
      onPress,
      disabled,
      calories,
      price,
      cta,
      rewardsBadge,
      unavailable,
      unavailableMessage,
      kind,
      ...rest
    } = ordinary as VerticalCarouselItemProps & { kind?: string };
    const isDisabled = Boolean(disabled);
    return (
      <Pressable
        role="button"
        flexGrow={1}
        mr="$4"
        {...(rest as PressableProps)}
        isDisabled={isDisabled}
        onPress={onPress}
        style={styleOf(look, rest) as PressableProps['style']}
      >
        {({ isPressed, isHovered, isFocused }) => {
          const isLit = isFocused || (isPressed && Boolean(onPress) && !unavailable);
          return (
            <Box
              borderRadius={12}
              justifyContent="space-between"
              flexGrow={1}
              bg={!isDisabled && isLit ? 'token.background-focus' : 'transparent'}
            >
              <VStack px="$3" pt="$3" alignItems="center">
                {image ?? (
                  <Image
                    source={{ uri: imageUri }}
                    alt={imageAlt}
                    height="100px"
                    width={WIDTH}
                    resizeMode="contain"
                    accessibilityIgnoresInvertColors
                  />
                )}
                <Header
                  variant="headerThree"
                  accessibilityLevel={2}
                  width={WIDTH}
                  textAlign="center"
                  mb={kind === 'category' ? '$5' : '$2'}
                  color={isHovered ? 'token.text-active' : 'token.text-default'}
                >
                  {header}
                </Header>
              </VStack>
              <Footer
                {...{ calories, price, cta, rewardsBadge, unavailable, unavailableMessage }}
                variant={kind}
              />
            </Box>
          );
        }}
      </Pressable>
    );
  },
  { themeName: 'VerticalCarouselItem' },
  // What the theme makes of the variant is styling; here it also decides what the card holds.
).withConfig(({ variant }) => ({ kind: variant }));
