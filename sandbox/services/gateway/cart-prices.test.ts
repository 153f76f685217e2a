/** @jest-environment node */
import { print, type DocumentNode } from 'graphql';

import { GetComboDocument, GetComboPlusDocument } from '@/generated/sanity-graphql';
import { priceForCartEntry, type CartEntry } from '@/state/cart/cart-entry';
import { remappedCartForBackEnd } from '@/state/cart/gateway-input';
import { adaptToOlderMenu } from '@/state/cart/hydration/adapt-to-older-menu';
import type { FetchCombo } from '@/state/cart/hydration/fill-missing-data';
import { mapHydratedCart } from '@/state/cart/minimal/map-hydrated-cart';
import {
  mapLegacyToMenuSelections,
  type MenuSelection,
} from '@/state/cart/minimal/menu-selections';
import { repriceByMenuObjects } from '@/state/cart/pricing/by-menu-objects';
import { repriceByUnifiedMenu } from '@/state/cart/pricing/by-unified-menu';
import { convertModActionsToSelections } from '@/state/menu/documents/build-entries/convert-actions';
import { getSelectionsFromMenuData } from '@/state/menu/documents/build-entries/selections';
import { transformMenuObjectToCartItem } from '@/state/menu/documents/build-entries/transform-menu-object';
import type { MenuObject } from '@/state/menu/documents/menu-data';
import { getValidDataFromQuery } from '@/state/menu/documents/remap-menu-object';
import { readPluPrices } from '@/state/menu/plu';
import { createPluPricing } from '@/state/menu/pricing/plu-pricing';
import { createIndexedMenu } from '@/state/menu/unified/create-indexed-menu';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import type { MenuEntryDto, StoreMenu } from '@/state/menu/unified/menu-entry';

import { startSandbox, type Sandbox } from '../../server';
import { answerGraphQL } from '../content/graphql';

import { createTestClient } from './test-client';

let sandbox: Sandbox;
/**
 * The client gets a function rather than the sandbox itself, because the variable is still unset
 * here and is filled only in beforeAll.
 */
const { ask, signIn } = createTestClient(() => sandbox);

beforeAll(async () => {
  sandbox = await startSandbox();
  signIn();
});
afterAll(() => sandbox.close());

const STORE = { storeId: '1101', serviceMode: 'TAKEOUT' };

async function loadMenu() {
  const document = (await ask('oneStoreMenu', STORE)).OneStoreMenu as StoreMenu;
  return { entries: document.entries!, menu: createIndexedMenu(document) };
}

/**
 * Sends bare selections through HydrateCart, then reprices the mapped entries against the given
 * menu, so the result carries the price that the app would show.
 */
async function build(menu: IndexedMenu, menuSelections: MenuSelection[]): Promise<CartEntry[]> {
  const input = { ...STORE, cart: { menuSelections } };
  const { hydrateCart } = await ask('HydrateCart', { channel: 'app', input });
  return repriceByUnifiedMenu(menu, 'pickup', mapHydratedCart(hydrateCart.cartEntries, new Map()));
}

const sumOf = (lines: readonly CartEntry[]) =>
  lines.reduce((sum, line) => sum + priceForCartEntry(line), 0);

/**
 * Places the lines as an order and returns the subtotal read back from that order, not the
 * requested amount that was sent along. The storeId after the spread replaces the one from STORE.
 */
async function charge(lines: readonly CartEntry[], storeId = STORE.storeId): Promise<number> {
  const { priceOrder } = await ask('PriceOrder', {
    input: {
      ...STORE,
      storeId,
      brand: 'ZU',
      posVendor: 'HALVERN',
      storeAddress: {},
      requestedAmountCents: sumOf(lines),
      cartEntries: remappedCartForBackEnd(lines),
    },
  });
  // This moves the sandbox's own clock, so the test does not wait a real second before it reads
  // the order.
  sandbox.world.clock.advance(1000);
  return (await ask('GetOrder', { id: priceOrder.tovarOrderId })).order.cart.subTotalCents;
}

/** Everywhere the choice in that place: the last is rarely the usual one. */
const choose = (menu: IndexedMenu, { options }: MenuEntryDto, place = -1): MenuSelection[] =>
  (options?.entries ?? []).flatMap(({ entryId }) => {
    const choices = menu.get(entryId).options?.entries ?? [];
    // The remainder keeps any place within the list: with three choices, place 4 takes the second,
    // and -1 stays -1 and takes the last. For an empty list the remainder is NaN, which at() reads
    // as 0, so nothing is found and the entry is left out.
    const chosen = choices.at(place % choices.length)?.entryId;
    if (!chosen) return [];
    return { id: chosen, quantity: 1, menuSelections: choose(menu, menu.get(chosen), place) };
  });

