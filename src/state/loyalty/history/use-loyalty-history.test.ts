import { renderHook } from '@testing-library/react-native';

import { useLoyaltyHistory } from './use-loyalty-history';

const mockAnswer = jest.fn();
jest.mock('expo-router', () => ({ useFocusEffect: () => {} }));
jest.mock('@/generated/graphql-gateway', () => ({
  useLoyaltyUserTransactionsQuery: () => ({ data: mockAnswer(), loading: false }),
}));

it('says that there are no transactions only when the guest’s account does', () => {
  const earned = { pointsEarned: 80, createdAt: '2026-01-15T12:00:00Z' };
  const countMonths = (loyaltyUserV2: object | null) => {
    mockAnswer.mockReturnValue({ loyaltyUserV2 });
    rerender({});
    return result.current.months?.length;
  };
  const { result, rerender } = renderHook(() => useLoyaltyHistory('ann'));
  expect(countMonths(null)).toBeUndefined();
  expect(countMonths({ transactions: [earned] })).toBe(1);
  expect(countMonths(null)).toBe(1);
  expect(countMonths({ transactions: null })).toBe(0);
});
