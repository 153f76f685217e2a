import { router } from 'expo-router';
import { memo, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { Picture } from '@/components/picture';
import type { SimpleHomePageFragment } from '@/generated/sanity-graphql';
import { CoveringLottie } from '@/platform/lottie/covering';
import { Box } from '@/ruv/components/box';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { contentColor } from '@/ruv/content-color';
import { primitive } from '@/ruv/themes/zu/primitives';
import { logButtonClick } from '@/state/amplitude/clicks';
import { ClickEventComponentNames } from '@/state/amplitude/event-names';
import { emitEvent, EventName } from '@/utils/performance/event-bus';

import { CTAButtons } from './call-to-action';
import { getMaxHeight, isDarkColor } from './hero-rules';
import { useHeroTakeover } from './takeover';

type Hero = SimpleHomePageFragment;

export const sendHeroClickEvent = ({ imageLink, daypart }: Pick<Hero, 'imageLink' | 'daypart'>) =>
  logButtonClick({
    attributes: {
      component: ClickEventComponentNames.BUTTON,
      name: 'Homepage Hero image',
      url: imageLink ?? '',
      daypart: daypart ?? '',
    },
  });

interface Props {
  item: Hero;
  /** Of the list: the hero fills its first screen. */
  height: number;
}

/** What the home page opens with: food, and the two ways to order it. */
export const SimpleHomePage = memo(function SimpleHomePage({ item, height }: Props) {
  const { _id, imageLink, mobileImageBackgroundColor: color } = item;
  const takeover = useHeroTakeover(_id);
  const [maxHeight, setMaxHeight] = useState<number>();
  const [hasAnimationFailed, setHasAnimationFailed] = useState(false);
  const image = item.mobileImage?.locale;
  const animationUrl = item.mobileImageLottie?.locale?.asset?.url;
  const disclaimer = item.imageDisclaimerText?.locale;
  const alt = item.altImageText?.locale ?? '';

  const openLink = () => {
    if (!imageLink) return;
    sendHeroClickEvent(item);
    router.navigate(imageLink);
  };
  const handleLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setMaxHeight((known) => known ?? getMaxHeight(layout.width, layout.height));
  const handleLoad = () => {
    takeover.handleImageLoad();
    emitEvent(EventName.MARKETING_IMAGE_LOADED);
  };

  return (
    <Box testID="simple-home-page" height={`${height}px`} bg={takeover.backgroundColor as never}>
      <Pressable
        flex={1}
        alignItems="center"
        justifyContent="center"
        bg={contentColor(color)}
        aria-label={[alt, disclaimer].filter(Boolean).join('. ')}
        accessibilityRole={imageLink ? 'link' : 'image'}
        onPress={openLink}
      >
        <Box
          flex={1}
          width="full"
          maxHeight={maxHeight ? `${maxHeight}px` : undefined}
          onLayout={handleLayout}
        >
          {animationUrl && !hasAnimationFailed ? (
            <CoveringLottie
              url={animationUrl}
              isPlaying={takeover.isPlaying}
              onLoad={handleLoad}
              onFinish={takeover.handleAnimationFinish}
              onFailure={() => {
                takeover.handleAnimationFinish();
                setHasAnimationFailed(true);
              }}
            />
          ) : (
            <Picture
              width="full"
              height="full"
              image={image}
              alt={alt}
              priority="high"
              onImageLoaded={handleLoad}
            />
          )}
        </Box>
        {disclaimer ? (
          <Text
            fontSize={9}
            lineHeight={12}
            py="$1"
            textAlign="center"
            color={isDarkColor(color) ? primitive.zu.$mayoEggWhite : undefined}
          >
            {disclaimer}
          </Text>
        ) : null}
      </Pressable>
      <Box p="$4">
        <CTAButtons itemId={_id} />
      </Box>
    </Box>
  );
});
