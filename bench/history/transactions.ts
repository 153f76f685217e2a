import type { TransactionFragment } from '@/generated/graphql-gateway';
import {
  groupAndSortTransactionsByMonth,
  listTransactions,
} from '@/state/loyalty/history/transactions';

/** The median of many runs, in milliseconds. */
function time(run: () => unknown): number {
  const times = Array.from({ length: 200 }, () => {
    const start = performance.now();
    run();
    return performance.now() - start;
  });
  return times.toSorted((a, b) => a - b)[100]!;
}

const NEWEST = Date.parse('2026-06-30T12:00:00Z');
const answer = JSON.stringify(
  Array.from({ length: 2000 }, (_, at) => ({
    __typename: 'LoyaltyTransactionV2',
    channel: 'MOBILE',
    pointsEarned: 99,
    bonusPointsEarned: 0,
    pointsUsed: 0,
    pointsDeducted: 0,
    hasRewards: false,
    transactionDetails: {
      __typename: 'LoyaltyTransactionDetails',
      payments: [{ __typename: 'LoyaltyPayment', amount: 1068 }],
    },
    createdAt: new Date(NEWEST - at * 86_400_000).toISOString(),
    additionalReferenceIds: [
      { __typename: 'LoyaltyReferenceId', id: `7c0e41d8-${at}`, type: 'TOVAROrderId' },
    ],
  })),
);
const received = JSON.parse(answer) as TransactionFragment[];

console.log(
  JSON.stringify({
    parse: time(() => JSON.parse(answer)),
    ready: time(() => groupAndSortTransactionsByMonth(listTransactions(received))),
  }),
);
