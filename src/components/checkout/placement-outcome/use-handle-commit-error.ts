import type { ErrorDialogData } from '@/components/error-modal';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { routes } from '@/utils/routing/routes';

import { getErrorDialogOptions, getOrderFailureMessageKey } from './failure-texts';

/** Tells the guest that an order wasn't placed, and where to ask for help. */
export function useHandleCommitError({
  openErrorDialog,
  errorMsgId,
  fdAccountId,
}: {
  openErrorDialog: (data: ErrorDialogData) => void;
  /** Says it better than what the failure stands for. */
  errorMsgId?: MessageId;
  /** Id of the chosen way to pay. */
  fdAccountId?: string | null;
}) {
  const formatMessage = useFormatMessage();
  const handleCommitError = useStableCallback((error?: unknown): void => {
    const key = errorMsgId ?? getOrderFailureMessageKey(fdAccountId, error);
    openErrorDialog({
      ...getErrorDialogOptions({ error, errorMsgId: key, formatMessage }),
      link: { key, to: `/${routes.contactUs}`, text: formatMessage({ id: 'here' }) },
    });
  });
  return { handleCommitError };
}
