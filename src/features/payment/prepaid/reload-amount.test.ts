import { calculateReloadAmount } from './reload-amount';

it.each([
  [0, 1200, 2000, 1500],
  [300, 700, 500, 500],
  [300, 700, 1000, 1000],
  [300, 1000, 500, 1000],
  [0, 1000, 500, 1000],
  [700, 700, 500, 0],
])('with %p on the card, %p to pay and %p as usual, loads %p', (balance, total, usual, amount) => {
  expect(
    calculateReloadAmount({
      totalCents: total,
      currentPrepaidBalance: balance,
      defaultReloadAmt: usual,
    }),
  ).toBe(amount);
});
