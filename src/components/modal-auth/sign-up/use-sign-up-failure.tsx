import { useRouter } from 'expo-router';
import { useState } from 'react';

import { ConfirmDialog } from '@/components/dialog/confirm-dialog';
import { useErrorModal } from '@/components/error-modal';
import {
  getGraphQLErrors,
  GraphQLErrorCodes,
  graphQLErrorsIncludeExtensionCode,
} from '@/remote/graphql/errors';
import { logOTPSignUpError } from '@/state/amplitude/auth-events';
import { useAuthContext } from '@/state/auth';
import { SIGN_IN_FAIL } from '@/state/auth/errors';
import { useLocationContext } from '@/state/auth/location';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { logger } from '@/utils/logger';
import { routes } from '@/utils/routing/routes';

const hasCode = (error: unknown, code: GraphQLErrorCodes) =>
  graphQLErrorsIncludeExtensionCode(getGraphQLErrors(error), code);

function isKnownAddress(error: unknown) {
  const { code, message = '' } = error as { code?: string; message?: string };
  return (
    code === 'UsernameExistsException' ||
    message.includes('LEGACY_USER_CREATE_CONFLICT') ||
    hasCode(error, GraphQLErrorCodes.AUTH_EMAIL_ALREADY_EXIST)
  );
}

/** Tells a guest why the account was refused, and where to go from there. */
export function useSignUpFailure() {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const { openSignInModal, closeModalAuth } = useAuthContext();
  const { setSignUpEmail } = useLocationContext();
  const isAddressCheckOn = useFlag(LaunchDarklyFlag.ENABLE_ZERO_BOUNCE_ERROR_MODAL);
  const [isAddressKnown, setIsAddressKnown] = useState(false);
  const [ErrorDialog, openErrorDialog, dismissErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Sign In Failure',
  });

  const offerSupport = (
    titleId: MessageId,
    messageId: MessageId,
    testID: string,
    label: string,
  ) => {
    const contactSupport = () => {
      dismissErrorDialog();
      closeModalAuth();
      router.navigate(routes.support);
    };
    return (error: unknown) =>
      openErrorDialog({
        error,
        title: formatMessage({ id: titleId }),
        message: formatMessage({ id: messageId }),
        confirmationText: formatMessage({ id: 'contactSupport' }),
        dismissText: formatMessage({ id: 'close' }),
        onConfirm: contactSupport,
        onDismiss: dismissErrorDialog,
        modalAppearanceEventMessage: label,
        dialogProps: { testID },
      });
  };

  const handleFailure = (error: unknown, email: string) => {
    logger.warn({ error, message: 'Sign-up failed' });

    if (hasCode(error, GraphQLErrorCodes.SIGNUP_VALIDATION_ERROR)) {
      const label = 'Error: Sign Up Failure [Forter]';
      const testID = 'forter-signup-error-modal';
      offerSupport('duplicateAccounts', 'forterSignUpError', testID, label)(error);
      setSignUpEmail(email);
      logOTPSignUpError(formatMessage({ id: 'forterSignUpError' }));
      return;
    }
    if (isKnownAddress(error)) {
      setIsAddressKnown(true);
      setSignUpEmail(email);
      logOTPSignUpError(formatMessage({ id: 'accountWithEmailAlreadyExists' }));
      return;
    }
    if ((error as { code?: string }).code === SIGN_IN_FAIL) {
      const errorMessage = formatMessage({ id: 'signUpSuccessSignInFail' });
      setSignUpEmail(email);
      openSignInModal({ errorMessage });
      logOTPSignUpError(errorMessage);
      return;
    }
    const isRefusedAddress =
      hasCode(error, GraphQLErrorCodes.ZERO_BOUNCE_VALIDATION_FAILED) ||
      /zerobounce/i.test((error as Error).message);
    if (isAddressCheckOn && isRefusedAddress) {
      const label = 'Error: Sign In Failure [Zero Bounce]';
      const testID = 'zero-bounce-error-modal';
      offerSupport('invalidEmail', 'theEmailAddressIsInvalid', testID, label)(error);
      return;
    }
    openErrorDialog({
      error,
      message: formatMessage({ id: 'signUpError' }),
      modalAppearanceEventMessage: 'Error: Sign In Failure',
    });
  };

  const close = () => setIsAddressKnown(false);
  const dialogs = (
    <>
      <ErrorDialog />
      <ConfirmDialog
        showDialog={isAddressKnown}
        modalAppearanceEventMessage="Email exists sign in prompt modal"
        heading={formatMessage({ id: 'welcomeBack' })}
        body={formatMessage({ id: 'logInWithExistingEmail' })}
        confirmLabel={formatMessage({ id: 'logIn' })}
        onConfirm={() => {
          close();
          openSignInModal();
        }}
        onCancel={close}
        onDismiss={close}
      />
    </>
  );
  return { handleFailure, dialogs };
}
