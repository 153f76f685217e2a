import { useRef, useState } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';

import { TextInput } from '@/components/common/text-input';
import { ActionButton } from '@/ruv/components/action-button';
import { Box } from '@/ruv/components/box';
import { useAuthContext } from '@/state/auth';
import { useLocationContext } from '@/state/auth/location';
import { useAuthFlow } from '@/state/auth/use-auth-flow';
import { useFormatMessage } from '@/state/intl/format-message';
import { useUIContext } from '@/state/ui';
import { isEmailValid } from '@/utils/form-validation/rules';
import { LogUserErrorSeverity } from '@/utils/logger/log-user-error-message';

interface Props {
  isLoading: boolean;
  isDisabled: boolean;
  onSubmit: (email: string) => void;
}

/** The address to which the code goes. */
export function EmailSignIn({ isLoading, isDisabled, onSubmit }: Props) {
  const formatMessage = useFormatMessage();
  const { signUpEmail } = useLocationContext();
  const { userEmail } = useUIContext();
  const { modalAuthState, alertMessage } = useAuthContext();
  const { errorMessage: routeError } = useAuthFlow();
  const [email, setEmail] = useState(
    () => modalAuthState.guestEmail ?? (signUpEmail || userEmail || ''),
  );
  const [error, setError] = useState(modalAuthState.errorMessage || routeError || '');
  const field = useRef<NativeTextInput>(null);

  const submit = () => {
    const address = email.trim();
    if (isEmailValid(address)) {
      setError('');
      onSubmit(address);
      return;
    }
    setError(formatMessage({ id: address ? 'notValidEmailError' : 'emailRequiredError' }));
    field.current?.focus();
  };

  const label = formatMessage({ id: 'emailAddress' });
  return (
    <Box mt="$2">
      <TextInput
        ref={field}
        autoFocus
        testID="signin-email-input"
        label={label}
        placeholder={label}
        aria-label={error || label}
        required
        value={email}
        errorMessage={error}
        logUserErrorSeverity={LogUserErrorSeverity.Recoverable}
        alertMessage={alertMessage}
        isDisabled={modalAuthState.disableEmailInput}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        returnKeyType="done"
        onChangeText={(text) => {
          setEmail(text);
          setError('');
        }}
        onSubmitEditing={() => {
          if (!isDisabled) submit();
        }}
      />
      <ActionButton
        fullWidth
        mt="$4"
        testID="signin-button"
        isLoading={isLoading}
        disabled={isDisabled}
        onPress={submit}
      >
        {formatMessage({ id: 'signInUp' })}
      </ActionButton>
    </Box>
  );
}
