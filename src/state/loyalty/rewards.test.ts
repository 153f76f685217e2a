import { actions, selectors, store } from '@/state/global-state';
import { syncWithStorage } from '@/state/global-state/global-actions';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import { RewardRedemptionMethod } from './incentives';

const { IN_RESTAURANT, MOBILE } = RewardRedemptionMethod;

const coffee = { id: 'r-coffee', rewardBenefitId: 'coffee', pointCost: 250, limitPerOrder: 2 };
const muffin = { id: 'r-muffin', rewardBenefitId: 'muffin', pointCost: 300, sanityId: 'content' };
const guest = (id: string, points: number) => ({ id, points });

const points = () => selectors.loyalty.selectStagedCartPoints(store.getState());
const applied = () =>
  Object.fromEntries(
    Object.entries(selectors.loyalty.selectAppliedLoyaltyRewards(store.getState())).map(
      ([cartId, { timesApplied }]) => [cartId, timesApplied],
    ),
  );
const apply = (
  cartId: string,
  rewardBenefitId: string,
  more: { quantity?: number; redemptionMethod?: number; enableRewardUnstacking?: boolean } = {},
) => store.dispatch(actions.loyalty.applyReward({ cartId, rewardBenefitId, ...more }));

beforeEach(() => {
  WebLocalStorage.clear();
  store.dispatch(actions.loyalty.setUser(null));
  store.dispatch(actions.loyalty.setUser(guest('ann', 1000)));
  store.dispatch(
    actions.loyalty.createAvailableLoyaltyRewardsMap([
      { ...coffee, pointCost: 400 },
      coffee,
      muffin,
    ]),
  );
});

it('adds up, whatever is applied, taken back or changed in the account', () => {
  apply('a', 'coffee');
  apply('b', 'muffin');
  expect([points(), applied()]).toEqual([450, { a: 1, b: 1 }]);
  store.dispatch(actions.loyalty.setUser(guest('ann', 600)));
  expect(points()).toBe(50);
  store.dispatch(actions.loyalty.setUser(guest('ann', 100)));
  expect(points()).toBe(0);
  store.dispatch(actions.loyalty.unApplyReward({ cartId: 'a' }));
  store.dispatch(actions.loyalty.removeAppliedReward({ cartId: 'b' }));
  expect([points(), applied()]).toEqual([100, {}]);
});

it('finds the rewards of the last run again, ready to be priced, but not for another guest', async () => {
  apply('a', 'muffin', { quantity: 2 });
  await Promise.resolve();
  const kept = WebLocalStorage.getItem(StorageKeys.APPLIED_LOYALTY_REWARDS);
  store.dispatch(actions.loyalty.setUser(null));
  expect([points(), applied()]).toEqual([0, {}]);

  // As earlier versions have written it.
  WebLocalStorage.setItem(StorageKeys.APPLIED_LOYALTY_REWARDS, JSON.stringify(kept));
  store.dispatch(syncWithStorage());
  store.dispatch(actions.loyalty.setUser(guest('ann', 1000)));
  expect(points()).toBe(400);
  expect(selectors.loyalty.selectAppliedLoyaltyRewardsArray(store.getState())).toEqual([
    {
      rewardId: 'r-muffin',
      timesApplied: 2,
      cartId: 'a',
      sanityId: 'content',
      redemptionMethod: MOBILE,
    },
  ]);

  store.dispatch(actions.loyalty.setUser(guest('bob', 700)));
  expect([points(), applied()]).toEqual([700, {}]);
});

it('keeps to the points and to the limit of each order', () => {
  apply('a', 'coffee', { quantity: 3 });
  apply('a', 'unknown');
  expect(applied()).toEqual({});
  apply('a', 'coffee');
  apply('b', 'coffee');
  apply('c', 'coffee');
  expect(applied()).toEqual({ a: 1, b: 1 });
  apply('d', 'muffin', { quantity: 2 });
  expect([points(), applied()]).toEqual([500, { a: 1, b: 1 }]);
});

it('swaps a reward for another without counting what it replaces', () => {
  apply('a', 'coffee', { quantity: 2 });
  apply('b', 'coffee', { enableRewardUnstacking: true });
  expect([points(), applied()]).toEqual([750, { b: 1 }]);
});

it("leaves My Code's rewards to My Code", () => {
  apply('a', 'coffee');
  apply('r-muffin', 'muffin', { redemptionMethod: IN_RESTAURANT });
  store.dispatch(actions.loyalty.removeAppliedRewards({ cartIds: ['a', 'r-muffin'] }));
  expect([points(), applied()]).toEqual([700, { 'r-muffin': 1 }]);
  apply('a', 'coffee');
  apply('b', 'coffee', { enableRewardUnstacking: true });
  expect(applied()).toEqual({ b: 1, 'r-muffin': 1 });
  // What the engine has against them doesn't hold up an order from the app.
  const feedback = { 'r-coffee': [{ code: 'coffee' }], 'r-muffin': [{ code: 'muffin' }] };
  store.dispatch(actions.loyalty.setRewardsFeedbackMap(feedback));
  expect(selectors.loyalty.selectRewardsFeedbackMap(store.getState())).toEqual({
    'r-coffee': [{ code: 'coffee' }],
  });
  store.dispatch(actions.loyalty.resetLoyaltyRewardsState({ redemptionMethod: MOBILE }));
  expect(applied()).toEqual({ 'r-muffin': 1 });
});
