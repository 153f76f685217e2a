import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import { GraphQLError } from 'graphql';
import type { ReactNode } from 'react';
import { Observable } from 'rxjs';

import { toaster } from '@/state/ui/toaster';
import type { HydrateCartMutationVariables } from '@/generated/graphql-gateway';
import { logAddOrRemoveFromCart } from '@/state/amplitude/commerce';
import { actions, selectors, store } from '@/state/global-state';
import { ServiceMode } from '@/state/service-mode/modes';

import { renderHookInApp } from '../../../tools/jest/render-in-app';
import type { CartEntry } from './cart-entry';
import { mapLegacyToMinimalCartEntries } from './minimal/minimal-entries';
import { useMinimalCart } from './minimal/use-minimal-cart';
import { lineOf } from './test-lines';
import { useCart } from './use-cart';

jest.mock('@/platform/random', () => ({
  randomUUID: jest.requireActual<typeof import('node:crypto')>('node:crypto').randomUUID,
}));
jest.mock('@/state/ui/toaster', () => ({
  toaster: { addToCartToast: jest.fn(), positive: jest.fn(), negative: jest.fn() },
}));
jest.mock('@/state/amplitude/commerce');

type Selections = HydrateCartMutationVariables['input']['cart']['menuSelections'];

/** What the gateway says to each request: it builds all, doesn't know a product, or isn't there. */
const gateway = {
  asked: [] as Selections[],
  unknown: '',
  isDown: false,
  /** With a list in its place, a test answers by itself, when and in which order it likes. */
  unanswered: undefined as (() => void)[] | undefined,
};

function answer({ variables }: ApolloLink.Operation): ApolloLink.Result {
  const { menuSelections } = (variables as HydrateCartMutationVariables).input.cart;
  gateway.asked.push(menuSelections as Selections);
  if (gateway.isDown) throw new TypeError('Network request failed');
  if ([menuSelections].flat().some(({ id }) => id === gateway.unknown)) {
    return { errors: [new GraphQLError('No', { extensions: { code: 'BAD_USER_INPUT' } })] };
  }
  const cartEntries = [menuSelections].flat().map(({ id, quantity }, at) => ({
    lineId: `built-${id}-${at}`,
    sanityId: id,
    name: id,
    type: 'Item',
    quantity,
  }));
  return { data: { hydrateCart: { cartEntries } } };
}

const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: new ApolloLink(
    (operation) =>
      new Observable((observer) => {
        const reply = () => {
          try {
            observer.next(answer(operation));
            observer.complete();
          } catch (error) {
            observer.error(error);
          }
        };
        if (gateway.unanswered) gateway.unanswered.push(reply);
        else void Promise.resolve().then(reply);
      }),
  ),
});
const Client = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

const line = (_id: string, more: Partial<CartEntry> = {}) =>
  lineOf(_id, { cartId: `${_id}-line`, ...more });

const openCart = (flags = {}) =>
  renderHookInApp(() => ({ ...useCart(), minimal: useMinimalCart() }), {
    flags: { 'enable-one-menu': true, ...flags },
    store: { store: { number: '1051' } },
    serviceMode: { serviceMode: ServiceMode.TAKEOUT },
    providers: [Client],
  }).result;

const coffeeReward = { id: 'free-coffee', rewardBenefitId: 'coffee', pointCost: 100 };
const forPoints = { rewardId: 'free-coffee', rewardBenefitId: 'coffee' };
const getAppliedRewards = () =>
  Object.keys(selectors.loyalty.selectAppliedLoyaltyRewards(store.getState()));

beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(gateway, { asked: [], unknown: '', isDown: false, unanswered: undefined });
  store.dispatch(actions.ordering.resetCart());
  store.dispatch(actions.ordering.resetMinimalCart());
  store.dispatch(actions.loyalty.resetLoyaltyRewardsState({}));
  store.dispatch(actions.loyalty.setUser({ id: 'guest', points: 150 } as never));
  store.dispatch(actions.loyalty.createAvailableLoyaltyRewardsMap([coffeeReward as never]));
});

it('counts a line from the first moment, and keeps it when the gateway is away', async () => {
  const cart = openCart();
  gateway.isDown = true;
  await act(async () => cart.current.addItemToCart(line('fries', { isUpsell: true })));
  expect(cart.current).toMatchObject({ numberOfItemsInCart: 1, isCartEmpty: false });
  expect(cart.current.cartEntries).toEqual([]);
  expect(jest.mocked(toaster.negative).mock.lastCall?.[0]).toContain('fries is kept');

  // The cart is opened twice while the gateway builds the line.
  gateway.isDown = false;
  const { hydrateMinimalCart } = cart.current.minimal;
  await act(async () => {
    expect(await Promise.all([hydrateMinimalCart(), hydrateMinimalCart()])).toEqual([true, true]);
  });
  expect(cart.current).toMatchObject({ numberOfItemsInCart: 1, waitingCartEntries: [] });
  expect(cart.current.cartEntries).toMatchObject([{ cartId: 'fries-line', isUpsell: true }]);
  expect(gateway.asked).toHaveLength(2);
});

it('opens with all its lines, each once, whatever became of earlier requests', async () => {
  const cart = openCart();
  gateway.unanswered = [];
  act(() => ['fries', 'cola'].forEach((id) => cart.current.addItemToCart(line(id))));
  const opened = jest.fn();
  act(() => {
    store.dispatch(actions.ordering.forgetRequests());
    void cart.current.minimal.hydrateMinimalCart().then(opened);
  });
  const getLines = () => cart.current.cartEntries.map(({ _id }) => _id);
  const [fries, cola, both] = gateway.unanswered;
  // Of two answers for one line, the first that has it counts.
  await act(async () => cola!());
  expect(getLines()).toEqual(['cola']);
  gateway.isDown = true;
  await act(async () => fries!());
  gateway.isDown = false;
  await act(async () => both!());
  expect(opened).toHaveBeenCalledWith(true);
  expect(getLines()).toEqual(['cola', 'fries']);
  // Nobody was told that a line has to wait.
  expect(toaster.negative).not.toHaveBeenCalled();
});

