import { useIsFocused } from 'expo-router';
import { useEffect, useRef, useState } from 'react';

import { toaster } from '@/components/toaster';
import {
  useLoyaltyUpdateIdAndPayMutation,
  useLoyaltyUserQuery,
  type LoyaltyUserFragment,
} from '@/generated/graphql-gateway';
import { useAskAgain } from '@/remote/graphql/use-ask-again';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { usePaymentContext } from '@/state/payment';
import { changeOrLook } from '@/state/payment/operations/change-or-look';
import {
  canPay,
  findPaymentMethod,
  getPaymentMethodId,
  isAllowedQuickPayMethod,
  type PaymentAccount,
} from '@/state/payment/payment-kinds';
import { useEffectOnUpdates } from '@/utils/hooks/use-effect-on-updates';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';
import { noop } from '@/utils/noop';

type Setting = LoyaltyUserFragment['idPay'];

/** Keeps the setting at the gateway. The switch shows what was confirmed, not what was wished. */
function useSaveSetting(loyaltyId: string | undefined, readSetting: () => Promise<Setting>) {
  const { setIsQuickPayEnabled } = useInRestaurantRedemptionContext();
  const [loyaltyQuickPayMutation] = useLoyaltyUpdateIdAndPayMutation({
    refetchQueries: ['LoyaltyUser'],
    // An answer that is older than the change would undo it on the screen.
    awaitRefetchQueries: true,
  });
  const [isSaving, setIsSaving] = useState(false);

  const send = (loyaltyId: string, enabled: boolean, card: PaymentAccount | undefined) => {
    const storedPaymentMethodId = card && getPaymentMethodId(card);
    const change = async () => {
      const idAndPayInput = { enabled, storedPaymentMethodId };
      const { data, error } = await loyaltyQuickPayMutation({
        variables: { loyaltyId, idAndPayInput },
      });
      if (error) throw error;
      return data?.loyaltyUpdateIdAndPay?.enabled;
    };
    // With the answer lost, the till may charge that card all the same.
    const look = async () => {
      const held = await readSetting();
      const isOwnCard = (held?.storedPaymentMethodId ?? undefined) === storedPaymentMethodId;
      return held?.enabled === enabled && isOwnCard ? enabled : undefined;
    };
    return changeOrLook('pay at the till', change, look).catch(() => undefined);
  };

  const saveSetting = async (enabled: boolean, card?: PaymentAccount): Promise<boolean> => {
    if (!loyaltyId) return false;
    setIsSaving(true);
    const confirmed = await send(loyaltyId, enabled, card);
    setIsSaving(false);
    if (typeof confirmed !== 'boolean') return false;
    setIsQuickPayEnabled(confirmed);
    return confirmed === enabled;
  };
  return { saveSetting, isSaving };
}

