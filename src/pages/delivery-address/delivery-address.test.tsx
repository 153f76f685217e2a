import { act, fireEvent, screen } from '@testing-library/react-native';
import { router, useLocalSearchParams } from 'expo-router';
import { DeviceEventEmitter } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useSelectDeliveryStore } from '@/state/delivery/use-select-delivery-store';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { getAliasKind } from './delivery-address-item';

import { DeliveryStoreSelectorModalPage } from '.';

jest.mock('@/state/delivery/use-select-delivery-store', () => ({
  ...jest.requireActual('@/state/delivery/use-select-delivery-store'),
  useSelectDeliveryStore: jest.fn(),
}));
jest.mock('@/components/store/actions/use-select-store', () => ({
  useSelectStore: () => async () => 'chosen',
}));
jest.mock('@/components/checkout/totals/delivery-logo', () => ({ DeliveryLogo: () => null }));

const phoneNumber = '+13055550100';
const saved = (addressLine1: string) => ({
  addressLine1,
  city: 'Miami',
  alias: 'Home',
  phoneNumber,
});
const around = (...streets: string[]) => ({
  auth: { user: { details: { deliveryAddresses: streets.map(saved) } } },
  order: {},
  serviceMode: {},
  store: { setIsSelectingStore: jest.fn() },
});

const page = (
  <SafeAreaInsetsContext.Provider value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
    <DeliveryStoreSelectorModalPage />
  </SafeAreaInsetsContext.Provider>
);

it('asks about the chosen address, also after another one was removed, and leads on to pickup', async () => {
  jest.mocked(useLocalSearchParams).mockReturnValue({ redirectUrl: '/cart' });
  const selectDeliveryStore = jest.fn().mockResolvedValue({ status: 'QUOTE_UNAVAILABLE' });
  jest.mocked(useSelectDeliveryStore).mockReturnValue(selectDeliveryStore);
  const { changeApp } = renderInApp(page, around('1 First St', '2 Second St', '3 Third St'));
  fireEvent.press(screen.getByRole('radio', { name: /2 Second St/ }));
  changeApp(around('2 Second St', '3 Third St'));
  fireEvent.press(screen.getByTestId('select-delivery-address'));
  fireEvent.press(screen.getByTestId('select-delivery-address'));
  await screen.findByTestId('delivery-unavailable-for-address');
  expect(selectDeliveryStore).toHaveBeenCalledTimes(1);
  expect(selectDeliveryStore.mock.lastCall[0].address.addressLine1).toBe('2 Second St');
  fireEvent.press(screen.getByText('Order Pickup'));
  expect(router.dismissTo).toHaveBeenCalledWith({
    pathname: '/store-locator',
    params: { redirectUrl: '/cart' },
  });
});

it.each([
  ['', '', undefined],
  ['305 555 0100 ext. 4', '', undefined],
  ['', phoneNumber, ''],
  ['(305) 555-0100', '', '3055550100'],
])('delivers once the guest can be called: "%s", "%s"', async (atAddress, ownNumber, ordered) => {
  const answer = { status: 'QUOTE_SUCCESSFUL', keepDelivery: () => {} };
  jest.mocked(useSelectDeliveryStore).mockReturnValue(async () => answer as never);
  const order = {
    setOrderPhoneNumber: jest.fn(),
    setFormShouldSaveDeliveryAddress: () => {},
    setDeliveryInstructions: () => {},
  };
  const deliveryAddresses = [{ ...saved('1 First St'), phoneNumber: atAddress }];
  const user = { details: { deliveryAddresses, phoneNumber: ownNumber } };
  renderInApp(page, { ...around(), auth: { user }, order });
  fireEvent.press(screen.getByRole('radio'));
  await act(async () => fireEvent.press(screen.getByTestId('select-delivery-address')));
  expect(order.setOrderPhoneNumber.mock.lastCall?.[0]).toBe(ordered);
  const complaint = /^(Phone number is required|Invalid phone number)/;
  expect(screen.queryAllByText(complaint)).toHaveLength(ordered === undefined ? 1 : 0);
});

it('asks about what was typed when the guest leaves by the phone’s back', () => {
  renderInApp(page, around());
  fireEvent.changeText(screen.getByTestId('delivery-address-input'), '900 Bri');
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(screen.getByRole('button', { name: 'Discard' })).toBeOnTheScreen();
  expect(router.back).not.toHaveBeenCalled();
});

it('leads who changes a delivery on to the restaurants, also when that drops what was typed', () => {
  jest.mocked(useLocalSearchParams).mockReturnValue({ isChange: 'true', redirectUrl: '/cart' });
  renderInApp(page, around());
  const toRestaurants = { pathname: '/store-locator', params: { redirectUrl: '/cart' } };
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(router.replace).toHaveBeenLastCalledWith(toRestaurants);
  fireEvent.changeText(screen.getByTestId('delivery-address-input'), '900 Bri');
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  fireEvent.press(screen.getByRole('button', { name: 'Discard' }));
  expect(jest.mocked(router.replace).mock.calls).toEqual([[toRestaurants], [toRestaurants]]);
  expect(router.back).not.toHaveBeenCalled();
});

it.each([
  ['work 2', 'Work'],
  ['Other_02', 'Other'],
  ['Grandma', 'Other'],
])('shows %s as %s', (alias, kind) => expect(getAliasKind(alias)).toBe(kind));
