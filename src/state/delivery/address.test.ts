import { addressExists } from './address';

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
