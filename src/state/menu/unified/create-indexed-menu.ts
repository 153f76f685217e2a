import { IndexedMenu } from './indexed-menu';
import type { MenuEntryDto, StoreMenu } from './menu-entry';
import { addOfferEntries } from './offers';
import { addRewardEntries } from './rewards';

/** Something new may have no name in the guest's language yet. */
const withName = (entry: MenuEntryDto): MenuEntryDto =>
  !entry.name?.locale && entry.name?.en ? { ...entry, name: { locale: entry.name.en } } : entry;

/** What the restaurant sells, with its offers and rewards as entries like all others. */
export function createIndexedMenu(menu: StoreMenu): IndexedMenu {
  const entries = new Map<string, MenuEntryDto>();
  for (const entry of menu.entries ?? []) entries.set(entry.id, withName(entry));
  addOfferEntries(entries, menu);
  addRewardEntries(entries, menu);
  return new IndexedMenu(entries);
}
