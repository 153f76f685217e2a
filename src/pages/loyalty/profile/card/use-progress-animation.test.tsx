import { act, render, renderHook } from '@testing-library/react-native';

import { haptics } from '@/platform/haptics';

import { Tab } from '../../../../../tools/jest/tab';

import { useProgressAnimation } from './use-progress-animation';

const gain = {
  currentPoints: 120,
  lastSeenPoints: 20,
  shouldAnimate: true,
  startValue: 10,
  targetValue: 60,
};

function Progress() {
  useProgressAnimation(gain);
  return null;
}

test('a gain is shown once, however often the guest leaves its tab and returns', async () => {
  jest.useFakeTimers();
  const notify = jest.spyOn(haptics, 'notification').mockImplementation(() => undefined);
  const tab = (isAway: boolean) => (
    <Tab isAway={isAway}>
      <Progress />
    </Tab>
  );
  const { rerender } = render(tab(false));
  const pass = () => act(() => jest.advanceTimersByTimeAsync(2000));
  await pass();
  for (const isAway of [true, false]) {
    await act(async () => rerender(tab(isAway)));
    await pass();
  }
  expect(notify).toHaveBeenCalledTimes(1);
});

test('a gain that was spent and earned again counts up once more', async () => {
  jest.useFakeTimers();
  const spent = { ...gain, currentPoints: 20, lastSeenPoints: 120, shouldAnimate: false };
  const { result, rerender } = renderHook(useProgressAnimation, { initialProps: gain });
  for (const balance of [gain, spent, gain]) {
    rerender(balance);
    await act(() => jest.advanceTimersByTimeAsync(2000));
    expect(result.current.displayedPoints).toBe(balance.currentPoints);
  }
});
