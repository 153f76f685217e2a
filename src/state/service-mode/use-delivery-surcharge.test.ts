import { act, renderHook } from '@testing-library/react-native';

import { showAlert } from '@/platform/alert';

import { useDeliverySurcharge } from './use-delivery-surcharge';

const mockFormatMessage = ({ id }: { id: string }, values?: { feeSurcharge: string }) =>
  values ? `${id} ${values.feeSurcharge}` : id;
const mockUI = { formatCurrencyForLocale: (cents: number) => `$${cents / 100}` };
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/state/intl/format-message', () => ({ useFormatMessage: () => mockFormatMessage }));
jest.mock('@/state/launchdarkly', () => ({ LaunchDarklyFlag: {}, useFlag: () => true }));
jest.mock('@/state/ui', () => ({ useUIContext: () => mockUI }));

it('tells of a surcharge until the guest has read it, also after a restart', () => {
  const first = renderHook(useDeliverySurcharge);
  act(() => first.result.current(0));
  expect(showAlert).not.toHaveBeenCalled();
  act(() => first.result.current(150));
  first.unmount();

  renderHook(useDeliverySurcharge);
  expect(showAlert).toHaveBeenCalledTimes(2);
  const [alert] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(alert?.message).toBe('deliverySurchargeMessage $1.5');
  act(() => alert?.buttons[0]?.onPress?.());
  renderHook(useDeliverySurcharge);
  expect(showAlert).toHaveBeenCalledTimes(2);
});
