import { act } from '@testing-library/react-native';

import { useSelectStore } from '@/components/store/actions/use-select-store';
import { toaster } from '@/components/toaster';
import { createTestStore } from '@/state/store/test-store';
import { useClosestStoreOffer } from '@/state/store/use-closest-store-offer';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useAuoSelectClosestStorePrompt } from './use-prompt';

jest.mock('@/components/store/actions/use-select-store');
jest.mock('@/components/toaster', () => ({ toaster: { positive: jest.fn() } }));
jest.mock('@/state/store/use-closest-store-offer');

it.each([
  ['chosen', { isClosed: true, isTold: true }],
  ['refused', { isClosed: true, isTold: false }],
  ['declined', { isClosed: false, isTold: false }],
  ['failed', { isClosed: false, isTold: false }],
] as const)('after a restaurant was %s: %o', async (choice, { isClosed, isTold }) => {
  jest.clearAllMocks();
  const close = jest.fn();
  const offer = { restaurant: createTestStore(), isOpen: true, close, dismiss: jest.fn() };
  jest.mocked(useClosestStoreOffer).mockReturnValue(offer);
  jest.mocked(useSelectStore).mockReturnValue(async () => choice);
  const userCoordinates = { lat: 25.77, lng: -80.19 };
  const { result } = renderHookInApp(() => useAuoSelectClosestStorePrompt({ userCoordinates }), {
    geolocation: { userCoordinates },
    order: { fetchingPosData: false },
  });
  await act(() => result.current.confirmRestaurant());
  expect(close).toHaveBeenCalledTimes(isClosed ? 1 : 0);
  expect(toaster.positive).toHaveBeenCalledTimes(isTold ? 1 : 0);
});
