import { Picture, type PictureProps } from '@/components/picture';
import { TypographyBlock } from '@/components/rich-text/typography-block';
import type { ImageReference } from '@/remote/build-image-url';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { Box, Stack, type BoxProps } from '@/ruv/components/box';
import { Header, type TextProps } from '@/ruv/components/text';
import { addWithConfig } from '@/ruv/kit/component';
import type { RichTextBlock } from '@/utils/intl/content-locale';

export const BasicTileContainer = Stack.withConfig({
  flexDirection: { base: 'column', md: 'row' },
  alignItems: 'center',
  justifyContent: 'center',
  bg: 'transparent',
  borderRadius: 'md',
  shadow: 1,
});
export const BasicTileImage = Picture.withConfig({
  width: { base: '$10', md: '$20' },
  height: { base: '$10', md: '$20' },
  objectFitContain: true,
});
export const BasicTileTitle = Header.withConfig({
  variant: 'headerThree',
  size: { base: 'sm', md: 'lg' },
  textAlign: { base: 'center', md: 'left' },
});

export interface MarketingBasicTileProps extends BoxProps {
  title?: string;
  description?: RichTextBlock[] | null;
  image?: ImageReference | null;
  imageDescription?: string;
  /** Where its button leads. */
  link?: string;
  linkLabel?: string;
  onPress?: () => void;
  _basicTileImage?: Partial<PictureProps>;
  _basicTileTitle?: TextProps;
  _typographyBlock?: TextProps;
}

function BasicTile({
  title = '',
  description,
  image,
  imageDescription = '',
  link,
  linkLabel,
  onPress,
  _basicTileImage,
  _basicTileTitle,
  _typographyBlock,
  ...box
}: MarketingBasicTileProps) {
  return (
    <BasicTileContainer {...box}>
      {image ? (
        <BasicTileImage image={image} alt={imageDescription || title} {..._basicTileImage} />
      ) : null}
      <Box flexGrow={1} flexShrink={1} testID="basic-tile-text">
        <BasicTileTitle testID="basic-tile-title" {..._basicTileTitle}>
          {title}
        </BasicTileTitle>
        {description ? (
          <TypographyBlock content={description} color="white" {..._typographyBlock} />
        ) : null}
        {linkLabel && (link || onPress) ? (
          <ActionButton
            mt="$3"
            variant={ActionButtonVariants.OUTLINE}
            linkPath={link}
            onPress={onPress}
          >
            {linkLabel}
          </ActionButton>
        ) : null}
      </Box>
    </BasicTileContainer>
  );
}

/** A small picture, a title and a few words. */
export const MarketingBasicTile = addWithConfig(BasicTile);
