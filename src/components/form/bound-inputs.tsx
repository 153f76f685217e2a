import type { ReactNode } from 'react';

import { DateInput, type DateInputProps } from '@/components/common/date-input';
import { TextInput, type TextInputProps } from '@/components/common/text-input';
import { Box, HStack } from '@/ruv/components/box';
import { Checkbox, type CheckboxProps } from '@/ruv/components/checkbox';
import { FormControl } from '@/ruv/components/form-control';
import { Pressable } from '@/ruv/components/pressable';
import { Select, type SelectProps } from '@/ruv/components/select';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { useField } from '@/utils/form';
import type { DateObject } from '@/utils/form-validation/rules';
import { useLogUserErrorMessage } from '@/utils/logger/log-user-error-message';

/** Inputs that find their value, and what is wrong with it, in the form around them. */
interface Bound {
  name: string;
}

const FieldBox = Box.withConfig({ my: '$1' });

/** An error shows once its field was left. */
function useShownError(name: string): string | undefined {
  const { touched, error } = useField(name);
  return touched ? error : undefined;
}

function useLoggedError(name: string, label: ReactNode): string | undefined {
  const error = useShownError(name);
  useLogUserErrorMessage({ message: error, context: { fieldName: name, label } });
  return error;
}

export function FormikTextInput({ name, ...input }: Bound & TextInputProps) {
  const { value, setValue, setTouched } = useField<string>(name);
  return (
    <FieldBox>
      <TextInput
        fieldName={name}
        value={value}
        errorMessage={useShownError(name)}
        {...input}
        onChangeText={setValue}
        onBlur={() => setTouched(true)}
      />
    </FieldBox>
  );
}

interface MaskInputProps extends Bound {
  label?: string;
  value: string;
  placeholder: string;
  onPress: () => void;
  testID?: string;
}

/** Looks like a text field, but is filled by what it opens. */
export function FormikMaskInput({
  name,
  label,
  value,
  placeholder,
  onPress,
  testID,
}: MaskInputProps) {
  const { error, setTouched } = useField(name);
  const shownError = useLoggedError(name, label);
  return (
    <FieldBox>
      <FormControl isInvalid={Boolean(error)}>
        {label ? <FormControl.Label>{label}</FormControl.Label> : null}
        <Pressable
          testID={testID}
          aria-label={[label, value || placeholder].filter(Boolean).join(', ')}
          justifyContent="center"
          minHeight="$12"
          px="$4"
          py="$2"
          bg="white"
          borderWidth={1}
          borderRadius="sm"
          borderColor={shownError ? 'token.text-error' : 'token.border-color-input'}
          onPress={() => {
            setTouched(true);
            onPress();
          }}
        >
          <Text color={value ? 'token.text-default' : 'token.text-disabled'}>
            {value || placeholder}
          </Text>
        </Pressable>
        {shownError ? <FormControl.ErrorMessage>{shownError}</FormControl.ErrorMessage> : null}
      </FormControl>
    </FieldBox>
  );
}

type BoundDateProps = Bound & Omit<DateInputProps, keyof DateObject>;

export function FormikDateInput({ name, ...input }: BoundDateProps) {
  const formatMessage = useFormatMessage();
  const { value, setTouched } = useField<DateObject>(name);
  return (
    <DateInput
      testID={name}
      labelYear={formatMessage({ id: 'year' })}
      labelMonth={formatMessage({ id: 'month' })}
      labelDay={formatMessage({ id: 'day' })}
      labelYearFormat={formatMessage({ id: 'yearPlaceholder' })}
      labelMonthFormat={formatMessage({ id: 'monthPlaceholder' })}
      labelDayFormat={formatMessage({ id: 'dayPlaceholder' })}
      {...input}
      {...value}
      errorMessage={useShownError(name)}
      onBlur={() => setTouched(true)}
    />
  );
}

interface BoundSelectProps extends Bound, Omit<SelectProps, 'children'> {
  options: readonly { value: string; label: string }[];
  label?: string;
  hintMessage?: string;
  required?: boolean;
}

export function FormikSelect({
  name,
  options,
  label,
  hintMessage,
  required = false,
  ...select
}: BoundSelectProps) {
  const { value, setValue } = useField<string>(name);
  const error = useLoggedError(name, label);
  return (
    <FieldBox>
      <FormControl isInvalid={Boolean(error)} isRequired={required}>
        {label ? <FormControl.Label>{label}</FormControl.Label> : null}
        <Select aria-label={label} {...select} selectedValue={value} onValueChange={setValue}>
          {options.map((option, at) => (
            <Select.Item key={at} {...option} />
          ))}
        </Select>
        {hintMessage && !error ? (
          <FormControl.HelperText>{hintMessage}</FormControl.HelperText>
        ) : null}
        <FormControl.ErrorMessage>{error}</FormControl.ErrorMessage>
      </FormControl>
    </FieldBox>
  );
}

export const FormContainer = Box.withConfig({ mt: '$2', mx: '$1' });
export const LabelContainer = Box.withConfig({ ml: '$1', flex: 1 });

interface BoundCheckboxProps extends Bound, Omit<CheckboxProps, 'children'> {
  label: ReactNode;
  alignItems?: 'center' | 'flex-start';
}

export function FormikCheckbox({
  name,
  label,
  alignItems = 'center',
  ...checkbox
}: BoundCheckboxProps) {
  const { value, setValue } = useField<boolean>(name);
  const error = useShownError(name);
  return (
    <FormContainer>
      {/* The label stands beside the box, not in it: its links must be reached one by one. */}
      <HStack alignItems={alignItems}>
        <Checkbox {...checkbox} isInvalid={Boolean(error)} isChecked={value} onChange={setValue} />
        <LabelContainer>{label}</LabelContainer>
      </HStack>
      {error ? (
        <Text variant="copyTwo" color="token.text-error" role="alert" mt="$1">
          {error}
        </Text>
      ) : null}
    </FormContainer>
  );
}