/** Whether the restaurant may take the money with the code, and from which card. */
export function useQuickPayState() {
  const formatMessage = useFormatMessage();
  const { loyaltyUserId } = useLoyaltyUserId();
  const { isQuickPayEnabled: known, setIsQuickPayEnabled } = useInRestaurantRedemptionContext();
  const isQuickPayEnabled = Boolean(known);
  const {
    paymentMethods,
    loading: areCardsLoading,
    haveAccountsFailed,
    refreshPaymentMethods,
    cardAddedForQuickPay,
    setCardAddedForQuickPay,
    isOrbital,
  } = usePaymentContext();
  const { data, error, loading, refetch } = useLoyaltyUserQuery({
    variables: { loyaltyId: loyaltyUserId ?? '' },
    fetchPolicy: 'network-only',
    skip: !loyaltyUserId,
  });
  // Without it, the switch would read "off" while the till charges.
  useAskAgain(Boolean(error), refetch);
  // The tab lives on between two visits, and what the till charges may have changed. The cards come
  // first: one that was added on another phone would count as gone.
  const isFocused = useIsFocused();
  useEffectOnUpdates(() => {
    if (!isFocused || !loyaltyUserId) return;
    void refreshPaymentMethods()
      .then(() => refetch())
      .catch(noop);
  }, [isFocused]);
  const { saveSetting, isSaving } = useSaveSetting(
    loyaltyUserId,
    async () => (await refetch()).data?.loyaltyUserV2?.idPay,
  );
  const [selectedId, setSelectedId] = useState<string>();

  const idPay = data?.loyaltyUserV2?.idPay;
  const availablePaymentMethods = paymentMethods.filter(isAllowedQuickPayMethod);
  const selectedCard = findPaymentMethod(availablePaymentMethods, selectedId);
  const isReady = Boolean(idPay) && !areCardsLoading && !haveAccountsFailed;
  const isValid = (card: PaymentAccount | undefined): card is PaymentAccount =>
    card !== undefined && canPay(card, isOrbital);

  /** The account's card may be gone by now: then nobody pays until the guest says so again. */
  const takeOver = useStableCallback(() => {
    if (!idPay) return;
    const { enabled, storedPaymentMethodId } = idPay;
    const stored = findPaymentMethod(availablePaymentMethods, storedPaymentMethodId);
    setIsQuickPayEnabled(Boolean(enabled && stored));
    const card = stored ?? availablePaymentMethods.at(-1);
    setSelectedId(getPaymentMethodId(card));
    const next = isValid(card) ? card : undefined;
    if (!stored && (enabled || storedPaymentMethodId || next)) void saveSetting(false, next);
  });

  const choose = async (card: PaymentAccount | undefined, isOn: boolean) => {
    if (!isValid(card)) return;
    if (await saveSetting(isOn, card)) setSelectedId(getPaymentMethodId(card));
    else toaster.negative(formatMessage({ id: 'errorProcessingRequest' }));
  };
  // The list may hold it only a moment later, and at any place.
  const addedCard = findPaymentMethod(availablePaymentMethods, cardAddedForQuickPay);
  const takeAddedCard = useStableCallback(() => {
    setCardAddedForQuickPay('');
    void choose(addedCard, true);
  });

  const isCardAdded = addedCard !== undefined;
  // The tab lives on while cards are deleted elsewhere.
  const isCardGone = Boolean(selectedId) && !selectedCard;
  // The till goes by the account: a change may be made after all once its answer was lost.
  const held = idPay && `${loyaltyUserId} ${idPay.enabled} ${idPay.storedPaymentMethodId}`;
  const takenOver = useRef<typeof held>(undefined);
  // Another guest may have signed in between two visits, of whom a phone's tab has seen nothing.
  const isForgotten = known === undefined;
  useEffect(() => {
    // What is being saved may replace the card that is gone.
    if (!isReady || isSaving) return;
    if (isCardAdded) takeAddedCard();
    else if (takenOver.current !== held || isForgotten || isCardGone) takeOver();
    takenOver.current = held;
  }, [isReady, isSaving, isCardAdded, isCardGone, isForgotten, held, takeOver, takeAddedCard]);

  const handleToggle = async (): Promise<void> => {
    const toggleStatus = !isQuickPayEnabled;
    // Switching off needs no card that could pay.
    if (toggleStatus && !isValid(selectedCard)) return;
    logger.info({ message: '[INFO] Quick Pay Toggle', loyaltyId: loyaltyUserId, toggleStatus });
    if (await saveSetting(toggleStatus, selectedCard)) return;
    toaster.negative(formatMessage({ id: 'errorProcessingRequest' }));
  };

  return {
    isQuickPayEnabled,
    isQuickPayAvailable: isReady && (isQuickPayEnabled || isValid(selectedCard)),
    isLoading: loading && !data,
    isSaving,
    availablePaymentMethods,
    selectedId: getPaymentMethodId(selectedCard),
    handleToggle,
    handleSelection: (id?: string) => {
      // Of two cards on their way, the first could arrive last, and pay.
      if (!isSaving) void choose(findPaymentMethod(availablePaymentMethods, id), isQuickPayEnabled);
    },
  };
}
