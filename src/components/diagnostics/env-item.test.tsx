import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { showAlert } from '@/platform/alert';
import { copyToClipboard } from '@/platform/clipboard';
import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';

import { EnvItem } from './env-item';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/clipboard', () => ({ copyToClipboard: jest.fn(async () => true) }));

beforeEach(() => jest.clearAllMocks());

it.each([
  ['{"a":1}', '{\n  "a": 1\n}', '{"a":1}'],
  ['YES', '"YES"', 'YES'],
  [false, 'false', 'false'],
  ['', '""', undefined],
  [undefined, '"unknown"', undefined],
])('shows %j as JSON, and copies what there is of it', async (value, shown, copied) => {
  render(
    <RuvProvider theme={theme}>
      <EnvItem envKey="key" value={value} />
    </RuvProvider>,
  );
  expect(screen.getByText(shown)).toBeVisible();
  fireEvent.press(screen.getByLabelText('Copy key'));
  expect(jest.mocked(copyToClipboard).mock.lastCall?.[0]).toBe(copied);
  const told = copied === undefined ? [] : [`Copied text "${copied}"`];
  await waitFor(() =>
    expect(jest.mocked(showAlert).mock.calls.map(([{ title }]) => title)).toEqual(told),
  );
});
