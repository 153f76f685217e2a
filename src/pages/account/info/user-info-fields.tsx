import type { ReactNode } from 'react';

import { UserJourneyFormLabel } from '@/components/loyalty/user-journey-form-label';
import { TermsLink } from '@/components/modal-auth/opt-in-labels';
import { BoundBirthdayInput } from '@/components/modal-auth/sign-up/birthday-field';
import { isFieldRequired } from '@/components/modal-auth/sign-up/required-fields';
import { LoyaltyCmsType } from '@/generated/graphql-gateway/enums';
import { ActionButton } from '@/ruv/components/action-button';
import { Box } from '@/ruv/components/box';
import { Checkbox } from '@/ruv/components/checkbox';
import { FormFieldControl, FormInput } from '@/ruv/components/form-field-control';
import { Text } from '@/ruv/components/text';
import { logButtonClick } from '@/state/amplitude/clicks';
import { useLoyaltyContent } from '@/state/content/use-loyalty-content';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyQuestQuery } from '@/state/loyalty/quests';
import {
  getUserJourneyStepsForSection,
  UserJourneyFields,
  UserJourneySections,
} from '@/state/loyalty/quests/user-journey';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { useField, useForm } from '@/utils/form';
import { routes } from '@/utils/routing/routes';

import type { UserInfoFormValues } from './user-info-values';

const PLACEHOLDER_COLOR = '#979797';
const NAME_LENGTH = 100;
const ZIP_LENGTHS: Record<string, number | undefined> = { USA: 5, CAN: 7 };
const LONGEST_ZIP = 10;

/** Fields that the profile's challenge gives points for say so in their label. */
function useJourneyLabels() {
  const { loyaltyUserId } = useLoyaltyUserId();
  const { quest } = useLoyaltyQuestQuery({
    loyaltyId: loyaltyUserId,
    cmsType: LoyaltyCmsType.USER_JOURNEY,
  });
  const steps = getUserJourneyStepsForSection(quest, UserJourneySections.ProfileSetting);
  return (fieldName: UserJourneyFields, label: string): ReactNode => {
    const step = steps[fieldName];
    if (!step) return undefined;
    return (
      <UserJourneyFormLabel label={label} step={step} fieldName={fieldName} fieldType="string" />
    );
  };
}

function AdsPersonalization() {
  const formatMessage = useFormatMessage();
  const { value: isOptedOut, setValue } = useField<boolean>('adsPersonalizationOptOut');
  const change = (checked: boolean) => {
    const name = 'internet-based advertising checkbox';
    logButtonClick({ attributes: { component: 'button', name, checked } });
    setValue(!checked);
  };
  return (
    <Box mb="$6">
      <Checkbox value="ads-personalization-opt-out" isChecked={!isOptedOut} onChange={change}>
        {formatMessage({ id: 'adsPersonalization' })}
      </Checkbox>
      <Text variant="copyTwo" mt="$2">
        {formatMessage(
          { id: 'adsPersonalizationInfo' },
          {
            privacyPolicyLink: (
              <TermsLink to={routes.privacyPolicy} variant="copyTwo">
                {formatMessage({ id: 'privacyPolicy' })}
              </TermsLink>
            ),
          },
        )}
      </Text>
    </Box>
  );
}

interface UserInfoFieldsProps {
  /** A date of birth is given once. */
  isDobKnown: boolean;
  readOnly?: boolean;
  isLoading?: boolean;
}

export function UserInfoFields({
  isDobKnown,
  readOnly = false,
  isLoading = false,
}: UserInfoFieldsProps) {
  const formatMessage = useFormatMessage();
  const { region } = useLocale();
  const hasAdsChoice = useFlag(LaunchDarklyFlag.ENABLE_ADS_PERSONALIZATION_OPT_OUT);
  const { birthdayLegalText } = useLoyaltyContent();
  const labelWithPoints = useJourneyLabels();
  const form = useForm();
  const { isoCountryCode } = form.values as UserInfoFormValues;
  const isUS = isoCountryCode === 'USA';
  const isBusy = isLoading || form.isSubmitting;
  const hasErrors = Object.values(form.errors).some(Boolean);
  const phoneLabel = formatMessage({ id: 'phoneNumber' });
  const zipLabel = formatMessage({ id: isUS ? 'zipCode' : 'postalCode' });

  return (
    <>
      <FormFieldControl name="email" label={formatMessage({ id: 'yourEmail' })} isDisabled>
        <FormInput isReadOnly testID="account-email" />
      </FormFieldControl>
      <FormFieldControl
        name="name"
        label={formatMessage({ id: 'name' })}
        isRequired
        isDisabled={readOnly || form.isSubmitting}
      >
        <FormInput testID="account-name" autoComplete="name" maxLength={NAME_LENGTH} />
      </FormFieldControl>
      <FormFieldControl
        name="phoneNumber"
        label={phoneLabel}
        isRequired={isFieldRequired('phoneNumber', region)}
        isDisabled={readOnly || form.isSubmitting}
      >
        <FormInput
          testID="account-phone-number"
          placeholder={phoneLabel}
          placeholderTextColor={PLACEHOLDER_COLOR}
          keyboardType="phone-pad"
          autoComplete="tel"
        />
      </FormFieldControl>
      <Box mb="$6">
        <BoundBirthdayInput
          disabled={readOnly || form.isSubmitting || isDobKnown}
          hintMessage={birthdayLegalText ?? ''}
          labelContent={labelWithPoints(
            UserJourneyFields.DateOfBirth,
            formatMessage({ id: 'dateOfBirth' }),
          )}
        />
      </Box>
      <FormFieldControl
        name="zipcode"
        label={labelWithPoints(UserJourneyFields.ZipCode, zipLabel) ?? zipLabel}
        isRequired={isFieldRequired('zipcode', region)}
        isDisabled={readOnly || form.isSubmitting}
      >
        <FormInput
          testID="account-zipcode"
          aria-label={zipLabel}
          placeholder={zipLabel}
          placeholderTextColor={PLACEHOLDER_COLOR}
          keyboardType={isUS ? 'phone-pad' : 'default'}
          autoCapitalize="characters"
          autoComplete="postal-code"
          maxLength={ZIP_LENGTHS[isoCountryCode] ?? LONGEST_ZIP}
        />
      </FormFieldControl>
      {hasAdsChoice ? <AdsPersonalization /> : null}
      <ActionButton
        fullWidth
        testID="account-update"
        disabled={readOnly || hasErrors || isBusy}
        isLoading={isBusy}
        onPress={() => void form.submitForm()}
      >
        {formatMessage({ id: 'update' })}
      </ActionButton>
    </>
  );
}
