import { render, screen } from '@testing-library/react-native';

import '@/ruv/themes/theme';
import { useAuthContext } from '@/state/auth';
import { OrderLocatorTab } from '@/state/launchdarkly/flag-variations';

import { StoreLocatorEmptyStates } from './empty-states';

jest.mock('@/components/store/locator-loader', () => ({ StoreLocatorLoader: () => null }));
jest.mock('@/state/auth', () => ({ ModalAuthTrigger: {}, useAuthContext: jest.fn() }));
jest.mock('@/state/geolocation', () => ({ useGeolocation: () => ({}) }));
jest.mock('@/state/intl/format-message', () => ({
  useFormatMessage:
    () =>
    ({ id }: { id: string }) =>
      id,
}));

const { NEARBY, FAVORITE, RECENT, DELIVERY } = OrderLocatorTab;
const fine = {
  locationPermissionsGranted: true,
  coordinatesAvailable: true,
  currentTabError: false,
};
const lost = { ...fine, locationPermissionsGranted: false, coordinatesAvailable: false };

it.each([
  [FAVORITE, { ...fine, currentTabError: true }, false, 'FavoritesError', undefined],
  [FAVORITE, fine, false, 'FavoritesNoAuth', 'signin-button'],
  [RECENT, fine, true, 'RecentNoStores', undefined],
  [NEARBY, lost, false, 'NearbyNoLocation', 'share-location-button'],
  [NEARBY, { ...lost, coordinatesAvailable: true }, true, 'NearbyNoStores', undefined],
  [DELIVERY, { ...fine, currentTabError: true }, false, 'Default', undefined],
])('the empty list %s says why and what helps', (tab, situation, isSignedIn, title, button) => {
  jest.mocked(useAuthContext).mockReturnValue({ isAuthenticated: isSignedIn } as never);
  render(<StoreLocatorEmptyStates tab={tab} {...situation} />);
  expect(screen.getByText(`storeLocatorEmptyState${title}Title`)).toBeTruthy();
  expect(screen.queryAllByTestId(/-button$/).map(({ props }) => props.testID)).toEqual(
    button ? [button] : [],
  );
});
