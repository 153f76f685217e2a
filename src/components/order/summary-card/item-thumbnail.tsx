import { Picture } from '@/components/picture';
import { Badge } from '@/ruv/components/badge';
import { Box, Center } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';

import type { HighlightedItem } from './use-order-details-card';

export const thumbnailSize = { width: '$17.5', height: '$13.5' } as const;

const ThumbnailBox = Center.withConfig({
  ...thumbnailSize,
  borderRadius: 'lg',
  bg: 'token.background-pattern',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
});
const ThumbnailBehind = ThumbnailBox.withConfig({ position: 'absolute' });

/** One dish in front, the others behind it, and how many there are. */
export function ItemThumbnailWithBadge({
  totalItems,
  item,
}: {
  totalItems: number;
  item: HighlightedItem;
}) {
  const formatMessage = useFormatMessage();
  return (
    <Box
      m="$2"
      accessible
      role="img"
      accessibilityLabel={formatMessage({ id: 'totalItemsInTheOrder' }, { amount: totalItems })}
    >
      <ThumbnailBehind style={{ transform: [{ rotate: '12deg' }] }} />
      <ThumbnailBehind style={{ transform: [{ rotate: '-12deg' }] }} />
      <ThumbnailBox overflow="hidden">
        <Picture
          image={item.image}
          alt={item.name}
          // Pictures of food have room around the dish.
          width="$20"
          height="$20"
          objectFitContain
          aria-hidden
        />
      </ThumbnailBox>
      <Box position="absolute" top="-8px" right="-8px">
        <Badge variant="number-solid">{String(totalItems)}</Badge>
      </Box>
    </Box>
  );
}
