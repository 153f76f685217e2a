import { act, fireEvent } from '@testing-library/react-native';
import * as Linking from 'expo-linking';
import { router, Stack, Tabs, useGlobalSearchParams, useIsFocused, usePathname } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';

import { useLinkOnce } from './use-link-once';

jest.unmock('expo-router');
jest.mock('react-freeze', () => jest.requireActual('@/platform/screen-containers/freeze'));

const page = () => null;
const stack = () => <Stack screenOptions={{ headerShown: false }} />;

function Header() {
  const { news } = useGlobalSearchParams();
  useLinkOnce(useIsFocused() && news === 'true', () => router.navigate('/inbox'));
  return null;
}
function Challenge() {
  const isOpen = usePathname() === '/rewards/challenge';
  useLinkOnce(useIsFocused() && isOpen, () => router.navigate('/details'));
  return null;
}

test.each([
  ['/rewards?news=true', '/rewards', '/inbox'],
  ['/rewards/challenge', '/rewards/challenge', '/details'],
])('%s leads on once each time that it is followed', async (link, ownPage, target) => {
  const hear = jest.spyOn(Linking, 'addEventListener');
  const { getByText, getPathname } = renderRouter({
    _layout: stack,
    '(tabs)/_layout': () => (
      <Tabs screenOptions={{ freezeOnBlur: true, header: () => <Header /> }} />
    ),
    '(tabs)/index': Challenge,
    '(tabs)/rewards/_layout': stack,
    '(tabs)/rewards/index': page,
    '(tabs)/rewards/challenge': Challenge,
    inbox: page,
    details: page,
  });
  const go = async (way: () => void) => {
    await act(async () => way());
    await act(async () => jest.runAllTimers());
    return getPathname();
  };
  const follow = () => go(() => hear.mock.lastCall![1]({ url: link }));
  const back = () => go(() => router.back());
  const press = (tab: string) => go(() => void fireEvent.press(getByText(tab)));

  expect(await follow()).toBe(target);
  expect(await back()).toBe(ownPage);
  expect(await press('index')).toBe('/');
  expect(await press('rewards')).toBe(ownPage);

  expect(await follow()).toBe(target);
  expect(await follow()).toBe(target);
  expect(await back()).toBe(ownPage);
});
