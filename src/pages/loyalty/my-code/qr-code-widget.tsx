import { QRCode } from '@/components/qr-code';
import { SanityBlockRenderer } from '@/components/rich-text';
import { Box, VStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';
import { useGuestLoyaltyId } from '@/state/in-restaurant-redemption/use-guest-loyalty-id';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { useLoyaltyMyCode } from './use-loyalty-my-code';

const SIZE = '160px';

const Panel = VStack.withConfig({
  width: 'full',
  alignItems: 'center',
  gap: '$2',
  px: '$4',
  py: '$6',
  bg: 'white',
});
const Divider = Box.withConfig({
  width: 'full',
  height: '1px',
  mb: '$2',
  bg: 'token.border-color-default',
});

/** The guest's loyalty id for the restaurant's scanner. It needs no network. */
export function LoyaltyQrCodeLoyaltyIdWidget({
  isRedesign = false,
  areWordsLate = false,
}: {
  /** There it continues the card of the short code, without a subheading. */
  isRedesign?: boolean;
  /** They come while the code is shown already, and mustn't move it. */
  areWordsLate?: boolean;
}) {
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_QR_CODE_LOYALTY_ID);
  const loyaltyId = useGuestLoyaltyId();
  const { data } = useLoyaltyMyCode();
  if (!isEnabled) return null;
  const words = (
    <>
      <SanityBlockRenderer
        content={data?.myCodeQrHeading?.locale}
        textProps={{ bold: true, textAlign: 'center' }}
      />
      {isRedesign ? null : (
        <SanityBlockRenderer
          content={data?.myCodeQrSubheading?.locale}
          textProps={{ textAlign: 'center' }}
        />
      )}
    </>
  );
  return (
    <Panel borderRadius={isRedesign ? undefined : 'xl'}>
      {isRedesign ? <Divider /> : null}
      {areWordsLate ? null : words}
      <Skeleton width={SIZE} height={SIZE} isLoaded={Boolean(loyaltyId)}>
        <QRCode testID="redemption-qr-code" barcode={loyaltyId ?? ''} width={SIZE} height={SIZE} />
      </Skeleton>
      {areWordsLate ? words : null}
    </Panel>
  );
}
