import { Image, StyleSheet, type ImageStyle } from 'react-native';

import { MenuAcceleratorBadge, type Bonus } from '@/components/loyalty/menu-accelerator-badge';
import { Picture } from '@/components/picture';
import type { ImageReference } from '@/remote/build-image-url';
import { HStack, VStack } from '@/ruv/components/box';
import { LinkBase } from '@/ruv/components/link-base';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';

import { reportTileImageLoaded, reportTilePress } from './tile-events';
import { toImageSource, useTileTakeover, type TileTakeover } from './tile-takeover';

/** A tile is as high as its picture, so that nothing moves when the picture comes. */
export const TILE_PICTURE = { width: '148px', height: '132px' } as const;
export const TILE_PICTURE_GROUND = primitive.zu.$meltyYellowOpacity20;

interface TileProps {
  id: string;
  name: string;
  /** What analytics calls it, if not as the guest reads it. */
  reportedName?: string | null;
  isProduct: boolean;
  /** A page of the app. */
  linkPath?: string;
  /** An address outside of it. */
  href?: string;
  image: ImageReference | null | undefined;
  /** What the picture shows; without it the name says enough. */
  alt?: string;
  price?: string;
  calories?: string;
  /** Shown in the picture's corner. */
  bonus?: Bonus;
  /** A seasonal campaign may dress it. */
  isDressable?: boolean;
}

/** A section or a product of the menu: the food first, then what it is called and costs. */
export function Tile({
  id,
  name,
  reportedName = name,
  isProduct,
  linkPath,
  href,
  image,
  alt = '',
  price,
  calories,
  bonus,
  isDressable = true,
}: TileProps) {
  const formatMessage = useFormatMessage();
  const takeover = useTileTakeover(isDressable ? id : undefined);
  const background = toImageSource(takeover?.section?.sectionBackgroundImage);
  const decoration = toImageSource(takeover?.section?.sectionImage);
  return (
    <LinkBase
      style={takeover ? [styles.frame, getFrameStyle(takeover)] : styles.frame}
      android_ripple={RIPPLE}
      linkPath={linkPath}
      href={href}
      dd-action-name={reportedName ?? undefined}
      accessibilityHint={formatMessage({ id: 'select' })}
      onPress={href ? undefined : () => reportTilePress({ id, name: reportedName, isProduct })}
    >
      {background ? <Image source={background} style={StyleSheet.absoluteFill} /> : null}
      <Picture
        {...TILE_PICTURE}
        style={styles.picture}
        image={image}
        alt={alt}
        onImageLoaded={() => reportTileImageLoaded(id)}
      />
      {bonus ? <MenuAcceleratorBadge position="absolute" {...bonus} /> : null}
      <Words>
        <Name style={takeover && getNameStyle(takeover)}>{name}</Name>
        {price || calories ? (
          <Facts>
            {price ? <Price>{price}</Price> : null}
            {calories ? <Calories>{calories}</Calories> : null}
          </Facts>
        ) : null}
      </Words>
      {decoration ? (
        <Image source={decoration} style={takeover?.section?.sectionImageStyle as ImageStyle} />
      ) : null}
    </LinkBase>
  );
}

/** The campaign's own products lie on its colour, if it has one for them. */
const getFrameStyle = ({ isProduct, section }: TileTakeover) =>
  isProduct ? { backgroundColor: section?.itemBackgroundColor ?? 'transparent' } : undefined;

const getNameStyle = ({ isProduct, section, fontFamily }: TileTakeover) => ({
  maxWidth: section?.titleMaxWidth,
  ...(isProduct && { fontFamily }),
});

const RIPPLE = { color: primitive.$blackOpacity10, foreground: true };
const Words = VStack.withConfig({ flex: 1, px: '$3', gap: '$2' });
// A browser cuts off the tail of a "g" that reaches beyond the last line.
const Name = Header.withConfig({
  variant: 'headerTwo',
  lineHeight: 22,
  mb: '$0',
  numberOfLines: 3,
});
const Facts = HStack.withConfig({ alignItems: 'baseline', flexWrap: 'wrap', columnGap: '$3' });
const Price = Text.withConfig({ bold: true, fontSize: 18, lineHeight: 24 });
const Calories = Text.withConfig({ variant: 'copyTwo', color: 'blackOpacity.70' });

// A style sheet: a link works out style props anew for each of the many tiles.
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: primitive.spacing.$3,
    marginTop: primitive.spacing.$3,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  picture: { backgroundColor: TILE_PICTURE_GROUND },
});
export const tileFrameStyle = styles.frame;
