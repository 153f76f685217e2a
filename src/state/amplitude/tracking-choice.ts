import { useEffect } from 'react';

import { analytics } from '@/platform/amplitude';
import {
  FlagsLoadStatus,
  LaunchDarklyFlag,
  staticLDFlags,
  useFlag,
  useLDContext,
} from '@/state/launchdarkly';

import { getSignedInUserName } from './identity';

/** Where tracking is no choice, a signed-in guest is tracked again. */
export function useAmplitudeOptOut(): void {
  const isOptional = useFlag(LaunchDarklyFlag.ENABLE_OPTIONAL_AMPLITUDE_TRACKING);
  // A flag's default must not undo the refusal of a guest who did have the choice.
  const isKnown = useLDContext().flagsLoadStatus === FlagsLoadStatus.Network;
  useEffect(() => {
    if (isKnown && !isOptional && getSignedInUserName()) analytics.setOptOut(false);
  }, [isKnown, isOptional]);
}

/** Where it is one, a refusal in the system's prompt ends it. */
export function updateAmplitudeATTStatus(status: string): void {
  const isOptional = staticLDFlags.current[LaunchDarklyFlag.ENABLE_OPTIONAL_AMPLITUDE_TRACKING];
  if (status === 'denied' && isOptional) analytics.setOptOut(true);
}