it('drops only what the gateway refuses', async () => {
  const cart = openCart();
  gateway.unknown = 'relic';
  const entries = mapLegacyToMinimalCartEntries([line('fries'), line('relic'), line('cola')]);
  act(() => cart.current.minimal.addItemToMinimalCart({ ...entries[1]!, ...forPoints }));
  expect(getAppliedRewards()).toEqual(['relic-line']);
  await act(async () => void (await cart.current.minimal.hydrateMinimalCart(entries)));
  expect(cart.current.cartEntries.map(({ _id }) => _id)).toEqual(['fries', 'cola']);
  expect(cart.current.waitingCartEntries).toEqual([]);
  expect(jest.mocked(toaster.negative).mock.calls).toEqual([[expect.stringContaining('relic')]]);
  expect(getAppliedRewards()).toEqual([]);
});

it('has the guest’s points pay for as many units as they can', async () => {
  const cart = openCart();
  const [coffees] = mapLegacyToMinimalCartEntries([line('coffee', { quantity: 2 })]);
  const price = { amount: 299, currency: 'USD' };
  act(() => cart.current.minimal.addItemToMinimalCart({ ...coffees!, ...forPoints, price }));
  // Both count before the gateway has built anything.
  expect(selectors.loyalty.selectStagedCartPoints(store.getState())).toBe(50);
  expect(cart.current.calculateCartTotal()).toBe(299);
  await act(async () => void (await cart.current.minimal.hydrateMinimalCart()));
  expect(cart.current.cartEntries.map(({ quantity }) => quantity)).toEqual([1, 1]);
  expect(getAppliedRewards()).toEqual(['coffee-line']);

  // Another coffee is still free, a shake isn't, and the points come back.
  act(() => cart.current.updateCartEntry(line('coffee', { name: 'Decaf' }), 'coffee-line'));
  expect(getAppliedRewards()).toEqual(['coffee-line']);
  const shake = line('shake', { cartId: 'coffee-line' });
  await act(
    async () =>
      void (await cart.current.minimal.hydrateMinimalCart(mapLegacyToMinimalCartEntries([shake]))),
  );
  expect(cart.current.cartEntries.map(({ _id }) => _id)).toEqual(['shake', 'coffee']);
  expect(getAppliedRewards()).toEqual([]);
});

it('keeps the reward of a picker when its product is changed', async () => {
  const cart = openCart();
  const latte = line('latte', { url: '/menu/picker/coffee' });
  act(() => {
    cart.current.addItemToCart(latte, undefined, true, true);
    store.dispatch(
      actions.loyalty.applyReward({ cartId: 'latte-line', rewardBenefitId: 'coffee' }),
    );
  });
  const changed = mapLegacyToMinimalCartEntries([{ ...latte, quantity: 2 }]);
  await act(async () => void (await cart.current.minimal.hydrateMinimalCart(changed)));
  expect(cart.current.cartEntries).toMatchObject([{ _id: 'latte', quantity: 2 }]);
  expect(getAppliedRewards()).toEqual(['latte-line']);
});

it('takes a line out with its offer and its reward', () => {
  const cart = openCart({ 'enable-one-menu': false });
  const offer = { id: 'o', cmsId: 'c', cartId: 'coffee-line', type: 'GLOBAL' } as const;
  const reward = { cartId: 'coffee-line', rewardBenefitId: 'coffee' };
  act(() => {
    cart.current.addItemToCart(line('coffee'));
    store.dispatch(actions.loyalty.applyReward(reward));
    store.dispatch(actions.loyalty.setAppliedOffers([offer]));
  });
  act(() => cart.current.updateQuantity('coffee-line', 0));
  expect(cart.current.isCartEmpty).toBe(true);
  expect(getAppliedRewards()).toEqual([]);
  expect(selectors.loyalty.selectAppliedOffers(store.getState())).toEqual([]);
  expect(jest.mocked(logAddOrRemoveFromCart).mock.lastCall?.[0]).toMatchObject({
    action: 'remove',
    isReward: true,
  });
});

it('counts meals only, and a line that is being changed once', () => {
  const cart = openCart();
  act(() => {
    const donation = line('gift', { isDonation: true });
    const meal = line('meal', { quantity: 2 });
    [meal, donation, line('napkin', { isExtra: true })].forEach((entry) =>
      cart.current.addItemToCart(entry, undefined, true, true),
    );
    const [changed] = mapLegacyToMinimalCartEntries([{ ...meal, quantity: 3 }]);
    store.dispatch(actions.ordering.addMinimalCartEntry({ ...changed!, isEdit: true }));
  });
  expect(cart.current.numberOfItemsInCart).toBe(3);
});

it('splits off what one reward does not pay for, where an order takes one only', () => {
  const cart = openCart({ 'enable-rewards-stacking-evaluation': true });
  const [coffees] = mapLegacyToMinimalCartEntries([line('coffee', { quantity: 3 })]);
  act(() => cart.current.minimal.addItemToMinimalCart({ ...coffees!, ...forPoints }));
  const [first, others] = cart.current.waitingCartEntries;
  expect(first).toMatchObject({ cartId: 'coffee-line', quantity: 1, rewardId: 'free-coffee' });
  expect(others).toMatchObject({ quantity: 2 });
  expect(others).not.toHaveProperty('rewardId');
  expect(others!.cartId).not.toBe('coffee-line');
});
