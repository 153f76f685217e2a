import { VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

export const Wrapper = VStack.withConfig({ alignItems: 'center', py: '$4', tabIndex: 0 });

/** Says that an order can't be changed once it is placed. */
export function DeliveryCancellationPolicy() {
  const formatMessage = useFormatMessage();
  return (
    <Wrapper>
      <Header variant="headerThree" accessibilityLevel={2} mb="$1" textAlign="center" tabIndex={0}>
        {formatMessage({ id: 'cancellationPolicyTitle' })}
      </Header>
      <Text variant="copyTwo" textAlign="center">
        {formatMessage({ id: 'cancellationPolicy' })}
      </Text>
    </Wrapper>
  );
}
