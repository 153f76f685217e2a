import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { createClaim } from './claim-receipt';

const LOST = new Error('Network request failed');
const old = { createdAt: '2026-01-01T10:00:00Z', pointsEarned: 40 };
const credited = { createdAt: '2026-02-01T10:00:00Z', pointsEarned: 50 };

/** A gateway that counts the code and loses its answer, or what was to be in it. */
function loseAnswer({ isHistoryDown = false, isAnswerEmpty = false } = {}) {
  const gateway = { transactions: [old], isHistoryDown, sent: 0 };
  const claim = createClaim({
    send: async () => {
      gateway.sent += 1;
      gateway.transactions = [credited, old];
      gateway.isHistoryDown = isHistoryDown;
      if (isAnswerEmpty) return null;
      throw LOST;
    },
    readTransactions: async () => {
      if (gateway.isHistoryDown) throw LOST;
      return gateway.transactions;
    },
  });
  gateway.isHistoryDown = false;
  return { gateway, claim };
}

it('finds the points of a code whose answer was lost', async () => {
  const { claim } = loseAnswer();
  expect(await claim()).toMatchObject({ kind: 'accepted', pointsEarned: 50 });
});

it.each([false, true])('looks before it sends a code again', async (isAnswerEmpty) => {
  const { gateway, claim } = loseAnswer({ isHistoryDown: true, isAnswerEmpty });
  expect(await claim()).toEqual({ kind: 'unknown' });
  gateway.isHistoryDown = false;
  expect(await claim()).toMatchObject({ kind: 'accepted', pointsEarned: 50 });
  expect(gateway.sent).toBe(1);
});

it.each([
  ['a status', { details: { status: 'EXPIRED' } }, 'EXPIRED'],
  ['none', {}, undefined],
])('reads a refusal that comes as an error with %s', async (_name, extensions, status) => {
  const error = new CombinedGraphQLErrors({ errors: [{ message: 'No', extensions }] });
  const claim = createClaim({
    send: () => Promise.reject(error),
    readTransactions: async () => [old],
  });
  expect(await claim()).toMatchObject({ kind: 'refused', status });
});
