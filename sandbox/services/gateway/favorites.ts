/*
 * Answers the calls about a guest's saved favorites, and takes support cases. Favorites live in a
 * list on the signed-in guest, newest first; find looks only there, so another account's id is
 * refused like an unknown one.
 */
import { randomUUID } from 'node:crypto';

import { guestOf, type Call } from './context';
import type { Line } from './records';
import { refuse } from './refuse';

interface FavoriteInput {
  entries: Line[];
  name: string;
  ref?: string | null;
}

function find(call: Call, favoriteId: string) {
  const favorite = guestOf(call).favorites.find((one) => one.favoriteId === favoriteId);
  if (!favorite) throw refuse('FAVORITE_NOT_FOUND');
  return favorite;
}

export const favoriteFields = {
  userFavorites(
    { limit, resumeAfter }: { limit?: number | null; resumeAfter?: string | null },
    call: Call,
  ) {
    const { favorites } = guestOf(call);
    // The resume mark is an offset written as text: with 5 favorites and limit 2, the first page
    // returns "2", the next "4", and the last null.
    const start = Number(resumeAfter ?? 0);
    const end = start + (limit ?? favorites.length);
    return {
      count: favorites.length,
      resumeAfter: end < favorites.length ? String(end) : null,
      favorites: favorites.slice(start, end),
    };
  },
  userFavorite: ({ favoriteId }: { favoriteId: string }, call: Call) => find(call, favoriteId),
  createFavorite({ input }: { input: FavoriteInput }, call: Call) {
    const at = call.memory.iso();
    const favorite = {
      ...input,
      ref: input.ref ?? null,
      favoriteId: randomUUID(),
      createdAt: at,
      updatedAt: at,
    };
    guestOf(call).favorites.unshift(favorite);
    return favorite;
  },
  updateFavorite({ favoriteId, input }: { favoriteId: string; input: FavoriteInput }, call: Call) {
    // Changes the stored object in place, so it keeps its position, id and createdAt.
    return Object.assign(find(call, favoriteId), input, { updatedAt: call.memory.iso() });
  },
  deleteFavorite({ favoriteId }: { favoriteId: string }, call: Call) {
    const favorite = find(call, favoriteId);
    const guest = guestOf(call);
    guest.favorites = guest.favorites.filter((one) => one !== favorite);
    return favorite;
  },
  createSupportCase({ caseInfo }: { caseInfo: { comments: string } }) {
    // The wording picks the answer: "asked before" is refused, "lost" gets a null caseId, and
    // other text gets a new id.
    const comments = caseInfo.comments.toLowerCase();
    if (comments.includes('asked before')) throw refuse('TOO_MANY_REQUESTS');
    return { caseId: comments.includes('lost') ? null : randomUUID() };
  },
};
