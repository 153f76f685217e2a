import { actions, store } from '@/state/global-state';
import { UnifiedMenuContext, type UnifiedMenuContextValue } from '@/state/menu/unified/context';
import { indexTestMenu } from '@/state/menu/unified/test-menu';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useProductTotalPrice } from './use-total-price';

it('takes the reward of a picker off the product that it leads to', () => {
  const menu = { indexedMenu: indexTestMenu() } as UnifiedMenuContextValue;
  const reward = { id: 'reward', rewardBenefitId: 'burger-picker', pointCost: 100 };
  store.dispatch(actions.loyalty.setUser({ id: 'ann', points: 100 }));
  store.dispatch(actions.loyalty.createAvailableLoyaltyRewardsMap([reward]));
  const burger = menu.indexedMenu.get('burger');
  const { result } = renderHookInApp(
    () => useProductTotalPrice(burger, {}, 2, '', 'burger-picker'),
    {
      money: { formatCurrencyForLocale: String },
      serviceMode: {},
      providers: [(props) => <UnifiedMenuContext value={menu} {...props} />],
    },
  );
  expect(result.current.totalPrice).toBe(500);
});
