import { createContext, use, useMemo, type ReactNode } from 'react';

import { useField, useForm } from '@/utils/form';
import { useLogUserErrorMessage } from '@/utils/logger/log-user-error-message';

import { addWithConfig } from '../kit/component';

import { Button, type ButtonProps } from './button';
import { Checkbox, type CheckboxProps } from './checkbox';
import { FieldNameProvider, FormControl, type FormControlProps } from './form-control';
import { Input, type InputProps } from './input';
import { getTextFromChildren } from './text-from-children';

interface ControlState {
  isInvalid: boolean;
  isDisabled: boolean;
}

const NameContext = createContext('');
const StateContext = createContext<ControlState>({ isInvalid: false, isDisabled: false });

export const FormFieldControlNameContextProvider = NameContext.Provider;
export const FormFieldControlStateContextProvider = StateContext.Provider;
export const useFormFieldControlState = (): ControlState => use(StateContext);

/** The props, with the name of the field control around them unless they have their own. */
export function usePropsWithFormFieldControlName<Props extends { name?: string }>(
  props: Props,
): Props & { name: string } {
  const name = use(NameContext);
  return { ...props, name: props.name ?? name };
}

export interface FormFieldControlProps extends FormControlProps {
  name: string;
  label?: ReactNode;
  helper?: ReactNode;
}

/** A field of the form around it, with its label, its hint and, once it was left, its error. */
function FieldControl({ name, label, helper, children, ...control }: FormFieldControlProps) {
  const { error, touched } = useField(name);
  const { isSubmitting } = useForm();
  const isInvalid = touched && Boolean(error);
  const isDisabled = isSubmitting || Boolean(control.isDisabled);
  useLogUserErrorMessage({ message: error ?? '', logWhenTrue: isInvalid });
  const state = useMemo(() => ({ isInvalid, isDisabled }), [isInvalid, isDisabled]);
  return (
    <FormControl
      {...control}
      isInvalid={control.isInvalid ?? isInvalid}
      isDisabled={control.isDisabled ?? isDisabled}
    >
      <FormFieldControlNameContextProvider value={name}>
        <FormFieldControlStateContextProvider value={state}>
          {label ? <FormControl.Label>{label}</FormControl.Label> : null}
          <FieldNameProvider value={getTextFromChildren(label) || undefined}>
            {children}
          </FieldNameProvider>
          {helper ? <FormControl.HelperText>{helper}</FormControl.HelperText> : null}
          {isInvalid ? (
            <FormControl.ErrorMessage accessible>{error}</FormControl.ErrorMessage>
          ) : null}
        </FormFieldControlStateContextProvider>
      </FormFieldControlNameContextProvider>
    </FormControl>
  );
}
export const FormFieldControl = addWithConfig(FieldControl);

export interface FormInputProps extends InputProps {
  name?: string;
  inputProps?: InputProps;
}

function FieldInput(props: FormInputProps) {
  const { name, inputProps, ...rest } = usePropsWithFormFieldControlName(props);
  const { value, error, touched, setValue, setTouched } = useField<string>(name);
  return (
    <Input
      isInvalid={Boolean(error) && touched}
      value={value}
      {...inputProps}
      {...rest}
      onChangeText={setValue}
      onBlur={() => setTouched(true)}
    />
  );
}
export const FormInput = addWithConfig(FieldInput);

export interface FormCheckboxProps extends CheckboxProps {
  name?: string;
  checkboxProps?: CheckboxProps;
}

function FieldCheckbox(props: FormCheckboxProps) {
  const { name, checkboxProps, children, ...rest } = usePropsWithFormFieldControlName(props);
  const { value, error, setValue, setTouched } = useField<boolean>(name);
  return (
    <Checkbox
      isInvalid={Boolean(error)}
      isChecked={value}
      value={value}
      onChange={(isChecked) => {
        setValue(isChecked);
        setTouched(true);
      }}
      {...rest}
      {...checkboxProps}
    >
      {children}
    </Checkbox>
  );
}
export const FormCheckbox = addWithConfig(FieldCheckbox);

function SubmitButton({ children, onPress, isDisabled, ...rest }: ButtonProps) {
  const { isSubmitting, submitForm } = useForm();
  return (
    <Button
      isLoading={isSubmitting}
      isDisabled={isDisabled ?? isSubmitting}
      onPress={(event) => {
        void submitForm();
        onPress?.(event);
      }}
      {...rest}
    >
      {children}
    </Button>
  );
}
export const FormSubmitButton = addWithConfig(SubmitButton);
