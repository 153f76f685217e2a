import type { ReactNode } from 'react';

import { Box, HStack, type BoxProps } from '@/ruv/components/box';
import { FormControl } from '@/ruv/components/form-control';
import { Icon } from '@/ruv/components/icon';
import { Input, type InputProps } from '@/ruv/components/input';
import { Text } from '@/ruv/components/text';
import { addWithConfig } from '@/ruv/kit/component';
import { primitive } from '@/ruv/themes/zu/primitives';
import {
  useLogUserErrorMessage,
  type LogUserErrorSeverity,
} from '@/utils/logger/log-user-error-message';

export const AlertContainer = HStack.withConfig({
  width: 'full',
  alignItems: 'center',
  bg: primitive.$blackOpacity4,
  px: '$4',
  py: '$2',
  mt: '$2',
});
export const AlertText = Text.withConfig({
  variant: 'bodyOne',
  fontSize: 'xs',
  fontWeight: 'medium',
  color: primitive.zu.$dodBrown,
  flexShrink: 1,
});

export interface TextInputProps extends InputProps {
  label?: ReactNode;
  labelProps?: BoxProps;
  errorMessage?: string;
  /** Shows while there is no error. */
  hintMessage?: ReactNode;
  /** A notice in a box under the field. */
  alertMessage?: ReactNode;
  required?: boolean;
  endIcon?: ReactNode;
  noMargin?: boolean;
  logUserErrorSeverity?: LogUserErrorSeverity;
  /** What the log calls the field beside its label, which is in the guest's language. */
  fieldName?: string;
}

const EndIcon = Box.withConfig({
  position: 'absolute',
  right: '$3',
  height: 'full',
  alignItems: 'center',
  justifyContent: 'center',
});

/** A text field with everything around it: label, hint, error, notice. */
function LabelledInput({
  label,
  labelProps,
  errorMessage,
  hintMessage,
  alertMessage,
  required = false,
  endIcon,
  isDisabled = false,
  noMargin = false,
  logUserErrorSeverity,
  fieldName,
  ...input
}: TextInputProps) {
  useLogUserErrorMessage({
    message: errorMessage ?? '',
    severity: logUserErrorSeverity,
    context: { fieldName, label, required },
  });
  return (
    <FormControl
      isInvalid={Boolean(errorMessage)}
      isRequired={required}
      {...(noMargin ? { margin: '$0', mb: '$0' } : undefined)}
    >
      {label ? <FormControl.Label {...labelProps}>{label}</FormControl.Label> : null}
      <Box>
        <Input
          aria-label={typeof label === 'string' ? label : undefined}
          isDisabled={isDisabled}
          isReadOnly={isDisabled}
          {...input}
        />
        {endIcon ? <EndIcon>{endIcon}</EndIcon> : null}
      </Box>
      {hintMessage && !errorMessage ? (
        <FormControl.HelperText margin="0" padding="0">
          {hintMessage}
        </FormControl.HelperText>
      ) : null}
      <FormControl.ErrorMessage margin="0" padding="0">
        {errorMessage}
      </FormControl.ErrorMessage>
      {alertMessage ? (
        <AlertContainer>
          <Icon variant="info" mr="$2" aria-hidden />
          <AlertText>{alertMessage}</AlertText>
        </AlertContainer>
      ) : null}
    </FormControl>
  );
}

export const TextInput = addWithConfig(LabelledInput);
