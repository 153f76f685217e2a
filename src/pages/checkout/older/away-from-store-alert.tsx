import { useEffect } from 'react';

import { InlineAlert } from '@/ruv/components/inline-alert';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logTOVAREvent } from '@/state/amplitude/log-event';
import { useGeolocation } from '@/state/geolocation';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { useCheckoutContext } from '../state/context';

/** Asks a guest who is far away whether this is the right restaurant. */
export function AwayFromStoreAlert() {
  const formatMessage = useFormatMessage();
  const { isPermissionGranted } = useGeolocation();
  const { distanceToStore } = useCheckoutContext();
  /** In miles; 0 for any distance. */
  const limit = Number(useFlag(LaunchDarklyFlag.USER_AWAY_FROM_STORE)) || 0;
  const isAway = isPermissionGranted && limit > 0 && (distanceToStore ?? 0) > limit;
  useEffect(() => {
    if (!isAway) return;
    logTOVAREvent({
      name: CustomEventNames.MODAL_APPEARANCE,
      type: EventTypes.Other,
      attributes: { name: 'Away from store alert' },
    });
  }, [isAway]);
  return isAway ? (
    <InlineAlert status="error" title={formatMessage({ id: 'userAwayFromStore' })} />
  ) : null;
}
