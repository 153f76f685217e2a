import {
  useLoyaltyUnauthenticatedRewardsQuery,
  useLoyaltyUserRewardsQuery,
  type LoyaltyRewardsInput,
} from '@/generated/graphql-gateway';
import { withSimpleCache } from '@/remote/with-simple-cache';
import { useAuthContext } from '@/state/auth';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { noop } from '@/utils/noop';

import { useIsLoyaltyEnabled } from '../use-is-loyalty-enabled';
import { useLoyaltyUserId } from '../use-loyalty-user';

/** What everybody gets is good for the rest of the run. */
const useGeneralRewardsQuery = withSimpleCache(useLoyaltyUnauthenticatedRewardsQuery);

/**
 * The engine's rewards for the guest at the chosen restaurant, asked for once for each change of
 * these. Until the next answer the last one stands, but never for another guest.
 */
export function useLoyaltyEngineRewards() {
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  const { isAuthenticated } = useAuthContext();
  const { loyaltyUserId, loading: isSessionLoading } = useLoyaltyUserId();
  const { serviceMode } = useServiceModeContext();
  const { store } = useStoreContext();
  const where: LoyaltyRewardsInput = {
    ignorePointBalance: true,
    serviceMode: serviceMode ?? undefined,
    storeId: store.number,
  };
  const isReady = isLoyaltyEnabled && !isSessionLoading;

  const own = useLoyaltyUserRewardsQuery({
    variables: { loyaltyId: loyaltyUserId ?? '', where },
    skip: !isReady || !loyaltyUserId,
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });
  const general = useGeneralRewardsQuery({
    variables: { where },
    skip: !isReady || Boolean(loyaltyUserId),
  });

  const ownAnswer = [own.data, own.previousData].find(
    (answer) => answer?.loyaltyUserV2?.id === loyaltyUserId,
  );
  // Who is signed in without being a member has none.
  const generalAnswer = isAuthenticated && !isSessionLoading ? undefined : general.data;
  const engineRewards = loyaltyUserId
    ? ownAnswer?.loyaltyUserV2?.rewards
    : generalAnswer?.loyaltyRewardsV2;
  const refetchEngineRewards = useStableCallback(async (): Promise<void> => {
    // The query's own state tells of a failure.
    if (isReady) await (loyaltyUserId ? own : general).refetch().catch(noop);
  });

  return {
    /** Absent until the engine has answered. */
    engineRewards: isLoyaltyEnabled ? engineRewards : undefined,
    // Nobody has been asked yet while it isn't known who the guest is.
    engineRewardsLoading: isSessionLoading || (loyaltyUserId ? own.loading : general.loading),
    refetchEngineRewards,
  };
}
