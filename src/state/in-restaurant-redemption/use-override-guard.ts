import { useState } from 'react';

import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { ShortCodePollingStatus } from './short-code-state';

/** While the restaurant works on a code, the guest is asked before a change makes it worthless. */
export function useOverrideGuard() {
  const [pollingShortCodeStatus, setPollingShortCodeStatus] = useState(ShortCodePollingStatus.None);
  const [waitingChange, setWaitingChange] = useState<(() => void) | null>(null);

  const guard = (change: () => void) => {
    if (pollingShortCodeStatus === ShortCodePollingStatus.Processing) {
      setWaitingChange(() => change);
    } else change();
  };
  const answerOverride = useStableCallback((isConfirmed: boolean) => {
    if (isConfirmed) waitingChange?.();
    setWaitingChange(null);
  });

  return {
    guard,
    pollingShortCodeStatus,
    setPollingShortCodeStatus,
    /** The guest is to be asked, see `ShortCodeOverrideModal`. */
    isOverrideAsked: waitingChange !== null,
    answerOverride,
  };
}
