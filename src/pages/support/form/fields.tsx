import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import {
  FormikCheckbox,
  FormikDateInput,
  FormikMaskInput,
  FormikSelect,
  FormikTextInput,
} from '@/components/form/bound-inputs';
import { TermsOfServiceLabel } from '@/components/modal-auth/opt-in-labels';
import { toaster } from '@/components/toaster';
import { useGetRestaurantsLazyQuery } from '@/generated/sanity-graphql';
import { Box } from '@/ruv/components/box';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { useField, useForm } from '@/utils/form';
import type { DateObject } from '@/utils/form-validation/rules';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { formatMoment } from '@/utils/intl/format-moment';
import { noop } from '@/utils/noop';

import { StoreSelectorModal } from './store-selector-modal';
import { getAddress, type SupportFormValues } from './values';

export const simplifiedServiceModesForSupport = ['pickUp', 'delivery', 'notApplicable'] as const;

/** The keyboard is gone by then. */
const KEYBOARD_LEAVES_MS = 300;

/** An account that loads late, or changes, fills only what the guest has left as it was. */
function useFillUntouched(initialValues: SupportFormValues) {
  const { values, setFieldValue } = useForm();
  const filled = useRef(initialValues);
  const { name, email } = initialValues;
  const fill = useStableCallback(() => {
    const before = filled.current;
    filled.current = initialValues;
    if (values.name === before.name) setFieldValue('name', name);
    // An account's address can't be corrected, so it must be the account's.
    if (email || values.email === before.email) setFieldValue('email', email);
  });
  useEffect(() => {
    if (filled.current.name !== name || filled.current.email !== email) fill();
  }, [name, email, fill]);
}

/** The restaurant and the day of a visit. */
function VisitFields() {
  const formatMessage = useFormatMessage();
  const { setFieldValue } = useForm();
  const { value: address } = useField<string>('storeAddress');
  const { value: date, setValue: setDate } = useField<DateObject>('orderDateTime');
  const [isChooserOpen, setIsChooserOpen] = useState(false);
  const [findRestaurants] = useGetRestaurantsLazyQuery();

  const openChooser = () => {
    if (!Keyboard.isVisible()) {
      setIsChooserOpen(true);
      return;
    }
    Keyboard.dismiss();
    setTimeout(() => setIsChooserOpen(true), KEYBOARD_LEAVES_MS);
  };
  const choose = async (id: string) => {
    const { data } = await findRestaurants({ variables: { filter: { _id: id }, limit: 1 } });
    const restaurant = data?.allRestaurants[0];
    // No message is sent without a number, and no field would say why.
    if (!restaurant?.number) {
      toaster.negative(formatMessage({ id: 'somethingWrong' }));
      return;
    }
    setFieldValue('storeId', restaurant.number);
    setFieldValue('storeAddress', getAddress(restaurant.physicalAddress));
  };
  return (
    <>
      <FormikMaskInput
        name="storeAddress"
        testID="store-address-input"
        label={formatMessage({ id: 'location' })}
        placeholder={formatMessage({ id: 'clickToSelectLocation' })}
        value={address}
        onPress={openChooser}
      />
      <Box mt="$1" mb="$4">
        <FormikDateInput
          name="orderDateTime"
          testID="order-date-time-input"
          label={formatMessage({ id: 'orderDate' })}
          onChange={(part, text) => setDate({ ...date, [part]: text })}
        />
      </Box>
      {isChooserOpen ? (
        <StoreSelectorModal
          onDismiss={() => setIsChooserOpen(false)}
          onStoreSelect={(id) => void choose(id).catch(noop)}
        />
      ) : null}
    </>
  );
}

interface Props {
  initialValues: SupportFormValues;
  /** When the order was placed. */
  orderDate?: string;
  showRestaurantSelector: boolean;
  showServiceModeSelector: boolean;
}

export function SupportFormFields({
  initialValues,
  orderDate,
  showRestaurantSelector,
  showServiceModeSelector,
}: Props) {
  const formatMessage = useFormatMessage();
  const { locale } = useLocale();
  useFillUntouched(initialValues);
  const modes = simplifiedServiceModesForSupport.map((id) => formatMessage({ id }));
  return (
    <>
      <FormikTextInput
        name="name"
        testID="name-input"
        label={formatMessage({ id: 'name' })}
        autoComplete="name"
        autoFocus
      />
      {orderDate ? (
        <FormikTextInput
          name="orderDate"
          testID="order-date-field"
          label={formatMessage({ id: 'orderDate' })}
          value={[
            formatMoment(orderDate, locale, { timeStyle: 'short' }),
            formatMoment(orderDate, locale, { dateStyle: 'short' }),
          ].join(' ')}
          isDisabled
        />
      ) : null}
      <FormikTextInput
        name="email"
        testID="email-input"
        label={formatMessage({ id: 'yourEmail' })}
        isDisabled={initialValues.email !== ''}
        autoComplete="email"
        autoCapitalize="none"
        keyboardType="email-address"
      />
      {showRestaurantSelector ? <VisitFields /> : null}
      <FormikTextInput
        name="comments"
        testID="comments-input"
        label={formatMessage({
          id: showRestaurantSelector ? 'describeIssueAndIncludePhoneNumber' : 'describeIssue',
        })}
        required
        multiline
        numberOfLines={5}
        // Of an empty field a phone shows one line only.
        minHeight="104px"
        textAlignVertical="top"
      />
      {showServiceModeSelector ? (
        <FormikSelect
          name="serviceMode"
          testID="service-mode-dropdown"
          label={formatMessage({ id: 'pleaseSelectOne' })}
          required
          options={modes.map((mode) => ({ value: mode, label: mode }))}
        />
      ) : null}
      <FormikCheckbox
        name="agreesToTermsOfService"
        testID="faq-support-tos"
        aria-label={formatMessage({ id: 'agreeToTermsOfService' })}
        label={<TermsOfServiceLabel />}
        alignItems="flex-start"
      />
    </>
  );
}
