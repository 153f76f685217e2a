import { router, useGlobalSearchParams, useIsFocused, usePathname } from 'expo-router';

import '@/ruv/themes/theme';
import { actions, store } from '@/state/global-state';
import type { ContentCard } from '@/state/loyalty/content-card';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { NotificationsButton } from './notifications-button';

const NEWS = Array.from({ length: 12 }, (_, at) => ({
  ...({ id: String(at), title: `News ${at}`, created: at, viewed: false } as ContentCard),
  extras: { feed: 'news' },
}));
const inbox = { pathname: '/notification-inbox', isFocused: false };
const tab = { pathname: '/rewards', isFocused: true };

it('opens the inbox once for a link to the news, and lets the guest come back from there', () => {
  jest.useFakeTimers();
  const goTo = ({ pathname, isFocused }: typeof tab, news?: string) => {
    jest.mocked(usePathname).mockReturnValue(pathname);
    jest.mocked(useIsFocused).mockReturnValue(isFocused);
    jest.mocked(useGlobalSearchParams).mockReturnValue({ news } as never);
  };
  goTo(tab, 'true');
  store.dispatch(actions.loyalty.setContentCards(NEWS));
  const { rerender, getByText } = renderInApp(<NotificationsButton key="another" />, {
    experiments: { logExposure: jest.fn() },
  });
  expect(getByText('9+')).toBeTruthy();
  const opened = () => {
    jest.runAllTicks();
    return jest.mocked(router.navigate).mock.calls.length;
  };
  // Another tab's header first finds the parameters of the tab before.
  goTo(tab);
  rerender(<NotificationsButton key="another" />);
  expect(opened()).toBe(0);

  goTo(tab, 'true');
  rerender(<NotificationsButton />);
  expect(opened()).toBe(1);
  goTo(inbox);
  rerender(<NotificationsButton />);
  goTo(tab, 'true');
  rerender(<NotificationsButton />);
  expect(opened()).toBe(1);
});
