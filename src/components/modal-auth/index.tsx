import type { ComponentType } from 'react';

import { ActionsheetWrapper, KeyboardAwareActionSheetContent } from '@/components/action-sheet';
import { useBackToClose } from '@/platform/back-button';
import { Box, HStack } from '@/ruv/components/box';
import { IconButton } from '@/ruv/components/icon-button';
import { Text } from '@/ruv/components/text';
import { AuthCancelMessages } from '@/state/amplitude/event-names';
import { ModalAuthScreen, useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';

import { authLogCancel } from './log-cancel';
import { ConfirmOtp } from './otp/confirm-otp';
import { SignInForm } from './sign-in/sign-in-form';
import { SignUpHeadline } from './sign-up-headline';
import { SignUp } from './sign-up/sign-up';

const SCREENS: Record<ModalAuthScreen, ComponentType | undefined> = {
  [ModalAuthScreen.SIGN_IN]: SignInForm,
  [ModalAuthScreen.SIGN_UP]: SignUp,
  [ModalAuthScreen.OTP]: ConfirmOtp,
  [ModalAuthScreen.CLOSED]: undefined,
};

const HeaderButton = IconButton.withConfig({ variant: 'ghost', size: 'sm' });
const Divider = Box.withConfig({ height: '1px', bg: 'token.border-color-default', my: '$4' });

/** The sheet in which a guest signs in, signs up or enters a code, over whatever is open. */
export function ModalAuth() {
  const { screen } = useAuthContext().modalAuthState;
  const Screen = SCREENS[screen];
  return Screen ? <AuthSheet Screen={Screen} /> : null;
}

function AuthSheet({ Screen }: { Screen: ComponentType }) {
  const formatMessage = useFormatMessage();
  const { modalAuthState, openSignInModal, closeModalAuth } = useAuthContext();
  const { screen, heading, shouldDisableHeadlineLinks } = modalAuthState;

  const goBack = () => {
    authLogCancel(AuthCancelMessages.USER_NAVIGATED_BACK_USING_BACK_BUTTON, screen);
    openSignInModal();
  };
  const close = () => {
    authLogCancel(AuthCancelMessages.USER_CLOSED_AUTH_MODAL, screen);
    closeModalAuth();
  };
  useBackToClose(close);

  return (
    <ActionsheetWrapper
      isOpen
      aria-label={formatMessage({ id: 'signUpOrSignIn' })}
      onClose={close}
      onOpenEventMessage="Open modal authentication"
    >
      <KeyboardAwareActionSheetContent>
        <HStack justifyContent="space-between" alignItems="center">
          {screen === ModalAuthScreen.SIGN_IN ? (
            <Box />
          ) : (
            <HeaderButton
              iconName="back"
              testID="modal-auth-back"
              aria-label={formatMessage({ id: 'back' })}
              onPress={goBack}
            />
          )}
          <HeaderButton
            iconName="cancel"
            testID="modal-auth-close"
            aria-label={formatMessage({ id: 'close' })}
            onPress={close}
          />
        </HStack>
        <Box px="$4" pb="$6">
          <SignUpHeadline disableLink={shouldDisableHeadlineLinks} />
          <Divider />
          {heading ? (
            <Text textAlign="center" mb="$4">
              {heading}
            </Text>
          ) : null}
          <Screen />
        </Box>
      </KeyboardAwareActionSheetContent>
    </ActionsheetWrapper>
  );
}
