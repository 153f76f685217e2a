import { act } from '@testing-library/react-native';

import { deviceLocation } from '@/platform/location';
import { GeolocationProvider } from '@/state/geolocation';
import { logger } from '@/utils/logger';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { AutoSelectClosestStorePromptWrapper } from './prompt-wrapper';

jest.mock('@/platform/location', () => ({
  deviceLocation: {
    getPermission: async () => 'granted',
    areServicesOn: async () => true,
    readPosition: jest.fn(() => Promise.reject(new Error('Current location is unavailable'))),
  },
}));
jest.mock('./prompt', () => ({ AutoSelectClosestStorePrompt: () => null }));
jest.mock('@/state/auth/use-auth-flow', () => ({ useAuthFlow: () => ({}) }));
jest.mock('@/state/order/latest-order', () => ({
  useHasOrderNotification: () => false,
  useIsOrderInProgress: () => false,
}));

it('leaves a phone alone that may tell its position and has none', async () => {
  jest.useFakeTimers();
  jest.spyOn(logger, 'error').mockImplementation();
  renderInApp(<AutoSelectClosestStorePromptWrapper />, {
    flags: { 'enable-auto-select-closest-store-prompt': true },
    providers: [GeolocationProvider],
    store: { store: { _id: 'miami' } },
    serviceMode: { isDelivery: false },
  });
  for (let second = 0; second < 10; second += 1) {
    await act(async () => void (await jest.advanceTimersByTimeAsync(1000)));
  }
  expect(deviceLocation.readPosition).toHaveBeenCalledTimes(1);
});
