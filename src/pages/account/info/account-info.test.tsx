import { act } from '@testing-library/react-native';
import { router } from 'expo-router';

import { setStaticPath } from '@/utils/route-path-keeper';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { AccountInfoPage } from '.';

let mockSubmit: (values: object) => Promise<void>;
jest.mock('./user-info-form', () => ({
  UserInfoForm({ onSubmit }: { onSubmit: typeof mockSubmit }) {
    mockSubmit = onSubmit;
    return null;
  },
}));
jest.mock('./terms-section', () => ({ TermsSection: () => null }));
jest.mock('@/components/drawer-page', () => ({
  DrawerPage: ({ children }: { children: object }) => children,
}));
jest.mock('@/generated/graphql-gateway', () => ({
  useUpdateUserCommunicationPreferencesMutation: () => [jest.fn()],
}));
jest.mock('@/state/loyalty/use-loyalty-user-state', () => ({ useLoyaltyUserState: jest.fn() }));

it.each([
  ['leads back to the menu', '/account/info', 1],
  // The form may still lie beneath.
  ['leaves alone who has gone on meanwhile', '/privacy-policy', 0],
])('a change that was saved %s', async (_what, pathname, times) => {
  jest.mocked(router.dismissTo).mockClear();
  let save = () => {};
  const auth = {
    isAuthenticated: true,
    user: { cognitoId: 'ann' },
    reAuthenticate: async () => 'signed-in',
    endReAuthentication: jest.fn(),
    updateUserInfo: () => new Promise<void>((resolve) => (save = resolve)),
  };
  renderInApp(<AccountInfoPage />, { auth: auth as never });
  await act(async () => void mockSubmit({ name: 'Ann' }));
  setStaticPath(pathname);
  await act(async () => save());
  expect(router.dismissTo).toHaveBeenCalledTimes(times);
});
