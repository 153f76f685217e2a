import { router } from 'expo-router';

import { useAddCardAddress } from '@/features/payment/methods/add-card-address';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { logAddPaymentMethodClick } from '@/state/amplitude/clicks';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { usePaymentContext } from '@/state/payment';
import { routes } from '@/utils/routing/routes';

import { useStoredMethods } from './use-stored-methods';

/** A guest has one gift card: money from another goes onto it. */
function AddGiftCardLink() {
  const formatMessage = useFormatMessage();
  const hasGiftCard = Boolean(usePaymentContext().getPrepaidPaymentMethod());
  const { isLoading, haveFailed } = useStoredMethods();
  if (haveFailed && !isLoading) return null;
  const text = hasGiftCard
    ? formatMessage(
        { id: 'transferBalanceFromPrepaidCard' },
        { cardAlias: formatMessage({ id: 'cardAlias.zu' }) },
      )
    : formatMessage({ id: 'addNewPaymentMethodGiftCard' });
  return (
    <ActionButton
      fullWidth
      variant={ActionButtonVariants.OUTLINE}
      isLoading={isLoading}
      onPress={() => {
        logAddPaymentMethodClick();
        router.navigate(hasGiftCard ? routes.transferGiftCard : routes.addGiftCard);
      }}
    >
      {text}
    </ActionButton>
  );
}

export function AddMethodButtons() {
  const formatMessage = useFormatMessage();
  const isGiftCardOn = useFlag(LaunchDarklyFlag.ENABLE_GIFT_CARD);
  const getAddCardAddress = useAddCardAddress();
  return (
    <VStack space="$2" width="100%">
      <ActionButton
        fullWidth
        variant={ActionButtonVariants.OUTLINE}
        onPress={() => router.navigate(getAddCardAddress())}
      >
        {formatMessage({ id: 'addPaymentMethodOrReload' })}
      </ActionButton>
      {isGiftCardOn ? <AddGiftCardLink /> : null}
    </VStack>
  );
}
