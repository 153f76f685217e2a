import { useErrorModal } from '@/components/error-modal';
import { Box } from '@/ruv/components/box';
import { OverlayTitle } from '@/ruv/components/overlay-part';
import { useFormatMessage } from '@/state/intl/format-message';

import { CircularWarningIcon } from './circular-warning-icon';

interface SocialFailure {
  error?: unknown;
  message: string;
  retry?: () => void;
}

/** The dialog of a failed sign-in, plain or with what a social account's guest can do. */
export function useSignInDialog() {
  const formatMessage = useFormatMessage();
  const [SignInDialog, open, dismiss] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Sign In Failure',
  });

  const openForSocial = ({ error, message, retry }: SocialFailure) => {
    const title = formatMessage({ id: 'userSocialLoginFailed' });
    open({
      error,
      title,
      message,
      ...(retry && {
        confirmationText: formatMessage({ id: 'retry' }),
        dismissText: formatMessage({ id: 'close' }),
        onConfirm: retry,
        onDismiss: dismiss,
      }),
      dialogProps: {
        contentMaxWidth: '520px',
        headingComponent: (
          <Box alignItems="center">
            <CircularWarningIcon />
            <OverlayTitle variant="headerTwo" mt="$4" textAlign="center" role="heading">
              {title}
            </OverlayTitle>
          </Box>
        ),
      },
    });
  };

  return { SignInDialog, open, openForSocial };
}
