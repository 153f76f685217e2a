import { router, type Href } from 'expo-router';
import { useState } from 'react';

import { VStack } from '@/ruv/components/box';
import { InlineAlert } from '@/ruv/components/inline-alert';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { usePaymentContext } from '@/state/payment';
import type { PaymentValues } from '@/state/payment/card-values';
import { useUIContext } from '@/state/ui';

import { CreditCardFormInputs } from '../../card-form/older/credit-card-form-inputs';
import { useCardFormRules, type ChangeCardField } from '../../card-form/use-card-form';
import { initialErrorState } from '../../card-form/validation';
import { useAddCardAddress } from '../../methods/add-card-address';
import { usePrepaidsPaymentMethods } from '../use-prepaids-payment-methods';

import { PaymentMethodSelect } from './payment-method-select';

interface Props {
  isDelivery: boolean;
  /** In cents. */
  reloadAmount: number;
  reloadPaymentValues: PaymentValues;
  setReloadPaymentValues: (values: PaymentValues) => void;
}

/** Says that the gift card will be loaded for this order, and asks with what. */
export function PrepaidMethodReload({
  isDelivery,
  reloadAmount,
  reloadPaymentValues,
  setReloadPaymentValues,
}: Props) {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForUser } = useUIContext();
  const { setPrepaidReloadPaymentMethodId } = usePaymentContext();
  const { reloadPaymentMethods, selectedReloadPaymentMethod, nonSelectedReloadPaymentMethods } =
    usePrepaidsPaymentMethods();
  const getAddCardAddress = useAddCardAddress();
  const change = useCardFormRules();
  const [errors, setErrors] = useState(initialErrorState);

  const onChange: ChangeCardField = (field, value) => {
    const after = change({ values: reloadPaymentValues, errors }, field, value);
    setErrors(after.errors);
    setReloadPaymentValues(after.values);
  };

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
          onAddPress={() => router.navigate(getAddCardAddress({ isReloadMethod: true }) as Href)}
        />
      ) : (
        <CreditCardFormInputs
          paymentValues={reloadPaymentValues}
          errors={errors}
          onChange={onChange}
          isDelivery={isDelivery}
        />
      )}
    </VStack>
  );
}
