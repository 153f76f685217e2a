import { getPointsLines, groupAndSortTransactionsByMonth, listTransactions } from './transactions';

type Transaction = NonNullable<NonNullable<Parameters<typeof listTransactions>[0]>[number]>;

const linesOf = (transaction: Transaction) => listTransactions([transaction]).map(getPointsLines);

it.each<[string, Transaction, [number, string][] | undefined]>([
  [
    'names what support gave, however the channel is spelled',
    { channel: 'Support', pointsEarned: 5 },
    [[5, 'serviceVisit']],
  ],
  [
    'shows expired points as a loss',
    { channel: 'POINTS_EXPIRATION', pointsDeducted: 120 },
    [[-120, 'pointsExpired']],
  ],
  [
    "calls both sides of a campaign's exchange redeemed",
    { channel: 'CAMPAIGN', pointsEarned: 50, pointsDeducted: 20 },
    [
      [50, 'pointsRedeemed'],
      [-20, 'pointsRedeemed'],
    ],
  ],
  [
    'puts what was earned before what was spent',
    { pointsEarned: 80, bonusPointsEarned: 20, hasRewards: true, pointsUsed: 300 },
    [
      [80, 'pointsEarnedLabel'],
      [20, 'bonusPointsLabel'],
      [-300, 'pointsRedeemed'],
    ],
  ],
  ['leaves out what moved no points', { hasRewards: true, pointsEarned: 0 }, undefined],
])('%s', (_name, transaction, lines) => {
  const expected = lines?.map(([points, messageId]) => ({ points, messageId }));
  expect(linesOf(transaction)).toEqual(expected ? [expected] : []);
});

it('lists the newest month first, tells years apart and keeps the order within a month', () => {
  const at = (createdAt: string | null) => ({ createdAt, pointsEarned: 1 });
  const rows = listTransactions([
    at('2024-01-15T12:00:00Z'),
    null,
    at(null),
    at('2025-01-10T12:00:00Z'),
    at('2025-01-20T12:00:00Z'),
    at('2024-12-15T12:00:00Z'),
  ]);
  const months = groupAndSortTransactionsByMonth(rows);
  expect(months.map(([, group]) => group.map(({ timeStamp }) => timeStamp.slice(0, 10)))).toEqual([
    ['2025-01-10', '2025-01-20'],
    ['2024-12-15'],
    ['2024-01-15'],
    [''],
  ]);
});
