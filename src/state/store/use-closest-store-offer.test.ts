import { act } from '@testing-library/react-native';

import { onAppStateChange } from '@/platform/app-state';
import { useSearchAround } from '@/state/store-locator/use-search-around';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { createTestStore } from './test-store';
import { useClosestStoreOffer } from './use-closest-store-offer';

jest.mock('@/platform/app-state', () => ({
  ...jest.requireActual('@/platform/app-state'),
  onAppStateChange: jest.fn(() => () => {}),
}));
jest.mock('@/state/store-locator/use-search-around');
jest.mock('@/utils/environment', () => ({
  ...jest.requireActual('@/utils/environment'),
  getConfigValue: () => ({ validMobileOrderingEnvs: ['live'] }),
}));

const at = (latitude: number) => createTestStore({ _id: `at-${latitude}`, latitude });

it('offers who comes back somewhere else what is near there', async () => {
  const [home, work] = [at(25.7), at(25.9)];
  const searchAround = async ({ lat }: { lat: number }) => [lat < 25.8 ? home : work];
  jest.mocked(useSearchAround).mockReturnValue({ searchAround, called: false });
  const loadCurrentPositionAsync = async () => ({ lat: 25.91, lng: -80.19 });
  // Where the last visit was, until the phone knows better.
  let userCoordinates = await loadCurrentPositionAsync();
  const { result, changeApp } = renderHookInApp(
    () => useClosestStoreOffer({ userCoordinates, isHeldBack: false }),
    {
      geolocation: { loadCurrentPositionAsync, loadingUserCoordinates: true },
      serviceMode: {},
      store: { store: home, isFetchingStore: false },
    },
  );
  await act(async () => {});
  userCoordinates = { lat: 25.71, lng: -80.19 };
  changeApp({ geolocation: { loadCurrentPositionAsync, loadingUserCoordinates: false } });
  await act(async () => {});
  expect(result.current.isOpen).toBe(false);

  await act(async () => jest.mocked(onAppStateChange).mock.lastCall?.[0]('active'));
  expect(result.current).toMatchObject({ isOpen: true, restaurant: work });
});
