import { keepAmount, readDollars } from './read-tip';

it.each([
  ['$12.50', 12.5],
  ['$4,5', 4.5],
  ['1.2.3', 1.2],
  ['$.', undefined],
  ['$', undefined],
])('reads a tip typed as %s', (text, dollars) => {
  expect(readDollars(keepAmount(text))).toBe(dollars);
});
