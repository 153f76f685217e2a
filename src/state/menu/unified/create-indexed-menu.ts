import { IndexedMenu } from './indexed-menu';
import type { MenuEntryDto, StoreMenu } from './menu-entry';
import { addOfferEntries } from './offers';
import { addRewardEntries } from './rewards';

/** What the restaurant sells, with its offers and rewards as entries like all others. */
export function createIndexedMenu(menu: StoreMenu): IndexedMenu {
  const entries = new Map<string, MenuEntryDto>();
  for (const entry of menu.entries ?? []) entries.set(entry.id, entry);
  addOfferEntries(entries, menu);
  addRewardEntries(entries, menu);
  return new IndexedMenu(entries);
}
