import { useEffect, useEffectEvent, useState, type Ref } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';

import { TextInput } from '@/components/common/text-input';
import { Icon } from '@/ruv/components/icon';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';
import { enableNumericPhoneValidation } from '@/utils/environment';
import {
  getPhoneNumberErrorMessage,
  isPhoneNumberValid,
  type PhoneNumberCheck,
} from '@/utils/form-validation/phone-number';

/** Of a number without its country's prefix. */
const PHONE_NUMBER_LENGTH = 10;
const ITU_COUNTRY_CODES = { US: '+1', CA: '+1' } as const;

interface Props {
  ref?: Ref<NativeTextInput>;
  /** What the cart says of a number that won't do, in place of the field's own words. */
  errorMessage?: string;
  onCheck?: (isValid: boolean) => void;
}

/** Where the driver reaches the guest. It shows the order's number until the guest types another. */
export function PhoneNumberInput({ ref, errorMessage, onCheck }: Props) {
  const formatMessage = useFormatMessage();
  const { region } = useLocale();
  const { orderPhoneNumber, setOrderPhoneNumber } = useOrderContext();
  const [typed, setTyped] = useState<string>();
  const [check, setCheck] = useState<PhoneNumberCheck>({ valid: true });
  const shown = typed ?? orderPhoneNumber;

  const settle = useEffectEvent((answer: PhoneNumberCheck) => {
    setCheck(answer);
    if (typed === undefined) return;
    if (answer.valid) {
      const prefix = typed.length === PHONE_NUMBER_LENGTH ? ITU_COUNTRY_CODES[region] : '';
      setOrderPhoneNumber(`${prefix}${typed}`);
    }
    onCheck?.(answer.valid);
  });
  useEffect(() => {
    let isLatest = true;
    void isPhoneNumberValid({
      phoneNumber: shown,
      simpleValidation: Boolean(enableNumericPhoneValidation()),
      country: region,
    }).then((answer) => {
      if (isLatest) settle(answer);
    });
    return () => {
      isLatest = false;
    };
  }, [shown, region]);

  // A number that came with the order has been checked where it came from.
  const isFromOrder = typed === undefined && Boolean(orderPhoneNumber);
  const accept = useEffectEvent(() => onCheck?.(true));
  useEffect(() => {
    if (isFromOrder) accept();
  }, [isFromOrder, orderPhoneNumber]);

  const error = check.valid
    ? undefined
    : errorMessage ||
      getPhoneNumberErrorMessage(check.error, formatMessage as (message: { id: string }) => string);
  return (
    <TextInput
      ref={ref}
      required
      noMargin
      testID="delivery-phone-number"
      label={formatMessage({ id: 'phoneNumber' })}
      placeholder={formatMessage({ id: 'phoneNumberPlaceholder' })}
      keyboardType="phone-pad"
      autoComplete="tel"
      value={shown}
      onChangeText={(text) => setTyped(text.replaceAll(/[^+\d]/g, ''))}
      errorMessage={error}
      endIcon={check.valid && orderPhoneNumber ? <Icon variant="check" aria-hidden /> : null}
    />
  );
}
