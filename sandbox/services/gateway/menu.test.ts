/** @jest-environment node */
import type { StoreMenuQuery } from '@/generated/graphql-gateway';
import type { MenuSelection } from '@/state/cart/minimal/menu-selections';
import { mapMenuSelectionsToICartEntry } from '@/state/cart/minimal/minimal-entries';
import { calculateEntryTotalPrice } from '@/state/cart/minimal/prices';
import {
  bestPlusForQuantity,
  computeCompositeModifierPlu,
  concatenateSizePlu,
  getParentChildPlu,
  getVendorConfig,
  reduceMultiConstantPluQuantity,
  type PluPrices,
} from '@/state/menu/plu';
import {
  PluTypes,
  type VendorConfig,
  type VendorConfigs,
  type WithVendorConfigs,
} from '@/state/menu/pos-vendors';
import { isEntryAvailable } from '@/state/menu/unified/availability';
import { getComboSlotItems } from '@/state/menu/unified/classify';
import { createIndexedMenu } from '@/state/menu/unified/create-indexed-menu';
import { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import { createMainMenuNode, type MainMenuNode } from '@/state/menu/unified/main-menu';
import type { MenuEntryDto, PosServiceMode, StoreMenu } from '@/state/menu/unified/menu-entry';
import { mapModifier } from '@/state/menu/unified/modifiers';

import { realFetch } from '../../../tools/jest/real-fetch';
import { offers } from '../../brand/loyalty';
import { products } from '../../brand/menu';
import { vendorConfigsOf } from '../../brand/vendor-configs';
import { startSandbox, type Sandbox } from '../../server';
import { documentsById } from '../content/documents';

import { createTestClient } from './test-client';

let sandbox: Sandbox;
/**
 * The client gets a function, since the sandbox exists only once beforeAll has run.
 */
const { ask, signIn } = createTestClient(() => sandbox);

beforeAll(async () => {
  sandbox = await startSandbox();
  signIn();
});
afterAll(() => sandbox.close());

/**
 * Gives the menu twice: the document to walk through its entries, the index to look them up by id.
 */
async function loadMenu(storeId: string) {
  const document = (await ask('oneStoreMenu', { storeId })).OneStoreMenu as StoreMenu;
  return { document, menu: createIndexedMenu(document) };
}

/**
 * Both parts of the day are active, so what fills a slot doesn't depend on the hour.
 */
const ALL_DAY = [{ key: 'Main Menu' }, { key: 'Breakfast' }];

const optionsOf = ({ options }: MenuEntryDto) => options?.entries ?? [];

/** In the first way each group has its first choice, in the next its second: all come up once. */
function waysToModify(menu: IndexedMenu, item: MenuEntryDto, mode: PosServiceMode) {
  const groups = optionsOf(item).map(({ entryId, quantity }) => ({
    choices: mapModifier(menu, entryId, 1, mode, quantity)!.multipliers,
    quantity: quantity?.max ?? 1,
  }));
  // At least 1, so an item without groups still gives one way, with no selections. Groups of three
  // and two choices give three ways, and the third holds a choice from the first group only.
  const count = Math.max(1, ...groups.map(({ choices }) => choices.length));
  return Array.from({ length: count }, (_, at): MenuSelection[] =>
    groups.flatMap(({ choices, quantity }) =>
      choices[at] ? { id: choices[at].id, quantity } : [],
    ),
  );
}

/**
 * Lists ways to order an entry without trying every combination. An item comes once for each way
 * to modify it. A combo changes one slot at a time and leaves the others at their first item:
 * slots with three and two items give five ways, not six.
 */
function waysToOrder(menu: IndexedMenu, entry: MenuEntryDto, mode: PosServiceMode) {
  const { id } = entry;
  if (entry.type === 'ITEM') {
    // Two of each, so that the comparison of prices covers the quantity too.
    return waysToModify(menu, entry, mode).map((menuSelections): MenuSelection => ({
      id,
      quantity: 2,
      menuSelections,
    }));
  }
  const slots = optionsOf(entry).map(({ entryId }) =>
    getComboSlotItems({ menu, slotKey: entryId, posServiceMode: mode, activeDayParts: ALL_DAY }),
  );
  // Each slot needs at least one item here, or reading the id of its first would throw.
  const usual = slots.map(([first]): MenuSelection => ({ id: first!.id, quantity: 1 }));
  return slots.flatMap((items, at) =>
    items.map((item): MenuSelection => {
      // One way to modify is enough inside a combo. waysToModify gives at least one, so there is
      // always a last.
      const menuSelections = waysToModify(menu, item, mode).at(-1);
      // The with method copies the array, so the usual items stay as they are for the next way.
      return {
        id,
        quantity: 1,
        menuSelections: usual.with(at, { id: item.id, quantity: 1, menuSelections }),
      };
    }),
  );
}

describe('the unified menu', () => {
  it.each(['1101', '5112'])('fills every slot and group at %s', async (storeId) => {
    const { document, menu } = await loadMenu(storeId);
    for (const mode of ['pickup', 'delivery'] as const) {
      for (const slot of document.entries!.filter(({ type }) => type === 'COMBO_SLOT')) {
        const items = getComboSlotItems({
          menu,
          slotKey: slot.id,
          posServiceMode: mode,
          activeDayParts: ALL_DAY,
        });
        // The id stands in both arrays so that a failure names its slot. The defaults must all be
        // there, in any order, and other items may stand beside them.
        expect([slot.id, items.map(({ id }) => id)]).toEqual([
          slot.id,
          expect.arrayContaining(slot.options!.defaults!),
        ]);
        // The first item is covered by the combo's own price, so it must add nothing.
        expect(items[0]!.price![mode]).toBe(0);
      }
    }
    for (const item of document.entries!.filter(({ type }) => type === 'ITEM')) {
      for (const { entryId, quantity } of optionsOf(item)) {
        const group = mapModifier(menu, entryId, optionsOf(item).length, 'pickup', quantity)!;
        // A default that is missing from the choices gives undefined here, which fails against 0.
        const usual = group.multipliers.find(({ id }) => id === group.defaultMultipliers[0]);
        expect([entryId, usual?.price]).toEqual([entryId, 0]);
      }
    }
  });

  it.each([
    ['1101', 'TAKEOUT', 'pickup'],
    ['5112', 'DELIVERY', 'delivery'],
  ] as const)('tells what the order will cost at %s for %s', async (storeId, serviceMode, mode) => {
    const { document, menu } = await loadMenu(storeId);
    const context = {
      menu,
      indexedOffers: IndexedMenu.EMPTY,
      indexedRewards: IndexedMenu.EMPTY,
      posServiceMode: mode,
      url: '',
    };
    // Keeps one list of ways for each entry that is on sale in this mode, because each list
    // becomes an order of its own below.
    const ways = document.entries!.flatMap(({ id, type }) => {
      const entry = menu.get(id);
      const isSold = (type === 'ITEM' || type === 'COMBO') && isEntryAvailable(entry, mode);
      return isSold ? [waysToOrder(menu, entry, mode)] : [];
    });
    const cart = { menuSelections: ways.flat() };
    const input = { cart, serviceMode, storeId };
    // All ways go through one request. The loop then cuts the answer from the front, as many
    // entries as the list had, so hydrated entries must come back one for one and in the order
    // sent.
    const { hydrateCart } = await ask('HydrateCart', { channel: 'app', input });
    for (const menuSelections of ways) {
      const told = mapMenuSelectionsToICartEntry(menuSelections, context).map(
        // Parts count for one unit there.
        (entry) => calculateEntryTotalPrice({ ...entry, quantity: 1 }) * (entry.quantity ?? 1),
      );
      const order = {
        brand: 'ZU',
        cartEntries: hydrateCart.cartEntries.splice(0, menuSelections.length),
        posVendor: 'HALVERN',
        requestedAmountCents: 0,
        serviceMode,
        storeAddress: {},
        storeId,
      };
      const { tovarOrderId: id } = (await ask('PriceOrder', { input: order })).priceOrder;
      const { subTotalCents } = (await ask('GetOrder', { id })).order.cart;
      expect([menuSelections[0]!.id, subTotalCents]).toEqual([
        menuSelections[0]!.id,
        told.reduce((sum, one) => sum + one),
      ]);
    }
  });

  it('sells each part of the day its own', async () => {
    const namesAt = async (storeId: string, ...dayPartIds: string[]) => {
      const { document, menu } = await loadMenu(storeId);
      const moment = { posServiceMode: 'pickup' as const, dayPartIds };
      const root = createMainMenuNode(menu, document.rootMenuEntryId, moment);
      return root?.children.map(({ name }: MainMenuNode) => name) ?? [];
    };
    const evening = await namesAt('1101', 'Main Menu');
    expect(evening).toEqual(['Meals', 'Burgers', 'Chicken', 'Sides', 'Drinks', 'Sweets']);
    // Breakfast is asked for first but still comes last: the menu sets the order, not the list of
    // day parts.
    expect(await namesAt('1101', 'Breakfast', 'Main Menu')).toEqual([...evening, 'Breakfast']);
  });
});

/** What a till charges that has these prices. */
function ringUp(config: VendorConfig | null, prices: PluPrices): number {
  const { pluType, constantPlu, quantityBasedPlu, multiConstantPlus, parentChildPlu } = config!;
  // Codes are worked out for all types before one is picked, so each helper must cope with a
  // config that has nothing for it. A parent and its child are both charged: codes at 300 and 50
  // ring up 350.
  const plus = {
    [PluTypes.CONSTANT]: [constantPlu],
    [PluTypes.QUANTITY]: bestPlusForQuantity(quantityBasedPlu, prices, 1).map(({ plu }) => plu),
    [PluTypes.MULTI_CONSTANT]: multiConstantPlus?.map((entry) => entry?.plu),
    [PluTypes.PARENT_CHILD]: [parentChildPlu?.plu, getParentChildPlu(config)],
    [PluTypes.SIZE_BASED]: [concatenateSizePlu(config!.sizeBasedPlu)],
    [PluTypes.IGNORE]: [],
  }[pluType as PluTypes];
  // A code without a price turns the sum into NaN, which then fails the comparison. IGNORE has no
  // codes and costs 0.
  return plus!.reduce((sum, plu) => sum + prices[plu!]!, 0);
}

describe('the older menu', () => {
  const byId = <T extends { id: string }>(list: T[], id: string) =>
    list.find((one) => one.id === id)!;

  it.each([
    ['1102', 'brink', 'pickup'],
    ['5102', 'brinkDelivery', 'delivery'],
  ])('costs by its codes what %s tells for %s', async (storeId, vendor, serviceMode) => {
    const query = { storeId, serviceMode };
    const prices = (await ask('plusDataV3', query)).plusV3 as PluPrices;
    const where = { ...query, region: 'US', channel: 'whitelabel' };
    const { storeMenuWithDayParts } = (await ask('storeMenu', where)) as StoreMenuQuery;
    const entities = storeMenuWithDayParts!.entities!;
    const sold = products.filter(({ id }) => byId(entities, id).isAvailable);
    for (const product of sold) {
      const document = documentsById.get(product.id) as WithVendorConfigs;
      const { price, options } = byId(entities, product.id);
      if (product.kind === 'picker') continue;
      const codes = getVendorConfig(document, vendor);
      expect([product.id, ringUp(codes, prices)]).toEqual([product.id, price!.default]);

      // An item's parts come with their prices from the menu. A combo's are gathered from its
      // slots, without those not available, and each price is the override kept under this combo's
      // id.
      const parts =
        product.kind === 'item'
          ? options!.flatMap((group) => group.options!)
          : product.slots
              .flatMap((slot) => slot.options)
              .filter((id) => byId(entities, id).isAvailable)
              .map((id) => ({
                id,
                price: byId(entities, id).price!.overrides!.find(({ key }) => key === product.id)!
                  .price,
              }));
      for (const part of parts) {
        const modifier = { vendorConfigs: vendorConfigsOf(part.id) as VendorConfigs };
        const within = computeCompositeModifierPlu({ item: document, modifier, vendor });
        const config = getVendorConfig(modifier, vendor)!;
        // The part's code within this product goes first if it has a price, even 0; otherwise the
        // part is charged by its own codes.
        const cost = prices[within ?? ''] ?? ringUp(config, prices);
        // ringUp counts each of several constant codes once, so for an item's part the quantity is
        // multiplied in here.
        const times =
          product.kind === 'item' && config.pluType === PluTypes.MULTI_CONSTANT
            ? reduceMultiConstantPluQuantity(config.multiConstantPlus)
            : 1;
        expect([product.id, part.id, cost * times]).toEqual([product.id, part.id, part.price]);
      }
    }
  });

  it('has codes for what offers bring, at their prices', async () => {
    const query = { storeId: '1102', serviceMode: 'pickup' };
    const prices = (await ask('plusDataV3', query)).plusV3 as PluPrices;
    for (const { contentId, product, price } of offers.filter((offer) => offer.product)) {
      // The codes are read from the document that marketPrice refers to, found by its _ref.
      const { marketPrice } = documentsById.get(contentId) as unknown as Record<
        string,
        { _ref: string }
      >;
      const codes = getVendorConfig(documentsById.get(marketPrice!._ref) as object, 'brink');
      expect([contentId, product, ringUp(codes, prices)]).toEqual([contentId, product, price]);
    }
  });
});

it('tells the app by a flag which menu a restaurant has', async () => {
  const flagAt = async (storeNumber: string) => {
    // The flag service takes the context in the path, as JSON in base64url.
    const context = Buffer.from(JSON.stringify({ storeNumber })).toString('base64url');
    const answer = await realFetch(`${sandbox.url}/flags/msdk/evalx/contexts/${context}`, {
      headers: { authorization: 'mob-key' },
    });
    return ((await answer.json()) as Record<string, { value: unknown }>)['enable-one-menu']!.value;
  };
  // With no restaurant number the flag is off as well. Promise.all keeps the answers in the order
  // of the numbers asked.
  expect(await Promise.all(['1101', '1102', ''].map(flagAt))).toEqual([true, false, false]);
});
