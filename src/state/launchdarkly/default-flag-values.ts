import { getConfigValue, isCA, isUS } from '@/utils/environment';
import { isPayPalSupported, isVenmoSupported } from '@/utils/wallet-support';

import { buildFlagValues } from './build-flag-values';

/**
 * What a flag is while the flag service hasn't delivered it. One shared object that nobody changes:
 * readers recognise it by identity as "no flags loaded".
 */
const defaultFlagValues = buildFlagValues({
  isUS,
  isCA,
  isPayPalSupported: isPayPalSupported(),
  isVenmoSupported: isVenmoSupported(),
  contentProjectId: getConfigValue({ key: 'contentProjectId', defaultValue: '' }),
});

export default defaultFlagValues;
