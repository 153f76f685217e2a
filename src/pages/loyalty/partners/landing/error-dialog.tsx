import type { ReactNode } from 'react';

import { Dialog } from '@/components/dialog';
import { ActionButton } from '@/ruv/components/action-button';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import type { User } from '@/state/auth';
import { useFormatMessage, type FormatMessage } from '@/state/intl/format-message';

import { MarquellEligibilityErrors, type Eligibility } from './rules';

interface Props {
  errorCode: string | undefined;
  user: User | null | undefined;
  eligibility: Eligibility | undefined;
  onTryAgain: () => void;
  onDismiss: () => void;
}

const { LOYALTY_ID_ALREADY_LINKED, PARTNER_USER_ALREADY_LINKED, WRONG_TIER, DEFAULT } =
  MarquellEligibilityErrors;

/** A dialog reports its body to analytics where that is a mere text. This one names somebody. */
const Private = ({ children }: { children: string }) => (
  <Text textAlign="center" data-private>
    {children}
  </Text>
);

function explain(formatMessage: FormatMessage, { errorCode, user, eligibility }: Props): ReactNode {
  if (errorCode === LOYALTY_ID_ALREADY_LINKED) {
    const firstName = user?.details?.name ?? '';
    return <Private>{formatMessage({ id: 'marquellAlreadyLinked' }, { firstName })}</Private>;
  }
  if (errorCode === PARTNER_USER_ALREADY_LINKED) {
    const email = eligibility?.linkedAccountEmail ?? '';
    return (
      <Private>{formatMessage({ id: 'marquellPartnerUserAlreadyLinked' }, { email })}</Private>
    );
  }
  return formatMessage({ id: 'marquellAccountLinkingInterrupted' });
}

/** Why the accounts aren't linked, and whether another try at the partner's may help. */
export function EligibilityErrorModal(props: Props) {
  const formatMessage = useFormatMessage();
  const { errorCode, user, onTryAgain, onDismiss } = props;
  if (!errorCode || !user) return null;
  const mayTryAgain = errorCode === WRONG_TIER || errorCode === DEFAULT;
  return (
    <Dialog
      showDialog
      modalAppearanceEventMessage="Marquell+ eligibility error modal"
      image={<Icon variant="errorFill" size="xl" alignSelf="center" mb="$2" aria-hidden />}
      heading={formatMessage({ id: 'marquellErrorLinkingAccounts' })}
      body={explain(formatMessage, props)}
      actions={
        <ActionButton fullWidth onPress={mayTryAgain ? onTryAgain : onDismiss}>
          {formatMessage({ id: mayTryAgain ? 'tryAgain' : 'okay' })}
        </ActionButton>
      }
      showCloseButton={mayTryAgain}
      onDismiss={onDismiss}
    />
  );
}
