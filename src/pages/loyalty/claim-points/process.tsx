import { router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { CardModal } from '@/components/card-modal';
import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import { useProcessSmgCodeMutation } from '@/generated/graphql-gateway';
import { useAuthRequiredInModal } from '@/pages/auth/auth-required';
import { ActionButton } from '@/ruv/components/action-button';
import { Center } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyContext } from '@/state/loyalty';
import { useAskForTransactions } from '@/state/loyalty/history/use-ask-for-transactions';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { routes } from '@/utils/routing/routes';
import { useRoute } from '@/utils/routing/use-route';

import { MembersOnly } from '../members-only';
import { createClaim, type ClaimOutcome } from './claim-receipt';
import { getBackUrl, getMethodName } from './claim-rules';
import { useLoyaltyClaimPointsContext } from './provider';

enum LoyaltyCodeSubmittedStatus {
  COMPLETED = 'completed',
  FAILED = 'failed',
}

/** The code as the address brings it. */
interface Receipt {
  code: string;
  transactionDate: string | undefined;
  method: string | undefined;
}

function logCodeSubmitted({ code, method }: Receipt, outcome: ClaimOutcome): void {
  const hasAnswer = outcome.kind !== 'unknown' && outcome.hasAnswer;
  logEvent(CustomEventNames.LOYALTY_CODE_SUBMITTED, EventTypes.UserContent, {
    Code: code,
    Method: getMethodName(method),
    Status: outcome.kind === 'unknown' ? 'UNKNOWN' : outcome.status,
    Result: hasAnswer ? LoyaltyCodeSubmittedStatus.COMPLETED : LoyaltyCodeSubmittedStatus.FAILED,
  });
}

function useClaim({ code, transactionDate }: Receipt, loyaltyId: string) {
  const [processCode] = useProcessSmgCodeMutation();
  const askForTransactions = useAskForTransactions();
  const send = async () => {
    const variables = { loyaltyId, smgCode: code, ...(transactionDate && { transactionDate }) };
    const { data, error } = await processCode({ variables });
    if (error) throw error;
    return data?.loyaltyProcessSmgCode;
  };
  const readTransactions = () => askForTransactions(loyaltyId);
  const [claim] = useState(() => createClaim({ send, readTransactions }));
  return claim;
}

/** Sends the code once for each visit, and leaves for the page that tells what came of it. */
function Processing({ receipt, loyaltyId }: { receipt: Receipt; loyaltyId: string }) {
  const formatMessage = useFormatMessage();
  const { openModalWithStatus } = useLoyaltyClaimPointsContext();
  const { refetchLoyaltyUser } = useLoyaltyContext();
  const claim = useClaim(receipt, loyaltyId);
  const [outcome, setOutcome] = useState<ClaimOutcome>();

  const run = useStableCallback(async () => {
    setOutcome(undefined);
    const found = await claim();
    logCodeSubmitted(receipt, found);
    if (found.kind === 'accepted') void refetchLoyaltyUser();
    setOutcome(found);
  });
  const wasSent = useRef(false);
  useEffect(() => {
    if (wasSent.current) return;
    wasSent.current = true;
    void run();
  }, [run]);

  const leave = useEffectEvent(() => {
    if (outcome?.kind === 'refused') {
      openModalWithStatus(outcome.status);
      router.replace(getBackUrl(routes.claimPointsBase, receipt.method));
    } else if (outcome?.kind === 'accepted') {
      const earned = outcome.pointsEarned ? { earnedPoints: String(outcome.pointsEarned) } : {};
      router.replace({ pathname: routes.claimPointsAccepted, params: earned });
    }
  });
  // While another page lies over this one, that one would be replaced.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) leave();
  }, [isFocused, outcome]);

  if (outcome?.kind !== 'unknown') {
    return (
      <CardModal>
        <LoadingIndicator />
      </CardModal>
    );
  }
  return (
    <CardModal
      alwaysShowHeader
      standardPadding
      footer={
        <ActionButton fullWidth onPress={() => void run()}>
          {formatMessage({ id: 'tryAgain' })}
        </ActionButton>
      }
    >
      <Center flex={1} gap="$2" role="alert">
        <Header variant="headerOne" accessibilityLevel={1} textAlign="center" mb="$0">
          {formatMessage({ id: 'somethingWrong' })}
        </Header>
        <Text textAlign="center">{formatMessage({ id: 'claimOutcomeUnknown' })}</Text>
      </Center>
    </CardModal>
  );
}

export function ClaimPointsRoot() {
  const { params } = useRoute<{ code: string; transaction_date: string; method: string }>();
  const { loyaltyUserId, loading } = useLoyaltyUserId();
  const { code, transaction_date: transactionDate, method } = params;
  useAuthRequiredInModal(!code);
  useEffect(() => {
    if (!code) router.replace(getBackUrl(routes.claimPointsBase, method));
  }, [code, method]);
  if (!code) return null;
  if (loyaltyUserId) {
    const receipt = { code, transactionDate, method };
    return <Processing key={code} receipt={receipt} loyaltyId={loyaltyUserId} />;
  }
  if (!loading) return <MembersOnly />;
  return (
    <CardModal alwaysShowHeader>
      <LoadingIndicator />
    </CardModal>
  );
}
