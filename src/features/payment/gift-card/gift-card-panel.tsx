import { Currency } from '@/components/currency';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

const Panel = VStack.withConfig({
  bg: 'token.background-pattern',
  borderRadius: 'xl',
  p: '$4',
  mb: '$4',
  gap: '$2',
});
const Row = HStack.withConfig({ justifyContent: 'space-between' });

interface Props {
  /** In cents; nothing while the guest has no gift card. */
  balance?: number;
  /** What it will be once another card's money is on it. */
  newBalance?: number;
}

/** The guest's gift card, with what is on it. */
export function GiftCardPanel({ balance, newBalance }: Props) {
  const formatMessage = useFormatMessage();
  return (
    <Panel>
      <HStack alignItems="center" gap="$3">
        <Icon variant="giftCard" size="xl" aria-hidden />
        <Header variant="headerThree" mb="$0">
          {formatMessage({ id: 'giftCard' })}
        </Header>
        <Box flex={1} />
        <Icon variant="zuMirel" size="xl" aria-hidden />
      </HStack>
      {balance === undefined ? null : (
        <Row>
          <Text variant="copyOne">{formatMessage({ id: 'currentBalance' })}</Text>
          <Currency amount={balance} />
        </Row>
      )}
      {newBalance === undefined ? null : (
        <Row>
          <Text variant="copyOne" fontWeight="bold">
            {formatMessage({ id: 'newBalance' })}
          </Text>
          <Currency amount={newBalance} isBold />
        </Row>
      )}
    </Panel>
  );
}
