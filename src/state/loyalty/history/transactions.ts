import type { TransactionFragment } from '@/generated/graphql-gateway';

/** The channels whose points have a name of their own. */
export enum TransactionChannel {
  Campaign = 'CAMPAIGN',
  PointsExpiration = 'POINTS_EXPIRATION',
  Support = 'SUPPORT',
}

export enum TransactionReferenceIdType {
  TOVAROrderId = 'TOVAROrderId',
}

/** One row of the history: plain data, written out when its month is shown. */
export type ParsedTransaction = ReturnType<typeof parseLoyaltyTransaction>;

export function parseLoyaltyTransaction(transaction: TransactionFragment) {
  const { transactionDetails, additionalReferenceIds } = transaction;
  let totalPayment = 0;
  for (const payment of transactionDetails?.payments ?? []) totalPayment += payment?.amount ?? 0;
  return {
    hasRewards: Boolean(transaction.hasRewards),
    bonusPointsEarned: transaction.bonusPointsEarned ?? 0,
    pointsEarned: transaction.pointsEarned ?? 0,
    pointsUsed: transaction.pointsUsed ?? 0,
    pointsDeducted: transaction.pointsDeducted ?? 0,
    channel: transaction.channel?.toUpperCase(),
    /** In cents. */
    totalPayment,
    timeStamp: transaction.createdAt ?? '',
    tovarOrderId: additionalReferenceIds?.find(
      (reference) => reference?.type === TransactionReferenceIdType.TOVAROrderId,
    )?.id,
  };
}

const hasMovedPoints = (transaction: TransactionFragment): boolean =>
  Boolean(
    transaction.bonusPointsEarned ||
    transaction.pointsEarned ||
    transaction.pointsUsed ||
    transaction.pointsDeducted,
  );

export function listTransactions(
  transactions: readonly (TransactionFragment | null)[] | null | undefined,
): ParsedTransaction[] {
  const rows: ParsedTransaction[] = [];
  for (const transaction of transactions ?? []) {
    if (transaction && hasMovedPoints(transaction)) rows.push(parseLoyaltyTransaction(transaction));
  }
  return rows;
}

type PointsMessageId =
  'serviceVisit' | 'pointsExpired' | 'pointsRedeemed' | 'pointsEarnedLabel' | 'bonusPointsLabel';

export function getTransactionMessageId(
  channel: string | undefined,
  pointsDeducted: number,
): PointsMessageId {
  switch (channel) {
    case TransactionChannel.Support:
      return 'serviceVisit';
    case TransactionChannel.PointsExpiration:
      return 'pointsExpired';
    case TransactionChannel.Campaign:
      return pointsDeducted > 0 ? 'pointsRedeemed' : 'pointsEarnedLabel';
    default:
      return 'pointsEarnedLabel';
  }
}

interface PointsLine {
  /** Below zero for a loss. */
  points: number;
  messageId: PointsMessageId;
}

/** What a transaction did to the balance, line by line. */
export function getPointsLines(row: ParsedTransaction): PointsLine[] {
  const { channel, pointsEarned, pointsDeducted, bonusPointsEarned, hasRewards, pointsUsed } = row;
  const messageId = getTransactionMessageId(channel, pointsDeducted);
  const lines: PointsLine[] = [];
  if (pointsEarned) lines.push({ points: pointsEarned, messageId });
  if (pointsDeducted) lines.push({ points: -pointsDeducted, messageId });
  if (bonusPointsEarned) lines.push({ points: bonusPointsEarned, messageId: 'bonusPointsLabel' });
  if (hasRewards) lines.push({ points: 0 - pointsUsed, messageId: 'pointsRedeemed' });
  return lines;
}

/** Below every month there is. */
const UNDATED = -1;

/**
 * The newest month first, by the phone's own clock; within a month the gateway's order stays. Months
 * are numbered through, since writing each date out would take longer than receiving them.
 */
export function groupAndSortTransactionsByMonth(
  rows: readonly ParsedTransaction[],
): [month: number, rows: ParsedTransaction[]][] {
  const months = new Map<number, ParsedTransaction[]>();
  for (const row of rows) {
    const date = new Date(row.timeStamp);
    const month = date.getFullYear() * 12 + date.getMonth();
    const key = Number.isNaN(month) ? UNDATED : month;
    const group = months.get(key);
    if (group) group.push(row);
    else months.set(key, [row]);
  }
  return [...months].toSorted(([a], [b]) => b - a);
}
