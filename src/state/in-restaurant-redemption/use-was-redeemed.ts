import { useOrderSelectionByMultipleTypeLazyQuery } from '@/generated/graphql-gateway';
import { LoyaltyOstType, LoyaltyTovarChannel } from '@/generated/graphql-gateway/enums';
import { getGraphQLErrors } from '@/remote/graphql/errors';
import { POLL } from '@/remote/graphql/request-limits';
import { useAskForTransactions } from '@/state/loyalty/history/use-ask-for-transactions';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { isExpired } from './short-code-state';

/** A code that was asked for. Its answer may have been lost: then only the request is known. */
export interface IssuedCode {
  /** By the phone's clock, which may be minutes ahead of the restaurant's. */
  askedAt: string;
  hasRewards: boolean;
  /** How much of each entry it redeems, by `referenceId`. Versions before didn't keep it. */
  quantities?: Readonly<Record<string, number>>;
  /** By the gateway's clock: what came later, came with this code. Missing if it didn't say. */
  lastRedemptionAt?: number;
  lastPaymentAt?: number;
  shortCode?: string;
  expiry?: string;
}

/** How the gateway says that it no longer holds a code. */
export const SHORT_CODE_NOT_FOUND_ERROR_CODE = 'HashSetNotFoundError';

/** Asks whether the restaurant has taken a code. Throws when that can't be found out. */
export function useAskForClaim() {
  const [askForSelection] = useOrderSelectionByMultipleTypeLazyQuery({
    fetchPolicy: 'no-cache',
    context: POLL,
  });
  return useStableCallback(
    async (shortCode: string, loyaltyId: string): Promise<'claimed' | 'pending' | 'notFound'> => {
      const { data, error } = await askForSelection({
        variables: {
          input: [
            { key: shortCode, ostType: LoyaltyOstType.OTP },
            { key: loyaltyId, ostType: LoyaltyOstType.LOYALTY_ID },
          ],
        },
      });
      const isNotFound = getGraphQLErrors(error).some(
        ({ extensions }) => extensions?.code === SHORT_CODE_NOT_FOUND_ERROR_CODE,
      );
      if (isNotFound) return 'notFound';
      if (error) throw error;
      const selections = data?.loyaltyOrderSelectionByMultipleType ?? [];
      return selections.some((selection) => selection?.status === 'CLAIMED')
        ? 'claimed'
        : 'pending';
    },
  );
}

/**
 * Asks when the guest last redeemed a reward in a restaurant; 0 for never. Throws when that can't be
 * found out.
 */
export function useAskForRedemption() {
  const askForTransactions = useAskForTransactions();
  return useStableCallback(async (loyaltyId: string): Promise<number> => {
    const times = (await askForTransactions(loyaltyId))
      .filter((visit) => visit?.channel === LoyaltyTovarChannel.RESTAURANT && visit.hasRewards)
      .map((visit) => Date.parse(visit?.createdAt ?? '') || 0);
    return Math.max(0, ...times);
  });
}

/**
 * Whether the last code was used while nobody watched: with the app closed, offline or on another
 * page. A new code for the same rewards would take the guest's points a second time.
 */
export function useWasRedeemed() {
  const askForClaim = useAskForClaim();
  return useStableCallback(
    async (
      {
        askedAt,
        hasRewards,
        lastRedemptionAt = Date.parse(askedAt),
        shortCode,
        expiry,
      }: IssuedCode,
      loyaltyId: string,
      /** Asked for when rewards are at stake. */
      newestRedemption: Promise<number> | undefined,
    ): Promise<boolean> => {
      if (shortCode && !(expiry && isExpired(expiry))) {
        const answer = await askForClaim(shortCode, loyaltyId);
        if (answer !== 'notFound') return answer === 'claimed';
      }
      if (!hasRewards || !newestRedemption) return false;
      return (await newestRedemption) > lastRedemptionAt;
    },
  );
}
