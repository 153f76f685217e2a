import { Product } from '@/components/cart/product-list-item/product';
import { FavoriteEntryButton } from '@/components/favorites/favorite-entry-button';
import { useGetItemImageQuery } from '@/generated/sanity-graphql';
import { Box, HStack } from '@/ruv/components/box';
import { IconButton } from '@/ruv/components/icon-button';
import type { CartEntry } from '@/state/cart/cart-entry';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { getChoiceLabels } from '@/state/cart/selection-labels';
import { useFoodware } from '@/state/content/use-foodware';
import { useFormatMessage } from '@/state/intl/format-message';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';
import type { MappedLine } from '@/state/order/reorder/map-to-cart-entry';
import { useStoreContext } from '@/state/store';

import { AvailabilityStatus } from './availability-status';

const ADDABLE: readonly unknown[] = [
  ItemAvailabilityStatus.AVAILABLE,
  ItemAvailabilityStatus.STORE_NOT_SELECTED,
];

const Row = HStack.withConfig({
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '$2',
  minHeight: '88px',
  px: '$4',
  py: '$2',
  borderBottomWidth: 1,
  borderColor: 'token.border-color-default',
});

/** The gateway's lines may come without their picture; the menu or the content service has it. */
function useImage({ sanityId }: GatewayLine, entry: CartEntry | undefined): string | undefined {
  const known = entry?.image?.asset ? entry.image : undefined;
  const { data } = useGetItemImageQuery({
    variables: { id: sanityId ?? '' },
    skip: !entry || Boolean(known) || !sanityId,
  });
  const image = known ?? data?.Item?.image;
  return image ? JSON.stringify(image) : undefined;
}

interface Props {
  cartEntry: GatewayLine;
  /** The line as the restaurant has it; missing until that is known. */
  mappedEntry: MappedLine | undefined;
  /** All of it is a favourite already. */
  isOnFavoriteSection?: boolean;
  onAdd: (entry: CartEntry) => void;
}

/** One product of an earlier order or of a favourite, to order by itself. */
export function RecentOrderCard({
  cartEntry,
  mappedEntry,
  isOnFavoriteSection = false,
  onAdd,
}: Props) {
  const formatMessage = useFormatMessage();
  const { noStoreSelected } = useStoreContext();
  const { isFoodware } = useFoodware();
  const entry = mappedEntry?.cartEntry;
  const image = useImage(cartEntry, entry);
  const { getDayParts } = useRestaurantMenu();
  if (!mappedEntry || !entry) {
    return (
      <Row>
        <Product loading />
      </Row>
    );
  }
  const { status } = mappedEntry;
  const isServed = ADDABLE.includes(status);
  const isTableware = isFoodware(entry);
  return (
    <Row testID="recent-item">
      <Box flex={1}>
        <Product
          image={image}
          quantity={cartEntry.quantity ?? 1}
          name={entry.name}
          selections={getChoiceLabels(entry)}
          note={
            isServed || (noStoreSelected && !isTableware) ? null : (
              <AvailabilityStatus
                availabilityStatus={status}
                dayParts={getDayParts(cartEntry.sanityId, mappedEntry.data)}
                name={entry.name}
              />
            )
          }
        />
      </Box>
      {isOnFavoriteSection || cartEntry.isExtra ? null : <FavoriteEntryButton cartEntry={entry} />}
      <IconButton
        testID="add-recent-item"
        variant="outline"
        width="48px"
        height="48px"
        iconName="add"
        aria-label={`${formatMessage({ id: 'addToCart' })} ${entry.name}`}
        isDisabled={isTableware || (!noStoreSelected && !isServed)}
        onPress={() => onAdd(entry)}
      />
    </Row>
  );
}
