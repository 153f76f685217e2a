/*
 * Mounts the hook three times over the same storage, with the alert mocked, to show that a stored
 * surcharge is announced on every mount until the alert's button is pressed.
 */
import { act } from '@testing-library/react-native';

import { showAlert } from '@/platform/alert';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { useDeliverySurcharge } from './use-delivery-surcharge';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const app = {
  flags: { 'show-increased-delivery-fees-modal': true },
  money: { formatCurrencyForLocale: (cents: number) => `$${cents / 100}` },
};

it('tells of a surcharge until the guest has read it, also after a restart', () => {
  const first = renderHookInApp(useDeliverySurcharge, app);
  // Zero is stored like any other fee but is falsy, so the effect stays silent.
  act(() => first.result.current(0));
  expect(showAlert).not.toHaveBeenCalled();
  act(() => first.result.current(150));
  first.unmount();

  renderHookInApp(useDeliverySurcharge, app);
  // One call came from setting 150, the other from the second mount finding it in storage.
  expect(showAlert).toHaveBeenCalledTimes(2);
  const [alert] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(alert?.message).toContain('$1.5');
  act(() => alert?.buttons[0]?.onPress?.());
  renderHookInApp(useDeliverySurcharge, app);
  expect(showAlert).toHaveBeenCalledTimes(2);
});
