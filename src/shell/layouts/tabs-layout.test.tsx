import { act, fireEvent } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';

import '@/ruv/themes/theme';

import { MenuTabs } from '@/pages/menu/tab/menu-tabs';

import '../guard-router';

import { TabsLayout } from './tabs-layout';

jest.unmock('expo-router');
jest.mock('@/components/mobile-header', () => ({ StandardMobileHeader: () => null }));
jest.mock('@/components/service-mode-bar', () => ({ ServiceModeBar: () => null }));
jest.mock('@/components/service-mode-bar/notification', () => ({
  TopServiceModeNotification: () => null,
}));
jest.mock('@/state/app-takeover', () => ({ useAppTakeover: () => ({}) }));
jest.mock('./my-code-badge', () => ({ MyCodeBadge: () => null }));
jest.mock('@/state/intl/format-message', () => ({
  useFormatMessage:
    () =>
    ({ id }: { id: string }) =>
      id,
}));

const page = () => null;
const stack = () => <Stack screenOptions={{ headerShown: false }} />;

it("leads to a tab's first page, also after a link has opened another one of it", async () => {
  const { getByTestId, getPathname } = renderRouter(
    {
      _layout: stack,
      '(tabs)/_layout': () => <TabsLayout />,
      '(tabs)/index': page,
      '(tabs)/menu': page,
      '(tabs)/my-code': page,
      '(tabs)/rewards/_layout': stack,
      '(tabs)/rewards/index': page,
      '(tabs)/rewards/history': page,
      '(tabs)/offers/_layout': stack,
      '(tabs)/offers/index': page,
      '(tabs)/offers/group/[id]': page,
    },
    { initialUrl: '/' },
  );
  const press = (tab: string) =>
    act(async () => void fireEvent.press(getByTestId(`nav-with-picture-icon-${tab}`)));

  await act(async () => router.navigate('/offers/group/spring'));
  expect(getPathname()).toBe('/offers/group/spring');
  await press('Home');
  expect(getPathname()).toBe('/');
  await press('Offers');
  expect(getPathname()).toBe('/offers');
  await press('Offers');
  expect(getPathname()).toBe('/offers');

  // The bar above the rewards puts one page in the other's place.
  await press('Rewards');
  await act(async () => router.replace('/rewards/history'));
  await press('Home');
  await press('Rewards');
  expect(getPathname()).toBe('/rewards/history');
});

it('leads back out of the menu after a round through its pages', async () => {
  const menuPage = () => <MenuTabs />;
  const { getAllByTestId, getPathname } = renderRouter(
    {
      _layout: stack,
      '(tabs)/_layout': () => <TabsLayout />,
      '(tabs)/index': page,
      '(tabs)/menu/_layout': stack,
      '(tabs)/menu/index': menuPage,
      '(tabs)/menu/recent-items': menuPage,
      '(tabs)/menu/favorites': menuPage,
      '(tabs)/my-code': page,
      '(tabs)/offers': page,
      '(tabs)/rewards': page,
    },
    { initialUrl: '/' },
  );
  await act(async () => router.navigate('/menu'));
  for (const [tab, path] of [
    ['favorite', '/menu/favorites'],
    ['recents', '/menu/recent-items'],
    ['fullMenu', '/menu'],
  ]) {
    await act(async () => void fireEvent.press(getAllByTestId(`menu-tab-${tab}`).at(-1)!));
    expect(getPathname()).toBe(path);
  }
  await act(async () => router.back());
  expect(getPathname()).toBe('/');
});
