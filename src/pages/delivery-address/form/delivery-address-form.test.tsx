import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createRef, useState, type ComponentProps, type ReactElement } from 'react';

import type { DeliveryAddressInput } from '@/generated/graphql-gateway/types';
import { Freeze } from '@/platform/screen-containers/freeze';
import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';
import type { PlaceDetails } from '@/state/geolocation/use-place-id-details';
import { IntlContext } from '@/state/intl';
import { createDeferred, type Deferred } from '@/utils/deferred';

import { renderInApp } from '../../../../tools/jest/render-in-app';
import { ActionStatus } from '../address-reducer';

import {
  DeliveryAddressForm,
  type DeliveryAddressFormHandle,
  type DeliveryAddressFormProps,
} from './delivery-address-form';
import type { SavedAddress } from './saved-address';

const mockPick = { current: (_address: string, _placeId: string) => {} };
jest.mock('@/components/address-search/autocomplete-address-input', () => ({
  AutocompleteAddressInput: (props: { onAddressSelected: typeof mockPick.current }) => {
    mockPick.current = props.onAddressSelected;
    return null;
  },
}));
jest.mock('@/components/checkout/totals/delivery-logo', () => ({ DeliveryLogo: () => null }));
const mockFindPlace = jest.fn();
jest.mock('@/state/geolocation/use-place-id-details', () => ({
  usePlaceDetails: () => mockFindPlace,
}));
jest.mock('@/state/amplitude/clicks', () => ({ logNavigationClick: jest.fn() }));

const at = (addressLine1: string): PlaceDetails => ({
  coordinates: { lat: 25.7, lng: -80.2 },
  address: {
    addressLine1,
    addressLine2: '',
    city: 'Miami',
    state: 'FL',
    zip: '33131',
    route: 'Brickell Ave',
    streetNumber: '1',
    country: 'USA',
  },
});
const saved = (alias: string, addressLine1: string): SavedAddress => ({
  ...at(addressLine1).address,
  alias,
  phoneNumber: '+13055550100',
  defaultInstruction: '',
  latitude: 25.7,
  longitude: -80.2,
});

const form = createRef<DeliveryAddressFormHandle>();
const calls = {
  setAddress: jest.fn(() => Promise.resolve()),
  editDeliveryAddress: jest.fn(() => Promise.resolve()),
  dispatch: jest.fn(),
  setCreateAddressView: jest.fn(),
  clearAddressBeingEdited: jest.fn(),
  setFormHasError: jest.fn(),
  setShowtermsLink: jest.fn(),
  leavePage: jest.fn(),
};
const shown: { address: DeliveryAddressInput | null; message: string } = {
  address: null,
  message: '',
};

function Host(props: Partial<DeliveryAddressFormProps>) {
  const [addressComponents, setAddressComponents] = useState<DeliveryAddressInput | null>(null);
  const [message, setMessage] = useState('');
  const [alias, setAlias] = useState('');
  const [shouldSaveInfoChecked, setShouldSaveInfoChecked] = useState(false);
  Object.assign(shown, { address: addressComponents, message });
  return (
    <RuvProvider theme={theme}>
      <IntlContext value={{ region: 'US' } as ComponentProps<typeof IntlContext>['value']}>
        <DeliveryAddressForm
          ref={form}
          user={{ details: { phoneNumber: '+13055550199' } } as DeliveryAddressFormProps['user']}
          addressToEdit={null}
          deliveryAddresses={[]}
          showDeliveryAddresses
          isLoading={false}
          interceptedClose={false}
          setInterceptedClose={jest.fn()}
          getDetailsPlaceData={(placeId) => Promise.resolve(at(placeId))}
          {...{ addressComponents, setAddressComponents, message, setMessage, alias, setAlias }}
          {...{ shouldSaveInfoChecked, setShouldSaveInfoChecked }}
          {...calls}
          {...props}
        />
      </IntlContext>
    </RuvProvider>
  );
}
const render = (ui: ReactElement) => renderInApp(ui, { auth: {} });
const pick = (address: string, placeId = address) =>
  act(async () => mockPick.current(address, placeId));
const submit = () => act(async () => form.current?.handleSubmit());
const type = (field: string, text: string) =>
  act(async () => void fireEvent.changeText(screen.getByTestId(field), text));

beforeEach(() => jest.clearAllMocks());

test('only the address on show is chosen, whichever answer comes last', async () => {
  const lookups: Record<string, Deferred<PlaceDetails>> = {};
  const getDetailsPlaceData = (placeId: string) =>
    (lookups[placeId] = createDeferred<PlaceDetails>()).promise;
  render(<Host getDetailsPlaceData={getDetailsPlaceData} />);
  await pick('first');
  await pick('second');
  await act(async () => lookups.second?.resolve(at('2 Second St')));
  await act(async () => lookups.first?.resolve(at('1 First St')));
  expect(shown.address?.addressLine1).toBe('2 Second St');

  await pick('third');
  await act(async () => lookups.third?.reject(new Error('gone')));
  expect(shown).toEqual({ address: null, message: 'Oops! Address not recognized.' });

  await pick('fourth');
  await act(async () => lookups.fourth?.resolve(at('')));
  expect(shown).toEqual({ address: null, message: 'Oops! Address not recognized.' });
  await pick('', '');
  expect(shown).toEqual({ address: null, message: '' });
  await pick('a name alone', '');
  expect(shown.message).toBe('Oops! Address not recognized.');
});

