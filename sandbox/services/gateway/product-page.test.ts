/** @jest-environment node */
import {
  chooseModifiers,
  chooseSlotItem,
  startConfiguration,
  type Configuration,
  type Opened,
} from '@/pages/product/unified/configuration';
import { fillEmptySlots } from '@/pages/product/unified/slot-defaults';
import { computeTotalPrice } from '@/pages/product/unified/use-total-price';
import { priceForCartEntry } from '@/state/cart/cart-entry';
import { mapHydratedCart } from '@/state/cart/minimal/map-hydrated-cart';
import { mapSelectedProductToMenuSelections } from '@/state/cart/minimal/menu-selections';
import { repriceByUnifiedMenu } from '@/state/cart/pricing/by-unified-menu';
import { createIndexedMenu } from '@/state/menu/unified/create-indexed-menu';
import type { StoreMenu } from '@/state/menu/unified/menu-entry';

import { startSandbox, type Sandbox } from '../../server';

import { createTestClient } from './test-client';

/**
 * One sandbox serves the whole file. It is set only in `beforeAll`, which is why the client below
 * takes a function and not the value.
 */
let sandbox: Sandbox;
const { ask } = createTestClient(() => sandbox);

beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

const STORE = { storeId: '1101', serviceMode: 'TAKEOUT' };

/** The last choice everywhere, which is rarely the usual one. */
function chooseLast(opened: Opened, start: Configuration): Configuration {
  const { menu } = opened;
  const optionsOf = (id: string) => menu.get(id).options?.entries ?? [];
  let held = start;
  // Takes over the last option of each combo slot. For a product without such slots this loop
  // changes nothing.
  for (const { entryId: slotKey } of optionsOf(start.selectedProduct.id)) {
    const last = optionsOf(slotKey).at(-1);
    if (menu.get(slotKey).type === 'COMBO_SLOT' && last) {
      held = chooseSlotItem(opened, held, slotKey, last.entryId);
    }
  }
  // Runs after the slots are settled, because the modifier groups belong to the item that a slot
  // now holds. The other way round, modifiers would be chosen for an item that is then replaced.
  for (const [slotKey, slot] of Object.entries(held.slotsSelections)) {
    for (const { entryId: groupId } of optionsOf(slot!.itemId)) {
      // Relies on each group having at least one option.
      const last = optionsOf(groupId).at(-1)!.entryId;
      held = chooseModifiers(held, slotKey, slot!.itemId, groupId, { [last]: 1 });
    }
  }
  return held;
}

// Opens each product in two states, sends them all as one cart and reads the lines back. Each line
// has to lead to the same product, the same selections and the same price as the page had.
it('puts into the cart what the page has shown, and finds it there again', async () => {
  const document = (await ask('oneStoreMenu', STORE)).OneStoreMenu as StoreMenu;
  const menu = createIndexedMenu(document);
  const seen: string[] = [];
  const pages: { opened: Opened; held: Configuration; slots: Configuration['slotsSelections'] }[] =
    [];
  for (const { id } of [...document.entries!, ...document.systemWideOffers!]) {
    const menuObject = menu.find(id);
    // Entries that the menu can't find or that aren't products are passed over, as are those for
    // which no configuration can be started.
    if (!menuObject || !['ITEM', 'COMBO', 'PICKER'].includes(menuObject.type)) continue;
    const opened: Opened = { menu, menuObject, posServiceMode: 'pickup' };
    const start = startConfiguration(opened, undefined);
    if (!start) continue;
    // The untouched start checks the defaults, the last choices check upgrades and modifiers.
    for (const held of [start, chooseLast(opened, start)]) {
      // The cart gets the filled slots, while `held` keeps what was chosen. Both are stored, since
      // the selections are compared with the one and the price is computed from the other.
      const slots = fillEmptySlots(held.selectedProduct, menu, held.slotsSelections, 'pickup');
      pages.push({ opened, held, slots });
    }
    seen.push(menuObject.type);
  }

  const menuSelections = pages.flatMap(({ held, slots }) =>
    mapSelectedProductToMenuSelections(held.selectedProduct, 1, slots),
  );
  const input = { ...STORE, cart: { menuSelections } };
  const { hydrateCart } = await ask('HydrateCart', { channel: 'app', input });
  const lines = mapHydratedCart(hydrateCart.cartEntries, new Map());
  // The loop below pairs lines and pages by position, so their number has to agree first. It also
  // relies on the cart keeping the order in which the selections were sent.
  expect(lines).toHaveLength(pages.length);
  for (const [at, line] of repriceByUnifiedMenu(menu, 'pickup', lines).entries()) {
    const { opened, held, slots } = pages[at]!;
    const { id } = opened.menuObject;
    const again = startConfiguration(opened, line);
    // The id stands on both sides of the comparison so that a failure names the product.
    expect([id, again?.selectedProduct.id]).toEqual([id, held.selectedProduct.id]);
    expect([id, again?.slotsSelections]).toEqual([id, slots]);
    const shownCents = computeTotalPrice(
      menu,
      'pickup',
      held.selectedProduct,
      held.slotsSelections,
    );
    expect([id, priceForCartEntry(line)]).toEqual([id, shownCents]);
  }
  // Guards against passing with little or nothing checked, as products are skipped silently above.
  // The next line asks that all three types have occurred.
  expect(seen.length).toBeGreaterThan(30);
  expect(new Set(seen).size).toBe(3);
});
