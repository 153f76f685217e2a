import { useEffect, useState } from 'react';

import { VisuallyHidden } from '@/components/common/visually-hidden';
import { CountrySelect } from '@/components/country-select';
import { Box, HStack } from '@/ruv/components/box';
import { FormCheckbox, FormFieldControl, FormInput } from '@/ruv/components/form-field-control';
import { Header, Text } from '@/ruv/components/text';
import { logOTPSignUpError } from '@/state/amplitude/auth-events';
import { CustomEventNames } from '@/state/amplitude/event-names';
import { useAuthContext } from '@/state/auth';
import { useIsSignUpAfterCartEnabled } from '@/state/experiments/use-is-sign-up-after-cart-enabled';
import { useLocale } from '@/state/intl';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { useField, useForm } from '@/utils/form';
import { routes } from '@/utils/routing/routes';
import { SessionStorageKeys, WebSessionStorage } from '@/utils/session-storage';

import { AuthActions } from '../auth-button';
import { AutoSignin } from '../auto-signin';
import { OptInLabel, PromotionalEmailsLabel } from '../opt-in-labels';

import { BoundBirthdayInput } from './birthday-field';
import { PageLink } from './page-link';
import { PhoneNumberField } from './phone-number-field';
import { isFieldRequired } from './required-fields';
import { SignupAccordion } from './sign-up-accordion';
import type { SignUpFormValues } from './sign-up-values';
import type { useRegistration } from './use-registration';
import { useSignUpContent } from './use-sign-up-content';
import type { SignUpFieldsVariation } from './validate-sign-up';

const PLACEHOLDER_COLOR = '#979797';
const Disclaimer = Text.withConfig({ variant: 'copyTwo', my: '$2' });

/** What was typed outlives the sheet, until the guest signs out or the app closes. */
function UpdateSessionStorage() {
  const { values } = useForm();
  useEffect(() => WebSessionStorage.setItem(SessionStorageKeys.USER_FORM, values), [values]);
  return null;
}

function TermsField({ isDisabled }: { isDisabled: boolean }) {
  const formatMessage = useFormatMessage();
  const { value, setValue } = useField<boolean>('agreesToTermsOfService');
  const linkTo = (page: string, id: MessageId) => (
    <PageLink page={page}>{formatMessage({ id })}</PageLink>
  );
  return (
    <FormFieldControl name="agreesToTermsOfService" isRequired isDisabled={isDisabled}>
      <HStack alignItems="center" gap="2">
        <FormCheckbox
          testID="signup-agreeToTermsOfService"
          aria-label={formatMessage({ id: 'agreeToTermsOfService' })}
          isDisabled={isDisabled}
        />
        {/* Beside the box, not in it: the links must be reached one by one. */}
        <OptInLabel onPress={isDisabled ? undefined : () => setValue(!value)}>
          {formatMessage(
            { id: 'acceptTermsAndPrivacyIntro' },
            {
              privacyPolicyLink: linkTo(routes.privacyPolicy, 'privacyPolicy'),
              rewardsPolicyLink: linkTo(routes.termsConditionsRewards, 'rewardsPolicy'),
              termsOfServiceLink: linkTo(routes.termsOfService, 'termsOfService'),
            },
          )}
        </OptInLabel>
      </HStack>
    </FormFieldControl>
  );
}

interface Props {
  variation: SignUpFieldsVariation;
  registration: ReturnType<typeof useRegistration>;
  onPhoneCheck: (error: string | undefined) => void;
}

