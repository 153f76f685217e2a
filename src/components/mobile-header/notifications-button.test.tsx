import { render } from '@testing-library/react-native';
import { router, useGlobalSearchParams, useIsFocused, usePathname } from 'expo-router';

import '@/ruv/themes/theme';

import { NotificationsButton } from './notifications-button';

jest.mock('expo-router');
jest.mock('@/state/experiments', () => ({
  RunningExperiments: {},
  useExperiments: () => ({ logExposure: jest.fn() }),
}));
jest.mock('@/state/global-state', () => ({
  selectors: { loyalty: {} },
  useAppSelector: () => 12,
}));

const inbox = { pathname: '/notification-inbox', isFocused: false };
const tab = { pathname: '/rewards', isFocused: true };

it('opens the inbox once for a link to the news, and lets the guest come back from there', () => {
  const button = () => <NotificationsButton />;
  const goTo = ({ pathname, isFocused }: typeof tab, news?: string) => {
    jest.mocked(usePathname).mockReturnValue(pathname);
    jest.mocked(useIsFocused).mockReturnValue(isFocused);
    jest.mocked(useGlobalSearchParams).mockReturnValue({ news } as never);
  };
  goTo(tab, 'true');
  const { rerender, getByText } = render(button());
  expect(getByText('9+')).toBeTruthy();
  const opened = () => jest.mocked(router.navigate).mock.calls.length;
  expect(opened()).toBe(1);

  for (const [place, news, times] of [
    [inbox, undefined, 1],
    [tab, 'true', 1],
    [tab, undefined, 1],
    [tab, 'true', 2],
  ] as const) {
    goTo(place, news);
    rerender(button());
    expect(opened()).toBe(times);
  }
});
