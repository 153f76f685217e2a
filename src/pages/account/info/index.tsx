import { useRouter } from 'expo-router';
import { useEffect } from 'react';

import { DrawerPage } from '@/components/drawer-page';
import { MissingAccount } from '@/components/error-pages/missing-account';
import { toaster } from '@/components/toaster';
import { useUpdateUserCommunicationPreferencesMutation } from '@/generated/graphql-gateway';
import { CommunicationPreferenceType } from '@/generated/graphql-gateway/enums';
import { AuthRequired } from '@/pages/auth/auth-required';
import { Box } from '@/ruv/components/box';
import { useAuthContext } from '@/state/auth';
import type { UserInfoValues } from '@/state/auth/use-current-user';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyUserState } from '@/state/loyalty/use-loyalty-user-state';
import { noop } from '@/utils/noop';
import { getStaticPathname } from '@/utils/route-path-keeper';
import { routes } from '@/utils/routing/routes';

import { storeRequestedStatus } from '../communication/requested-status';
import { useKnownUser } from '../use-known-user';

import { TermsSection } from './terms-section';
import { UserInfoForm } from './user-info-form';

const { MARKETINGSMS } = CommunicationPreferenceType;

/** The guest's details. A change is saved once they have signed in again. */
function AccountInfo() {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const user = useKnownUser();
  const {
    loading,
    reAuthenticate,
    endReAuthentication,
    updateUserInfo,
    useUpdateMeMutationLoading,
  } = useAuthContext();
  const hasSms = useFlag(LaunchDarklyFlag.ENABLE_SMS_MARKETING_SUBSCRIPTIONS);
  const [updatePreferences] = useUpdateUserCommunicationPreferencesMutation();
  useLoyaltyUserState();
  useEffect(() => endReAuthentication, [endReAuthentication]);

  /** Nobody has agreed to messages to the new number yet. */
  const endSmsMarketing = () => {
    const input = { communicationPreferenceType: MARKETINGSMS, newStatus: false };
    updatePreferences({ variables: { input } }).catch(noop);
    storeRequestedStatus(MARKETINGSMS, false);
  };

  const submit = async (values: UserInfoValues) => {
    const { email, phoneNumber } = user?.details ?? {};
    if ((await reAuthenticate(email ?? '')) === 'closed') return;
    if (hasSms && phoneNumber && phoneNumber !== values.phoneNumber) endSmsMarketing();
    try {
      await updateUserInfo(values, { shouldThrowException: true });
    } catch {
      // The session has told the guest, who finds their changes still in the form.
      return;
    }
    // On a bad line the guest may have gone on meanwhile.
    if (getStaticPathname() === routes.accountInfo) router.dismissTo(routes.account);
    toaster.positive(formatMessage({ id: 'successfullyUpdatedUserAccountInfo' }));
  };

  const renderForm = () => {
    if (user) {
      return <UserInfoForm user={user} readOnly={useUpdateMeMutationLoading} onSubmit={submit} />;
    }
    // An empty form would look like an account without details.
    return (
      <Box height="400px">
        <MissingAccount />
      </Box>
    );
  };
  return (
    <DrawerPage
      headerText={formatMessage({ id: 'account' })}
      helmetTitle={formatMessage({ id: 'accountDetails' })}
    >
      {renderForm()}
      {/* The form would push it down. */}
      {user || !loading ? <TermsSection /> : null}
    </DrawerPage>
  );
}

export const AccountInfoPage = () => (
  <AuthRequired>
    <AccountInfo />
  </AuthRequired>
);
