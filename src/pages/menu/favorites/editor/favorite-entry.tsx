import { useEffect, useState } from 'react';

import { Product } from '@/components/cart/product-list-item/product';
import { VStack } from '@/ruv/components/box';
import { mapBackendToFrontend } from '@/state/cart/hydration/map-backend-to-frontend';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { getChoiceLabels } from '@/state/cart/selection-labels';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';
import {
  useMapToFrontendCartEntry,
  type MappedLine,
} from '@/state/order/reorder/map-to-cart-entry';
import { logger } from '@/utils/logger';

import { ItemActions } from '../item-actions';

const Row = VStack.withConfig({
  p: '$4',
  pb: '$1',
  bg: 'white',
  borderRadius: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
});

/** The line as the restaurant has it now. */
function useMappedLine(line: GatewayLine): MappedLine | undefined {
  const mapToCartEntry = useMapToFrontendCartEntry();
  const { arePricesSettled: isMenuReady } = useRestaurantMenu();
  const [mapped, setMapped] = useState<MappedLine>();
  useEffect(() => {
    if (!isMenuReady) return;
    let isShown = true;
    mapToCartEntry(line).then(
      (next) => {
        if (isShown) setMapped(next);
      },
      (error: unknown) => logger.warn({ error, message: 'Error checking a line of a favorite' }),
    );
    return () => {
      isShown = false;
    };
  }, [line, isMenuReady, mapToCartEntry]);
  return mapped;
}

interface Props {
  entry: GatewayLine;
  handleEditItem: (line: GatewayLine) => void;
  handleRemoveItem: (lineId: string) => void;
}

/** One product of the favourite that is being edited. */
export function FavoriteEntry({ entry, handleEditItem, handleRemoveItem }: Props) {
  const mapped = useMappedLine(entry);
  const saved = mapBackendToFrontend(entry);
  const image = saved.image?.asset ? saved.image : mapped?.cartEntry.image;
  // The menu names it in the guest's language, which may not be the one it was saved in.
  const shown = mapped?.cartEntry ?? saved;
  // What counts for the limits of the cart is no matter here.
  const isSold =
    mapped?.status === ItemAvailabilityStatus.AVAILABLE ||
    mapped?.status === ItemAvailabilityStatus.MAX_CART_QUANTITY_MET;
  return (
    <Row testID="favorite-entry">
      <Product
        quantity={shown.quantity}
        name={shown.name}
        image={image ? JSON.stringify(image) : undefined}
        selections={getChoiceLabels(shown)}
      />
      <ItemActions
        name={shown.name}
        showEdit={isSold}
        onEdit={() => handleEditItem(entry)}
        onRemove={() => handleRemoveItem(entry.lineId)}
      />
    </Row>
  );
}
