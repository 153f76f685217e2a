/*
 * Opens the partner's membership page, with a personal promotion code where a trial is on and the
 * guest is known. The code is requested only when the page is to be opened, and the address is
 * then chosen by the shared rule. The trial flags are handed out too.
 */
import { useLoyaltyGetMarquellPartnerCodeByLoyaltyIdLazyQuery } from '@/generated/graphql-gateway';
import { openExternalLink } from '@/ruv/components/link-base';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyMarquell } from '@/state/loyalty/marquell/use-loyalty-marquell';
import { useLoyaltyUser } from '@/state/loyalty/use-loyalty-user';

import { getPartnerAddress } from './rules';

/** Sends the guest to the partner, who sends them back with a code. */
export function usePartnerPage() {
  const { data } = useLoyaltyMarquell();
  const { loyaltyUser } = useLoyaltyUser();
  const isYearly = useFlag(LaunchDarklyFlag.ENABLE_MARQUELL_PLUS_TRIAL_OFFER);
  const isMonthly = useFlag(LaunchDarklyFlag.ENABLE_MARQUELL_PLUS_TRIAL_OFFER_MONTHLY);
  const isTrial = isYearly || isMonthly;
  const [run] = useLoyaltyGetMarquellPartnerCodeByLoyaltyIdLazyQuery();

  async function fetchPromotionCode() {
    // No request is made in these cases, and the guest gets the address without a code.
    if (!isTrial || !loyaltyUser) return undefined;
    try {
      const answer = await run({ variables: { loyaltyId: loyaltyUser.id } });
      return answer.data?.loyaltyGetMarquellPartnerCodeByLoyaltyId?.code;
    } catch {
      // The membership can be had without it.
      return undefined;
    }
  }
  // Opening waits for the request, but a failed one gives undefined, so it can't keep the guest
  // from the partner.
  const openPartnerPage = async () =>
    openExternalLink(getPartnerAddress(data, await fetchPromotionCode()));

  return { openPartnerPage, isTrial, isMonthly };
}
