import { useState } from 'react';

import { ConfirmDialog } from '@/components/dialog/confirm-dialog';
import { Modal } from '@/components/modal';
import { Picture } from '@/components/picture';
import { SanityBlockRenderer } from '@/components/rich-text';
import { Box } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import type { LoyaltyOffer } from '@/state/loyalty/offers/types';
import { blockContentToPlainText } from '@/utils/intl/content-locale';
import { noop } from '@/utils/noop';

import { OfferDisclaimer } from '../offer-disclaimer';
import { Countdown } from './countdown';

const TIME_TO_REDEEM_MS = 15 * 60_000;
/** The till takes it for any offer. */
const GENERAL_CODE = '5000';

/** An offer's code for the cashier, good for a quarter of an hour. */
export function RedemptionModal({
  redemptionStartTime,
  selectedOffer,
  onDismiss = noop,
}: {
  /** When the guest confirmed, in milliseconds: it must not move while this is open. */
  redemptionStartTime: number;
  selectedOffer: LoyaltyOffer;
  onDismiss?: () => void;
}) {
  const formatMessage = useFormatMessage();
  const [isClosing, setIsClosing] = useState(false);
  const { localizedImage, name, description, shortCode } = selectedOffer;
  const codeLabel = formatMessage({ id: 'redemptionCode' });
  const code = shortCode || GENERAL_CODE;

  return (
    <Modal
      aria-label={blockContentToPlainText(name?.localeRaw)}
      amplitudeEventData={{ modalAppearanceEventMessage: 'Redeem Offer' }}
      onDismiss={() => setIsClosing(true)}
    >
      <Box testID="redemption-modal" alignItems="center" px="$4" pb="$8">
        <Picture
          image={localizedImage?.locale?.app}
          alt={localizedImage?.locale?.imageDescription ?? ''}
          objectFitContain
          width="full"
          aspectRatio={40 / 17}
        />
        <SanityBlockRenderer
          content={name?.localeRaw}
          textProps={{ bold: true, textAlign: 'center', textTransform: 'uppercase', mt: '$4' }}
        />
        <SanityBlockRenderer
          content={description?.localeRaw}
          textProps={{ textAlign: 'center', mt: '$2' }}
        />
        <Text bold textAlign="center" mt="$6">
          {formatMessage({ id: 'useCodeAtCashier' })}
        </Text>
        <Box
          accessible
          testID="redemption-code-description"
          aria-label={`${codeLabel}: ${code}`}
          my="$4"
          px="$8"
          py="$4"
          borderRadius="12px"
          shadow="4"
          bg="token.background-hero-reversed"
        >
          <Text
            testID="redemption-short-code"
            variant="headerOne"
            size="4xl"
            mb="$0"
            bold
            color="token.text-reversed"
          >
            {code}
          </Text>
        </Box>
        <Text bold mb="$3">
          {formatMessage({ id: 'redeemInNext' })}
        </Text>
        <Countdown
          useClockStyle
          endTime={redemptionStartTime + TIME_TO_REDEEM_MS}
          onFinish={onDismiss}
        />
        <OfferDisclaimer offer={selectedOffer} />
      </Box>
      <ConfirmDialog
        showDialog={isClosing}
        modalAppearanceEventMessage="Confirm Close Redemption"
        heading={formatMessage({ id: 'offerConfirmDialogHeading' })}
        body={formatMessage({ id: 'offerConfirmDialogBody' })}
        confirmLabel={formatMessage({ id: 'offerConfirmDialogConfirmLabel' })}
        onConfirm={onDismiss}
        onCancel={() => setIsClosing(false)}
        onDismiss={() => setIsClosing(false)}
      />
    </Modal>
  );
}
