/** @jest-environment node */
import { priceForCartEntry } from '@/state/cart/cart-entry';
import { remappedCartForBackEnd } from '@/state/cart/gateway-input';
import { mapHydratedCart } from '@/state/cart/minimal/map-hydrated-cart';
import type { MenuSelection } from '@/state/cart/minimal/menu-selections';
import { repriceByUnifiedMenu } from '@/state/cart/pricing/by-unified-menu';
import { createIndexedMenu } from '@/state/menu/unified/create-indexed-menu';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import type { MenuEntryDto, StoreMenu } from '@/state/menu/unified/menu-entry';

import { startSandbox, type Sandbox } from '../../server';

import { createTestClient } from './test-client';

let sandbox: Sandbox;
const { ask, signIn } = createTestClient(() => sandbox);

beforeAll(async () => {
  sandbox = await startSandbox();
  signIn();
});
afterAll(() => sandbox.close());

const STORE = { storeId: '1101', serviceMode: 'TAKEOUT' };

/** The last choice everywhere, which is rarely the usual one. */
const lastChoices = (menu: IndexedMenu, { options }: MenuEntryDto): MenuSelection[] =>
  (options?.entries ?? []).flatMap(({ entryId }) => {
    const chosen = menu.get(entryId).options?.entries?.at(-1)?.entryId;
    if (!chosen) return [];
    return { id: chosen, quantity: 1, menuSelections: lastChoices(menu, menu.get(chosen)) };
  });

/** A third of the products at a time: a busy machine takes long over all of them. */
it.each([0, 1, 2])('takes for the cart what the app has shown for it (%i)', async (third) => {
  const document = (await ask('oneStoreMenu', STORE)).OneStoreMenu as StoreMenu;
  const menu = createIndexedMenu(document);
  const products = document.entries!.filter(
    ({ type, price }) => price && (type === 'COMBO' || type === 'ITEM'),
  );
  expect(products.length).toBeGreaterThan(20);

  const asked = products.filter((_, at) => at % 3 === third);
  const menuSelections = asked.map((product) => ({
    id: product.id,
    quantity: 2,
    menuSelections: lastChoices(menu, product),
  }));
  const input = { ...STORE, cart: { menuSelections } };
  const { hydrateCart } = await ask('HydrateCart', { channel: 'app', input });
  const lines = mapHydratedCart(hydrateCart.cartEntries, new Map());
  for (const line of repriceByUnifiedMenu(menu, 'pickup', lines)) {
    const shownCents = priceForCartEntry(line);
    const { priceOrder } = await ask('PriceOrder', {
      input: {
        ...STORE,
        brand: 'ZU',
        posVendor: 'HALVERN',
        storeAddress: {},
        requestedAmountCents: shownCents,
        cartEntries: remappedCartForBackEnd([line]),
      },
    });
    sandbox.world.clock.advance(1000);
    const { order } = await ask('GetOrder', { id: priceOrder.tovarOrderId });
    expect([line.name, order.cart.subTotalCents]).toEqual([line.name, shownCents]);
  }
});
