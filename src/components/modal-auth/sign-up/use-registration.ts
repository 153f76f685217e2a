import { usePathname } from 'expo-router';
import { useState } from 'react';

import {
  useSignUpCompleteQuery,
  type IsoCountryCode,
  type ProviderType,
} from '@/generated/graphql-gateway';
import { autoSignInEvent, logSignUpEvent } from '@/state/amplitude/auth-events';
import { AuthenticationMethod, AuthenticationPhases } from '@/state/amplitude/event-names';
import { useAuthContext } from '@/state/auth';
import { SIGN_IN_FAIL } from '@/state/auth/errors';
import { useGetExternalCampaignBySlug } from '@/state/content/use-get-external-campaign-by-slug';
import { useLocale } from '@/state/intl';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { sanitizePhoneNumber } from '@/utils/form-validation/phone-number';
import { formatDateObject } from '@/utils/form-validation/rules';
import { RegionToISOs } from '@/utils/geolocation/countries';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { PROD_DEFAULT_REGION } from '@/utils/intl/locales';
import { routes } from '@/utils/routing/routes';
import { useOpenPageParams } from '@/utils/routing/use-route';

import type { SignUpFormValues } from './sign-up-values';
import type { SignUpFieldsVariation } from './validate-sign-up';

const POLL_EVERY_MS = 2000;

/** Which campaign has brought the guest. A link may name one that doesn't exist. */
function useSource(): string | undefined {
  const { campaignSlug } = useOpenPageParams<{ campaignSlug: string }>();
  const pathname = usePathname();
  const { campaign } = useGetExternalCampaignBySlug({ slug: campaignSlug?.toLowerCase() });
  if (campaignSlug) return campaign?.slug ?? undefined;
  return pathname === routes.marquell ? 'marquell' : undefined;
}

interface Options {
  variation: SignUpFieldsVariation;
  onFailure: (error: unknown, email: string) => void;
}

/** Registers the guest, then waits until the account is ready to be signed in to. */
export function useRegistration({ variation, onFailure }: Options) {
  const { region } = useLocale();
  const source = useSource();
  const { authenticationMethod, socialAuthenticationType } = useOpenPageParams<{
    authenticationMethod: AuthenticationMethod;
    socialAuthenticationType: ProviderType;
  }>();
  const isAutoSignInOn = useFlag(LaunchDarklyFlag.ENABLE_AUTO_SIGN_IN_ON_SIGN_UP);
  const { signIn, signUp, isAuthenticated, loading, modalAuthState } = useAuthContext();
  const { providerType, shouldWaitLoginForVendor, loginForVendorIsLoading } = modalAuthState;
  const [signUpJwt, setSignUpJwt] = useState('');
  const [registeredEmail, setRegisteredEmail] = useState('');

  const { data: signUpCompleteData, stopPolling } = useSignUpCompleteQuery({
    variables: { jwt: signUpJwt },
    skip: !signUpJwt,
    pollInterval: POLL_EVERY_MS,
    fetchPolicy: 'network-only',
    onError: ({ message }) => autoSignInEvent({ phase: AuthenticationPhases.ERROR, message }),
  });

  const sendCode = async (account: { email: string }) => {
    if (await signIn(account)) return;
    // The account is so new that it isn't known everywhere yet.
    throw Object.assign(new Error('No code for the new account'), { code: SIGN_IN_FAIL });
  };

  const register = async (values: SignUpFormValues) => {
    WebLocalStorage.setItem(StorageKeys.LOGIN, values.email);
    const email = values.email.trim();
    const country = variation.country
      ? values.country
      : (RegionToISOs[region] ?? RegionToISOs[PROD_DEFAULT_REGION] ?? 'USA');
    try {
      const { jwt } = await signUp(
        {
          email,
          country: country as IsoCountryCode,
          name: values.name,
          phoneNumber: await sanitizePhoneNumber(values.phoneNumber, country),
          dob: formatDateObject(values.dob),
          zipcode: values.zipcode.toUpperCase(),
          wantsPromotionalEmails: values.wantsPromotionalEmails,
          ...(source ? { crmAttributes: { source } } : undefined),
        },
        // With its token the guest is signed in without a code.
        isAutoSignInOn ? () => Promise.resolve() : sendCode,
        authenticationMethod,
        socialAuthenticationType ?? providerType,
      );
      // Registered, but without a token: a code is the other way in.
      if (isAutoSignInOn && !jwt) await sendCode({ email });
      logSignUpEvent({
        phase: AuthenticationPhases.COMPLETE,
        authenticationMethod: socialAuthenticationType
          ? AuthenticationMethod.SOCIAL
          : AuthenticationMethod.OTP,
        socialAuthenticationType,
      });
      setRegisteredEmail(email);
      if (!jwt || !isAutoSignInOn) return;
      autoSignInEvent({ phase: AuthenticationPhases.START });
      setSignUpJwt(jwt);
    } catch (error) {
      onFailure(error, email);
    }
  };

  const isSigningIn = Boolean(signUpJwt) && !isAuthenticated;
  const isHeldForVendor =
    shouldWaitLoginForVendor && (loginForVendorIsLoading || Boolean(registeredEmail));
  return {
    register,
    registeredEmail,
    isWaiting: isSigningIn || loading || isHeldForVendor,
    autoSignIn: {
      signUpJwt,
      signUpCompleteData,
      stopPolling,
      onFailure: () => setSignUpJwt(''),
    },
  };
}