/** A third of the products at a time: a busy machine takes long over all of them. */
it.each([0, 1, 2])('takes for the cart what the app has shown for it (%i)', async (third) => {
  const { entries, menu } = await loadMenu();
  const products = entries.filter(
    ({ type, price }) => price && (type === 'COMBO' || type === 'ITEM'),
  );
  // Without this, a nearly empty menu would let the loop below pass having checked next to
  // nothing.
  expect(products.length).toBeGreaterThan(20);

  // Going by the remainder puts each product in exactly one of the three runs.
  const asked = products.filter((_, at) => at % 3 === third);
  const lines = await build(
    menu,
    asked.map((product) => ({
      id: product.id,
      quantity: 2,
      menuSelections: choose(menu, product),
    })),
  );
  // Each line is charged as an order of its own, so differences cannot cancel out in a sum, and
  // the name on both sides tells which product failed.
  for (const line of lines) {
    expect([line.name, await charge([line])]).toEqual([line.name, sumOf([line])]);
  }
});

const fetchContent = async (document: DocumentNode, variables: { id: string }) =>
  (await answerGraphQL(print(document), variables)).data as Record<string, never>;

const fetchCombo: FetchCombo = async ({ variables }) => ({
  data: await fetchContent(GetComboDocument, variables),
});

/** Reads a line and builds another, as the older menu's product page and past orders do. */
function buildAgain(data: MenuObject, line: CartEntry): CartEntry {
  const chosen = getSelectionsFromMenuData({ data, selectionsEntry: line });
  const modifierSelections = convertModActionsToSelections(chosen.modifierSelections!);
  return transformMenuObjectToCartItem(data, { ...chosen, modifierSelections }).mainEntry!;
}

/**
 * Collects item ids depth first, a parent before its children, and leaves out the combos and slots
 * around them. The order counts, since toEqual compares the lists position by position.
 */
const itemsIn = ({ type, _id, children }: CartEntry): string[] => [
  ...(type === 'Item' ? [_id] : []),
  ...children.flatMap(itemsIn),
];

// Meals are built from the unified menu, then taken three ways: adapted to the older menu, rebuilt
// from its content, and hydrated again from the adapted lines. Each way must keep the price and
// the items of the first build, and the adapted lines must also be charged the same at the other
// restaurant.
it('takes as much for meals that go to a restaurant with the older menu, and back', async () => {
  const { entries, menu } = await loadMenu();
  const { plusV3 } = await ask('plusDataV3', { storeId: '1111', serviceMode: 'pickup' });
  const pricing = createPluPricing({ prices: readPluPrices(plusV3), vendor: 'sicom' });

  for (const meal of entries.filter(({ type }) => type === 'COMBO')) {
    // Quantities run 1, 2, 3, 1, 2, 3, 1. Seven places reach every choice in lists of up to seven;
    // in shorter ones they wrap round, so place 5 of four choices takes the second again.
    const ways = [0, 1, 2, 3, 4, 5, 6].map((place) => ({
      id: meal.id,
      quantity: (place % 3) + 1,
      menuSelections: choose(menu, meal, place),
    }));
    const lines = await build(menu, ways);
    const kept = repriceByMenuObjects(pricing, await adaptToOlderMenu(lines, fetchCombo));
    const content = await fetchContent(GetComboPlusDocument, { id: meal.id });
    const data = getValidDataFromQuery(content, ({ name, image }) => ({ name, image }))!;
    const changed = repriceByMenuObjects(
      pricing,
      lines.map((line) => buildAgain(data, line)),
    );
    // Goes back from the adapted lines, not the first ones, so whatever the adapting lost would
    // show here.
    const back = await build(menu, mapLegacyToMenuSelections(kept));

    const shown = lines.map((line) => [meal.id, priceForCartEntry(line), itemsIn(line)]);
    for (const others of [kept, changed, back]) {
      expect(others.map((line) => [meal.id, priceForCartEntry(line), itemsIn(line)])).toEqual(
        shown,
      );
    }
    expect([meal.id, await charge(kept, '1111')]).toEqual([meal.id, sumOf(lines)]);
  }
});
