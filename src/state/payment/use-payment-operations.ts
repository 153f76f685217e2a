import { useState } from 'react';

import type { CreditCardValues } from '@/remote/card-processor/credit-card';
import {
  getErrorDialogForGraphQLCode,
  getGraphQLErrors,
  GraphQLErrorCodes,
  parseGraphQLErrorCodes,
} from '@/remote/graphql/errors';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

import {
  logCardNotSaved,
  logCardSaved,
  logGiftCardReload,
  logMethodDeleted,
  logMethodNotDeleted,
} from './events';
import {
  fetchAccounts,
  readAccounts,
  refreshAccounts,
  type AccountsSource,
} from './operations/accounts';
import { addCard, getEncryptionDetails } from './operations/add-card';
import { deleteAccount } from './operations/delete-account';
import { loadGiftCard, mergeGiftCard } from './operations/gift-card';
import { findPaymentMethod, getPaymentMethodId, isApplePay, isGooglePay } from './payment-kinds';
import type {
  AddPaymentMethodOptions,
  NewCard,
  PageEncryptionResult,
  PaymentFailure,
  ReloadRequest,
} from './value';

/** A gift card holds no more than this, in cents. */
const GIFT_CARD_LIMIT = 10_000;

interface Input {
  source: AccountsSource;
  isSignedIn: boolean;
  isOrbital: boolean;
  setCheckoutPaymentMethodId: (id: string) => void;
  setDefaultPaymentMethodId: (id: string, isAlsoReload?: boolean) => Promise<void>;
  setDefaultReloadPaymentMethodId: (id: string) => Promise<void>;
}

/** Several changes may run at once; it loads until the last has ended. */
async function countWhile<T>(
  work: () => Promise<T>,
  setRunning: (change: (count: number) => number) => void,
): Promise<T> {
  setRunning((count) => count + 1);
  try {
    return await work();
  } finally {
    setRunning((count) => count - 1);
  }
}

