import { parsePlaceAddress } from './parse-place-address';

const part = (type: string, long_name: string, short_name = long_name) => ({
  types: ['political', type],
  long_name,
  short_name,
});
const street = [part('street_number', '401'), part('route', 'Biscayne Blvd')];
const miami = [
  ...street,
  part('locality', 'Miami'),
  part('administrative_area_level_1', 'Florida', 'FL'),
  part('country', 'United States', 'US'),
  part('postal_code', '33132'),
];

test('a place becomes a postal address', () => {
  expect(parsePlaceAddress(miami, { useISOCountry: true })).toEqual({
    addressLine1: '401 Biscayne Blvd',
    addressLine2: '',
    city: 'Miami',
    route: 'Biscayne Blvd',
    state: 'FL',
    streetNumber: '401',
    zip: '33132',
    country: 'USA',
  });
});

test.each([
  ['without a number there is no street line', street.slice(1), {}, { addressLine1: '' }],
  [
    'some write the street first',
    street,
    { streetNameFirst: true },
    { addressLine1: 'Biscayne Blvd 401' },
  ],
  ['a town by its post', [part('postal_town', 'Ely')], {}, { city: 'Ely' }],
  [
    'a country that is not ours',
    [part('country', 'Mexico', 'MX')],
    { useISOCountry: true },
    { country: undefined },
  ],
  ['no place at all', undefined, { useISOCountry: true }, { country: '', city: '' }],
])('%s', (_case, components, options, expected) => {
  expect(parsePlaceAddress(components, options)).toMatchObject(expected);
});
