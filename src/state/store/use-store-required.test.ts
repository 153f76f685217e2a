import { renderHook } from '@testing-library/react-native';
import { router, useGlobalSearchParams, usePathname } from 'expo-router';

import { useStoreContext } from './index';
import { useStoreRequired } from './use-store-required';

jest.mock('expo-router', () => ({
  router: { navigate: jest.fn() },
  useGlobalSearchParams: jest.fn(),
  usePathname: jest.fn(),
}));
jest.mock('./index', () => ({ useStoreContext: jest.fn() }));

it('leads to the finder once a visit, and back with all that the page was opened with', () => {
  jest.mocked(useStoreContext).mockReturnValue({ noStoreSelected: true } as never);
  jest.mocked(useGlobalSearchParams).mockReturnValue({ id: 'item-1' });
  jest.mocked(usePathname).mockReturnValue('/menu/item-1');
  const { rerender } = renderHook(() => useStoreRequired());
  const go = (path: string) => {
    jest.mocked(usePathname).mockReturnValue(path);
    rerender(undefined);
  };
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
  renderHook(() => useStoreRequired(false));
  expect(router.navigate).toHaveBeenCalledTimes(2);
});