test('an address is still there after a look at other pages', async () => {
  const show = (isInSight: boolean) => (
    <Freeze freeze={!isInSight}>
      <Host />
    </Freeze>
  );
  const { rerender } = render(show(true));
  await pick('7 New St');
  await act(async () => rerender(show(false)));
  await act(async () => rerender(show(true)));
  expect(shown.address?.addressLine1).toBe('7 New St');
});

test('a new address takes its label from the one that had it, and is asked for once', async () => {
  const deliveryAddresses = [saved('Home', '5 Old St'), saved('Other', '6 Other St')];
  render(<Host deliveryAddresses={deliveryAddresses} />);
  expect(form.current?.hasUnsavedChanges()).toBe(false);
  await pick('7 New St');
  fireEvent.press(screen.getByTestId('alias-Home'));
  await type('unit-number', '4-B');
  await type('unit-number', 'x'.repeat(21));
  expect(calls.setFormHasError).toHaveBeenLastCalledWith(true);
  await type('unit-number', '4-C');
  expect(calls.setFormHasError).toHaveBeenLastCalledWith(false);
  await type('phone-number', '+1 (305) 555-0123');
  expect(form.current?.hasUnsavedChanges()).toBe(true);

  await act(async () => {
    await Promise.all([form.current?.handleSubmit(), form.current?.handleSubmit()]);
  });
  expect(calls.editDeliveryAddress).toHaveBeenCalledTimes(1);
  expect(calls.editDeliveryAddress).toHaveBeenCalledWith(
    expect.objectContaining({ addressLine1: '5 Old St', alias: 'Other_01' }),
  );
  expect(calls.setAddress).toHaveBeenCalledTimes(1);
  expect(calls.setAddress).toHaveBeenCalledWith({
    address: expect.objectContaining({
      addressLine1: '7 New St',
      addressLine2: '4-C',
      alias: 'Home',
      shouldSave: false,
    }),
    phoneNumber: '+13055550123',
    coordinates: { lat: 25.7, lng: -80.2 },
    placeId: '7 New St',
    deliveryInstructions: '',
  });
});

test('a refused edit keeps the form and says so; a saved one closes it', async () => {
  const addressToEdit = saved('Home', '5 Old St');
  render(<Host addressToEdit={addressToEdit} deliveryAddresses={[addressToEdit]} />);
  await type('instructions', 'Ring twice');
  calls.editDeliveryAddress.mockRejectedValueOnce(new Error('refused'));
  await submit();
  const lastStatus = () => calls.dispatch.mock.lastCall?.[0].type;
  expect(lastStatus()).toBe(ActionStatus.ERROR);
  expect(calls.setCreateAddressView).not.toHaveBeenCalled();

  await submit();
  expect(calls.editDeliveryAddress).toHaveBeenCalledTimes(2);
  expect(calls.editDeliveryAddress).toHaveBeenLastCalledWith(
    expect.objectContaining({ alias: 'Home', defaultInstruction: 'Ring twice' }),
    { shouldThrowException: true },
  );
  expect(lastStatus()).toBe(ActionStatus.SUCCESS);
  expect(calls.setCreateAddressView).toHaveBeenCalledWith(false);
});

test('an address is saved with the number that it came with, separators and all', async () => {
  const addressToEdit = { ...saved('Home', '5 Old St'), phoneNumber: '(305) 555-0100' };
  render(<Host addressToEdit={addressToEdit} deliveryAddresses={[addressToEdit]} />);
  await type('instructions', 'Ring twice');
  await submit();
  expect(calls.editDeliveryAddress).toHaveBeenCalledWith(
    expect.objectContaining({ phoneNumber: '(305) 555-0100', defaultInstruction: 'Ring twice' }),
    { shouldThrowException: true },
  );
});

test('a new address brings the digits of the guest’s own number', async () => {
  const user = { details: { phoneNumber: '(305) 555-0100' } } as DeliveryAddressFormProps['user'];
  render(<Host user={user} />);
  await pick('7 New St');
  fireEvent.press(screen.getByTestId('alias-Home'));
  await submit();
  const phoneNumber = '3055550100';
  const address = expect.objectContaining({ phoneNumber });
  expect(calls.setAddress).toHaveBeenCalledWith(expect.objectContaining({ phoneNumber, address }));
});

test.each([
  ['(305) 555-0100', true],
  ['305 555 0100 ext. 4', false],
])('the guest’s own %s stands in for a number that is left out: %p', async (own, isEnough) => {
  const user = { details: { phoneNumber: own } } as DeliveryAddressFormProps['user'];
  render(<Host user={user} />);
  await pick('7 New St');
  fireEvent.press(screen.getByTestId('alias-Home'));
  await type('phone-number', '');
  expect(calls.setFormHasError).toHaveBeenLastCalledWith(!isEnough);
  await submit();
  expect(calls.setAddress).toHaveBeenCalledTimes(isEnough ? 1 : 0);
});

test('an address that can’t be found is saved without its place, once the guest knows', async () => {
  const addressToEdit = { ...saved('Home', '5 Old St'), latitude: null, longitude: null };
  render(<Host addressToEdit={addressToEdit} deliveryAddresses={[addressToEdit]} />);
  act(() => void form.current?.handleSubmit());
  await waitFor(() => screen.getByTestId('error-dialog-confirm-btn'));
  expect(mockFindPlace).toHaveBeenCalledWith({ address: '5 Old St, Miami, FL 33131' });
  expect(calls.editDeliveryAddress).not.toHaveBeenCalled();
  await act(async () => void fireEvent.press(screen.getByTestId('error-dialog-confirm-btn')));
  expect(calls.editDeliveryAddress).toHaveBeenCalledTimes(1);
  expect(calls.setCreateAddressView).toHaveBeenCalledWith(false);
});
