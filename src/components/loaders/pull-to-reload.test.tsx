import { act, render, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';

import { PullToReloadScrollView } from './pull-to-reload-scroll-view';

import '@/ruv/themes/theme';

jest.mock('@/utils/haptics', () => ({
  ...jest.requireActual('@/utils/haptics'),
  hapticNotification: jest.fn(),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['succeeds', () => undefined],
  ['fails', () => Promise.reject(new Error('offline'))],
])('a quick reload that %s shows for as long as an eye needs', async (_name, onRefresh) => {
  render(<PullToReloadScrollView onRefresh={onRefresh} />);
  const control = () => screen.UNSAFE_getByType(RefreshControl).props;
  await act(async () => control().onRefresh());
  await act(async () => jest.advanceTimersByTime(749));
  expect(control().refreshing).toBe(true);
  await act(async () => jest.advanceTimersByTime(1));
  expect(control().refreshing).toBe(false);
});
