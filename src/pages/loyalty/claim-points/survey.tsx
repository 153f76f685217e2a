import { router } from 'expo-router';
import { useState } from 'react';

import { CardModal } from '@/components/card-modal';
import { SanityBlockRenderer } from '@/components/rich-text';
import { ActionButton } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { useLocale } from '@/state/intl';
import { routes } from '@/utils/routing/routes';

import { ClaimMethod } from './claim-rules';
import { SHORTEST_CODE, TransactionInputForm } from './code-boxes';
import { TransactionDateInputForm } from './date-list';
import { useLoyaltyClaimPointsContext } from './provider';
import { generateTransactionDateOptions } from './transaction-dates';
import { ClaimPointsBody, ClaimPointsIntroduction, ContentLink } from './view';

/** Where a receipt's code is typed. */
export function ClaimPointsSurveyPage() {
  const isMobile = useIsMobileBreakpoint();
  const { language } = useLocale();
  const content = useLoyaltyClaimPointsContext().data.claimPointsSurveyContent;
  const [code, setCode] = useState('');
  const [date, setDate] = useState('');
  const [openedAt] = useState(() => new Date());

  const days = generateTransactionDateOptions({
    validReceiptHours: content?.expirationTimeReceipts ?? 0,
    currentDate: openedAt,
    language,
  });
  const dateTitle = content?.inputBoxExpirationDatePlaceholder?.locale;
  // Receipts that count for less than a day leave none to choose.
  const isDateAsked = days.length > 0 && Boolean(dateTitle);
  const linkLabel = content?.bottomButtonTitle?.locale;
  const linkPath = content?.bottomButtonUrl?.locale;

  const submit = () => {
    const pathname = content?.topButtonUrl?.locale;
    const method = ClaimMethod.MANUAL;
    const receipt = { code, ...(isDateAsked && { transaction_date: date }) };
    router.replace({
      pathname: pathname || routes.base,
      params: { ...(pathname && receipt), method },
    });
  };

  return (
    <CardModal
      alwaysShowHeader
      dismissType="back"
      scrollView
      standardPadding
      footer={
        <VStack width="full" alignItems="center" gap="$2">
          <ActionButton
            fullWidth
            disabled={code.length < SHORTEST_CODE || (isDateAsked && !date)}
            onPress={submit}
          >
            {content?.topButtonTitle?.locale}
          </ActionButton>
          {isMobile && linkLabel && linkPath ? (
            <ContentLink label={linkLabel} path={linkPath} />
          ) : null}
        </VStack>
      }
    >
      <ClaimPointsBody>
        <ClaimPointsIntroduction content={content} isPictureLast />
        <TransactionInputForm setCodeValue={setCode} />
        {isDateAsked && dateTitle ? (
          <>
            <SanityBlockRenderer
              content={content?.expirationDateInstructionsTextBlock?.localeRaw}
              linkProps={{ underline: true }}
            />
            <TransactionDateInputForm title={dateTitle} options={days} onChange={setDate} />
          </>
        ) : null}
      </ClaimPointsBody>
    </CardModal>
  );
}
