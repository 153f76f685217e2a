import { useEffect } from 'react';

import { useScrollViewFullHeight } from '@/components/common/scroll-hooks';
import { DrawerPage } from '@/components/drawer-page';
import { BlankScreen } from '@/components/error-pages/blank-screen';
import { LoyaltyLoader } from '@/components/loaders/loading-animation';
import { SanityBlockRenderer } from '@/components/rich-text';
import { withAuthRequired } from '@/pages/auth/auth-required';
import { ActionButton } from '@/ruv/components/action-button';
import { useAuthContext } from '@/state/auth';
import { useFeatureDisclaimers } from '@/state/content/use-feature-disclaimers';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { useKnownUser } from '../use-known-user';

import { CommCardEmailPush } from './card';
import { usePhoneField } from './use-phone-field';
import { usePhoneNumberChange } from './use-phone-number-change';
import { usePreferences } from './use-preferences';

const SMALL_PRINT = { variant: 'copyTwo' } as const;

const CommPreferences = withAuthRequired(function CommPreferences() {
  const formatMessage = useFormatMessage();
  const hasSms = useFlag(LaunchDarklyFlag.ENABLE_SMS_MARKETING_SUBSCRIPTIONS);
  const { endReAuthentication } = useAuthContext();
  const { featureDisclaimers, featureDisclaimerLoading } = useFeatureDisclaimers();
  const { preferences, hasFailed, load, show, changeSubscriptionStatus } = usePreferences();
  const details = useKnownUser()?.details;
  const accountNumber = details?.phoneNumber ?? '';
  const phoneField = usePhoneField(accountNumber);
  const { isUpdating, updatePhoneNumber } = usePhoneNumberChange({ changeSubscriptionStatus });
  useScrollViewFullHeight();
  useEffect(() => endReAuthentication, [endReAuthentication]);

  const update = async () => {
    if (details && (await updatePhoneNumber(details, phoneField.phoneNumber))) phoneField.reset();
  };

  const renderBody = () => {
    if (hasFailed) return <BlankScreen onReload={load} />;
    if (featureDisclaimerLoading || !preferences) return <LoyaltyLoader />;
    return (
      <>
        <CommCardEmailPush
          preferences={preferences}
          show={show}
          changeSubscriptionStatus={changeSubscriptionStatus}
          accountNumber={accountNumber}
          phoneField={phoneField}
          isUpdatingPhoneNumber={isUpdating}
        />
        <SanityBlockRenderer
          content={featureDisclaimers?.communicationPreferencesBlock?.localeRaw}
          textProps={SMALL_PRINT}
        />
      </>
    );
  };
  return (
    <DrawerPage
      headerText={formatMessage({ id: 'preferences' })}
      footer={
        hasSms ? (
          <ActionButton
            fullWidth
            disabled={!phoneField.isNewPhoneNumberValid || isUpdating}
            isLoading={isUpdating}
            onPress={() => void update()}
          >
            {formatMessage({ id: 'update' })}
          </ActionButton>
        ) : undefined
      }
    >
      {renderBody()}
    </DrawerPage>
  );
});

export const CommunicationPreferencesPage = () => <CommPreferences />;
