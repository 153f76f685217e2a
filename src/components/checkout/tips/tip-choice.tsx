import { useEffect, useRef, useState } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';

import { TextInput } from '@/components/common/text-input';
import { Text } from '@/ruv/components/text';
import { ToggleButtonGroup } from '@/ruv/components/toggle-button-group';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLocale } from '@/state/intl';
import { TipAmounts, type TipRequest, type TipSelection } from '@/state/order/tips';
import { useFormatMoney } from '@/state/ui/money';
import { CURRENCY_PREFIX } from '@/utils/intl/locales';
import { LogUserErrorSeverity } from '@/utils/logger/log-user-error-message';

import { keepAmount } from './read-tip';

const OTHER = 'other';
/** With the currency's sign: "$50.00". */
const MAX_LENGTH = 6;

/** What a checkout holds of the courier's tip. All amounts but the chosen ones in cents. */
export interface Tip {
  tipAmount: number;
  tipSelection: TipSelection;
  setTipSelection: (selection: TipSelection) => void;
  updateTipAmount: (request: TipRequest) => void;
  showTipPercentage: boolean;
  subTotalCents: number;
  otherDiscountAmount: number;
}

interface Props {
  tip: Tip;
  /** What an amount of the guest's own begins with. */
  emptyAmount: 0 | undefined;
  /** Hears the digits and the point of what was typed; nothing after a press on a button. */
  onType: (amount: string | undefined) => void;
  /** Of the field. */
  label: string;
  errorMessage?: string;
  placeholder?: string;
  isDisabled?: boolean;
  isEntryDisabled?: boolean;
  isLoading?: boolean;
}

/** Three tips to choose from, and a field for any other. */
export function TipChoice({
  tip,
  emptyAmount,
  onType,
  label,
  errorMessage,
  placeholder,
  isDisabled = false,
  isEntryDisabled = false,
  isLoading = false,
}: Props) {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForLocale } = useFormatMoney();
  const prefix = CURRENCY_PREFIX[useLocale().locale];
  const { tipSelection, showTipPercentage, subTotalCents, otherDiscountAmount } = tip;
  const { isOtherSelected, otherAmount = '' } = tipSelection;
  const [entry, setEntry] = useState(`${prefix}${otherAmount}`);

  const field = useRef<NativeTextInput>(null);
  const wasOtherSelected = useRef(isOtherSelected);
  useEffect(() => {
    if (isOtherSelected && !wasOtherSelected.current) field.current?.focus();
    wasOtherSelected.current = isOtherSelected;
  }, [isOtherSelected]);

  const kind = showTipPercentage ? 'percent' : 'dollar';
  const choose = (choice: number | typeof OTHER) => {
    const isOther = choice === OTHER;
    setEntry('');
    onType(undefined);
    tip.setTipSelection({
      ...tipSelection,
      isOtherSelected: isOther,
      ...(isOther ? { otherAmount: emptyAmount } : { [`${kind}Amount`]: choice }),
    });
    tip.updateTipAmount({
      subTotalCents,
      otherDiscountAmount,
      newTipOption: isOther ? 'dollar' : kind,
      newTipAmount: isOther ? 0 : choice,
    });
  };
  const type = (text: string) => {
    const amount = keepAmount(text);
    setEntry(`${prefix}${amount}`);
    onType(amount);
  };

  const toOption = (value: number) => {
    const amount = showTipPercentage ? `${value}%` : formatCurrencyForLocale(value * 100);
    return {
      value,
      label: amount,
      accessibilityLabel: formatMessage({ id: 'tipOption' }, { amount }),
    };
  };
  const presets = showTipPercentage ? TipAmounts.PERCENT_AMOUNTS : TipAmounts.DOLLAR_AMOUNTS;
  const isTooMuch = !isLoading && (!isOtherSelected || !entry) && tip.tipAmount > subTotalCents;
  return (
    <>
      <ToggleButtonGroup<number | typeof OTHER>
        aria-label={formatMessage({ id: 'selectTip' })}
        value={isOtherSelected ? OTHER : tipSelection[`${kind}Amount`]}
        onChangeValue={choose}
        isDisabled={isDisabled}
        _toggleButton={{ flexBasis: 0, px: '$1' }}
        options={[
          ...presets.map(toOption),
          {
            value: OTHER,
            label: formatMessage({ id: 'other' }),
            accessibilityLabel: formatMessage({ id: 'otherTip' }),
          },
        ]}
      />
      {isTooMuch ? (
        <Text role="alert" testID="showTipSelectBtnError" color="token.text-error">
          {formatMessage({ id: 'tipAmountMaxError' })}
        </Text>
      ) : null}
      {isOtherSelected ? (
        <TextInput
          ref={field}
          noMargin
          testID="customTipInput"
          label={label}
          placeholder={placeholder}
          keyboardType="numeric"
          returnKeyType="done"
          maxLength={MAX_LENGTH}
          value={entry}
          onChangeText={type}
          isDisabled={isDisabled || isEntryDisabled}
          errorMessage={errorMessage}
          logUserErrorSeverity={LogUserErrorSeverity.Recoverable}
        />
      ) : null}
    </>
  );
}
