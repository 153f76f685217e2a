import type { GatewayLine } from '@/state/cart/hydration/merge';
import type { MenuObject } from '@/state/menu/documents/menu-data';
import { useGetMenuObjectQuery } from '@/state/menu/documents/use-menu-object-query';
import { isCombo, isPicker, maybeMapCartEntryToEntryTypeAndId } from '@/state/menu/menu-utils';
import { useFormatMoney } from '@/state/ui/money';

import { composeDescription, type ProductDisplay } from './compose-description';

const UNKNOWN: ProductDisplay = { freeChoices: new Set(), patterns: new Map() };

interface Option {
  _id?: string | null;
  uiPattern?: string | null;
  allowMultipleSelections?: boolean | null;
  options?: readonly ({ _key?: string | null } | null)[] | null;
}

const optionsOf = ({ options }: { options?: unknown }): readonly Option[] =>
  ((options ?? []) as readonly (Option | null)[]).filter((option) => option !== null);

/** What of the product's own menu tells how its choices were meant to show. */
function readDisplay(product: MenuObject | undefined): ProductDisplay {
  if (!product || isPicker(product)) return UNKNOWN;
  const own = optionsOf(product);
  const ofMainItem = isCombo(product) && product.mainItem ? optionsOf(product.mainItem) : [];
  const free = [...own, ...ofMainItem].filter((option) => option.allowMultipleSelections);
  return {
    freeChoices: new Set(
      free.flatMap(({ options }) => (options ?? []).flatMap((choice) => choice?._key ?? [])),
    ),
    patterns: new Map(
      own.flatMap(({ _id, uiPattern }) => (_id && uiPattern ? [[_id, uiPattern] as const] : [])),
    ),
  };
}

/** What an ordered line contains, in words. */
export function useComposeDescription(
  cartEntry: GatewayLine,
  wishes: { includeModifiers?: boolean; includeQuantity?: boolean } = {},
): string[] {
  const { formatCurrencyForLocale } = useFormatMoney();
  const { data } = useGetMenuObjectQuery(
    maybeMapCartEntryToEntryTypeAndId({
      ...cartEntry,
      type: cartEntry.type!,
    }),
  );
  return composeDescription(cartEntry, readDisplay(data), wishes, formatCurrencyForLocale);
}
