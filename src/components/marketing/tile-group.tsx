import { Fragment, type ReactNode } from 'react';

import type {
  MarketingCardGroupFragment,
  MarketingTileBasicFragment,
  MarketingTileFragment,
  MarketingTileGroupFragment,
} from '@/generated/sanity-graphql';
import { Box, VStack, type BoxProps } from '@/ruv/components/box';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { addWithConfig } from '@/ruv/kit/component';

import { MarketingBasicTile } from './basic-tile';
import { MarketingCardGroup } from './card-group';
import { useTermsDialog } from './terms-dialog';
import { Tile } from './tile';
import { getAlignment, HorizontalPosition, Section, TileSize } from './tile-frame';
import { MarketingTileList } from './tile-list';
import type { ShowTerms } from './use-terms';

export enum MarketingTileGroupType {
  MARKETING_TILE = 'MarketingTile',
  MARKETING_TILE_BASIC = 'MarketingTileBasic',
  MARKETING_TILE_PAIR = 'MarketingTilePair',
  MARKETING_TILE_QUAD = 'MarketingTileQuad',
  MARKETING_TILE_LIST = 'MarketingTileList',
}

type GroupEntry = NonNullable<NonNullable<MarketingTileGroupFragment['tiles']>[number]>;
type Entry<Name extends string> = Extract<GroupEntry, { __typename?: Name }>;

export const LeftContainer = Box.withConfig({ flex: 1 });
export const RightContainer = Box.withConfig({ flex: 1 });
/** Two by two on a phone, where four in a row would leave no room for words. */
export const QuadTileContainer = Section.withConfig({
  maxWidth: { md: '800px' },
  flexWrap: { base: 'wrap', md: 'nowrap' },
  gap: '$3',
});

export const StyledBasicTile = MarketingBasicTile.withConfig({
  width: 'full',
  flexDirection: 'row',
  bg: 'white',
  p: '$4',
  gap: '$4',
  borderRadius: 'xl',
  _basicTileImage: { width: '50px', height: '50px' },
  _basicTileTitle: { size: 'md', textAlign: 'left', mb: '$1' },
  _typographyBlock: { color: 'black', fontFamily: 'heading' },
});
const QuadTile = MarketingBasicTile.withConfig({
  flexGrow: 1,
  flexBasis: { base: '40%', md: '0%' },
  bg: 'white',
  p: '$4',
  gap: '$2',
  borderRadius: 'xl',
  _basicTileImage: { width: '64px', height: '64px' },
  _basicTileTitle: { mb: '$1' },
  _typographyBlock: { color: 'black', textAlign: 'center' },
});

const basicTileProps = (tile: MarketingTileBasicFragment) => ({
  title: tile.marketingBasicTileTitle?.locale ?? '',
  description: tile.marketingBasicTileDescription?.localeRaw,
  image: tile.marketingBasicTileImage?.locale?.app,
  imageDescription: tile.marketingBasicTileImage?.locale?.imageDescription ?? '',
});

interface TileProps {
  tile: MarketingTileFragment | null | undefined;
  size: TileSize;
  onShowTermsModal: ShowTerms;
}

/** A tile with its button where the editors put it. */
const PlacedTile = ({ tile, ...shared }: TileProps) =>
  tile ? (
    <Tile
      tile={tile}
      buttonPosition={getAlignment(tile.buttonAlignment ?? HorizontalPosition.LEFT)}
      {...shared}
    />
  ) : null;

interface PairProps {
  pair: Entry<'MarketingTilePair'>;
  onShowTermsModal: ShowTerms;
}

function TilePair({ pair, onShowTermsModal }: PairProps) {
  const isMobile = useIsMobileBreakpoint();
  const shared = { size: TileSize.HALF, onShowTermsModal };
  const left = <PlacedTile tile={pair.left} {...shared} />;
  const right = <PlacedTile tile={pair.right} {...shared} />;
  return isMobile ? (
    <>
      <Section>{left}</Section>
      <Section>{right}</Section>
    </>
  ) : (
    <Section>
      <LeftContainer>{left}</LeftContainer>
      <RightContainer>{right}</RightContainer>
    </Section>
  );
}

interface GroupProps extends BoxProps {
  item: MarketingTileGroupFragment | MarketingCardGroupFragment;
  /** For every list of tiles in the group. */
  _marketingTileList?: BoxProps;
}

function TileGroup({ item, _marketingTileList, ...box }: GroupProps) {
  const isMobile = useIsMobileBreakpoint();
  const [termsDialog, onShowTermsModal] = useTermsDialog();
  if (!('tiles' in item) && !('Cards' in item)) return null;

  const drawEntry = (entry: GroupEntry): ReactNode => {
    switch (entry.__typename) {
      case MarketingTileGroupType.MARKETING_TILE:
        return (
          <Section>
            <PlacedTile
              tile={entry}
              size={isMobile ? TileSize.HALF : TileSize.FULL}
              onShowTermsModal={onShowTermsModal}
            />
          </Section>
        );
      case MarketingTileGroupType.MARKETING_TILE_BASIC:
        return <StyledBasicTile {...basicTileProps(entry)} />;
      case MarketingTileGroupType.MARKETING_TILE_PAIR:
        return <TilePair pair={entry} onShowTermsModal={onShowTermsModal} />;
      case MarketingTileGroupType.MARKETING_TILE_QUAD: {
        const { topLeftTile, topRightTile, bottomLeftTile, bottomRightTile } = entry;
        return (
          <QuadTileContainer>
            {[topLeftTile, topRightTile, bottomLeftTile, bottomRightTile].map((tile, place) =>
              tile ? <QuadTile key={place} {...basicTileProps(tile)} /> : null,
            )}
          </QuadTileContainer>
        );
      }
      case MarketingTileGroupType.MARKETING_TILE_LIST:
        return <MarketingTileList tiles={entry.tiles} {..._marketingTileList} />;
      default:
        return null;
    }
  };

  return (
    <VStack width="full" gap="$4" {...box}>
      {termsDialog}
      {'Cards' in item ? (
        <MarketingCardGroup doc={item} onShowTermsModal={onShowTermsModal} />
      ) : null}
      {'tiles' in item
        ? item.tiles?.map((entry, place) =>
            entry ? <Fragment key={place}>{drawEntry(entry)}</Fragment> : null,
          )
        : null}
    </VStack>
  );
}

/** A group of marketing tiles or cards of the content service. */
export const MarketingTileGroup = addWithConfig(TileGroup);
