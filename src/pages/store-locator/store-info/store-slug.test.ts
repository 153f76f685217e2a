import { getStoreSEOSlug } from './store-slug';

it('makes a path of the restaurant and its address', () => {
  const physicalAddress = {
    address1: '45 Main St., Apt 1/2',
    city: 'New York',
    stateProvince: 'New York',
    postalCode: '10001',
  };
  expect(getStoreSEOSlug({ number: '123', physicalAddress })).toBe(
    '123/45-main-st-apt-1-2--new-york--new-york--10001',
  );
  expect(getStoreSEOSlug({ number: '123', physicalAddress: { city: 'Miami' } })).toBe('123');
});
