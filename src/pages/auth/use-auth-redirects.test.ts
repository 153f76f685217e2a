import { usePathname } from 'expo-router';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { useAuthRedirects } from './use-auth-redirects';

it.each([
  ['/cart', [[expect.objectContaining({ navigateOnSuccessRoute: '/cart' })]]],
  // Whoever signs in next would be signed out again.
  ['/signout', []],
])('a guest without a session is asked to sign in, and led back: %s', (pathname, calls) => {
  jest.mocked(usePathname).mockReturnValue(pathname);
  const openSignInModal = jest.fn();
  renderHookInApp(() => useAuthRedirects(), {
    auth: { isAuthenticated: false, loading: false, openSignInModal },
  });
  expect(openSignInModal.mock.calls).toEqual(calls);
});
