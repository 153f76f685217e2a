import { act } from '@testing-library/react-native';

import { renderHookInApp } from '../../../../../tools/jest/render-in-app';

import { useRedeemPromoCode } from './use-redeem-promo-code';

jest.mock('@/generated/graphql-gateway', () => ({
  useGetLoyaltyOffersLazyQuery: () => [],
  useLoyaltyValidatePromotionCodeMutation: () => [
    () => Promise.reject(new Error('Network request failed')),
  ],
}));
jest.mock('@/generated/sanity-graphql', () => ({ useLoyaltyOfferConfigsLazyQuery: () => [] }));
jest.mock('@/state/order/offers-list', () => ({
  useOffersList: () => ({ refreshOffers: () => new Promise(() => {}) }),
}));

it('says that a code couldn’t be added before a lost network is back', async () => {
  jest.useFakeTimers();
  const { result } = renderHookInApp(useRedeemPromoCode);
  const outcome = result.current('ann', 'SHAKE');
  await act(() => jest.advanceTimersByTimeAsync(5000));
  await expect(outcome).resolves.toEqual({ reason: 'INVALID_CODE' });
});
