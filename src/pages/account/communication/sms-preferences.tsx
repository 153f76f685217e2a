import { useState, type ReactNode } from 'react';

import { TextInput } from '@/components/common/text-input';
import { OptInLabel, TermsLink } from '@/components/modal-auth/opt-in-labels';
import { toaster } from '@/components/toaster';
import { Box, HStack } from '@/ruv/components/box';
import { Checkbox } from '@/ruv/components/checkbox';
import { Switch } from '@/ruv/components/switch';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { UserJourneyFields, type UserJourneySteps } from '@/state/loyalty/quests/user-journey';
import { routes } from '@/utils/routing/routes';

import { PreferenceRow } from './preference-row';
import type { usePhoneField } from './use-phone-field';

interface SmsPreferencesProps {
  isOn: boolean;
  phoneField: ReturnType<typeof usePhoneField>;
  /** The account moves to another number. */
  isUpdating: boolean;
  steps: UserJourneySteps;
  onChange: (isOn: boolean) => void;
}

const MARKETING_CONSENT = 'accept-marketing-sms-comm-prefs';
const POLICY_CONSENT = 'accept-privacy-policy';
const CONSENTS = [MARKETING_CONSENT, POLICY_CONSENT];

/** The words stand beside the box, not in it: their links must be reached one by one. */
function Consent({
  value,
  name,
  children = name,
}: {
  value: string;
  name: string;
  children?: ReactNode;
}) {
  return (
    <HStack alignItems="flex-start" mb="$4">
      <Checkbox value={value} aria-label={name} />
      <OptInLabel>{children}</OptInLabel>
    </HStack>
  );
}

function TermsConsent() {
  const formatMessage = useFormatMessage();
  const linkTo = (path: string, id: MessageId) => (
    <TermsLink to={path}>{formatMessage({ id })}</TermsLink>
  );
  return formatMessage(
    { id: 'acceptTermsAndPrivacyCommPrefs' },
    {
      zuTamselProgTextProgramLink: linkTo(routes.textTerms, 'textTerms'),
      privacyPolicyLink: linkTo(routes.privacyPolicy, 'privacyPolicy'),
      rewardsPolicyLink: linkTo(routes.termsOfService, 'termsOfService'),
    },
  );
}

/** Messages to the account's phone number; the law wants two consents first. */
export function SmsPreferences({
  isOn,
  phoneField,
  isUpdating,
  steps,
  onChange,
}: SmsPreferencesProps) {
  const formatMessage = useFormatMessage();
  const [consents, setConsents] = useState<string[]>([]);
  const phoneLabel = formatMessage({ id: 'phoneNumber' });
  const handleSmsSubscription = (newStatus: boolean) => {
    if (newStatus && !isOn && !CONSENTS.every((consent) => consents.includes(consent))) {
      toaster.negative(formatMessage({ id: 'agreeToTheTerms' }));
      return;
    }
    onChange(newStatus);
  };

  return (
    <>
      <Box mt="$4">
        <TextInput
          testID="preferences-phone-number"
          label={phoneLabel}
          aria-label={phoneLabel}
          placeholder={phoneLabel}
          keyboardType="phone-pad"
          autoComplete="tel"
          value={phoneField.phoneNumber}
          errorMessage={phoneField.error}
          isDisabled={isUpdating}
          onChangeText={phoneField.change}
          onBlur={phoneField.leave}
        />
      </Box>
      <PreferenceRow
        hideBottomBorder
        label={formatMessage({ id: 'sms' })}
        steps={steps}
        fieldName={UserJourneyFields.PhoneNumber}
      >
        <Switch
          accessibilityLabel="SMS marketing subscription toggle button"
          isChecked={isOn}
          isDisabled={isUpdating || !phoneField.phoneNumber || phoneField.isNew}
          onToggle={handleSmsSubscription}
        />
      </PreferenceRow>
      {isOn ? null : (
        <Checkbox.Group value={consents} onChange={setConsents}>
          <Consent
            value={MARKETING_CONSENT}
            name={formatMessage({ id: 'acceptMarketingSMSCommPrefs' })}
          />
          <Consent value={POLICY_CONSENT} name={formatMessage({ id: 'termsOfService' })}>
            <TermsConsent />
          </Consent>
        </Checkbox.Group>
      )}
    </>
  );
}
