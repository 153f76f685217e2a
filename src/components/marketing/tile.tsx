import type { MarketingTileFragment } from '@/generated/sanity-graphql';
import type { LengthValue } from '@/ruv/kit/types';

import { MarketingTile } from './marketing-tile';
import { getAlignment, HorizontalPosition, type TileSize } from './tile-frame';
import { tileShouldBeDisplayed } from './tile-rule';
import type { ShowTerms } from './use-terms';

interface TileProps {
  tile: MarketingTileFragment;
  size: TileSize;
  onShowTermsModal: ShowTerms;
  buttonPosition?: HorizontalPosition;
  hasBorder?: boolean;
  additionalPadding?: LengthValue;
}

/** A tile of the content service, while its days and times allow it. */
export function Tile({ tile, size, ...given }: TileProps) {
  // The clock decides too: a remembered answer would outlast the tile's hours.
  'use no memo';
  if (!tileShouldBeDisplayed(tile.ruleSet)) return null;
  const { backgroundImage, buttonAction, termsButton } = tile;
  return (
    <MarketingTile
      {...given}
      id={tile._id}
      tileSize={size}
      typographyBlock={tile.textBlock?.localeRaw}
      textPosition={getAlignment(tile.textAlignment ?? HorizontalPosition.RIGHT)}
      textColor={tile.textColor || undefined}
      backgroundImage={backgroundImage?.locale?.app}
      backgroundImageDescription={backgroundImage?.locale?.imageDescription}
      buttonText={buttonAction?.actionText?.locale ?? ''}
      buttonUrl={buttonAction?.actionUrl?.locale || buttonAction?.route || ''}
      termsText={tile.termsText?.localeRaw}
      termsButtonText={termsButton?.actionText?.locale || undefined}
      termsButtonUrl={termsButton?.actionUrl?.locale || undefined}
      hasLockedAspectRatio={tile.lockedAspectRatio ?? false}
    />
  );
}
