import { Picture } from '@/components/picture';
import { TypographyBlock } from '@/components/rich-text/typography-block';
import type { MarketingTileBasicFragment } from '@/generated/sanity-graphql';
import { Box, HStack, VStack, type BoxProps } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';

export const ListContainer = VStack.withConfig({ gap: '$4', width: 'full' });
export const StyledTileContainer = HStack.withConfig({
  alignItems: 'center',
  minHeight: { base: '80px', md: '112px' },
  p: '$4',
  borderRadius: 'lg',
  bg: 'rgba(255, 255, 255, 0.5)',
});
export const TileImage = Picture.withConfig({
  width: { base: '40px', md: '60px' },
  height: { base: '40px', md: '60px' },
  objectFitContain: true,
});
export const TileTitle = Header.withConfig({
  variant: 'headerThree',
  mb: '$1',
  color: Styles.color.black,
});

export function MarketingTileListElement({ basicTile }: { basicTile: MarketingTileBasicFragment }) {
  const title = basicTile.marketingBasicTileTitle?.locale ?? '';
  const image = basicTile.marketingBasicTileImage?.locale?.app;
  const description = basicTile.marketingBasicTileDescription?.localeRaw;
  return (
    <StyledTileContainer testID="marketing-tile-element">
      {image ? <TileImage image={image} alt={title} /> : null}
      <Box ml="$4" flex={1} testID="marketing-tile-element-text-container">
        <TileTitle>{title}</TileTitle>
        {description ? <TypographyBlock content={description} /> : null}
      </Box>
    </StyledTileContainer>
  );
}

interface MarketingTileListProps extends BoxProps {
  tiles?: readonly (MarketingTileBasicFragment | null)[] | null;
}

/** Basic tiles as rows of a list. */
export function MarketingTileList({ tiles, ...list }: MarketingTileListProps) {
  if (!tiles?.length) return null;
  return (
    <ListContainer {...list}>
      {tiles.map((tile) =>
        tile ? <MarketingTileListElement key={tile._id} basicTile={tile} /> : null,
      )}
    </ListContainer>
  );
}
