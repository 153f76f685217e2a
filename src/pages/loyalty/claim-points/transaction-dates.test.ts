import { generateTransactionDateOptions } from './transaction-dates';

it.each([
  ['en', 'Thursday, December 24th, 2026'],
  ['fr', 'jeudi 24 décembre 2026'],
])('the days of a receipt can be read in %s, and the gateway reads one form', (language, label) => {
  const currentDate = new Date(2026, 11, 24, 12);
  const [today, ...earlier] = generateTransactionDateOptions({
    validReceiptHours: 72,
    currentDate,
    language,
  });
  expect(today).toEqual({ value: '12/24/2026', label });
  expect(earlier).toHaveLength(3);
});
