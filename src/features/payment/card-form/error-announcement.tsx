import { VisuallyHidden } from '@/components/common/visually-hidden';
import { useFormatMessage, type FormatMessage } from '@/state/intl/format-message';

import { countErrors, type PaymentFormErrors } from './validation';

/** How many fields are wrong, in words; nothing when none is. */
export function getErrorMessage({
  errors,
  formatMessage,
}: {
  errors: PaymentFormErrors;
  formatMessage: FormatMessage;
}): string | undefined {
  const numberOfErrors = countErrors(errors);
  if (numberOfErrors === 0) return undefined;
  return numberOfErrors === 1
    ? formatMessage({ id: 'thereIsAnErrorInThisForm' })
    : formatMessage({ id: 'thereAreErrorsInThisForm' }, { numberOfErrors });
}

/** Tells a screen reader of a form that was sent and not taken. */
export function ErrorAnnouncement({ errors }: { errors: PaymentFormErrors }) {
  const formatMessage = useFormatMessage();
  const message = errors.didAttemptSubmit ? getErrorMessage({ errors, formatMessage }) : undefined;
  return message ? <VisuallyHidden role="alert" accessibilityLabel={message} /> : null;
}
