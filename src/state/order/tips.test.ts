import { defaultTipSelection, getTipCents, isTipShownAsPercentage, TipAmounts } from './tips';

it.each([
  [299, true],
  [300, false],
  [1500, false],
  [1501, true],
])('offers for an order of %i cents shares: %s', (cents, isShare) => {
  expect(isTipShownAsPercentage(cents, TipAmounts.STYLE_THRESHOLD)).toBe(isShare);
  expect(isTipShownAsPercentage(cents, 0)).toBe(true);
});

const other = { ...defaultTipSelection, isOtherSelected: true };
it.each([
  ['a share of all that was ordered', {}, defaultTipSelection, 365],
  ['the share that was just tapped', { newTipOption: 'percent', newTipAmount: 20 }, other, 405],
  ['the dollars that were just tapped', { newTipOption: 'dollar', newTipAmount: 3 }, other, 300],
  ['what the guest has typed', {}, { ...other, otherAmount: 7.5 }, 750],
  ['nothing while the field is empty', {}, { ...other, otherAmount: undefined }, 0],
] as const)('is %s', (_name, choice, selection, cents) => {
  const request = { subTotalCents: 1925, otherDiscountAmount: 100, ...choice };
  expect(getTipCents(request, selection, true)).toBe(cents);
});
