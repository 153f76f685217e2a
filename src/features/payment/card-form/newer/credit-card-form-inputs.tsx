import { useFirstField } from '@/platform/keyboard/first-field';
import { Box, HStack } from '@/ruv/components/box';
import { Checkbox } from '@/ruv/components/checkbox';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import { useCardFields } from '../card-settings';
import {
  CardNumberField,
  ExpiryField,
  NameOnCardField,
  SecurityCodeField,
  ZipField,
  type CardFormProps,
} from '../fields';
import { useAddressLabels } from '../use-address-labels';

interface Props extends CardFormProps {
  /** The order is a delivery, whose address may be the card's, too. */
  isDelivery: boolean;
  /** The guest may also pay with the card just once. */
  canPayOnce: boolean;
}

/** A card's fields as the newer checkout shows them: the card first, and no more than it takes. */
export function CreditCardFormInputs({ isDelivery, canPayOnce, ...form }: Props) {
  const formatMessage = useFormatMessage();
  const shown = useCardFields();
  const firstField = useFirstField();
  const { paymentValues, onChange } = form;
  const labels = useAddressLabels(paymentValues);
  return (
    <Box>
      {shown.cardNumber ? (
        <CardNumberField
          {...firstField}
          label={formatMessage({ id: 'creditCardNumber' })}
          placeholder="0000 0000 0000 0000"
          emptyIcon="whiteEmptyCreditCard"
          {...form}
        />
      ) : null}
      <HStack gap="$3">
        {shown.expiration ? (
          <Box flex={1}>
            <ExpiryField
              label={formatMessage({ id: 'expirationDate' })}
              placeholder="MM / YY"
              {...form}
            />
          </Box>
        ) : null}
        {shown.cvv ? (
          <Box flex={1}>
            <SecurityCodeField label={formatMessage({ id: 'cvv' })} placeholder="123" {...form} />
          </Box>
        ) : null}
      </HStack>
      {shown.name ? (
        <NameOnCardField
          label={formatMessage({ id: 'nameOnCard' })}
          focusedPlaceholder="Jane Smith"
          {...form}
        />
      ) : null}
      {isDelivery ? (
        <Checkbox
          testID="billing-same-as-delivery"
          mb="$4"
          isChecked={paymentValues.billingAddressSameAsDelivery}
          onChange={(isChecked) => onChange('billingAddressSameAsDelivery', String(isChecked))}
        >
          {formatMessage({ id: 'billingAddressIsSameAsDeliveryAddress' })}
        </Checkbox>
      ) : null}
      {shown.zip ? (
        <ZipField
          label={labels.zip}
          focusedPlaceholder={formatMessage({ id: 'zipCode' })}
          isDisabled={isDelivery && paymentValues.billingAddressSameAsDelivery}
          {...form}
        />
      ) : null}
      {canPayOnce ? (
        <Checkbox
          testID="saveCard"
          isChecked={paymentValues.saveCard}
          onChange={(isChecked) => onChange('saveCard', String(isChecked))}
        >
          {formatMessage({ id: 'saveCardDisclaimer' })}
        </Checkbox>
      ) : (
        <Text variant="copyTwo">{formatMessage({ id: 'saveCardDisclaimerRedesign' })}</Text>
      )}
    </Box>
  );
}
