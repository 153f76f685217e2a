import { EntryTypeEnum } from '@/generated/graphql-gateway/enums';

import { IndexedMenu } from './indexed-menu';
import { isPicker, type IncentiveDto, type MenuEntryDto, type StoreMenu } from './menu-entry';

type Entries = Map<string, MenuEntryDto>;

const childIdsOf = (entries: Entries, ids: readonly string[]): string[] =>
  ids.flatMap((id) => entries.get(id)?.options?.entries?.map(({ entryId }) => entryId) ?? []);

/** What a picker's aspects and their choices lead to costs the offer's price, wherever it shows. */
function repriceProducts(entries: Entries, picker: MenuEntryDto, { price }: IncentiveDto): void {
  if (!price) return;
  const aspects = childIdsOf(entries, [picker.id]);
  for (const id of childIdsOf(entries, childIdsOf(entries, aspects))) {
    const product = entries.get(id);
    // A copy: the answer that the menu came in may be read again.
    if (product) entries.set(id, { ...product, price });
  }
}

/** An offer is the entry that it is about, at the offer's price. */
function toOfferEntry(target: MenuEntryDto | undefined, offer: IncentiveDto): MenuEntryDto {
  const { id, price, availability, loyaltyEngineId } = offer;
  const own = { id, price, availability, loyaltyEngineIdReference: loyaltyEngineId };
  return target
    ? { ...target, ...own }
    : { ...own, type: EntryTypeEnum.ITEM, __typename: 'MenuEntryDto' };
}

/** Of two offers with one id, this keeps the config offer. */
export function addOfferEntries(entries: Entries, menu: StoreMenu): void {
  const offerEntries = new Map<string, MenuEntryDto>();
  for (const offer of [...(menu.systemWideOffers ?? []), ...(menu.configOffers ?? [])]) {
    const targetId = offer.options?.[0]?.entryId;
    if (!targetId) continue;
    const target = entries.get(targetId);
    if (target && isPicker(target)) repriceProducts(entries, target, offer);
    offerEntries.set(offer.id, toOfferEntry(target, offer));
  }
  for (const [id, entry] of offerEntries) entries.set(id, entry);
}

/** Of two offers with one id, this keeps the one that holds everywhere. */
export const createIndexedOffers = (menu: StoreMenu): IndexedMenu<IncentiveDto> =>
  new IndexedMenu(
    new Map(
      [...(menu.configOffers ?? []), ...(menu.systemWideOffers ?? [])].map((offer) => [
        offer.id,
        offer,
      ]),
    ),
  );
