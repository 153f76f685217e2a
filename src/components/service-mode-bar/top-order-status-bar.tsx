import { HStack } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Header, Text } from '@/ruv/components/text';

import type { TopOrderStatus } from './use-top-order-status-bar';

const Bar = HStack.withConfig({
  width: 'full',
  minHeight: '48px',
  alignItems: 'center',
  gap: '$2',
});
const SeeDetails = Pressable.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: '48px',
  gap: '$1',
});

/** Tells that the order was placed, and leads to it. */
export function TopOrderStatusBar({ data }: { data: TopOrderStatus | undefined }) {
  if (!data) return null;
  const { icon, heading, cta } = data;
  return (
    <Bar testID="top-order-status-bar">
      <Icon variant={icon as IconVariant} size="$6" color="white" aria-hidden />
      <Header variant="headerThree" color="white" mb="$0" flex={1} numberOfLines={1}>
        {heading}
      </Header>
      <SeeDetails onPress={cta.action}>
        <Text bold color="white">
          {cta.text}
        </Text>
        <Icon name="custom:Next" size="$4" color="white" aria-hidden />
      </SeeDetails>
    </Bar>
  );
}
