import type { CartEntry } from '@/state/cart/cart-entry';
import { useGetMenuObjectQuery } from '@/state/menu/documents/use-menu-object-query';
import { maybeMapCartEntryToEntryTypeAndId } from '@/state/menu/menu-utils';
import { MenuObjectTypes } from '@/state/menu/menu-object-types';

import { composeCartItem, getHiddenIds, type ComposedCartItem } from './compose-cart-item';

/** What the guest sees of a line. Which parts of a meal stay hidden, its content says too. */
export function useComposeCartItemUIData(entry: CartEntry): ComposedCartItem {
  const { menuObjectType, sanityId } = maybeMapCartEntryToEntryTypeAndId(entry);
  const isMeal = menuObjectType === MenuObjectTypes.COMBO;
  const { data } = useGetMenuObjectQuery({
    sanityId: isMeal ? sanityId : undefined,
    menuObjectType,
  });
  const parts =
    data && 'options' in data ? (data.options as Parameters<typeof getHiddenIds>[0]) : [];
  return composeCartItem(entry, getHiddenIds(entry.children, parts));
}
