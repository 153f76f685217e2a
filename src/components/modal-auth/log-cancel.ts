import { logSignInEvent, logSignUpEvent } from '@/state/amplitude/auth-events';
import {
  AuthenticationMethod,
  AuthenticationPhases,
  type AuthCancelMessages,
} from '@/state/amplitude/event-names';
import { ModalAuthScreen } from '@/state/auth';

/** Notes that the guest gave up a sign-up or a code; leaving the first screen is no such thing. */
export function authLogCancel(message: AuthCancelMessages, screen: ModalAuthScreen): void {
  const phase = AuthenticationPhases.CANCEL;
  if (screen === ModalAuthScreen.SIGN_UP) logSignUpEvent({ phase, message });
  if (screen === ModalAuthScreen.OTP) {
    logSignInEvent({ phase, message, authenticationMethod: AuthenticationMethod.OTP });
  }
}