export function SignUpFields({ variation, registration, onPhoneCheck }: Props) {
  const formatMessage = useFormatMessage();
  const { region } = useLocale();
  const { originLocation } = useAuthContext();
  const isSignUpAfterCart = useIsSignUpAfterCartEnabled();
  const content = useSignUpContent();
  const form = useForm();
  const values = form.values as SignUpFormValues;
  const [isSectionOpen, setIsSectionOpen] = useState(false);
  const [spokenSummary, setSpokenSummary] = useState('');

  const isBusy = form.isSubmitting || registration.isWaiting;
  const errors = Object.values(form.errors).filter((error) => error !== undefined);
  const displayed = Object.keys(form.errors).filter((name) => form.touched[name]).length;
  const hasDobError = Boolean(form.touched.dob && form.errors.dob);
  // In a closed section nobody would see what is wrong.
  const hasHiddenError = hasDobError || Boolean(form.touched.zipcode && form.errors.zipcode);
  const zipLabel = formatMessage({ id: values.country === 'USA' ? 'zipCode' : 'postalCode' });

  const submit = () => {
    const lines = errors.map((error, at) =>
      errors.length === 1 ? error : `${formatMessage({ id: 'error' })} ${at + 1}: ${error}`,
    );
    const intro = formatMessage({ id: 'createAnAccountErrors' }, { count: errors.length });
    setSpokenSummary(errors.length > 0 ? [intro, ...lines].join(' ') : '');
    if (errors.length === 0) {
      void form.submitForm();
      return;
    }
    logOTPSignUpError(errors.join(' '));
    for (const name in values) form.setFieldTouched(name, Boolean(form.errors[name]));
  };

  return (
    <>
      <Header variant="headerThree" role="heading" aria-level={2}>
        {formatMessage({ id: 'createAnAccount' })}
      </Header>
      <Text mb="$4">
        {formatMessage({ id: 'createAnAccountSubheader' }, { email: values.email })}
      </Text>
      {form.touched.email && form.errors.email ? (
        <Text mb="$4" role="alert" color="token.text-error">
          {form.errors.email}
        </Text>
      ) : null}
      {displayed > 0 ? (
        <VisuallyHidden
          role="alert"
          accessibilityLabel={formatMessage(
            { id: displayed === 1 ? 'thereIsAnErrorInThisForm' : 'thereAreErrorsInThisForm' },
            { numberOfErrors: displayed },
          )}
        />
      ) : null}
      {isSignUpAfterCart && originLocation === routes.cart && content.signUpMarketDisclaimers ? (
        <Disclaimer textAlign="center" testID="signup-market-disclaimer">
          {content.signUpMarketDisclaimers}
        </Disclaimer>
      ) : null}
      {variation.country ? (
        <CountrySelect
          testID="signup-country-input"
          label={formatMessage({ id: 'country' })}
          value={values.country}
          disclaimer={content.country}
          onChange={(country) => form.setFieldValue('country', country.toUpperCase())}
        />
      ) : null}
      <FormFieldControl
        name="name"
        label={formatMessage({ id: 'firstName' })}
        isRequired
        isDisabled={isBusy}
      >
        <FormInput
          testID="signup-name-input"
          aria-label={formatMessage({ id: 'name' })}
          placeholder={formatMessage({ id: 'firstName' })}
          placeholderTextColor={PLACEHOLDER_COLOR}
          autoComplete="given-name"
          maxLength={100}
        />
      </FormFieldControl>
      {variation.phone ? (
        <PhoneNumberField
          isRequired={isFieldRequired('phoneNumber', region)}
          hintMessage={content.phoneNumber}
          onCheck={onPhoneCheck}
        />
      ) : null}
      <SignupAccordion
        id="optional-information"
        title={formatMessage({ id: 'optionalInformation' })}
        isOpen={hasHiddenError || isSectionOpen}
        disabled={hasHiddenError}
        onInteract={setIsSectionOpen}
      >
        {variation.zip ? (
          <FormFieldControl
            name="zipcode"
            label={zipLabel}
            isRequired={isFieldRequired('zipcode', region)}
            isDisabled={isBusy}
          >
            <FormInput
              testID="signup-zipcode-input"
              aria-label={zipLabel}
              placeholder={zipLabel}
              placeholderTextColor={PLACEHOLDER_COLOR}
              autoComplete="postal-code"
              maxLength={10}
            />
          </FormFieldControl>
        ) : null}
        {variation.zip && content.postalOrZipDisclaimer ? (
          <Disclaimer>{content.postalOrZipDisclaimer}</Disclaimer>
        ) : null}
        {variation.dob ? (
          <BoundBirthdayInput disabled={isBusy} hintMessage={content.birthdayLegalText} />
        ) : null}
        {content.signUpDisclaimers ? <Disclaimer>{content.signUpDisclaimers}</Disclaimer> : null}
      </SignupAccordion>
      {variation.wantsPromotionalEmails ? (
        <FormCheckbox
          name="wantsPromotionalEmails"
          testID="signup-promotional-emails"
          aria-label={formatMessage({ id: 'signUpForPromotionalEmails' })}
          isDisabled={isBusy}
          my="$2"
        >
          <PromotionalEmailsLabel />
        </FormCheckbox>
      ) : null}
      {variation.agreesToTermsOfService ? <TermsField isDisabled={isBusy} /> : null}
      <AuthActions
        eventName={CustomEventNames.SIGN_UP_SUBMITTED}
        primaryActionLabel={formatMessage({ id: 'createAnAccount' })}
        primaryActionQaId="signup-button"
        primaryActionIsLoading={isBusy}
        primaryActionDisabled={isBusy || hasDobError}
        onPress={submit}
      />
      <Box aria-live="polite">
        <VisuallyHidden accessibilityLabel={spokenSummary} />
      </Box>
      <AutoSignin email={values.email} {...registration.autoSignIn} />
      <UpdateSessionStorage />
    </>
  );
}
