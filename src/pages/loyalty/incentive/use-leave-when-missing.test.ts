import { router, useIsFocused } from 'expo-router';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useLeaveWhenMissing } from './use-leave-when-missing';

it('closes the page of something that isn’t there, never one that lies over it', () => {
  jest.mocked(useIsFocused).mockReturnValue(false);
  const { rerender } = renderHookInApp(() => useLeaveWhenMissing(true, 'Gone', '/offers'));
  expect(router.dismiss).not.toHaveBeenCalled();
  jest.mocked(useIsFocused).mockReturnValue(true);
  rerender(undefined);
  expect(router.dismiss).toHaveBeenCalledTimes(1);
});
