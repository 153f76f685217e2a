import { Redirect, router, useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { CardModal } from '@/components/card-modal';
import { DeliveryCancellationPolicy } from '@/components/checkout/delivery-fees/cancellation-policy';
import { ErrorAnnouncement } from '@/features/payment/card-form/error-announcement';
import { CreditCardFormInputs } from '@/features/payment/card-form/older/credit-card-form-inputs';
import { useCardForm } from '@/features/payment/card-form/use-card-form';
import { useAddCardAddress } from '@/features/payment/methods/add-card-address';
import { PaymentMethod } from '@/features/payment/methods/payment-method';
import { PrepaidMethodReload } from '@/features/payment/prepaid/older/prepaid-method-reload';
import { PrepaidTransferBalance } from '@/features/payment/prepaid/older/prepaid-transfer-balance';
import { usePrepaidsPaymentMethods } from '@/features/payment/prepaid/use-prepaids-payment-methods';
import { WalletButton, type ButtonWallet } from '@/features/payment/wallets/buttons/wallet-button';
import { Box, VStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';
import { Header } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag, useLDContext } from '@/state/launchdarkly';
import { usePaymentContext } from '@/state/payment';
import {
  canPay,
  extractPaymentTypeForLD,
  findPaymentMethod,
  getPaymentMethodId,
} from '@/state/payment/payment-kinds';
import { routes } from '@/utils/routing/routes';

import { PaymentWarning } from '../disclaimers';
import { CheckoutFooter } from '../footer/checkout-footer';
import { useForgottenCard } from '../payment-selector/use-forgotten-card';
import { useLogChosenMethod } from '../payment-selector/use-log-chosen-method';
import { useCheckoutContext } from '../state/context';
import { Card } from '../widget';

import { NextButton } from './next-button';
import { Totals } from './totals';
import { useGoOn } from './use-go-on';
import { useNewCard } from './use-new-card';
import { useWhenSettled } from './use-when-settled';

/** Wallets that can be taken without a look at the list. */
const QUICK_WALLETS: readonly ButtonWallet[] = ['PAYPAL', 'VENMO'];

/** How the order is paid. */
export function Payment() {
  const formatMessage = useFormatMessage();
  const checkout = useCheckoutContext();
  const {
    isPaymentType,
    isPaymentProcessor,
    isDeliveryOrder,
    isSubmittingOrder,
    isLoadingPaymentMethods,
    isCheckoutLoading,
  } = checkout;
  const {
    paymentMethods,
    checkoutPaymentMethod,
    checkoutPaymentMethodId,
    prepaidReloadPaymentMethodId,
    setCheckoutPaymentMethodId,
  } = usePaymentContext();
  const isGiftCardOn = useFlag(LaunchDarklyFlag.ENABLE_GIFT_CARD);
  const { reloadPaymentMethods } = usePrepaidsPaymentMethods();
  const getAddCardAddress = useAddCardAddress();
  /** While the card form is open: what the guest had chosen before. */
  const [formerId, setFormerId] = useState<string>();
  // A gift card that was added meanwhile pays instead.
  const isAddCardOpen = formerId !== undefined && !checkoutPaymentMethodId;
  const [isAddGiftCardMethodSelected, setIsAddGiftCardMethodSelected] = useState(false);
  // The guest is back from the gift card's page, by whichever way, and maybe without one.
  useFocusEffect(useCallback(() => setIsAddGiftCardMethodSelected(false), []));
  const cardForm = useCardForm({ isDelivery: isDeliveryOrder });
  const reloadForm = useCardForm({ isDelivery: false });
  const { takeCard, isTaking, cardViews } = useNewCard();
  const { goOn, isConfirmationNext, dialogs } = useGoOn();
  const payAsShown = () => {
    // The next page doesn't say what pays: a list that comes only then must not change it.
    setCheckoutPaymentMethodId(checkoutPaymentMethodId);
    goOn();
  };
  const goOnWhenSettled = useWhenSettled((id) => {
    // A new card may have got the account's id meanwhile, in place of the processor's.
    const wantedId = getPaymentMethodId(findPaymentMethod(paymentMethods, id)) || id;
    // A card that the list doesn't hold yet would leave the payment to another.
    if ([checkoutPaymentMethodId, prepaidReloadPaymentMethodId].includes(wantedId)) payAsShown();
  });
  useForgottenCard();
  const leaveCardForm = useEffectEvent(() => {
    if (isAddCardOpen) setCheckoutPaymentMethodId(formerId);
  });
  useEffect(() => () => leaveCardForm(), []);
  useLogChosenMethod(checkoutPaymentMethod);
  const { updateLDUser } = useLDContext();
  // Flags may go by it. Without a value, the service would keep that of the method before.
  const paymentType = extractPaymentTypeForLD(checkoutPaymentMethod) ?? null;
  useEffect(() => void updateLDUser({ paymentType }), [paymentType, updateLDUser]);

  if (checkout.isNothingToOrder) return <Redirect href={routes.cart} />;

  const handlePaymentMethodSelected = (id = '') => {
    setFormerId(undefined);
    setCheckoutPaymentMethodId(id);
  };
  const hasReload = checkout.showReloadPaymentMethods;
  const isReloadCardMissing = hasReload && reloadPaymentMethods.length === 0;

  const press = async () => {
    if (isTaking || isCheckoutLoading) return;
    const at = Date.now();
    if (isAddCardOpen || isReloadCardMissing) {
      const id = isAddCardOpen
        ? await takeCard(cardForm)
        : await takeCard(reloadForm, { isReloadMethod: true });
      if (!id) return;
      setFormerId(undefined);
      goOnWhenSettled({ id, at });
    } else if (checkoutPaymentMethod) {
      const accountToDelete = getPaymentMethodId(checkoutPaymentMethod);
      if (canPay(checkoutPaymentMethod, isPaymentProcessor.orbital)) payAsShown();
      else router.navigate(getAddCardAddress({ accountToDelete }));
    }
  };
  const payWith = (wallet: ButtonWallet) => {
    handlePaymentMethodSelected(wallet);
    goOnWhenSettled({ id: wallet, at: Date.now() });
  };

  const isOff = isPaymentType.prepaid && !isGiftCardOn;
  const quickWallets = QUICK_WALLETS.filter(
    (wallet) =>
      !isAddCardOpen &&
      wallet !== checkoutPaymentMethodId &&
      findPaymentMethod(paymentMethods, wallet),
  );
  return (
    <CardModal
      headerText={formatMessage({ id: 'payment' })}
      dismissType="back"
      scrollView
      standardPadding
      footer={
        <CheckoutFooter>
          <NextButton
            isConfirmationNext={isConfirmationNext}
            isDisabled={isOff || (!checkoutPaymentMethod && !isAddCardOpen)}
            isLoading={isTaking}
            onPress={() => void press()}
          />
        </CheckoutFooter>
      }
    >
      <VStack gap="$4">
        <Header variant="headerTwo" mb="$0">
          {formatMessage({ id: 'paymentDetails' })}
        </Header>
        <Skeleton
          height="58px"
          borderRadius="xl"
          isLoaded={!isLoadingPaymentMethods || isSubmittingOrder || isTaking}
        >
          <Box pointerEvents={isSubmittingOrder || isTaking ? 'none' : 'auto'}>
            <PaymentMethod
              methods={paymentMethods}
              selectedMethodId={checkoutPaymentMethodId}
              handleSelect={handlePaymentMethodSelected}
              isAddCardOpen={isAddCardOpen}
              openAddCardOnPress={(isOpen) =>
                setFormerId(isOpen ? checkoutPaymentMethodId : undefined)
              }
              isAddGiftCardMethodSelected={isAddGiftCardMethodSelected}
              setIsAddGiftCardMethodSelected={setIsAddGiftCardMethodSelected}
              isOrbitalPaymentEnabled={isPaymentProcessor.orbital}
            />
          </Box>
        </Skeleton>
        {isAddCardOpen ? (
          <Card gap="$0">
            <ErrorAnnouncement errors={cardForm.errors} />
            <CreditCardFormInputs
              paymentValues={cardForm.values}
              errors={cardForm.errors}
              onChange={cardForm.onChange}
              onLeave={cardForm.onLeave}
              isDelivery={isDeliveryOrder}
            />
          </Card>
        ) : null}
        {isPaymentType.prepaid ? <PrepaidTransferBalance /> : null}
        {hasReload ? (
          <Box pointerEvents={isSubmittingOrder || isTaking ? 'none' : 'auto'}>
            <PrepaidMethodReload reloadAmount={checkout.reloadAmount} cardForm={reloadForm} />
          </Box>
        ) : null}
        <Totals isDisabled={isOff || isSubmittingOrder} />
        {isAddCardOpen ? null : <PaymentWarning />}
        {quickWallets.map((wallet) => (
          <WalletButton
            key={wallet}
            wallet={wallet}
            isDisabled={isCheckoutLoading}
            onPress={() => payWith(wallet)}
          />
        ))}
        {isDeliveryOrder ? <DeliveryCancellationPolicy /> : null}
      </VStack>
      {cardViews}
      {dialogs}
    </CardModal>
  );
}
