import type { ReactNode } from 'react';

import { Text } from '@/ruv/components/text';

const colorOf = (isDisabled: boolean, hasError: boolean) => {
  if (isDisabled) return 'token.text-disabled';
  return hasError ? 'token.text-error' : 'token.text-default';
};

export const InputMessageText = Text.withConfig<{ $disabled?: boolean; $hasError?: boolean }>(
  ({ $disabled = false, $hasError = false }) => ({
    pt: '2',
    textAlign: 'left',
    color: colorOf($disabled, $hasError),
  }),
);

interface InputMessageProps {
  id?: string;
  hasError?: boolean;
  disabled?: boolean;
  children?: ReactNode;
  disableScreenReaderAlert?: boolean;
  testID?: string;
}

/** The line under a field: what is wrong with it, else a hint. */
export function InputMessage({
  id,
  hasError = false,
  disabled = false,
  children,
  disableScreenReaderAlert = false,
  testID = 'input-message',
}: InputMessageProps) {
  if (!children) return null;
  return (
    <InputMessageText
      id={id}
      testID={testID}
      variant="formUtility"
      role={hasError && !disableScreenReaderAlert ? 'alert' : undefined}
      $disabled={disabled}
      $hasError={hasError}
    >
      {children}
    </InputMessageText>
  );
}
