import { useLocalSearchParams } from 'expo-router';
import type { ReactNode } from 'react';

import { FavoritesContext, NO_FAVORITE } from '@/state/favorites/context';
import { MainMenuContext, NO_MAIN_MENU } from '@/state/menu/documents/main-menu-context';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useIsForFavorite } from './use-is-for-favorite';

jest.mock('expo-router', () => ({ useLocalSearchParams: jest.fn(), usePathname: () => '/menu' }));

const edited = { favoriteId: 'friday', entries: [] } as never;

it.each([
  ['a new product, while a favourite is edited', edited, {}, true],
  ["the favourite's own line", edited, { cartIdEditing: 'a', isFavorite: 'true' }, true],
  ['a line of the cart', edited, { cartIdEditing: 'a', isFromCart: 'true' }, false],
  ['a reward', edited, { rewardBenefitId: 'fries' }, false],
  ['an offer', edited, { menuObjectType: 'offer' }, false],
  ['what an offer of the older menu gives', edited, {}, false, true],
  ['a new product', null, {}, false],
])('%s', (_name, tempFavorite, params, isForFavorite, isOffer = false) => {
  jest.mocked(useLocalSearchParams).mockReturnValue(params);
  const Providers = ({ children }: { children: ReactNode }) => (
    <FavoritesContext.Provider value={{ ...NO_FAVORITE, tempFavorite }}>
      <MainMenuContext.Provider value={{ ...NO_MAIN_MENU, isOffer }}>
        {children}
      </MainMenuContext.Provider>
    </FavoritesContext.Provider>
  );
  const { result } = renderHookInApp(useIsForFavorite, { providers: [Providers] });
  expect(result.current).toBe(isForFavorite);
});
