/*
 * Checks that loading traces get names without guest-specific values, and that a button's trace
 * spans one stretch of loading.
 */
import { renderHook } from '@testing-library/react-native';

import * as traceLite from './trace-lite';
import { getLoadingTraceName, useTraceLoading } from './use-trace-loading';

// The dollar sign stays, as only the digits are masked. Whole ids must be replaced before plain
// numbers, or their digits would be masked piecemeal.
test.each([
  [
    '/orders/3f2c8a9e-1b2d-4c3e-8f4a-0123456789ab',
    ' Pay $12.99 ',
    '/orders/{UUID}',
    'Pay ${MONEY}',
  ],
  ['/store-locator/store/1101', 'Add 3', '/store-locator/store/{#}', 'Add {#}'],
])('one name for what differs only between guests: %s', (path, label, maskedPath, maskedLabel) => {
  expect(getLoadingTraceName(path, 'btn', label)).toBe(
    `loading_"${maskedPath}"_btn_"${maskedLabel}"`,
  );
});

test('a button is measured from its first to its last moment of loading', () => {
  const stop = jest.fn(async () => {});
  const startTrace = jest.spyOn(traceLite, 'startTrace').mockReturnValue({ stop });
  const { rerender, unmount } = renderHook(useTraceLoading, {
    initialProps: { name: 'Continue', isLoading: false },
  });
  rerender({ name: 'Continue', isLoading: true });
  // A new label during loading neither ends the trace nor starts another.
  rerender({ name: 'Please wait', isLoading: true });
  expect(startTrace).toHaveBeenCalledTimes(1);
  expect(stop).not.toHaveBeenCalled();
  rerender({ name: 'Continue', isLoading: false });
  expect(stop).toHaveBeenCalledTimes(1);

  rerender({ name: 'Continue', isLoading: true });
  // Unmounting while still loading must stop the trace too.
  unmount();
  expect(stop).toHaveBeenCalledTimes(2);
});
