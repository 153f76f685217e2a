import {
  useLoyaltyLinkMarquellAccountMutation,
  useLoyaltyMarquellEligibilityLazyQuery,
} from '@/generated/graphql-gateway';
import { isActiveMarquellUser } from '@/state/loyalty/marquell/partner-offers';
import type { useLoyaltyUserState } from '@/state/loyalty/use-loyalty-user-state';

import { MarquellEligibilityErrors, type Eligibility } from './rules';

type Refetch = ReturnType<typeof useLoyaltyUserState>['refetch'];

/** Both calls end in an answer, whatever the network does. */
export function useMarquellGateway(refetchLoyaltyUser: Refetch) {
  // The answer holds the partner's tokens, which are for the next call only.
  const [askEligibility] = useLoyaltyMarquellEligibilityLazyQuery({ fetchPolicy: 'no-cache' });
  const [sendLink] = useLoyaltyLinkMarquellAccountMutation({ fetchPolicy: 'no-cache' });

  async function checkEligibility(authz: string, loyaltyId: string | undefined) {
    try {
      const { data, error } = await askEligibility({ variables: { input: { authz, loyaltyId } } });
      return error ? undefined : (data?.loyaltyGetMarquellEligibility ?? undefined);
    } catch {
      return undefined;
    }
  }

  async function readLink() {
    try {
      return isActiveMarquellUser((await refetchLoyaltyUser())?.data?.loyaltyUserV2);
    } catch {
      return false;
    }
  }

  /** Gives why it failed, if it did. */
  async function linkAccounts(
    { accessToken, refreshToken }: Eligibility,
    loyaltyId: string,
  ): Promise<string | undefined> {
    try {
      const { data } = await sendLink({
        variables: {
          input: { accessToken: accessToken ?? '', refreshToken: refreshToken ?? '', loyaltyId },
        },
      });
      const answer = data?.loyaltyLinkMarquellAccount;
      if (answer && !answer.success) {
        return answer.failureReason || MarquellEligibilityErrors.DEFAULT;
      }
      if (answer) {
        // The next pages show the membership; whether it is there has been said already.
        await readLink();
        return undefined;
      }
    } catch {
      // The answer may be lost, and the accounts linked all the same.
    }
    return (await readLink()) ? undefined : MarquellEligibilityErrors.DEFAULT;
  }

  return { checkEligibility, linkAccounts };
}
