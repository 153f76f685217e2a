/*
 * Checks distances, their wording by country, and the reading of country and state names.
 */
import { coordinateDistance, milesBetweenCoordinates, readableDistanceFromStore } from './distance';
import { convertCountryStringToIsoCountryCode2Char, getUSState } from './geography';

it('measures over the globe', () => {
  const miami = { latitude: 25.76, longitude: -80.19 };
  expect(coordinateDistance(miami, miami)).toBe(0);
  // One degree of latitude is about 69.17 miles.
  expect(coordinateDistance(miami, { ...miami, latitude: 26.76 })).toBeCloseTo(69.17, 2);
  expect(milesBetweenCoordinates({ lat: 0, lng: 5 }, { lat: 10, lng: 5 })).toBe(0);
});

it.each([
  [10, 'US', '10 miles'],
  [9.96, 'US', '10.0 miles'],
  [0.25, 'GB', '0.3 miles'],
  [0.05, 'US', '264 feet'],
  [3, 'CA', '4.8 kilometers'],
  [0.05, 'CA', '80 meters'],
])('words %s miles for %s', (miles, country, text) => {
  expect(readableDistanceFromStore(miles, country, ({ id }) => id)).toBe(text);
});

it.each([
  [' canada ', 'CA'],
  ['usa', 'US'],
  ['us', 'US'],
  ['France', undefined],
])('reads the country %s', (name, code) => {
  expect(convertCountryStringToIsoCountryCode2Char(name)).toBe(code);
});

it('shortens states by their exact names', () => {
  expect(getUSState('District Of Columbia')).toBe('DC');
  expect(getUSState('District of Columbia')).toBe('District of Columbia');
  // A name that objects inherit must not be taken for a state.
  expect(getUSState('toString')).toBe('toString');
});
