import { useEffect, useEffectEvent, useState } from 'react';

import { Dialog } from '@/components/dialog';
import { toaster } from '@/components/toaster';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { useNetworkContext } from '@/state/network';
import { logger } from '@/utils/logger';

/**
 * Tells the guest that the connection is gone or slow. A dialog comes once in a run: whoever rides
 * the underground knows by then.
 */
export function ErrorNetwork() {
  const formatMessage = useFormatMessage();
  const { isNetworkConnected, isInternetReachable, isSlow } = useNetworkContext();
  const [wasShown, setWasShown] = useState(false);
  const [isNoConnectionOpen, setIsNoConnectionOpen] = useState(false);
  const [isBadInternetOpen, setIsBadInternetOpen] = useState(false);

  const isDisconnected = isNetworkConnected === false;
  const isUnreachable = isInternetReachable === false;
  if ((isDisconnected || isUnreachable) && !wasShown) {
    setWasShown(true);
    setIsNoConnectionOpen(isDisconnected);
    setIsBadInternetOpen(isUnreachable);
  }

  useEffect(() => {
    if (!isNoConnectionOpen) return;
    logger.info({
      message: '[BadNetwork] Showing no network connection dialog',
      isNoNetworkConnectionDialog: true,
      isBadNetwork: true,
    });
    logEvent(CustomEventNames.NETWORK_ERROR, EventTypes.Other);
  }, [isNoConnectionOpen]);

  useEffect(() => {
    if (!isBadInternetOpen) return;
    logger.info({
      message: '[BadNetwork] Showing bad internet dialog',
      isBadInternetDialog: true,
      isBadNetwork: true,
    });
    logEvent(CustomEventNames.NETWORK_ERROR, EventTypes.Other);
  }, [isBadInternetOpen]);

  const tellOfSlowness = useEffectEvent(() => {
    // The dashboards search for the field as it is spelled here.
    logger.info({ message: '[SlowNetwork] Showing Slow Network Toast', isSlowNework: true });
    toaster.negative(formatMessage({ id: 'slowNetworkIssue' }));
  });
  useEffect(() => {
    if (isSlow) tellOfSlowness();
  }, [isSlow]);

  const heading = formatMessage({ id: 'lostNetworkConnectivity' });
  const shared = { heading, isErrorModal: true, showCloseButton: true };
  if (isNoConnectionOpen) {
    return (
      <Dialog
        {...shared}
        showDialog
        body={formatMessage({ id: 'checkNetworkSettings' })}
        testID="error-network-dialog"
        modalAppearanceEventMessage="Network Error"
        onDismiss={() => setIsNoConnectionOpen(false)}
      />
    );
  }
  if (isBadInternetOpen) {
    return (
      <Dialog
        {...shared}
        showDialog
        body={formatMessage({ id: 'badNetworkDialogBody' })}
        testID="error-bad-network-dialog"
        modalAppearanceEventMessage={heading}
        onDismiss={() => setIsBadInternetOpen(false)}
      />
    );
  }
  return null;
}
