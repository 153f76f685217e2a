import { act, renderHook } from '@testing-library/react-native';

import { useLastSeenLoyaltyPoints } from './last-seen-points';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));

const look = (id: string, balance: number) =>
  renderHook(({ points }: { points: number }) => useLastSeenLoyaltyPoints(id, points), {
    initialProps: { points: balance },
  });

test('each account on the device is told of its gains once', () => {
  const { result, rerender } = look('one', 80);
  expect(result.current.lastSeenPoints).toBe(0);
  // The card is drawn anew after a pull.
  act(() => result.current.catchUp());
  expect(result.current.lastSeenPoints).toBe(80);
  rerender({ points: 110 });
  expect(result.current.lastSeenPoints).toBe(80);

  expect(look('one', 110).result.current.lastSeenPoints).toBe(110);
  expect(look('two', 110).result.current.lastSeenPoints).toBe(0);
});
