import { useState } from 'react';

import { VisuallyHidden } from '@/components/common/visually-hidden';
import { useAuthContext } from '@/state/auth';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { defaultSignUpFieldsVariation } from '@/state/launchdarkly/flag-variations';
import { Form } from '@/utils/form';
import { RegionToISOs } from '@/utils/geolocation/countries';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { useOpenPageParams } from '@/utils/routing/use-route';
import { SessionStorageKeys, WebSessionStorage } from '@/utils/session-storage';

import { SignUpFields } from './sign-up-fields';
import { initialFormState, type SignUpFormValues } from './sign-up-values';
import { useRegistration } from './use-registration';
import { useSignUpFailure } from './use-sign-up-failure';
import { validateSignupFormError, type SignUpFieldsVariation } from './validate-sign-up';

function useInitialValues(): SignUpFormValues {
  const { region } = useLocale();
  const { user } = useAuthContext().modalAuthState;
  const route = useOpenPageParams<{ name: string; email: string }>();
  const [values] = useState(() => {
    const typed =
      WebSessionStorage.getItem<SignUpFormValues>(SessionStorageKeys.USER_FORM) ??
      initialFormState({ regionIso: RegionToISOs[region] });
    return {
      ...typed,
      name: user.name || route.name || typed.name,
      email:
        user.email ||
        route.email ||
        WebLocalStorage.getItem<string>(StorageKeys.LOGIN) ||
        typed.email,
    };
  });
  return values;
}

/** A few details make an account for the address that the guest has given. */
export function SignUp() {
  const formatMessage = useFormatMessage();
  const { region } = useLocale();
  const variation: SignUpFieldsVariation =
    useFlag(LaunchDarklyFlag.SIGN_UP_FIELDS_VARIATIONS) ?? defaultSignUpFieldsVariation;
  const [phoneError, setPhoneError] = useState<string>();
  const { handleFailure, dialogs } = useSignUpFailure();
  const registration = useRegistration({ variation, onFailure: handleFailure });
  useRumPageView('sign-up', 'Sign Up');

  return (
    <>
      <Form
        initialValues={useInitialValues()}
        validate={(values) =>
          validateSignupFormError(values, { formatMessage, region, variation, phoneError })
        }
        onSubmit={registration.register}
      >
        <SignUpFields
          variation={variation}
          registration={registration}
          onPhoneCheck={setPhoneError}
        />
      </Form>
      {registration.registeredEmail ? (
        <VisuallyHidden
          role="alert"
          accessibilityLabel={formatMessage({ id: 'youHaveSuccessfullySubmittedTheForm' })}
        >
          {formatMessage({ id: 'signupEmailSent' }, { email: registration.registeredEmail })}
        </VisuallyHidden>
      ) : null}
      {dialogs}
    </>
  );
}
