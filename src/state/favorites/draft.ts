import type { FavoriteFragment } from '@/generated/graphql-gateway';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { getCartEntryRef } from '@/state/menu/menu-object-helpers';

/** A favourite with what the guest has changed and not yet saved. */
export type FavoriteDraft = Omit<FavoriteFragment, 'entries'> & { entries: GatewayLine[] };

type Referred = Parameters<typeof getCartEntryRef>[0];

/** What a heart finds a favourite by. One of several lines was made from nothing that has a heart. */
const getRef = ([first, ...others]: readonly GatewayLine[]): string | null =>
  first && others.length === 0 ? getCartEntryRef(first as unknown as Referred) : null;

const withEntries = (draft: FavoriteDraft, entries: GatewayLine[]): FavoriteDraft => ({
  ...draft,
  entries,
  ref: getRef(entries),
});

export const removeEntry = (draft: FavoriteDraft, lineId: string): FavoriteDraft =>
  withEntries(
    draft,
    draft.entries.filter((line) => line.lineId !== lineId),
  );

/** A changed line goes to the end, where the guest sees it come in. */
export const upsertEntry = (draft: FavoriteDraft, line: GatewayLine): FavoriteDraft =>
  withEntries(draft, [...draft.entries.filter(({ lineId }) => lineId !== line.lineId), line]);
