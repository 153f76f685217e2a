import type { Memory } from './context';
import { statusAt } from './records';

/** What guests have ordered and paid since the start, for tests that count. */
export const readLedger = (memory: Memory) =>
  [...memory.guests.values()].flatMap(({ orders, payments, since }) =>
    orders
      .filter(({ createdAt }) => Date.parse(createdAt) >= since)
      .map(({ tovarOrderId, timeline }) => ({
        order: tovarOrderId,
        status: statusAt(timeline, memory.now().getTime()),
        /** In cents. What was given back stands beside it, below 0. */
        payments: payments
          .filter(({ orderId, hasFailed }) => orderId === tovarOrderId && !hasFailed)
          .map(({ amount, type }) => (type === 'REFUND' ? -amount : amount)),
      })),
  );
export type Ledger = ReturnType<typeof readLedger>;