/** Every change of what the gateway keeps for the guest, and what is told of it. */
export function usePaymentOperations({
  source,
  isSignedIn,
  isOrbital,
  setCheckoutPaymentMethodId,
  setDefaultPaymentMethodId,
  setDefaultReloadPaymentMethodId,
}: Input) {
  const formatMessage = useFormatMessage();
  const sendPostalCodeOnly = useFlag(LaunchDarklyFlag.SEND_POSTAL_CODE_ONLY_FOR_FIRST_DATA_PAYMENT);
  const [running, setRunning] = useState(0);
  const [paymentFailure, setFailure] = useState<PaymentFailure>();

  const whileLoading = <T>(work: () => Promise<T>) => countWhile(work, setRunning);

  /** A change may end after its guest has left: then nobody is there to be told. */
  const tellGuest = useStableCallback((failure: PaymentFailure) => {
    if (isSignedIn) setFailure(failure);
  });
  const tell = (id: MessageId, event: string, error: unknown) =>
    tellGuest({
      message: formatMessage({ id }),
      modalAppearanceEventMessage: `Error: ${event} Failure`,
      error,
    });

  const askForMethods = useStableCallback(async (failureId: MessageId) => {
    if (!isSignedIn) return;
    await whileLoading(async () => {
      try {
        await fetchAccounts(source);
      } catch (error) {
        logger.error({ error, message: 'Error getting payment methods' });
        tell(failureId, 'Fetching Payment Methods', error);
      }
    });
  });
  const getPaymentMethods = useStableCallback(() => askForMethods('paymentLoadingError'));
  /** A new card pays once it stands in the list, which may be missing altogether. */
  const ensureListed = (id: string) => {
    if (!findPaymentMethod(readAccounts(source), id)) void askForMethods('cardSavedNotListed');
  };

  const deletePaymentMethod = useStableCallback((storedPaymentMethodId: string) =>
    whileLoading(async () => {
      try {
        await deleteAccount(source, storedPaymentMethodId);
        logMethodDeleted();
      } catch (error) {
        logger.error({ error, message: 'Error deleting payment method' });
        logMethodNotDeleted(error);
        tell('paymentDeletingError', 'Deleting Payment Method', error);
      }
    }),
  );

  /** Gives the new method's id. Its form tells the guest when it fails. */
  const addPaymentMethod = useStableCallback(
    (
      { accountToDelete, ...card }: NewCard,
      { isReloadMethod = false, isForTill = false }: AddPaymentMethodOptions = {},
      encryptionResult?: PageEncryptionResult | null,
    ): Promise<string> =>
      whileLoading(async () => {
        try {
          if (accountToDelete) await deletePaymentMethod(accountToDelete);
          const toAdd = {
            card: card as CreditCardValues,
            isOrbital,
            encryptionResult,
            sendPostalCodeOnly,
          };
          const added = await addCard(source, toAdd);
          const id = getPaymentMethodId(added);
          logCardSaved(added.credit?.cardType);
          logger.info({ message: 'Payment method added', accountIdentifier: id });
          // The card is chosen at once; the profile follows while the guest goes on. What pays the
          // order stays chosen when the card is to load the gift card.
          if (isReloadMethod) void setDefaultReloadPaymentMethodId(id);
          else if (!isForTill) void setDefaultPaymentMethodId(id, true);
          ensureListed(id);
          return id;
        } catch (error) {
          logger.error({ error, message: 'Error adding payment method' });
          logCardNotSaved(error);
          throw error;
        }
      }),
  );

  const mergePrepaidCardBalances = useStableCallback(
    (card: { sourceCardNumber: string; sourcePin?: string }) =>
      whileLoading(async () => {
        const merged = await mergeGiftCard(source, card);
        setCheckoutPaymentMethodId(merged.storedPaymentMethodId);
        ensureListed(merged.storedPaymentMethodId);
        return merged;
      }),
  );

  const tellAboutReload = (
    { fdAccountId, prepaidFdAccountId, prepaidBalance, fundValue }: ReloadRequest,
    error: unknown,
  ) => {
    const errors = getGraphQLErrors(error);
    const [coded] = parseGraphQLErrorCodes(error);
    let id: MessageId = 'reloadMirelCardCardError';
    if (errors.length === 0) id = 'reloadNotConfirmed';
    else if (prepaidBalance + fundValue > GIFT_CARD_LIMIT) id = 'exceedsBalanceLimit';
    const isDeclined =
      coded?.errorCode === GraphQLErrorCodes.PAYMENTS_DECLINED_ERROR ||
      coded?.errorCode === GraphQLErrorCodes.PAYMENTS_ERROR;
    if (isDeclined && isApplePay(fdAccountId)) id = 'orderFailureMessageForApplePay';
    if (isDeclined && isGooglePay(fdAccountId)) id = 'orderFailureMessageForGooglePay';
    const isOfWallet = isDeclined && (isApplePay(fdAccountId) || isGooglePay(fdAccountId));
    const dialog =
      coded &&
      getErrorDialogForGraphQLCode(coded, formatMessage as (text: { id: string }) => string);
    const message = formatMessage({ id });
    tellGuest({
      message,
      ...dialog,
      ...(isOfWallet ? { message, body: message } : undefined),
      modalAppearanceEventMessage: 'Error: Reload Prepaid Card Failure',
      error,
    });
    if (errors.length > 0) {
      logger.error({
        message: 'error reloading prepaid card',
        fdAccountId,
        prepaidFdAccountId,
        errors,
        MutationName: 'PrepaidsReload',
      });
    } else {
      logger.error({ error, message: 'Error reloading prepaid card' });
    }
  };

  /** Gives the new balance in cents, or nothing when the money hasn't arrived. */
  const reloadPrepaidCard = useStableCallback((request: ReloadRequest) =>
    whileLoading(async () => {
      try {
        const balance = await loadGiftCard(source, request);
        logGiftCardReload(request);
        return balance;
      } catch (error) {
        tellAboutReload(request, error);
        return undefined;
      }
    }),
  );

  return {
    addPaymentMethod,
    deletePaymentMethod,
    getPaymentMethods,
    /** The same without a word: for what has just changed by an order or on another phone. */
    refreshPaymentMethods: useStableCallback(() => refreshAccounts(source)),
    mergePrepaidCardBalances,
    reloadPrepaidCard,
    getEncryptionDetails: useStableCallback(() => getEncryptionDetails(source)),
    isOperationRunning: running > 0,
    paymentFailure,
    dismissPaymentFailure: useStableCallback(() => {
      setFailure(undefined);
      // The guest may have been asked to look at the gift card's balance.
      void refreshAccounts(source);
    }),
  };
}
