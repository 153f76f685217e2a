import { act, renderHook } from '@testing-library/react-native';

import { motionSensors, type MotionReading } from '@/platform/motion';
import { lockPortrait } from '@/platform/screen-orientation';
import { isLandscape, lockLandscape, watchTurns } from '@/platform/screen-orientation/turns';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import { ScreenOrientation } from './messages';
import { useScreenOrientation } from './use-screen-orientation';
import { useSensors } from './use-sensors';

jest.mock('@/platform/screen-orientation', () => ({ lockPortrait: jest.fn() }));
jest.mock('@/platform/screen-orientation/turns', () => ({
  isPortraitByDefault: true,
  isLandscape: jest.fn(),
  lockLandscape: jest.fn(),
  unlockOrientation: jest.fn(),
  watchTurns: jest.fn(),
}));
jest.mock('@/platform/motion', () => ({
  motionSensors: { accelerometer: { watch: jest.fn() }, gyroscope: { watch: jest.fn() } },
}));

const { LANDSCAPE, PORTRAIT } = ScreenOrientation;
const isUpright = () => WebLocalStorage.getItem(StorageKeys.IS_ORIENTATION_DEFAULT);

test('a page learns how the screen is really held, and leaves it upright', async () => {
  jest.mocked(lockPortrait).mockResolvedValue();
  jest.mocked(lockLandscape).mockResolvedValueOnce().mockRejectedValueOnce(new Error('refused'));
  const stopWatching = jest.fn();
  jest.mocked(watchTurns).mockReturnValue(stopWatching);
  const onOrientationChange = jest.fn();
  const { result, unmount } = renderHook(() => useScreenOrientation({ onOrientationChange }));
  expect(await result.current.getOrientation()).toBe(PORTRAIT);

  // Asked at once, before the screen has turned.
  void result.current.setOrientation(LANDSCAPE);
  expect(await result.current.getOrientation()).toBe(LANDSCAPE);
  expect(isUpright()).toBe(false);
  expect(onOrientationChange).not.toHaveBeenCalled();

  jest.mocked(isLandscape).mockResolvedValue(false);
  await result.current.setOrientation(LANDSCAPE);
  expect(await result.current.getOrientation()).toBe(PORTRAIT);

  jest.mocked(isLandscape).mockResolvedValue(true);
  await act(async () => jest.mocked(watchTurns).mock.calls[0]![0]());
  expect(onOrientationChange.mock.calls).toEqual([[LANDSCAPE]]);

  jest.mocked(lockPortrait).mockClear();
  await act(async () => unmount());
  expect(stopWatching).toHaveBeenCalled();
  expect(lockPortrait).toHaveBeenCalledTimes(1);
  expect(isUpright()).toBe(true);
});

test('a page gets the latest of both sensors, as long as it wants them', () => {
  const listeners = new Map<string, (reading: MotionReading) => void>();
  for (const name of ['accelerometer', 'gyroscope'] as const) {
    jest.mocked(motionSensors[name].watch).mockImplementation((_interval, listener) => {
      listeners.set(name, listener);
      return () => listeners.delete(name);
    });
  }
  const heard: string[] = [];
  const { result, unmount } = renderHook(() =>
    useSensors({ handlePostMessageToIframe: (message) => heard.push(message) }),
  );
  const { startStopSensors } = result.current;
  const move = (name: string, x: number) => listeners.get(name)?.({ x } as MotionReading);

  startStopSensors({ accelerometer: true });
  move('accelerometer', 1);
  startStopSensors({ gyroscope: true, accelerometer: null });
  move('gyroscope', 2);
  startStopSensors({ accelerometer: false, gyroscope: false });
  expect(listeners.size).toBe(0);
  startStopSensors({ gyroscope: true });
  move('gyroscope', 3);
  expect(heard).toEqual([
    'APP::SENSOR_DATA::{"accelerometer":{"x":1},"gyroscope":null}',
    'APP::SENSOR_DATA::{"accelerometer":{"x":1},"gyroscope":{"x":2}}',
    'APP::SENSOR_DATA::{"accelerometer":{"x":1},"gyroscope":{"x":3}}',
  ]);

  unmount();
  // A question about the sensors may have waited until now.
  startStopSensors({ accelerometer: true });
  expect(listeners.size).toBe(0);
});
