/** @jest-environment node */
import { isEntryAvailable } from '@/state/menu/unified/availability';
import { createIndexedMenu } from '@/state/menu/unified/create-indexed-menu';

import { offers, type Offer } from '../../brand/loyalty';
import { startSandbox, type Sandbox } from '../../server';
import { documentsById } from '../content/documents';

import { createTestClient } from './test-client';

interface Content {
  incentives: { _type: string; _ref: string }[];
}

let sandbox: Sandbox;
/**
 * The client gets a function because `sandbox` is still undefined here; it is assigned in
 * `beforeAll`.
 */
const { ask, signIn, control } = createTestClient(() => sandbox);

beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());
// One server serves all the tests, so each starts from a reset world and doesn't depend on what
// ran before it.
beforeEach(() => sandbox.reset());

/* eslint-disable @typescript-eslint/no-explicit-any -- answers are read by name */
async function verdicts(loyaltyId: string, where: object): Promise<Record<string, string[]>> {
  // The result maps an offer's id to its error codes. An empty list means that the offer holds,
  // while an offer that wasn't returned has no entry and fails both kinds of expectation below.
  const { offers } = (await ask('LoyaltyUserOffers', { loyaltyId, where })).loyaltyUserV2;
  return Object.fromEntries(
    offers.map(({ id, errors }: any) => [id, errors.map(({ code }: any) => code)]),
  );
}

describe('the loyalty engine', () => {
  // Each row has an offer, a situation that breaks its rule, one that meets it, and the expected
  // code. The comparison is exact, so a second error on the same offer fails the row as well.
  it.each([
    ['two-off', { subtotalAmount: 500 }, { subtotalAmount: 1000 }, 'below-minimum-spend'],
    ['pickup', { serviceMode: 'DELIVERY' }, { serviceMode: 'TAKEOUT' }, 'invalid-service-mode'],
    ['neighbours', { storeId: '1102' }, { storeId: '1101' }, 'invalid-store-id'],
    [
      'gift-card',
      { paymentMethod: 'VISA' },
      { paymentMethod: 'GIFT_CARD' },
      'invalid-payment-method',
    ],
    [
      'fries',
      { cartEntries: [{ sanityId: 'item-cola', price: 199, quantity: 1 }] },
      { cartEntries: [{ sanityId: 'item-fries', price: 249, quantity: 1 }] },
      'unsatisfied-cart-requirements',
    ],
  ])('lets the offer "%s" hold where its rule does', async (offer, wrong, right, code) => {
    const loyaltyId = signIn();
    const id = `engine-offer-${offer}`;
    expect((await verdicts(loyaltyId, wrong))[id]).toEqual([code]);
    expect((await verdicts(loyaltyId, right))[id]).toEqual([]);
  });

  it('offers only what the app lists: money off, or a product of the offer’s own', async () => {
    const { OneStoreMenu } = await ask('oneStoreMenu', { storeId: '1101' });
    // The app's own index is built from the sandbox's answer, so an offer counts as listed only if
    // the app's code can find it.
    const menu = createIndexedMenu(OneStoreMenu);
    const isListed = ({ contentId }: Offer) => {
      const entry = menu.find(contentId);
      const { incentives } = documentsById.get(contentId) as unknown as Content;
      return (
        entry &&
        isEntryAvailable(entry, 'pickup') &&
        incentives.every(({ _type, _ref }) => {
          const isOwn = documentsById.get(_ref)?.isOfferBenefit;
          return _type === 'offerDiscount' || isOwn;
        })
      );
    };
    // Comparing the leftovers with an empty list makes a failure print the offers at fault.
    expect(offers.filter((offer) => !isListed(offer))).toEqual([]);
  });

  it('makes guests wait after a redemption, and counts it', async () => {
    const loyaltyId = signIn();
    const incentives = [{ id: 'engine-offer-fries', type: 'OFFER' }];
    await ask('CreateOrderlessTransaction', {
      input: { channel: 'ORDERLESS', incentives, loyaltyId },
    });
    // This is a function because the answer has to be fetched again after the clock moves.
    const available = async () =>
      (await ask('LoyaltyUser', { loyaltyId })).loyaltyUserV2.offerRedemptionAvailability;
    expect((await available()).isCooldownActive).toBe(true);
    // The duo offer was not redeemed, yet it waits too: the cooldown belongs to the guest, not to
    // the offer used.
    expect((await verdicts(loyaltyId, {}))['engine-offer-duo']).toEqual([
      'within-cool-down-period',
    ]);
    // A minute ends the wait, and only then does the limit of the redeemed offer itself show.
    sandbox.world.clock.advance(60_000);
    expect(await available()).toEqual({ isCooldownActive: false, availableAfter: null });
    expect((await verdicts(loyaltyId, {}))['engine-offer-fries']).toEqual([
      'exceeds-max-redemption',
    ]);
  });

  it('takes the points for every piece of a reward at the till', async () => {
    const loyaltyId = signIn();
    const coffees = {
      incentive: { id: 'engine-reward-item-coffee', type: 'REWARD' },
      productId: 'item-coffee',
      quantity: 3,
    };
    const order = { loyaltyId, inRestaurantOrder: [coffees] };
    const { password: code } = (await ask('LoyaltyGenerateOtp', order)).loyaltyGenerateOtp;
    // With 0 cents the till gives floor(0 / 10) = 0 points, so the balance moves only by the price
    // of the reward. Leaving the sum out would ring up the usual meal and earn points.
    await control('claim', { code, cents: 0 });
    const { points } = (await ask('LoyaltyUser', { loyaltyId })).loyaltyUserV2;
    // The guest starts with 1240 points and three coffees take 750, which leaves 490.
    expect(points).toBe(1240 - 3 * 250);
  });
});
