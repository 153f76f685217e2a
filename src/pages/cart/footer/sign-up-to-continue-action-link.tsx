import { ActionButton } from '@/ruv/components/action-button';
import { useAuthContext } from '@/state/auth';
import { RunningExperiments, useExperiments } from '@/state/experiments';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { routes } from '@/utils/routing/routes';

/** Leads a guest who has filled the cart first to signing in, and back. */
export function SignUpToContinueActionLink() {
  const formatMessage = useFormatMessage();
  const { openSignInModal } = useAuthContext();
  const { variant } = useExperiments();
  const isInExperiment = variant(RunningExperiments.SignInUpAfterCart, 'treatment', {
    skipExposureLogging: true,
  });
  const saysSignUp = useFlag(LaunchDarklyFlag.ENABLE_SIGNUP_CART_BUTTON_TEXT);
  const plain = saysSignUp ? 'signUpToContinue' : 'continue';
  return (
    <ActionButton
      fullWidth
      onPress={() => openSignInModal({ navigateOnSuccessRoute: routes.cart })}
    >
      {formatMessage({ id: isInExperiment ? 'signUpOrLoginToContinue' : plain })}
    </ActionButton>
  );
}
