import { router, useGlobalSearchParams, useIsFocused, usePathname } from 'expo-router';

import { setStaticPath } from '@/utils/route-path-keeper';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { useStoreRequired } from './use-store-required';

const withoutStore = { store: { noStoreSelected: true } };

it('leads to the finder once a visit, and back with all that the page was opened with', () => {
  jest.mocked(useGlobalSearchParams).mockReturnValue({ id: 'item-1', rewardId: 'coffee' });
  jest.mocked(usePathname).mockReturnValue('/menu/item-1');
  setStaticPath('/menu/item-1', '?rewardId=coffee');
  jest.useFakeTimers();
  const { rerender } = renderHookInApp(() => useStoreRequired(), withoutStore);
  const go = (path: string) => {
    jest.mocked(usePathname).mockReturnValue(path);
    rerender(undefined);
    jest.runOnlyPendingTimers();
  };
  jest.runOnlyPendingTimers();
  expect(router.navigate).toHaveBeenCalledWith({
    pathname: '/store-locator',
    params: { id: 'item-1', rewardId: 'coffee', redirectUrl: '/menu/item-1?rewardId=coffee' },
  });

  // Closed without a choice: the page says what it needs, and does not insist.
  go('/store-locator');
  go('/menu/item-1');
  expect(router.navigate).toHaveBeenCalledTimes(1);
  go('/rewards');
  go('/menu/item-1');
  expect(router.navigate).toHaveBeenCalledTimes(2);
  renderHookInApp(() => useStoreRequired(false), withoutStore);
  // The menu beneath a product leaves it to that page.
  jest.mocked(useIsFocused).mockReturnValue(false);
  renderHookInApp(() => useStoreRequired(), withoutStore);
  jest.runOnlyPendingTimers();
  expect(router.navigate).toHaveBeenCalledTimes(2);
});
