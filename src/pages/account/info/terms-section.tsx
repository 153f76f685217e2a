import { useRouter } from 'expo-router';

import { ArrowButton } from '@/components/arrow-button';
import { ArrowLink } from '@/components/arrow-link';
import { useDialogModal } from '@/components/dialog/use-dialog-modal';
import { Box } from '@/ruv/components/box';
import { logNavigationClick } from '@/state/amplitude/clicks';
import { CustomEventNames } from '@/state/amplitude/event-names';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { accountDeletionFormUrl } from '@/utils/environment';
import { routes } from '@/utils/routing/routes';

/** What an account rests on, and the ways out of it. */
export function TermsSection() {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const canDeleteAccount = useFlag(LaunchDarklyFlag.ENABLE_ACCOUNT_DELETE_ONE_TRUST);
  const [SignOutDialog, openSignOutDialog] = useDialogModal({
    showCancel: true,
    modalAppearanceEventMessage: 'Confirmation: Sign Out',
    onConfirm: () => {
      logNavigationClick(CustomEventNames.BUTTON_CLICK_SIGN_OUT);
      router.replace(routes.signOut);
    },
  });
  return (
    <Box mt="$6">
      <ArrowLink to={routes.privacyPolicy}>{formatMessage({ id: 'privacyPolicy' })}</ArrowLink>
      <ArrowLink to={routes.termsOfService}>{formatMessage({ id: 'termsOfService' })}</ArrowLink>
      <ArrowButton testID="sign-out" onPress={() => openSignOutDialog()}>
        {formatMessage({ id: 'signOut' })}
      </ArrowButton>
      {canDeleteAccount ? (
        <ArrowLink
          href={accountDeletionFormUrl()}
          eventName={CustomEventNames.BUTTON_CLICK_ACCOUNT_DELETE_ONE_TRUST}
        >
          {formatMessage({ id: 'deleteAccount' })}
        </ArrowLink>
      ) : null}
      <SignOutDialog
        heading={formatMessage({ id: 'signOut' })}
        body={formatMessage({ id: 'signOutConfirmSubheader' })}
        buttonLabel={formatMessage({ id: 'yes' })}
        cancelLabel={formatMessage({ id: 'no' })}
      />
    </Box>
  );
}
