import { getDropdownOptions, groupOrdersByYearAndMonth } from './orders-by-month';

test('orders stand under their months, newest first, named in the language of the guest', () => {
  const orders = [
    '2026-03-12T15:00:00.000Z',
    '2026-03-02T15:00:00.000Z',
    '2026-02-20T15:00:00.000Z',
  ];
  const groups = groupOrdersByYearAndMonth(orders.map((createdAt) => ({ createdAt })));
  expect(Object.entries(groups).map(([month, { length }]) => [month, length])).toEqual([
    ['2026-03', 2],
    ['2026-02', 1],
  ]);
  const labels = (locale: string) => getDropdownOptions(groups, locale).map(({ label }) => label);
  expect(labels('en-US')).toEqual(['March 2026', 'February 2026']);
  expect(labels('fr-CA')).toEqual(['mars 2026', 'février 2026']);
  expect(labels('xx')).toEqual(labels('en-US'));
});
