import { useState } from 'react';

import { VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

/** Says on request what the phone number is for. */
export function PhoneAddressInformationToggle() {
  const formatMessage = useFormatMessage();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <VStack>
      <Pressable
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        minHeight="$12"
        gap="$2"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text bold flexShrink={1}>
          {formatMessage({ id: 'whyDoYouNeedMyPhoneNumber' })}
        </Text>
        <Icon variant={isOpen ? 'collapse' : 'select'} aria-hidden />
      </Pressable>
      {isOpen ? (
        <Text variant="copyTwo" textAlign="center" color="blackOpacity.70">
          {formatMessage({ id: 'deliveryPhoneDisclosure' })}
        </Text>
      ) : null}
    </VStack>
  );
}
