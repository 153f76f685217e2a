import type { TransactionFragment } from '@/generated/graphql-gateway';
import { LoyaltySmgCodeStatus } from '@/generated/graphql-gateway/enums';
import { getGraphQLErrors } from '@/remote/graphql/errors';

type Transactions = readonly (TransactionFragment | null)[];

interface Gateway {
  /** Sends the code. Throws when it is refused as an error or no answer comes. */
  send: () => Promise<{ status: string; pointsEarned?: number | null } | null | undefined>;
  readTransactions: () => Promise<Transactions>;
}

export type ClaimOutcome =
  | { kind: 'accepted'; status: string; pointsEarned: number; hasAnswer: boolean }
  | { kind: 'refused'; status: string | undefined; hasAnswer: boolean }
  /** No answer came, and nothing shows what became of the code. */
  | { kind: 'unknown' };

function readRefusal(error: unknown): ClaimOutcome | undefined {
  const [first] = getGraphQLErrors(error);
  if (!first) return undefined;
  const details = first.extensions?.details as { status?: string } | undefined;
  return { kind: 'refused', status: details?.status, hasAnswer: false };
}

/**
 * One receipt's claim, which may be tried again. A code counts once: when the answer is lost, the
 * guest's transactions tell whether it did, before anybody says that it was refused.
 */
export function createClaim({ send, readTransactions }: Gateway): () => Promise<ClaimOutcome> {
  let before: Set<string | null | undefined> | undefined;
  let isAnswerLost = false;

  const findCredited = async (): Promise<ClaimOutcome | undefined> => {
    const known = before;
    if (!known) return undefined;
    const now = await readTransactions().catch((): Transactions => []);
    const added = now.find((one) => one?.pointsEarned && !known.has(one.createdAt));
    if (!added?.pointsEarned) return undefined;
    const { pointsEarned } = added;
    const status = LoyaltySmgCodeStatus.ACCEPTED;
    return { kind: 'accepted', status, pointsEarned, hasAnswer: false };
  };

  return async () => {
    const credited = isAnswerLost ? await findCredited() : undefined;
    if (credited) return credited;
    before ??= await readTransactions().then(
      (transactions) => new Set(transactions.map((one) => one?.createdAt)),
      () => undefined,
    );
    let answer: Awaited<ReturnType<Gateway['send']>>;
    try {
      answer = await send();
    } catch (error) {
      const refusal = readRefusal(error);
      if (refusal) return refusal;
    }
    if (!answer) {
      isAnswerLost = true;
      return (await findCredited()) ?? { kind: 'unknown' };
    }
    const { status, pointsEarned } = answer;
    return status === LoyaltySmgCodeStatus.ACCEPTED
      ? { kind: 'accepted', status, pointsEarned: pointsEarned ?? 0, hasAnswer: true }
      : { kind: 'refused', status, hasAnswer: true };
  };
}
