import { screen } from '@testing-library/react-native';

import '@/ruv/themes/theme';
import messages from '@/state/intl/messages/en-us';
import { OrderLocatorTab } from '@/state/launchdarkly/flag-variations';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { StoreLocatorEmptyStates } from './empty-states';

jest.mock('@/components/store/locator-loader', () => ({ StoreLocatorLoader: () => null }));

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
] as const)(
  'the empty list %s says why and what helps',
  (tab, situation, isSignedIn, title, button) => {
    renderInApp(<StoreLocatorEmptyStates tab={tab} {...situation} />, {
      auth: { isAuthenticated: isSignedIn },
      geolocation: {},
    });
    expect(screen.getByText(messages[`storeLocatorEmptyState${title}Title`])).toBeTruthy();
    expect(screen.queryAllByTestId(/-button$/).map(({ props }) => props.testID)).toEqual(
      button ? [button] : [],
    );
  },
);
