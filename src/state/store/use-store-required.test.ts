import { router, useGlobalSearchParams, usePathname } from 'expo-router';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { useStoreRequired } from './use-store-required';

const withoutStore = { store: { noStoreSelected: true } };

it('leads to the finder once a visit, and back with all that the page was opened with', () => {
  jest.mocked(useGlobalSearchParams).mockReturnValue({ id: 'item-1' });
  jest.mocked(usePathname).mockReturnValue('/menu/item-1');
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
    params: { id: 'item-1', redirectUrl: '/menu/item-1' },
  });

  // Closed without a choice: the page says what it needs, and does not insist.
  go('/store-locator');
  go('/menu/item-1');
  expect(router.navigate).toHaveBeenCalledTimes(1);
  go('/rewards');
  go('/menu/item-1');
  expect(router.navigate).toHaveBeenCalledTimes(2);
  renderHookInApp(() => useStoreRequired(false), withoutStore);
  jest.runOnlyPendingTimers();
  expect(router.navigate).toHaveBeenCalledTimes(2);
});
