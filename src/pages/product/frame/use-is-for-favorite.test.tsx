import { renderHook } from '@testing-library/react-native';
import { useLocalSearchParams } from 'expo-router';

import { FavoritesContext, NO_FAVORITE } from '@/state/favorites/context';

import { useIsForFavorite } from './use-is-for-favorite';

jest.mock('expo-router', () => ({ useLocalSearchParams: jest.fn(), usePathname: () => '/menu' }));

const edited = { favoriteId: 'friday', entries: [] } as never;

it.each([
  ['a new product, while a favourite is edited', edited, {}, true],
  ["the favourite's own line", edited, { cartIdEditing: 'a', isFavorite: 'true' }, true],
  ['a line of the cart', edited, { cartIdEditing: 'a', isFromCart: 'true' }, false],
  ['a new product', null, {}, false],
])('%s', (_name, tempFavorite, params, isForFavorite) => {
  jest.mocked(useLocalSearchParams).mockReturnValue(params);
  const { result } = renderHook(useIsForFavorite, {
    wrapper: ({ children }) => (
      <FavoritesContext.Provider value={{ ...NO_FAVORITE, tempFavorite }}>
        {children}
      </FavoritesContext.Provider>
    ),
  });
  expect(result.current).toBe(isForFavorite);
});
