import { appVersion } from '@/platform/app-info';
import { isUS, isWeb, region } from '@/utils/environment';
import { noCircularLogger } from '@/utils/logger/no-circular-logger';
import { compareVersions } from '@/utils/semantic-version';

/** The first release whose package has the bridges to these wallets. */
const FIRST_VERSION = '7.11.0';

function isWalletSupported(wallet: 'PayPal' | 'Venmo'): boolean {
  const age = compareVersions(appVersion, FIRST_VERSION);
  let reason: string | undefined;
  if (!isUS) reason = 'Region is not supported';
  else if (age === undefined) reason = 'Invalid app version';
  else if (age < 0) reason = 'Current android app version is not supported';
  if (!reason) return true;
  void noCircularLogger('info', {
    message: `Payment Method unavailable: ${wallet}`,
    reason,
    region,
    isWeb,
    platform: 'android',
    appVersion,
  });
  return false;
}

export const isPayPalSupported = (): boolean => isWalletSupported('PayPal');
export const isVenmoSupported = (): boolean => isWalletSupported('Venmo');
