import type { ReactElement, ReactNode } from 'react';

import { createKitComponent, styleOf } from '../../kit/component';
import { Box, Center, HStack, VStack } from '../box';
import { Icon } from '../icon';
import { Image } from '../image';
import { Pressable, type PressableProps } from '../pressable';
import { Header, Text } from '../text';

export interface MarketingCarouselItemProps extends Omit<PressableProps, 'children'> {
  header?: string;
  content?: ReactNode;
  image?: ReactElement;
  imageAlt?: string;
  imageUri?: string;
}

const border = { borderWidth: 1, borderColor: 'token.border-color-default' } as const;

/** A card of a marketing row: a picture above, what it says below. */
export const MarketingCarouselItem = createKitComponent<MarketingCarouselItemProps>(
  'MarketingCarouselItem',
  (look, { header, content, image, imageAlt, imageUri, ...ordinary }) => (
    <Pressable
      role="button"
      {...(ordinary as PressableProps)}
      style={styleOf(look, ordinary) as PressableProps['style']}
    >
      {({ isPressed, isHovered, isFocused }) => {
        const isActive = isPressed || isFocused;
        return (
          <VStack borderRadius={12} flexGrow={1} width="full">
            <Center
              bg={isActive ? 'blackOpacity.10' : 'transparent'}
              {...border}
              borderBottomWidth={0}
              borderTopLeftRadius={12}
              borderTopRightRadius={12}
            >
              {(image as ReactElement | undefined) ?? (
                <Image
                  source={{ uri: imageUri as string }}
                  alt={imageAlt as string}
                  width="100px"
                  height="100px"
                  resizeMode="contain"
                  accessibilityIgnoresInvertColors
                />
              )}
            </Center>
            <HStack
              bg={isActive ? 'token.background-focus' : 'white'}
              alignItems="center"
              gap={2}
              flexGrow={1}
              pl={['18px', '$8']}
              pr={['23px', '34px']}
              pb={['27px', '31px']}
              pt="$3"
              {...border}
              borderTopWidth={0}
              borderBottomLeftRadius={12}
              borderBottomRightRadius={12}
            >
              <Box flexShrink={1}>
                <Header
                  variant="headerThree"
                  mb="$2"
                  color={isHovered ? 'token.text-active' : 'token.text-default'}
                >
                  {header as string}
                </Header>
                {typeof content === 'string' ? (
                  <Text variant="copyTwo">{content}</Text>
                ) : (
                  (content as ReactNode)
                )}
              </Box>
              <Icon variant="forward" size="sm" aria-hidden />
            </HStack>
          </VStack>
        );
      }}
    </Pressable>
  ),
  { themeName: 'MarketingCarouselItem' },
);
