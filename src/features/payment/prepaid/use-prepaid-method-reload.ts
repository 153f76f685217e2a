import { useEffect, useEffectEvent, useState } from 'react';

import type { OrderFragment } from '@/generated/graphql-gateway';
import { useAuthContext } from '@/state/auth';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { defaultPaymentFieldVariation } from '@/state/launchdarkly/flag-variations';
import type { CommitOrderPayload } from '@/state/order/placement/commit-payload';
import { usePaymentContext } from '@/state/payment';
import { testCardPaymentState } from '@/state/payment/card-values';
import {
  getPaymentMethodId,
  isAllowedReloadMethod,
  isApplePay,
  isGooglePay,
  type PaymentAccount,
} from '@/state/payment/payment-kinds';
import { getSumDue } from '@/state/payment/sum-due';
import { getCountryAndCurrencyCodes } from '@/utils/geolocation/countries';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

import type { ApplePayRecord, GooglePayRecord } from '../wallets/device-pay/wallet-record';

import { useRewards } from './reload-amount';

type WalletRecord = ApplePayRecord | GooglePayRecord;
type GiftCardPayload = Pick<CommitOrderPayload, 'creditType' | 'fdAccountId'>;

interface Input {
  commitOrder: (payload: GiftCardPayload) => Promise<unknown>;
  handleCommitError: (error: unknown) => void;
  serverOrder: OrderFragment | null | undefined;
  selectedPaymentMethod: PaymentAccount | null | undefined;
  shouldCommitOrder: boolean;
  /** In cents. */
  tipAmount?: number;
}

/** Pays with the gift card, and loads it before when there isn't enough on it. */
export function usePrepaidMethodReload({
  commitOrder,
  handleCommitError,
  serverOrder,
  selectedPaymentMethod,
  shouldCommitOrder,
  tipAmount = 0,
}: Input) {
  const { user } = useAuthContext();
  const {
    addPaymentMethod,
    checkoutPaymentMethodId,
    getBalanceFromPaymentMethods,
    getPrepaidPaymentMethod,
    paymentMethods,
    prepaidReloadPaymentMethodId,
    reloadPrepaidCard,
    transformPaymentValues,
    reloadPaymentValues,
    setReloadPaymentValues,
  } = usePaymentContext();
  const isGiftCardOn = useFlag(LaunchDarklyFlag.ENABLE_GIFT_CARD);
  const isTestCardOn = useFlag(LaunchDarklyFlag.AUTO_FILL_TEST_CARD);
  const paymentFieldVariations =
    useFlag(LaunchDarklyFlag.PAYMENT_FIELD_VARIATIONS) ?? defaultPaymentFieldVariation;
  const [needReloadAgain, setNeedReloadAgain] = useState(false);

  const prepaidCard = getPrepaidPaymentMethod();
  const prepaidId = getPaymentMethodId(prepaidCard);
  const isPaidWithGiftCard = prepaidId !== '' && prepaidId === checkoutPaymentMethodId;
  const { reloadAmount } = useRewards({ user, prepaidCard, serverOrder, tipAmount });
  const showReloadPaymentMethods = isGiftCardOn && isPaidWithGiftCard && reloadAmount > 0;
  const reloadAddPaymentMethod = !paymentMethods.some(isAllowedReloadMethod);

  const fillTestCard = useEffectEvent(() =>
    setReloadPaymentValues(testCardPaymentState({ paymentFieldVariations })),
  );
  useEffect(() => {
    if (isTestCardOn) fillTestCard();
  }, [isTestCardOn]);

  /** The method that pays for the reload: a new card is saved first. */
  const getPayingAccount = async (): Promise<string> => {
    const isWallet =
      isApplePay(prepaidReloadPaymentMethodId) || isGooglePay(prepaidReloadPaymentMethodId);
    if (isWallet || !reloadAddPaymentMethod || !reloadPaymentValues.saveCard) {
      return prepaidReloadPaymentMethodId;
    }
    const card = transformPaymentValues({
      paymentValues: reloadPaymentValues,
      paymentFieldVariations,
    });
    return addPaymentMethod(card, { isReloadMethod: true });
  };

  /** Gives what is on the card afterwards, in cents. */
  const maybeReloadGiftCard = useStableCallback(async (wallet?: WalletRecord): Promise<number> => {
    setNeedReloadAgain(false);
    const prepaidBalance = getBalanceFromPaymentMethods(prepaidCard);
    if (reloadAmount === 0 || !isPaidWithGiftCard) return prepaidBalance;
    const fdAccountId = await getPayingAccount();
    const balance = await reloadPrepaidCard({
      ...getCountryAndCurrencyCodes(user?.details?.isoCountryCode),
      fundValue: reloadAmount,
      prepaidBalance,
      prepaidFdAccountId: prepaidId,
      fdAccountId,
      applePayDetails: isApplePay(fdAccountId) ? wallet : undefined,
      googlePayDetails: isGooglePay(fdAccountId) ? wallet : undefined,
    });
    return balance ?? prepaidBalance;
  });

  const buildCommitOrderPayload = (balance: number): GiftCardPayload => {
    if (!serverOrder) throw new Error('Required parameters are not defined.');
    if (!isPaidWithGiftCard) {
      return {
        creditType: selectedPaymentMethod?.credit?.cardType ?? null,
        fdAccountId: getPaymentMethodId(selectedPaymentMethod),
      };
    }
    if (balance < getSumDue(serverOrder, tipAmount)) {
      setNeedReloadAgain(true);
      throw new Error('Insufficient prepaid balance.');
    }
    return { fdAccountId: prepaidId };
  };

  const reloadGiftCardAndCheckout = useStableCallback(async (wallet?: WalletRecord) => {
    try {
      const balance = await maybeReloadGiftCard(wallet);
      if (shouldCommitOrder) await commitOrder(buildCommitOrderPayload(balance));
    } catch (error) {
      logger.error({ message: `Error reloading giftcard: ${String(error)}`, error });
      handleCommitError(error);
    }
  });

  return {
    /** No stored method can load the gift card: the guest enters a new one. */
    reloadAddPaymentMethod,
    reloadAmount,
    reloadGiftCardAndCheckout,
    maybeReloadGiftCard,
    reloadPaymentValues,
    setReloadPaymentValues,
    /** After a reload there still isn't enough. */
    needReloadAgain,
    showReloadPaymentMethods,
  };
}
