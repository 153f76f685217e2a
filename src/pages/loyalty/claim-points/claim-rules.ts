import { LoyaltySmgCodeStatus } from '@/generated/graphql-gateway/enums';
import { routes } from '@/utils/routing/routes';

import type { ClaimPointsContent } from './use-claim-points-content';

/** How a code was entered; addresses carry the number. */
export enum ClaimMethod {
  QR_SCAN,
  MANUAL,
}

const FAILURES: Partial<Record<string, keyof ClaimPointsContent>> = {
  [LoyaltySmgCodeStatus.THROTTLING_ERROR]: 'claimPointsTooManyRequests',
  [LoyaltySmgCodeStatus.CODE_EXISTS]: 'claimPointsDuplicateTransactionId',
  [LoyaltySmgCodeStatus.EXPIRED]: 'claimPointsExpiredContent',
  [LoyaltySmgCodeStatus.RETRY_REQUESTED]: 'claimPointsPendingContent',
  [LoyaltySmgCodeStatus.TRANSACTION_CLAIMED]: 'claimPointsAlreadyClaimedContent',
  [LoyaltySmgCodeStatus.NOT_FOUND]: 'claimPointsTransactionNotFoundContent',
  [LoyaltySmgCodeStatus.INVALID_RESTAURANT]: 'claimPointsInvalidRestaurantContent',
  [LoyaltySmgCodeStatus.LIMIT_EXCEEDED]: 'claimPointsDailyAmountExceededContent',
};

/** What the editors say about a refusal. One that is unknown here counts as a wrong code. */
export const mapStatusCodeToSanityContent = (
  status: string | undefined,
  ui: ClaimPointsContent | undefined,
) =>
  ui?.[FAILURES[status ?? ''] ?? 'claimPointsInvalidCodeContent'] as
    ClaimPointsContent['claimPointsInvalidCodeContent'] | undefined;

const toMethod = (method: string | undefined): ClaimMethod | undefined =>
  method ? Number(method) : undefined;

/** For analytics. */
export const getMethodName = (method: string | undefined): string | undefined =>
  ClaimMethod[toMethod(method) ?? -1];

/** Where a code is entered once more. */
export function getBackUrl(base: string, method: string | undefined): string {
  switch (toMethod(method)) {
    case ClaimMethod.MANUAL:
      return `${base}${routes.claimPointsSurveyRoot}`;
    case ClaimMethod.QR_SCAN:
      return `${base}${routes.scan}`;
    default:
      return base;
  }
}
