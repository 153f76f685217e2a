import { Picture } from '@/components/picture';
import { parseAssetID } from '@/components/picture/dimensions';
import { TypographyBlock } from '@/components/rich-text/typography-block';
import type { ImageReference } from '@/remote/build-image-url';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { Box, VStack } from '@/ruv/components/box';
import { Pressable } from '@/ruv/components/pressable';
import type { ColorValue, LengthValue } from '@/ruv/kit/types';
import { primitive } from '@/ruv/themes/zu/primitives';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { blockContentToPlainText, type RichTextBlock } from '@/utils/intl/content-locale';
import { noop } from '@/utils/noop';
import { emitEvent, EventName } from '@/utils/performance/event-bus';

import { followLink } from './follow-link';
import { ButtonContainer, Direction, HorizontalPosition, TileSize } from './tile-frame';
import type { ShowTerms } from './use-terms';

const HEIGHTS = { [TileSize.FULL]: '266px', [TileSize.HALF]: '300px' } as const;

/** A half tile shows a part of its picture, which then has to be larger than the tile. */
const CROPPED_RESOLUTION = 3.4;

export interface MarketingTileProps {
  /** Of the content, for the click's event. */
  id?: string;
  /** Where the whole tile leads. */
  buttonUrl?: string;
  buttonText?: string;
  buttonPosition?: HorizontalPosition;
  backgroundImage?: ImageReference | null;
  backgroundImageDescription?: string | null;
  tileSize?: TileSize;
  typographyBlock?: RichTextBlock[] | null;
  textPosition?: HorizontalPosition;
  /** A role of the older style object, such as "white". */
  textColor?: string;
  termsText?: RichTextBlock[] | null;
  termsButtonText?: string;
  /** Where the terms lead, in place of their dialog. */
  termsButtonUrl?: string;
  onShowTermsModal?: ShowTerms;
  buttonVariant?: ActionButtonVariants;
  hasBoxShadow?: boolean;
  hasBorder?: boolean;
  /** As high as its picture needs, which then shows whole. */
  hasLockedAspectRatio?: boolean;
  additionalPadding?: LengthValue;
}

export const Wrapper = Box.withConfig({
  width: 'full',
  bg: 'white',
  borderRadius: 'xl',
  overflow: 'hidden',
});

/** Lets presses through to the tile beneath, but for those on a control. */
export const Content = VStack.withConfig({
  flexGrow: 1,
  justifyContent: 'space-between',
  pointerEvents: 'box-none',
});

const toColor = (role: string): ColorValue => {
  const color = (Styles.color as Record<string, unknown>)[role];
  return (typeof color === 'string' && color ? color : Styles.color.black) as ColorValue;
};

/** A picture with words over it; all of it leads somewhere. */
export function MarketingTile({
  id,
  buttonUrl = '',
  buttonText,
  buttonPosition = HorizontalPosition.LEFT,
  backgroundImage,
  backgroundImageDescription,
  tileSize = TileSize.FULL,
  typographyBlock,
  textPosition = HorizontalPosition.LEFT,
  textColor = 'black',
  termsText,
  termsButtonText,
  termsButtonUrl = '',
  onShowTermsModal = noop,
  buttonVariant = ActionButtonVariants.PRIMARY,
  hasBoxShadow = false,
  hasBorder = true,
  hasLockedAspectRatio = false,
  additionalPadding = 0,
}: MarketingTileProps) {
  const formatMessage = useFormatMessage();
  const color = toColor(textColor);
  const termsHeading = termsButtonText || formatMessage({ id: 'termsConditions' });
  const hasTermsLink = termsButtonUrl.trim() !== '';
  const hasTerms = hasTermsLink || Boolean(termsText);
  const isShowingTwoButtons = hasTerms && Boolean(buttonText);
  const isReversed = isShowingTwoButtons && buttonPosition === HorizontalPosition.RIGHT;
  const { aspectRatio } = parseAssetID(backgroundImage?.asset?._id ?? undefined).dimensions;

  const open = () => {
    logEvent(CustomEventNames.MARKETING_TILE_CLICK, EventTypes.Navigation, {
      'Marketing Tile ID': id,
      'Marketing Tile URL': buttonUrl,
      sanityId: id,
      marketingCardUrl: buttonUrl,
      marketingTileName: buttonText,
    });
    followLink(buttonUrl);
  };
  const openTerms = () => {
    if (hasTermsLink) followLink(termsButtonUrl);
    else onShowTermsModal({ heading: termsHeading, content: termsText ?? [] });
  };

  return (
    <Wrapper
      height={hasLockedAspectRatio ? 'auto' : HEIGHTS[tileSize]}
      {...(hasLockedAspectRatio && aspectRatio ? { aspectRatio } : undefined)}
      {...(hasBorder && { borderWidth: 2, borderColor: primitive.$white })}
      shadow={hasBoxShadow ? 2 : 'none'}
      p={additionalPadding}
    >
      {backgroundImage ? (
        <Picture
          position="absolute"
          top="$0"
          left="$0"
          width="full"
          height="full"
          image={backgroundImage}
          alt={backgroundImageDescription ?? ''}
          objectFitContain={hasLockedAspectRatio}
          resolutionMultiplier={hasLockedAspectRatio ? 1 : CROPPED_RESOLUTION}
          onImageLoaded={() => emitEvent(EventName.MARKETING_IMAGE_LOADED)}
        />
      ) : null}
      {/* A sibling of the controls: a button can't hold others. */}
      <Pressable
        position="absolute"
        top="$0"
        left="$0"
        width="full"
        height="full"
        accessibilityRole="link"
        // The words may all be in the picture.
        aria-label={
          blockContentToPlainText(typographyBlock) ||
          buttonText ||
          backgroundImageDescription ||
          undefined
        }
        onPress={open}
      />
      <Content p={tileSize === TileSize.HALF ? '$3' : '$4'}>
        {/* The link beneath says the same words. */}
        <Box pointerEvents="none" aria-hidden>
          {typographyBlock ? (
            <TypographyBlock
              content={typographyBlock}
              color={color}
              horizontalPosition={textPosition}
            />
          ) : null}
        </Box>
        <ButtonContainer
          pointerEvents="box-none"
          buttonPosition={buttonPosition}
          isShowingTwoButtons={isShowingTwoButtons}
          $direction={isReversed ? Direction.REVERSE : Direction.DEFAULT}
        >
          {buttonText ? (
            <ActionButton
              skipLogEvent
              size={ActionButtonSizes.SMALL}
              variant={buttonVariant}
              onPress={open}
            >
              {buttonText}
            </ActionButton>
          ) : null}
          {hasTerms ? (
            <ActionButton
              skipLogEvent
              size={ActionButtonSizes.SMALL}
              variant={ActionButtonVariants.TEXT_ONLY}
              color={color}
              onPress={openTerms}
            >
              {`*${termsHeading}`}
            </ActionButton>
          ) : null}
        </ButtonContainer>
      </Content>
    </Wrapper>
  );
}
