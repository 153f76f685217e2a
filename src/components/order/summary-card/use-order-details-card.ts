import { useEffect, useState } from 'react';

import type { ImageReference } from '@/remote/build-image-url';
import { getMeals } from '@/state/cart/cart-entry';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { useMapToFrontendCartEntry } from '@/state/order/reorder/map-to-cart-entry';
import { useFormatMoney } from '@/state/ui/money';
import { logger } from '@/utils/logger';
import { parseStringifiedJSON } from '@/utils/parse-stringified-json';

export interface SummarizedOrder {
  cart: { cartEntries?: readonly (GatewayLine | null)[] | null; totalCents?: number | null };
  /** The same lines as the menu's card for ordering again has them. */
  orderEntries?: readonly { name: string }[];
}

export interface HighlightedItem {
  name: string;
  image?: ImageReference | null;
}

const readImage = (line: GatewayLine | undefined): ImageReference | undefined => {
  const image = parseStringifiedJSON<ImageReference>({ value: line?.image || undefined });
  return image?.asset ? image : undefined;
};

/** Finds the picture of a line that came without one. */
function useHighlightedItem(line: GatewayLine | undefined): HighlightedItem {
  const mapToCartEntry = useMapToFrontendCartEntry();
  const [found, setFound] = useState<HighlightedItem & { lineId: string }>();
  const image = readImage(line);
  const isMissing = Boolean(line) && !image;

  useEffect(() => {
    if (!line || !isMissing) return;
    mapToCartEntry(line).then(
      ({ cartEntry }) => {
        if (!cartEntry.name || !cartEntry.image?.asset) return;
        setFound({ lineId: line.lineId, name: cartEntry.name, image: cartEntry.image });
      },
      (error: unknown) =>
        logger.warn({ error, message: `Error mapping reorder cart entry: ${line.sanityId}` }),
    );
  }, [line, isMissing, mapToCartEntry]);

  return !image && found && found.lineId === line?.lineId
    ? found
    : { name: line?.name ?? '', image };
}

/** An order in a few words: how much, what for, and how it looks. */
export function useOrderDetailsCard(order: SummarizedOrder, isMapped = false) {
  const { formatCurrencyForLocale } = useFormatMoney();
  const lines = getMeals(order.cart.cartEntries);
  const named = (isMapped && order.orderEntries) || lines;
  return {
    totalItems: lines.reduce((sum, { quantity }) => sum + (quantity ?? 1), 0),
    totalPrice: formatCurrencyForLocale(order.cart.totalCents ?? 0),
    itemHighlighted: useHighlightedItem(lines[0]),
    itemNames: named.map(({ name }) => name ?? '').join(' - '),
  };
}
