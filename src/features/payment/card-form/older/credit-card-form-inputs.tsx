import type { ComponentProps } from 'react';

import { FieldSet } from '@/components/common/field-set';
import { TextInput } from '@/components/common/text-input';
import { CountrySelect } from '@/components/country-select';
import { Box, HStack } from '@/ruv/components/box';
import { Checkbox } from '@/ruv/components/checkbox';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import type { PaymentValues } from '@/state/payment/card-values';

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
import { excludeNumeric } from '../validation';

/** Wide enough for the longer of both labels on one line. */
const HalfRow = Box.withConfig({ flexGrow: 1, flexBasis: '164px' });

interface Props extends CardFormProps {
  /** The order is a delivery, whose address may be the card's, too. */
  isDelivery?: boolean;
  showSaveCard?: boolean;
}

type AddressField = 'billingStreetAddress' | 'billingApt' | 'billingCity' | 'billingState';

/** A card's fields with its whole address, as far as the deployment asks for it. */
export function CreditCardFormInputs({ isDelivery = false, showSaveCard = true, ...form }: Props) {
  const formatMessage = useFormatMessage();
  const shown = useCardFields();
  const { paymentValues, errors, onChange } = form;
  const labels = useAddressLabels(paymentValues);
  const isSameAddress = isDelivery && paymentValues.billingAddressSameAsDelivery;
  const text = (id: MessageId) => formatMessage({ id } as { id: 'city' });

  const renderAddressField = (
    field: AddressField,
    label: string,
    input: ComponentProps<typeof TextInput>,
  ) => (
    <TextInput
      testID={field}
      label={label}
      value={paymentValues[field]}
      errorMessage={errors[field]}
      onChangeText={(value) => onChange(field, value)}
      isDisabled={isSameAddress}
      required
      {...input}
    />
  );

  const tick = (field: keyof PaymentValues) => (isChecked: boolean) =>
    onChange(field, String(isChecked));

  return (
    <Box>
      <FieldSet aria-label={text('creditCardNumber')}>
        {shown.name ? <NameOnCardField label={text('nameOnCard')} {...form} /> : null}
        {shown.cardNumber ? (
          <CardNumberField
            label={text('creditCardNumber')}
            placeholder="____ ____ ____ ____"
            {...form}
          />
        ) : null}
        {/* On a narrow phone one below the other: a label on two lines would push its field down. */}
        <HStack columnGap="$3" flexWrap="wrap">
          {shown.expiration ? (
            <HalfRow>
              <ExpiryField label={text('cardExpiration')} placeholder="__/__" {...form} />
            </HalfRow>
          ) : null}
          {shown.cvv ? (
            <HalfRow>
              <SecurityCodeField label={text('cvv')} {...form} />
            </HalfRow>
          ) : null}
        </HStack>
        {isDelivery ? (
          <Checkbox
            testID="billing-same-as-delivery"
            mb="$4"
            isChecked={paymentValues.billingAddressSameAsDelivery}
            onChange={tick('billingAddressSameAsDelivery')}
          >
            {text('billingAddressIsSameAsDeliveryAddress')}
          </Checkbox>
        ) : null}
      </FieldSet>

      {shown.addressLine1
        ? renderAddressField('billingStreetAddress', text('streetAddress'), {
            autoComplete: 'street-address',
          })
        : null}
      {shown.addressLine2
        ? renderAddressField('billingApt', text('aptOrSuite'), { required: false })
        : null}
      <HStack gap="$3">
        {shown.city ? (
          <Box flex={2}>
            {renderAddressField('billingCity', text('city'), {
              autoComplete: 'postal-address-locality',
            })}
          </Box>
        ) : null}
        {shown.state ? (
          <Box flex={1}>
            {renderAddressField('billingState', labels.region, {
              value: excludeNumeric(paymentValues.billingState),
              maxLength: labels.regionLength,
              autoComplete: 'postal-address-region',
            })}
          </Box>
        ) : null}
      </HStack>
      {shown.zip ? <ZipField label={labels.zip} isDisabled={isSameAddress} {...form} /> : null}
      {shown.country ? (
        <CountrySelect
          testID="billingCountry"
          label={text('country')}
          value={paymentValues.billingCountry ?? undefined}
          onChange={(country) => onChange('billingCountry', country)}
        />
      ) : null}

      {showSaveCard ? (
        <Checkbox testID="saveCard" isChecked={paymentValues.saveCard} onChange={tick('saveCard')}>
          {text('saveCardDisclaimer')}
        </Checkbox>
      ) : null}
    </Box>
  );
}
