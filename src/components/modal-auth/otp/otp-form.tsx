import { useState } from 'react';

import { LoadingAnimation } from '@/components/loaders/loading-animation';
import { Box } from '@/ruv/components/box';
import { FormControl } from '@/ruv/components/form-control';
import { Input } from '@/ruv/components/input';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';

const OtpCodeInput = Input.withConfig({
  fontSize: '2xl',
  fontWeight: 'bold',
  letterSpacing: 12,
  textAlign: 'center',
  placeholderTextColor: 'transparent',
});

interface OtpFormProps {
  errorMessage: string;
  loading: boolean;
  otpCodeLength?: number;
  onSubmit: (code: string) => void;
}

/** Sends the code as soon as its last digit is there. */
export function OtpForm({ errorMessage, loading, otpCodeLength = 6, onSubmit }: OtpFormProps) {
  const formatMessage = useFormatMessage();
  const { loading: isAuthLoading, otpAuthError } = useAuthContext();
  const [code, setCode] = useState('');

  if (loading || isAuthLoading) {
    return (
      <Box
        accessible
        role="alert"
        aria-label={formatMessage({ id: 'visuallyHiddenVerifyingOTP' })}
        alignItems="center"
        my="$6"
      >
        <LoadingAnimation />
      </Box>
    );
  }
  const isComplete = code.length === otpCodeLength;
  const label = formatMessage({ id: 'validationCode' });
  return (
    <FormControl isRequired isInvalid={Boolean(errorMessage)} my="$4">
      <FormControl.Label>{label}</FormControl.Label>
      <OtpCodeInput
        autoFocus
        // What is typed next takes the place of a refused code.
        selectTextOnFocus
        isInvalid={Boolean(errorMessage || otpAuthError) && isComplete}
        testID="OTP-code-input"
        aria-label={`${label}. ${formatMessage({ id: 'authEmailSentEmail' })}`}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        value={code}
        onChangeText={(text) => {
          if (!/^\d*$/.test(text) || text.length > otpCodeLength) return;
          setCode(text);
          if (text.length === otpCodeLength) onSubmit(text);
        }}
      />
      <FormControl.ErrorMessage>{errorMessage}</FormControl.ErrorMessage>
    </FormControl>
  );
}
