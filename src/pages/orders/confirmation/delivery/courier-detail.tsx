import { useState } from 'react';

import { openUrl } from '@/platform/open-url';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { Center, HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { IconButton } from '@/ruv/components/icon-button';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { noop } from '@/utils/noop';

import { Block, BlockHeading } from './pieces';

interface Courier {
  name?: string | null;
  phoneNumber?: string | null;
}

/** Who brings the food, and how to call them. */
export function CourierDetail({ driver: { name, phoneNumber } }: { driver: Courier }) {
  const formatMessage = useFormatMessage();
  const [isContactOpen, setIsContactOpen] = useState(false);
  return (
    <Block testID="courier">
      <BlockHeading>{formatMessage({ id: 'yourCourier' })}</BlockHeading>
      <HStack alignItems="center" gap="$3">
        <Center size="48px" borderRadius="full" bg="token.background-default">
          <Icon variant="delivery" size="$6" aria-hidden />
        </Center>
        <Text bold flex={1} numberOfLines={1} data-private>
          {name || formatMessage({ id: 'noCourierName' })}
        </Text>
        <ActionButton
          variant={ActionButtonVariants.OUTLINE}
          size={ActionButtonSizes.SMALL}
          disabled={isContactOpen}
          onPress={() => setIsContactOpen(true)}
        >
          {formatMessage({ id: 'contact' })}
        </ActionButton>
      </HStack>
      {isContactOpen ? (
        <HStack alignItems="center" justifyContent="space-between">
          <VStack flex={1}>
            <Text variant="copyTwo">{formatMessage({ id: 'contactCourier' })}</Text>
            {phoneNumber ? (
              <Pressable
                role="link"
                minHeight="48px"
                justifyContent="center"
                onPress={() => void openUrl(`tel:${phoneNumber}`).catch(noop)}
              >
                <Text underline data-private>
                  {phoneNumber}
                </Text>
              </Pressable>
            ) : (
              <Text>{formatMessage({ id: 'noCourierPhone' })}</Text>
            )}
          </VStack>
          <IconButton
            iconName="cancel"
            aria-label={formatMessage({ id: 'close' })}
            onPress={() => setIsContactOpen(false)}
          />
        </HStack>
      ) : null}
    </Block>
  );
}
