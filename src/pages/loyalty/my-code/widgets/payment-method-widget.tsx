import { HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Switch } from '@/ruv/components/switch';
import { Header, Text } from '@/ruv/components/text';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

const Row = HStack.withConfig({
  alignItems: 'center',
  justifyContent: 'space-between',
  width: 'full',
  p: '$4',
  bg: 'white',
  borderWidth: 1,
  borderRadius: 'xl',
  borderColor: 'token.border-color-default',
});

/** A sketch of paying with the code, which a flag shows for trials: its card is nobody's. */
export function LoyaltyPaymentMethodWidget({
  title,
}: {
  title?: { locale?: string | null } | null;
}) {
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_MY_CODE_PAYMENT_METHOD);
  if (!isEnabled) return null;
  return (
    <Row testID="loyalty-payment-method-widget">
      <VStack gap="$1">
        <Header variant="headerThree" mb="$0">
          {title?.locale ?? ''}
        </Header>
        <HStack alignItems="center" gap="$2">
          <Icon variant="visa" width="48px" aria-hidden />
          <Text>1354</Text>
        </HStack>
      </VStack>
      <Switch testID="payment-method-widget-action" aria-label={title?.locale ?? ''} />
    </Row>
  );
}
