import { useEffect, useMemo } from 'react';

import type { LoyaltyUserFragment } from '@/generated/graphql-gateway';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { runAt } from '@/utils/run-at';

/** The pause after a redemption, in which the engine takes no further one. */
export interface Cooldown {
  isActive: boolean;
  /** Only while it is active. */
  endsAt?: Date;
}

type Availability = LoyaltyUserFragment['offerRedemptionAvailability'];

const FIRST_PAUSE_MS = 5_000;
const LONGEST_PAUSE_MS = 5 * 60_000;

/**
 * Loads the account again when the cooldown ends. The phone's clock may run ahead of the engine's,
 * so as long as the engine says that it goes on, the pauses grow.
 */
function useReloadAtEnd(availability: Availability, refetchUser: () => Promise<unknown>): void {
  const isActive = Boolean(availability?.isCooldownActive);
  const availableAfter = availability?.availableAfter ?? '';

  useEffect(() => {
    if (!isActive) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    let pause = FIRST_PAUSE_MS;
    const reload = async () => {
      await refetchUser();
      if (isOver) return;
      timer = setTimeout(reload, pause);
      pause = Math.min(pause * 2, LONGEST_PAUSE_MS);
    };
    const cancel = runAt(Date.parse(availableAfter) || 0, () => void reload());
    return () => {
      isOver = true;
      cancel();
      clearTimeout(timer);
    };
  }, [isActive, availableAfter, refetchUser]);
}

/** One record for as long as it says the same: the loyalty context's readers go by it. */
function useCooldown(availability: Availability): Cooldown {
  const isActive = Boolean(availability?.isCooldownActive);
  const availableAfter = availability?.availableAfter ?? '';
  return useMemo(
    () => (isActive ? { isActive, endsAt: new Date(availableAfter) } : { isActive }),
    [isActive, availableAfter],
  );
}

export function useLoyaltyCooldown(
  loyaltyUser: LoyaltyUserFragment | null | undefined,
  refetchUser: () => Promise<unknown>,
): { offersCooldown: Cooldown; rewardsCooldown: Cooldown } {
  const isRewardCooldownEnabled = useFlag(LaunchDarklyFlag.ENABLE_REWARD_COOLDOWN);
  const ofOffers = loyaltyUser?.offerRedemptionAvailability;
  const ofRewards = loyaltyUser?.rewardRedemptionAvailability;
  useReloadAtEnd(ofOffers, refetchUser);
  useReloadAtEnd(ofRewards, refetchUser);
  return {
    offersCooldown: useCooldown(ofOffers),
    rewardsCooldown: useCooldown(isRewardCooldownEnabled ? ofRewards : undefined),
  };
}
