import { useEffect, useState } from 'react';

import { applePay } from '@/platform/device-pay/apple-pay';
import { googlePay } from '@/platform/device-pay/google-pay';
import type { PayAbility } from '@/platform/device-pay/types';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { getConfigValue } from '@/utils/environment';
import { logger } from '@/utils/logger';

const hasReadyCards = (ability: PayAbility | undefined): boolean =>
  Boolean(ability?.available && ability.hasCards);

const logAnswer = (isUsable: boolean) =>
  logger.info(`Device can${isUsable ? '' : 'not'} make payment`);

async function askGooglePay(): Promise<boolean> {
  const google = getConfigValue({ key: 'google', defaultValue: undefined });
  try {
    return hasReadyCards(
      await googlePay.canMakePayments({
        networks: (google?.paymentsNetworks ?? []).filter(Boolean),
        environment: google?.paymentsEnvironment ?? '',
      }),
    );
  } catch (error) {
    logger.error({ error, message: 'Google Pay CanMakePayments Failed' });
    return false;
  }
}

async function askApplePay(): Promise<boolean> {
  const networks = getConfigValue({ key: 'apple', defaultValue: undefined })?.paymentsNetworks;
  try {
    return hasReadyCards(await applePay.canMakePayments({ networks: networks ?? [] }));
  } catch {
    logger.info('Device can not make payment - api rejected');
    return false;
  }
}

/** Whether a wallet can be used: unknown until the phone has answered. */
function useAnswer(isAsked: boolean, ask: () => Promise<boolean>): boolean | undefined {
  const [answer, setAnswer] = useState<boolean>();
  useEffect(() => {
    if (!isAsked) return undefined;
    let isCurrent = true;
    void ask().then((isUsable) => {
      if (!isCurrent) return;
      logAnswer(isUsable);
      setAnswer(isUsable);
    });
    return () => {
      isCurrent = false;
    };
  }, [isAsked, ask]);
  return isAsked ? answer : false;
}

/** Which of the phone's wallets can pay. */
export function useDevicePay() {
  const isGooglePayOn = useFlag(LaunchDarklyFlag.ENABLE_GOOGLE_PAY);
  const isApplePayOn = useFlag(LaunchDarklyFlag.ENABLE_APPLE_PAY);
  useEffect(() => {
    if (googlePay.isSupported() && isGooglePayOn === false) {
      logger.info('Google Pay is disabled via LD');
    }
  }, [isGooglePayOn]);
  // Before the flags are there, the phone is asked all the same.
  const google = useAnswer(googlePay.isSupported() && isGooglePayOn !== false, askGooglePay);
  const apple = useAnswer(applePay.isSupported() && Boolean(isApplePayOn), askApplePay);
  return {
    canUseGooglePay: google ?? false,
    canUseApplePay: apple ?? false,
    haveWalletsAnswered: google !== undefined && apple !== undefined,
  };
}
