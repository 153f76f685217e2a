import { CommunicationPreferenceType, LoyaltyCmsType } from '@/generated/graphql-gateway/enums';
import { Box } from '@/ruv/components/box';
import { Switch } from '@/ruv/components/switch';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyQuestQuery } from '@/state/loyalty/quests';
import {
  getUserJourneyStepsForSection,
  UserJourneyFields,
  UserJourneySections,
} from '@/state/loyalty/quests/user-journey';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';

import { PreferenceRow } from './preference-row';
import { SmsPreferences } from './sms-preferences';
import type { usePhoneField } from './use-phone-field';
import type { Preferences, usePreferences } from './use-preferences';
import { usePushSwitch } from './use-push-switch';

const { MARKETINGEMAIL, MARKETINGPUSH, MARKETINGSMS } = CommunicationPreferenceType;

const Card = Box.withConfig({ bg: 'white', borderRadius: 'xl', p: '$4', mb: '$4' });

interface CommCardEmailPushProps extends Pick<
  ReturnType<typeof usePreferences>,
  'show' | 'changeSubscriptionStatus'
> {
  preferences: Preferences;
  accountNumber: string;
  phoneField: ReturnType<typeof usePhoneField>;
  isUpdatingPhoneNumber: boolean;
}

/** A switch for each way to reach the guest. */
export function CommCardEmailPush({
  preferences,
  show,
  changeSubscriptionStatus,
  accountNumber,
  phoneField,
  isUpdatingPhoneNumber,
}: CommCardEmailPushProps) {
  const formatMessage = useFormatMessage();
  const hasSms = useFlag(LaunchDarklyFlag.ENABLE_SMS_MARKETING_SUBSCRIPTIONS);
  const { loyaltyUserId } = useLoyaltyUserId();
  const { quest } = useLoyaltyQuestQuery({
    loyaltyId: loyaltyUserId,
    cmsType: LoyaltyCmsType.USER_JOURNEY,
  });
  const steps = getUserJourneyStepsForSection(quest, UserJourneySections.Communications);

  const save = (channel: CommunicationPreferenceType, isOn: boolean) =>
    void changeSubscriptionStatus(channel, isOn);
  const change = (channel: CommunicationPreferenceType) => (isOn: boolean) => {
    show(channel, isOn);
    save(channel, isOn);
  };
  const push = usePushSwitch({
    isOn: preferences[MARKETINGPUSH],
    show: (isOn) => show(MARKETINGPUSH, isOn),
    save: (isOn) => save(MARKETINGPUSH, isOn),
  });

  return (
    <Card>
      <Header variant="headerThree" accessibilityLevel={2}>
        {formatMessage({ id: 'emailPushPreferencesTitle' })}
      </Header>
      <Text mb="$4">{formatMessage({ id: 'emailPushPreferencesDescription' })}</Text>
      <PreferenceRow
        label={formatMessage({ id: 'email' })}
        steps={steps}
        fieldName={UserJourneyFields.Email}
      >
        <Switch
          accessibilityLabel="marketing email switch button"
          isChecked={preferences[MARKETINGEMAIL]}
          onToggle={change(MARKETINGEMAIL)}
        />
      </PreferenceRow>
      <PreferenceRow
        label={formatMessage({ id: 'push' })}
        steps={steps}
        fieldName={UserJourneyFields.PushNotification}
        hideBottomBorder={!hasSms}
      >
        <Switch
          accessibilityLabel="push notifications switch button"
          isChecked={preferences[MARKETINGPUSH]}
          onToggle={push.toggle}
        />
      </PreferenceRow>
      {hasSms ? (
        <SmsPreferences
          // Consents are given for one number.
          key={accountNumber}
          isOn={preferences[MARKETINGSMS]}
          phoneField={phoneField}
          isUpdating={isUpdatingPhoneNumber}
          steps={steps}
          onChange={change(MARKETINGSMS)}
        />
      ) : null}
      {push.dialog}
    </Card>
  );
}
