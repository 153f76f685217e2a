import { fireEvent, screen, within } from '@testing-library/react-native';
import { router } from 'expo-router';
import type { ReactNode } from 'react';

import '@/ruv/themes/theme';

import { openUrl } from '@/platform/open-url';
import { logButtonClick } from '@/state/amplitude/clicks';
import {
  MainMenuContext,
  NO_MAIN_MENU,
  type StoreMenuEntity,
} from '@/state/menu/documents/main-menu-context';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import type { MenuListing } from './menu-listing';
import { MenuTileGrid } from './menu-tile-grid';

jest.mock('@/platform/open-url', () => ({ openUrl: jest.fn(() => Promise.resolve()) }));
jest.mock('@/state/amplitude/clicks');
jest.mock('@/state/menu/documents/variant-content', () => ({
  useGetVariantContentOptions: () => (menuObject: object) => menuObject,
}));

const entity = (price: object, calories: object) => ({ price, calories }) as StoreMenuEntity;
const ENTITIES: Record<string, StoreMenuEntity> = {
  burger: entity({ default: 599, min: 0 }, { default: 660 }),
  meal: entity({ default: 0, min: 849 }, { min: 700, max: 1250 }),
  unpriced: entity({ default: 0, min: 0 }, { default: 120 }),
  deals: entity({ default: 500 }, { default: 100 }),
};
const menu = {
  ...NO_MAIN_MENU,
  getPricingAndAvailability: (id: string) => ENTITIES[id],
  getCalories: (menuObject: { _id?: string } | null | undefined) =>
    ENTITIES[menuObject?._id ?? '']?.calories,
};
const Menu = ({ children }: { children: ReactNode }) => (
  <MainMenuContext.Provider value={menu}>{children}</MainMenuContext.Provider>
);

const listing = (_id: string, _type: string, redirect?: string): MenuListing => ({
  _id,
  _type,
  name: { locale: _id },
  redirectLink: { locale: redirect },
});
const tile = (name: string) => screen.getByRole('link', { name: new RegExp(name) });

test('tiles say what things cost, and lead to them', () => {
  const data = [
    listing('burger', 'item'),
    listing('meal', 'combo'),
    listing('unpriced', 'item'),
    listing('deals', 'section'),
    listing('partner', 'section', 'https://partner.example'),
    listing('rewards', 'section', '/rewards'),
  ];
  renderInApp(<MenuTileGrid groups={[{ key: 'menu', data }]} badges={undefined} />, {
    providers: [Menu],
    money: { formatCurrencyForLocale: (cents: number) => `$${cents / 100}` },
  });
  const read = (name: string) =>
    within(tile(name))
      .getAllByText(/./)
      .map((text) => text.props.children as string);
  expect(read('burger')).toEqual(['burger', '$5.99', '660 Cal']);
  expect(read('meal')).toEqual(['meal', '$8.49', '700 - 1,250 Cal']);
  expect(read('unpriced')).toEqual(['unpriced', '120 Cal']);
  expect(read('deals')).toEqual(['deals']);

  for (const name of ['burger', 'deals', 'rewards']) fireEvent.press(tile(name));
  expect(jest.mocked(router.navigate).mock.calls.flat()).toEqual([
    '/menu/item/burger',
    '/menu/section/deals',
    '/rewards',
  ]);
  expect(logButtonClick).toHaveBeenCalledTimes(3);
  fireEvent.press(tile('partner'));
  expect(openUrl).toHaveBeenCalledWith('https://partner.example');
  expect(logButtonClick).toHaveBeenCalledTimes(3);
});
