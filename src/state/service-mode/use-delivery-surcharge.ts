/*
 * Keeps the surcharge in local storage and announces it from an effect while the flag is on. The
 * returned setter only writes the fee; the changed state then runs the effect, and the alert's
 * button removes the stored value.
 */
import { useEffect } from 'react';

import { showAlert } from '@/platform/alert';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useFormatMoney } from '@/state/ui/money';
import { StorageKeys } from '@/utils/local-storage';
import { useLocalStorageState } from '@/utils/local-storage/use-local-storage-state';

/** Tells the guest once of a surcharge that a delivery quote brought; gives its setter, in cents. */
export function useDeliverySurcharge(): (cents: number) => void {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForLocale } = useFormatMoney();
  const isAlertOn = useFlag(LaunchDarklyFlag.SHOW_INCREASED_DELIVERY_FEES_MODAL);
  const [fee, setFee, removeFee] = useLocalStorageState<number | null>({
    key: StorageKeys.DELIVERY_SURCHARGE_FEE,
    defaultReturnValue: null,
  });

  // The dependencies have to keep their identity between renders: a new one runs the effect again
  // and repeats the alert while a fee is still stored.
  useEffect(() => {
    if (!isAlertOn || !fee) return;
    showAlert({
      title: formatMessage({ id: 'deliverySurcharge' }),
      message: formatMessage(
        { id: 'deliverySurchargeMessage' },
        { feeSurcharge: formatCurrencyForLocale(fee) },
      ),
      buttons: [{ text: formatMessage({ id: 'okay' }), onPress: removeFee }],
    });
  }, [isAlertOn, fee, formatMessage, formatCurrencyForLocale, removeFee]);

  return setFee;
}
