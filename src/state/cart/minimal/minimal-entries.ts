import { mapImageResourceToSanityImage, type MenuImage } from '@/state/menu/unified/images';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import {
  isCombo,
  isModifier,
  isPicker,
  type IncentiveDto,
  type MenuEntryDto,
  type PosServiceMode,
} from '@/state/menu/unified/menu-entry';
import { getEntryPriceOrZero } from '@/state/menu/unified/products';

import {
  MinimalCartEntryType,
  type CartEntry,
  type MinimalCartEntry,
  type MinimalCartPart,
} from '../cart-entry';
import { getMinimalCartEntryType } from './entry-type';
import { buildMinimalCartEntriesLookup } from './lookup';
import { getCartEntryId, mapLegacyToMenuSelections, type MenuSelection } from './menu-selections';
import { findComboSlotPrice, findModifierPrice } from './prices';

const getImage = (entry: MenuEntryDto | undefined): MenuImage | undefined =>
  entry?.image?.resource
    ? mapImageResourceToSanityImage(entry.image.resource, entry.image.altText?.locale)
    : undefined;

interface Context {
  menu: IndexedMenu;
  indexedOffers: IndexedMenu<IncentiveDto>;
  posServiceMode: PosServiceMode;
  /** Of the product page that the selections come from. */
  url: string;
}

type PricedContext = Context & { indexedRewards: IndexedMenu<IncentiveDto> };

function findPrice(
  entry: MenuEntryDto | undefined,
  parent: MenuEntryDto | undefined,
  context: PricedContext,
): number {
  if (!entry) return 0;
  if (parent && isModifier(entry)) return findModifierPrice(entry, parent, context);
  if (parent && isCombo(parent)) return findComboSlotPrice(entry, parent, context);
  return getEntryPriceOrZero(entry, context.posServiceMode);
}

/** Entries that are shown as they are, priced from the menu. */
export const mapMenuSelectionsToICartEntry = (
  selections: readonly MenuSelection[],
  context: PricedContext,
  parent?: MenuEntryDto,
): MinimalCartPart[] =>
  selections.map((selection) => {
    const { menu, url } = context;
    const entry = menu.find(selection.id);
    return {
      ...selection,
      name: entry?.name?.locale ?? '',
      rewardIdReference: entry?.rewardIdReference,
      image: getImage(entry),
      price: { amount: findPrice(entry, parent, context), currency: 'USD' },
      type: getMinimalCartEntryType(selection.id, { ...context, indexedMenu: menu }),
      children: mapMenuSelectionsToICartEntry(selection.menuSelections ?? [], context, entry),
      url,
    };
  });

/** The selections of a priced entry with the prices of its parts. */
export function mapChildrenPriceToMenuSelectionsPrice({
  menuSelections,
  children,
}: Partial<Pick<MinimalCartPart, 'menuSelections' | 'children'>>): MenuSelection[] {
  if (!menuSelections || !children) return [...(menuSelections ?? [])];
  const parts = buildMinimalCartEntriesLookup(children);
  const addPrices = (selections: readonly MenuSelection[]): MenuSelection[] =>
    selections.map((selection) => {
      const price = parts.get(selection.id)?.price;
      return {
        ...selection,
        ...(price && { price }),
        ...(selection.menuSelections?.length && {
          menuSelections: addPrices(selection.menuSelections),
        }),
      };
    });
  return addPrices(menuSelections);
}

/** The page on which the guest chooses the offer's product, with the offer held on to. */
const toPickerUrl = (url: string, offerId: string, productId: string): string =>
  `${url.replace('offer', 'picker').replace(offerId, () => productId)}?offerId=${offerId}`;

/** Entries from which the gateway builds the cart's lines. They have no prices yet. */
export const mapMenuSelectionsToMinimalCartEntry = (
  selections: readonly MenuSelection[],
  { offerId, ...context }: Context & { offerId?: string },
): MinimalCartPart[] =>
  selections.map((selection) => {
    const { menu, indexedOffers, url } = context;
    const entry = menu.find(selection.id);
    const part: MinimalCartPart = {
      ...selection,
      name: entry?.name?.locale ?? '',
      image: getImage(entry),
      type: MinimalCartEntryType.item,
      url,
      children: mapMenuSelectionsToMinimalCartEntry(selection.menuSelections ?? [], context),
      referenceId: entry?.loyaltyEngineIdReference,
    };
    if (!offerId) return part;

    const target = menu.find(indexedOffers.find(offerId)?.options?.[0]?.entryId);
    if (!target || !isPicker(target)) return { ...part, id: offerId };
    const { menuSelections } = selection;
    return {
      ...part,
      id: offerId,
      menuSelections: [{ id: entry?.id ?? selection.id, quantity: 1, menuSelections }],
      url: toPickerUrl(url, offerId, entry?.id ?? selection.id),
    };
  });

/** Lines of the full cart, so that the gateway can build them anew. */
export const mapLegacyToMinimalCartEntries = (entries: readonly CartEntry[]): MinimalCartEntry[] =>
  entries.map((entry) => ({
    cartId: entry.cartId,
    lineId: entry.cartId,
    id: getCartEntryId(entry),
    quantity: entry.quantity,
    name: entry.name,
    image: entry.image,
    url: entry.url ?? '',
    menuSelections: mapLegacyToMenuSelections(entry.children),
    type: MinimalCartEntryType.item,
    children: mapLegacyToMinimalCartEntries(entry.children ?? []),
    isExtra: entry.isExtra,
    isDonation: entry.isDonation,
  }));
