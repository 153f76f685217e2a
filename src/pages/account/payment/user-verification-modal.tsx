import { useState } from 'react';

import { Dialog } from '@/components/dialog';
import { toaster } from '@/components/toaster';
import { useResendVerificationEmailMutation, type Stage } from '@/generated/graphql-gateway';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { Button } from '@/ruv/components/button';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { platform, welcomeEmailDomain } from '@/utils/environment';
import { logger } from '@/utils/logger';

function useUserVerification() {
  const [resend, { loading }] = useResendVerificationEmailMutation();
  const sendVerificationEmail = async (): Promise<boolean> => {
    try {
      await resend({
        variables: { input: { stage: welcomeEmailDomain() as Stage, platform: platform() } },
      });
      return true;
    } catch (error) {
      logger.error({ error, message: 'Failed to resend verification link' });
      return false;
    }
  };
  return { sendVerificationEmail, loading };
}

/** Reminds a guest whose address isn't verified yet, once for each visit. */
export function UserVerificationModal() {
  const formatMessage = useFormatMessage();
  const { user } = useAuthContext();
  const { sendVerificationEmail, loading } = useUserVerification();
  const [isDismissed, setIsDismissed] = useState(false);
  const dismiss = () => setIsDismissed(true);

  const send = async () => {
    const isSent = await sendVerificationEmail();
    if (isSent) toaster.positive(formatMessage({ id: 'emailVerificationSent' }));
    else toaster.negative(formatMessage({ id: 'emailVerificationNotSent' }));
    if (isSent) dismiss();
  };

  return (
    <Dialog
      showDialog={user?.details?.emailVerified === false && !isDismissed}
      modalAppearanceEventMessage="User Verification Modal"
      heading={formatMessage({ id: 'verifyYourEmail' })}
      body={formatMessage({ id: 'verifyYourEmailInstructions' })}
      onDismiss={dismiss}
      actions={
        <Button.Group>
          <ActionButton fullWidth isLoading={loading} onPress={() => void send()}>
            {formatMessage({ id: 'verifyYourEmail' })}
          </ActionButton>
          <ActionButton
            fullWidth
            variant={ActionButtonVariants.OUTLINE}
            disabled={loading}
            onPress={dismiss}
          >
            {formatMessage({ id: 'cancel' })}
          </ActionButton>
        </Button.Group>
      }
    />
  );
}
