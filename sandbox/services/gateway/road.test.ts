/** @jest-environment node */
import { priceForCartEntry } from '@/state/cart/cart-entry';
import { mapHydratedCart } from '@/state/cart/minimal/map-hydrated-cart';
import { repriceByUnifiedMenu } from '@/state/cart/pricing/by-unified-menu';
import { createIndexedMenu } from '@/state/menu/unified/create-indexed-menu';
import type { StoreMenu } from '@/state/menu/unified/menu-entry';

import { startSandbox, type Sandbox } from '../../server';

import { createTestClient } from './test-client';

/* eslint-disable @typescript-eslint/no-explicit-any -- answers are read by name */

let sandbox: Sandbox;
/**
 * The client takes a function, not the sandbox itself, because `sandbox` is still unassigned when
 * this line runs. Each call reads the variable again, so it finds what `beforeAll` has put there.
 */
const { ask, signIn } = createTestClient(() => sandbox);

// The order matters: `signIn` goes straight to the user pool of the running sandbox. The token it
// gets stays in the client and goes along with every later `ask`.
beforeAll(async () => {
  sandbox = await startSandbox();
  signIn();
});
afterAll(() => sandbox.close());

const STORE = { storeId: '1101', serviceMode: 'TAKEOUT' };
const MEAL = ['item-fries', 'item-cola'].map((id) => ({ id, quantity: 1 }));
const ORDERED = [
  {
    id: 'item-flame-classic',
    quantity: 2,
    menuSelections: [{ id: 'mod-bacon_1-00', quantity: 1 }],
  },
  { id: 'combo-classic', quantity: 1, menuSelections: MEAL },
];

/**
 * Prices a cart and gives back the whole order as `GetOrder` reads it, not the short answer to
 * `PriceOrder`. `more` is spread last, so it can add offers or rewards and also replace any
 * default above.
 */
async function price(cartEntries: object[], more: object = {}) {
  const input = { brand: 'ZU', posVendor: 'HALVERN', requestedAmountCents: 0, storeAddress: {} };
  const { priceOrder } = await ask('PriceOrder', {
    input: { ...input, ...STORE, cartEntries, ...more },
  });
  // Time in the sandbox is moved by hand, so a second passes here without the test waiting for it.
  sandbox.world.clock.advance(1000);
  return (await ask('GetOrder', { id: priceOrder.tovarOrderId })).order;
}

/** A past order's line, as a new one sends it. */
const asInput = ({ _id: lineId, children, ...line }: any): object => ({
  ...line,
  lineId,
  children: children.map(asInput),
});

/**
 * These three carry results from one step to the next. A step that is run alone finds them
 * undefined and fails.
 */
let menu: ReturnType<typeof createIndexedMenu>;
let cartEntries: any[];
let order: any;

/** Each step goes on from the one before, as a guest does. */
describe('a guest', () => {
  it('reads the menu', async () => {
    menu = createIndexedMenu((await ask('oneStoreMenu', STORE)).OneStoreMenu as StoreMenu);
    for (const { id } of ORDERED) expect(menu.get(id).price).toBeTruthy();
  });
  it('fills the cart', async () => {
    const input = { ...STORE, cart: { menuSelections: ORDERED } };
    cartEntries = (await ask('HydrateCart', { channel: 'app', input })).hydrateCart.cartEntries;
    expect(cartEntries).toHaveLength(ORDERED.length);
  });
  it('pays what the app has shown', async () => {
    // The app's own pricing code works out the shown sum from the menu, and the gateway works out
    // the subtotal by itself. Both must come to the same number of cents.
    const lines = repriceByUnifiedMenu(menu, 'pickup', mapHydratedCart(cartEntries, new Map()));
    const shown = lines.reduce((sum, line) => sum + priceForCartEntry(line), 0);
    expect((await price(cartEntries)).cart.subTotalCents).toBe(shown);
  });
  it('takes an offer and a reward', async () => {
    // The reward is tied to the first line by its id. That line has a quantity of 2, but
    // `timesApplied: 1` makes only one of them free.
    const [{ lineId: cartId }] = cartEntries;
    const { cart } = await price(cartEntries, {
      appliedOffers: [{ id: 'engine-offer-two-off' }],
      rewardsApplied: [{ cartId, rewardId: 'engine-reward-item-flame-classic', timesApplied: 1 }],
    });
    // Sorting makes the order of the discounts irrelevant. The default sort compares as text,
    // which is fine here as both numbers have three digits.
    expect(cart.discounts.map(({ value }: any) => value).sort()).toEqual([200, 599]);
  });
  it('orders, and waits until it is ready', async () => {
    // The cart is priced anew, without the offer and reward of the step before, and it is this new
    // order that gets committed.
    const { tovarOrderId } = await price(cartEntries);
    const input = { tovarOrderId, fdAccountId: 'account-visa' };
    await ask('CommitOrder', { input, skipCoolingPeriod: true });
    sandbox.world.clock.advance(2000);
    order = (await ask('GetOrder', { id: tovarOrderId })).order;
    expect(order.status).toBe('INSERT_SUCCESSFUL');
  });
  it('orders it again', async () => {
    const past = (await ask('GetUserOrder', { id: order.tovarOrderId })).order;
    // The lines of a past order carry `_id` where the input wants `lineId`, so `asInput` renames
    // it at every depth before they are priced again.
    const again = await price(past.cart.cartEntries.map(asInput));
    expect(again.cart.subTotalCents).toBe(order.cart.subTotalCents);
  });
});
