import { StoreChangeDisclaimer } from '@/components/store/change-disclaimer';
import { ActionButton } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import { DeliveryTerms } from './delivery-terms';

/** As high as a line of text. */
const NO_TEXT = '\u00a0';

export interface DeliveryAddressFormFooterProps {
  submitAddress: () => void;
  isDisabled: boolean;
  /** An attempt is under way. */
  isLoading: boolean;
  /** The address is one of the guest's account. */
  isEditing: boolean;
  /** There is no address to send yet. */
  showtermsLink: boolean;
}

export function DeliveryAddressFormFooter({
  submitAddress,
  isDisabled,
  isLoading,
  isEditing,
  showtermsLink,
}: DeliveryAddressFormFooterProps) {
  const formatMessage = useFormatMessage();
  const label = formatMessage({ id: isEditing ? 'upateAddress' : 'deliverHere' });
  return (
    <VStack gap="$2" width="full">
      {showtermsLink ? (
        <>
          <DeliveryTerms />
          <StoreChangeDisclaimer textAlign="center" />
        </>
      ) : (
        <ActionButton
          fullWidth
          testID="deliver-here"
          disabled={isDisabled}
          isLoading={isLoading}
          isLoadingText={label}
          _stack={{ flexDirection: 'row-reverse' }}
          onPress={submitAddress}
        >
          {label}
        </ActionButton>
      )}
      {showtermsLink || isEditing ? null : (
        // Its line is there from the start: the button must not move under the thumb.
        <Text variant="copyTwo" textAlign="center" aria-live="polite" mb="$0">
          {isLoading ? formatMessage({ id: 'deliveryCheckingMessage' }) : NO_TEXT}
        </Text>
      )}
    </VStack>
  );
}
