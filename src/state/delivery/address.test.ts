import { addressExists, getAddressLabel } from './address';

const home = {
  addressLine1: '1 Ocean Drive',
  addressLine2: '',
  city: 'Miami',
  state: 'FL',
  zip: '33139',
  country: 'USA',
};

it.each([
  ['the same place', {}, true],
  ['another door there', { addressLine2: '12' }, true],
  ['another house', { addressLine1: '2 Ocean Drive' }, false],
  ['less of it', { zip: '' }, false],
])('knows %s among saved addresses', (_, changes, isKnown) => {
  expect(addressExists([home], { ...home, ...changes })).toBe(isKnown);
});

it.each([
  [home, '1 Ocean Drive, Miami, FL 33139, USA'],
  [{ ...home, state: null, country: undefined }, '1 Ocean Drive, Miami, 33139'],
])('writes an address in one line, without what is missing', (address, label) => {
  expect(getAddressLabel({ address })).toBe(label);
});
