/*
 * Keeps a form's values, touched marks and submit state in one component and shares them through a
 * context. A field reads its part by name and writes through the shared setters; each render of
 * the form validates the current values again, so errors are derived and not stored. Submitting
 * marks the fields as touched, stops at the first sign of an error and otherwise waits for the
 * handler.
 */
import { createContext, use, useCallback, useRef, useState, type ReactNode } from 'react';

import { noop } from '@/utils/noop';

export type FormValues = Record<string, unknown>;
export type FormErrors = Record<string, string | undefined>;

export interface FieldHandle<Value = unknown> {
  value: Value;
  /** A ready text. */
  error: string | undefined;
  touched: boolean;
  setValue: (value: Value) => void;
  setTouched: (touched: boolean) => void;
}

interface FormState {
  values: FormValues;
  errors: FormErrors;
  touched: Record<string, boolean>;
  isSubmitting: boolean;
  submitForm: () => Promise<void>;
  setFieldValue: (name: string, value: unknown) => void;
  setFieldTouched: (name: string, touched: boolean) => void;
}

/**
 * A field outside a form gets these defaults: its value is undefined and its setters do nothing,
 * without an error.
 */
const FormContext = createContext<FormState>({
  values: {},
  errors: {},
  touched: {},
  isSubmitting: false,
  submitForm: () => Promise.resolve(),
  setFieldValue: noop,
  setFieldTouched: noop,
});

export const useForm = (): FormState => use(FormContext);

/**
 * The value type is the caller's word; nothing checks it against what is stored under the name.
 */
export function useField<Value = unknown>(name: string): FieldHandle<Value> {
  const { values, errors, touched, setFieldValue, setFieldTouched } = useForm();
  return {
    value: values[name] as Value,
    error: errors[name],
    touched: Boolean(touched[name]),
    setValue: (value) => setFieldValue(name, value),
    setTouched: (isTouched) => setFieldTouched(name, isTouched),
  };
}

export interface FormProps<Values extends FormValues> {
  initialValues: Values;
  /** The errors of all fields that have one. */
  validate?: (values: Values) => FormErrors;
  onSubmit: (values: Values) => unknown;
  children?: ReactNode;
}

/**
 * A key whose error is undefined or empty doesn't block submitting.
 */
const hasError = (errors: FormErrors) => Object.values(errors).some(Boolean);

/** Holds the values of a form's fields; they find it by their names. */
export function Form<Values extends FormValues>({
  initialValues,
  validate,
  onSubmit,
  children,
}: FormProps<Values>) {
  // Read on the first render only; new initial values later don't reset the form.
  const [values, setValues] = useState<Values>(initialValues);
  const [touched, setTouched] = useState<Record<string, boolean>>({});
  const [isSubmitting, setIsSubmitting] = useState(false);
  // A second press comes before the first one has rendered.
  const isRunning = useRef(false);
  // Runs ahead of the rendered values, so a submit right after a change sends the new value.
  const latest = useRef(values);

  // These stay the same, so that a letter redraws its own field only.
  const setFieldValue = useCallback((name: string, value: unknown) => {
    // Building on the ref keeps both changes when one handler sets two fields before a render;
    // building on the rendered values would lose the first.
    latest.current = { ...latest.current, [name]: value };
    setValues(latest.current);
  }, []);
  const setFieldTouched = useCallback(
    (name: string, isTouched: boolean) =>
      setTouched((before) => ({ ...before, [name]: isTouched })),
    [],
  );

  const submitForm = async () => {
    if (isRunning.current) return;
    // Names come from the values, so a field without an initial value is marked only once it has
    // been set.
    setTouched(Object.fromEntries(Object.keys(latest.current).map((name) => [name, true])));
    // Returns before the running flag is set, so the guest can correct the fields and press again.
    if (hasError(validate?.(latest.current) ?? {})) return;
    isRunning.current = true;
    setIsSubmitting(true);
    try {
      // If the handler fails, the form is released first and the error then reaches whoever called
      // `submitForm`.
      await onSubmit(latest.current);
    } finally {
      isRunning.current = false;
      setIsSubmitting(false);
    }
  };
  const state: FormState = {
    values,
    errors: validate?.(values) ?? {},
    touched,
    isSubmitting,
    submitForm,
    setFieldValue,
    setFieldTouched,
  };
  return <FormContext.Provider value={state}>{children}</FormContext.Provider>;
}
