import { router } from 'expo-router';

import { VStack } from '@/ruv/components/box';
import { InlineAlert } from '@/ruv/components/inline-alert';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { usePaymentContext } from '@/state/payment';
import { useFormatMoney } from '@/state/ui/money';

import { CreditCardFormInputs } from '../../card-form/older/credit-card-form-inputs';
import type { useCardForm } from '../../card-form/use-card-form';
import { useAddCardAddress } from '../../methods/add-card-address';
import { usePrepaidsPaymentMethods } from '../use-prepaids-payment-methods';

import { PaymentMethodSelect } from './payment-method-select';

interface Props {
  /** In cents. */
  reloadAmount: number;
  /** Of the card that loads the gift card when the guest has stored none. */
  cardForm: ReturnType<typeof useCardForm>;
}

/** Says that the gift card will be loaded for this order, and asks with what. */
export function PrepaidMethodReload({ reloadAmount, cardForm }: Props) {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForUser } = useFormatMoney();
  const { setPrepaidReloadPaymentMethodId } = usePaymentContext();
  const { reloadPaymentMethods, selectedReloadPaymentMethod, nonSelectedReloadPaymentMethods } =
    usePrepaidsPaymentMethods();
  const getAddCardAddress = useAddCardAddress();

  const amount = { reloadAmount: formatCurrencyForUser(reloadAmount) };
  const hasMethods = reloadPaymentMethods.length > 0;
  return (
    <VStack gap="$3">
      <InlineAlert
        status="info"
        message={`${formatMessage({ id: 'reloadExplanation.zu' }, amount)} ${formatMessage({ id: 'youWillBeCharged' }, amount)}`}
      />
      <Text variant="copyTwo" fontWeight="bold">
        {`${formatMessage({ id: hasMethods ? 'loadWith' : 'addCreditCard' })}:`}
      </Text>
      {hasMethods ? (
        <PaymentMethodSelect
          selectedMethod={selectedReloadPaymentMethod}
          nonSelectedMethods={nonSelectedReloadPaymentMethods}
          onOptionClick={setPrepaidReloadPaymentMethodId}
          onAddPress={() => router.navigate(getAddCardAddress({ isReloadMethod: true }))}
        />
      ) : (
        <CreditCardFormInputs
          paymentValues={cardForm.values}
          errors={cardForm.errors}
          onChange={cardForm.onChange}
          onLeave={cardForm.onLeave}
          // Only a stored card can load another one.
          showSaveCard={false}
        />
      )}
    </VStack>
  );
}
