import type { ReactNode } from 'react';

import { Box, type BoxProps } from '@/ruv/components/box';
import { FormControl } from '@/ruv/components/form-control';

import { InputMessage } from './input-message';
import { useIdCounter } from './use-id-counter';

export interface FieldSetProps extends Omit<BoxProps, 'children'> {
  disabled?: boolean;
  label?: ReactNode;
  children?: ReactNode;
  errorMessage?: ReactNode;
  hintMessage?: ReactNode;
  messageId?: string;
}

/** Fields that belong together, with one message for all. */
export function FieldSet({
  disabled = false,
  label,
  children,
  errorMessage,
  hintMessage,
  messageId,
  testID,
  ...box
}: FieldSetProps) {
  const ownId = useIdCounter('fieldset-message');
  return (
    <Box
      width="full"
      p={0}
      m={0}
      role="group"
      aria-label={typeof label === 'string' ? label : 'group'}
      {...box}
    >
      {label ? (
        // What says more than the field's name, as the points that it has earned, stays readable.
        <FormControl.Label opacity={disabled && typeof label === 'string' ? 0.4 : 1}>
          {label}
        </FormControl.Label>
      ) : null}
      {children}
      <InputMessage
        id={messageId ?? ownId}
        disabled={disabled}
        hasError={Boolean(errorMessage)}
        testID={testID}
      >
        {errorMessage || hintMessage}
      </InputMessage>
    </Box>
  );
}
