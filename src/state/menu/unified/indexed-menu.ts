import type { EntryTypeEnum } from '@/generated/graphql-gateway/enums';
import { unwrap } from '@/utils/unwrap';

import type { MenuEntryDto } from './menu-entry';

/** Finds what a restaurant sells by its id. Nothing changes it once it is made. */
export class IndexedMenu<Entry = MenuEntryDto> {
  /** Stands wherever no menu is loaded. */
  static readonly EMPTY = new IndexedMenu<never>(new Map<string, never>());

  constructor(private readonly entries: ReadonlyMap<string, Entry>) {}

  /** For ids from elsewhere, such as the cart or a link: there may be no such entry. */
  find(id: string | null | undefined): Entry | undefined {
    return id ? this.entries.get(id) : undefined;
  }

  /** For ids that the menu itself has named. Fails when it doesn't hold them. */
  get(id: string, { type }: { type?: EntryTypeEnum } = {}): Entry {
    return unwrap(this.entries.get(id), `The menu has no ${type ?? 'entry'} "${id}"`);
  }
}
