import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { toBillingCountry, type PaymentValues } from '@/state/payment/card-values';
import {
  postalCodeStringLocaleKey,
  regionInputProperties,
  regionStringLocaleKey,
} from '@/utils/geolocation/countries';

import { useCardFields } from './card-settings';

/** How the card's country names the parts of an address. */
export function useAddressLabels({ billingCountry }: Pick<PaymentValues, 'billingCountry'>) {
  const formatMessage = useFormatMessage();
  const { feCountryCode } = useLocale();
  const { country: canChoose } = useCardFields();
  const country = toBillingCountry(canChoose ? billingCountry : feCountryCode);
  return {
    zip: formatMessage({ id: postalCodeStringLocaleKey[country] }),
    region: formatMessage({ id: regionStringLocaleKey[country] }),
    regionLength: regionInputProperties[country].maxLength,
  };
}
