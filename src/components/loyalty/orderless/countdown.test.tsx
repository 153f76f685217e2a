import { act, screen, within } from '@testing-library/react-native';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';

import { renderInApp } from '../../../../tools/jest/render-in-app';
import { Countdown } from './countdown';

it('counts down to its end, of which it tells once', async () => {
  jest.useFakeTimers({ now: 0 });
  const onFinish = jest.fn();
  renderInApp(
    <RuvProvider theme={theme}>
      <Countdown useClockStyle endTime={60_000} onFinish={onFinish} />
    </RuvProvider>,
  );
  const read = () =>
    ['minutes', 'seconds'].map(
      (id) =>
        within(screen.getByTestId(id, { includeHiddenElements: true })).getByText(/\d\d/, {
          includeHiddenElements: true,
        }).props.children as string,
    );
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

  expect(read()).toEqual(['01', '00']);
  await wait(14);
  expect(read()).toEqual(['00', '46']);
  // Read out every quarter of a minute.
  expect(screen.getByText('01:00')).toBeTruthy();
  await wait(45);
  expect(onFinish).toHaveBeenCalledTimes(0);
  await wait(5);
  expect(onFinish).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('seconds', { includeHiddenElements: true })).toBeNull();
});
