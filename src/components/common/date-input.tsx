import { useRef, type ReactNode } from 'react';

import { Box, HStack } from '@/ruv/components/box';
import type { InputProps } from '@/ruv/components/input';
import { addWithConfig } from '@/ruv/kit/component';
import { combineAttributeStrings } from '@/utils/combine-attribute-strings';

import { FieldSet, type FieldSetProps } from './field-set';
import { TextInput } from './text-input';
import { useIdCounter } from './use-id-counter';

export type DatePart = 'year' | 'month' | 'day';

export interface DateInputProps extends Omit<FieldSetProps, 'label' | 'children' | 'onBlur'> {
  year: string;
  month: string;
  day: string;
  onChange: (part: DatePart, text: string) => void;
  /** The whole date was left, from that part. */
  onBlur?: (part: DatePart) => void;
  label?: string;
  /** Shows in place of the label, which the fields are still named after. */
  labelContent?: ReactNode;
  required?: boolean;
  autoComplete?: string;
  labelYear?: string;
  labelMonth?: string;
  labelDay?: string;
  labelYearFormat?: string;
  labelMonthFormat?: string;
  labelDayFormat?: string;
}

const REQUIRED = '*';
const PARTS: readonly DatePart[] = ['year', 'month', 'day'];

/** A date in three fields. */
function ThreePartDate({
  year,
  month,
  day,
  onChange,
  onBlur,
  label = '',
  labelContent,
  required = false,
  disabled = false,
  errorMessage,
  autoComplete,
  testID,
  labelYear = '',
  labelMonth = '',
  labelDay = '',
  labelYearFormat,
  labelMonthFormat,
  labelDayFormat,
  ...fieldSet
}: DateInputProps) {
  const messageId = useIdCounter('message');
  const focused = useRef<DatePart | undefined>(undefined);
  const fields = {
    year: { value: year, placeholder: labelYear, hintMessage: labelYearFormat },
    month: { value: month, placeholder: labelMonth, hintMessage: labelMonthFormat },
    day: { value: day, placeholder: labelDay, hintMessage: labelDayFormat },
  };
  const leave = (part: DatePart) => {
    if (focused.current === part) focused.current = undefined;
    // The next part gets the focus right after this one has lost it.
    setTimeout(() => {
      if (!focused.current) onBlur?.(part);
    }, 1);
  };
  return (
    <FieldSet
      {...(labelContent ? { 'aria-label': label } : undefined)}
      label={
        labelContent ??
        (label.endsWith(REQUIRED) ? label : combineAttributeStrings(label, required && REQUIRED))
      }
      messageId={messageId}
      errorMessage={errorMessage}
      disabled={disabled}
      testID={testID && `${testID}-message`}
      {...fieldSet}
    >
      <HStack gap="2" minWidth="260px" minHeight="$13.5">
        {PARTS.map((part) => (
          <Box key={part} flex={1}>
            <TextInput
              {...fields[part]}
              noMargin
              type="text"
              keyboardType="numeric"
              maxLength={part === 'year' ? 4 : 2}
              aria-label={combineAttributeStrings(label, fields[part].placeholder)}
              autoComplete={
                autoComplete === 'bday' ? (`bday-${part}` as InputProps['autoComplete']) : undefined
              }
              testID={testID && `${testID}-${part}`}
              isDisabled={disabled}
              isInvalid={Boolean(errorMessage)}
              onChangeText={(text) => {
                if (/^\d*$/.test(text)) onChange(part, text);
              }}
              onFocus={() => {
                focused.current = part;
              }}
              onBlur={() => leave(part)}
            />
          </Box>
        ))}
      </HStack>
    </FieldSet>
  );
}

export const DateInput = addWithConfig(ThreePartDate);
