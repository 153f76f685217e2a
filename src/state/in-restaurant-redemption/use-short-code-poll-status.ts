import { useState } from 'react';

import { usePolling } from '@/utils/hooks/use-polling';

import { ShortCodePollingStatus } from './short-code-state';
import { useAskForClaim } from './use-was-redeemed';

/** While My Code isn't on screen. */
export const NOT_IN_MY_CODE_SCREEN_POLLING_INTERVAL_MS = 60_000;

/** Asks whether the restaurant has taken the code. What it finds belongs to that code alone. */
export function useShortCodePollStatus({
  loyaltyId,
  shortCode,
  skipPolling,
  pollInterval,
}: {
  loyaltyId: string | undefined;
  shortCode: string | undefined;
  skipPolling: boolean;
  pollInterval: number;
}): ShortCodePollingStatus {
  const askForClaim = useAskForClaim();
  const [found, setFound] = useState<{ shortCode: string; status: ShortCodePollingStatus }>();
  const outcome = found && found.shortCode === shortCode ? found.status : undefined;
  const isPolling = !skipPolling && Boolean(shortCode && loyaltyId) && !outcome;

  const ask = async () => {
    if (!shortCode || !loyaltyId) return;
    const answer = await askForClaim(shortCode, loyaltyId);
    if (answer === 'pending') return;
    const { Confirmed, NotFound } = ShortCodePollingStatus;
    setFound({ shortCode, status: answer === 'claimed' ? Confirmed : NotFound });
  };
  usePolling(ask, isPolling ? pollInterval : 0, shortCode);

  return outcome ?? (isPolling ? ShortCodePollingStatus.Pending : ShortCodePollingStatus.None);
}
