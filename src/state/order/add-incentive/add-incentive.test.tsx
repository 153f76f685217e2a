import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { act } from '@testing-library/react-native';
import { router } from 'expo-router';
import type { ComponentProps, ReactNode } from 'react';

import { actions, selectors, store } from '@/state/global-state';
import { InRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { LoyaltyContext } from '@/state/loyalty';
import { RewardRedemptionMethod } from '@/state/loyalty/incentives';
import type { IncentiveContent } from '@/state/loyalty/offers/types';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import type { RedemptionStep } from './request';
import { useAddIncentive } from './use-add-incentive';

const REFUSED = new CombinedGraphQLErrors({ errors: [{ message: 'Not now' }] });
const mockRecord = jest.fn();
jest.mock('@/generated/graphql-gateway', () => ({
  ...jest.requireActual('@/generated/graphql-gateway'),
  useCreateOrderlessTransactionMutation: () => [mockRecord],
}));
jest.mock('@/state/menu/use-enable-unified-menu', () => ({ useEnableUnifiedMenu: () => true }));
jest.mock('@/state/cart/minimal/use-minimal-cart', () => ({
  useMinimalCart: () => ({ addDiscountOfferToMinimalCart: jest.fn() }),
}));
jest.mock('@/state/cart/hydration/use-hydrate-waiting-lines', () => ({
  useHydrateWaitingLines: () => jest.fn(),
}));
jest.mock('@/state/cart/operations/use-cart-operations', () => ({
  useCartOperations: () => ({ removeFromCart: jest.fn() }),
}));
jest.mock('../use-applied-reward', () => ({ useAppliedReward: () => undefined }));
jest.mock('./use-cooldown-toast', () => ({ useShowOfferCooldownToast: () => () => {} }));

const { MOBILE, IN_RESTAURANT } = RewardRedemptionMethod;
type InRestaurant = ComponentProps<typeof InRestaurantRedemptionContext>['value'];

const offer = (_id: string, incentive: object, isStackable = false) =>
  ({
    __typename: 'SystemwideOffer',
    _id,
    _type: 'systemwideOffer',
    loyaltyEngineId: `engine-${_id}`,
    isStackable,
    incentives: [incentive],
  }) as unknown as IncentiveContent;
const off = { _type: 'offerDiscount' };
const twoOff = offer('two-off', off);
const pickup = offer('pickup', off, true);
const duo = offer('duo', { _id: 'combo-duo', _type: 'combo' });
const reward = (benefit: string) =>
  ({
    __typename: 'Reward',
    _id: 'reward-fries',
    loyaltyEngineId: 'engine-fries',
    incentives: [{ _id: benefit, _type: 'item' }],
  }) as unknown as IncentiveContent;
const engineFries = { id: 'engine-fries', rewardBenefitId: 'item-fries' };

/** What the loyalty engine says of the guest when it is asked again. */
let pauseAfter: string | undefined;
const refetchLoyaltyUser = async () => {
  const offerRedemptionAvailability = { isCooldownActive: true, availableAfter: pauseAfter };
  const user = { id: 'ann', points: 0, offerRedemptionAvailability };
  store.dispatch(actions.loyalty.setUser(pauseAfter ? (user as never) : null));
};

/** Redeems as a guest who gives these answers, one to each step that shows. */
function start(answers: readonly boolean[] = [], inRestaurant: Partial<InRestaurant> = {}) {
  const steps: string[] = [];
  const left = [...answers];
  const show = async ({ kind }: RedemptionStep) => {
    steps.push(kind);
    return left.shift() ?? true;
  };
  const added = jest.fn();
  const Around = ({ children }: { children: ReactNode }) => (
    <LoyaltyContext.Provider
      value={{ engineRewardsMap: { 'engine-fries': engineFries }, refetchLoyaltyUser } as never}
    >
      <InRestaurantRedemptionContext
        value={
          {
            inRestaurantRedemptionCart: [],
            addInRestaurantRedemptionEntry: added,
            ...inRestaurant,
          } as unknown as InRestaurant
        }
      >
        {children}
      </InRestaurantRedemptionContext>
    </LoyaltyContext.Provider>
  );
  const { result } = renderHookInApp(() => useAddIncentive(show, async () => true), {
    providers: [Around],
    auth: { user: { loyaltyId: 'ann' }, loading: false },
    store: { noStoreSelected: false },
    serviceMode: { serviceMode: null },
  });
  const redeem = (incentive: IncentiveContent, method: RewardRedemptionMethod) =>
    act(async () => result.current({ incentive, method }));
  return { redeem, steps, added };
}

const appliedIds = () =>
  selectors.loyalty.selectAppliedOffers(store.getState()).map(({ cmsId }) => cmsId);
const opened = () =>
  [router.navigate, router.dismissTo].flatMap((way) => jest.mocked(way).mock.calls.flat());

beforeEach(() => {
  jest.clearAllMocks();
  mockRecord.mockResolvedValue({ data: {} });
  store.dispatch(actions.loyalty.resetAppliedOffers());
});

describe('for an order', () => {
  it.each<[string, IncentiveContent, string, string[]]>([
    ['money off is applied at once', twoOff, '/menu', []],
    ['an offer opens its product', duo, '/menu/offer/duo', []],
    [
      'a reward opens its product',
      reward('item-fries'),
      '/menu/item/item-fries?rewardBenefitId=item-fries&rewardId=reward-fries',
      [],
    ],
    ['a reward without one says so', reward('item-other'), '', ['unavailable']],
  ])('%s', async (_name, incentive, page, shown) => {
    const { redeem, steps } = start();
    await redeem(incentive, MOBILE);
    expect([opened(), steps]).toEqual([page ? [page] : [], shown]);
  });

  it.each([
    [offer('free-bag', off, true), true, [], ['two-off', 'pickup', 'free-bag']],
    [offer('other', off), false, ['swap'], ['two-off', 'pickup']],
    [offer('other', off), true, ['swap'], ['pickup', 'other']],
  ])('offers that can not stand together are swapped when the guest agrees', async (...row) => {
    const [incentive, answer, shown, applied] = row;
    await start().redeem(twoOff, MOBILE);
    await start().redeem(pickup, MOBILE);
    const { redeem, steps } = start([answer]);
    await redeem(incentive, MOBILE);
    expect([steps, appliedIds()]).toEqual([shown, applied]);
  });
});

describe('at the counter', () => {
  const codeTaken = {
    inRestaurantRedemptionEnabled: true,
    inRestaurantLoyaltyEnabledAtRestaurant: true,
    enableOfferRedemption: true,
  };

  it('goes on My Code once, however often it is pressed', async () => {
    const { redeem, added } = start([], codeTaken);
    const fries = reward('item-fries');
    await redeem(fries, IN_RESTAURANT);
    await redeem(fries, IN_RESTAURANT);
    expect(added.mock.calls).toEqual([[{ reward: fries, engineReward: engineFries }]]);
    expect(opened()).toEqual(['/my-code']);
  });

  it.each([
    ['confirmed', [true], {}, 1, ['readyToRedeem', 'code']],
    [
      'refused by the gateway',
      [true],
      { error: REFUSED },
      1,
      ['readyToRedeem', 'refused'],
      'later',
    ],
    ['its answer lost', [true], { error: new Error() }, 1, ['readyToRedeem', 'code'], 'later'],
    ['never arrived', [true], { error: new Error() }, 1, ['readyToRedeem', 'refused']],
    ['not confirmed', [false], {}, 0, ['readyToRedeem']],
  ])('shows an offer’s own code where My Code is not taken: %s', async (...row) => {
    const [, answers, recorded, records, shown] = row;
    store.dispatch(actions.loyalty.setUser(null));
    pauseAfter = row[5];
    mockRecord.mockResolvedValue(recorded);
    const { redeem, steps } = start(answers);
    await redeem(twoOff, IN_RESTAURANT);
    await redeem(duo, IN_RESTAURANT);
    expect(steps).toEqual(shown);
    expect(mockRecord).toHaveBeenCalledTimes(records);
    if (records === 0) return;
    expect(mockRecord.mock.calls[0][0].variables.input).toMatchObject({
      loyaltyId: 'ann',
      incentives: [{ id: 'engine-two-off', type: 'OFFER' }],
    });
  });
});
