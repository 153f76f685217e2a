import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import type { Store } from '@/state/store/record';

const EtaBadge = HStack.withConfig({
  alignItems: 'center',
  alignSelf: 'flex-start',
  borderRadius: 'full',
  borderWidth: 1,
  borderColor: 'blackOpacity.10',
  px: '$2',
  py: '$0.5',
});

/** Says how long an order takes at the restaurant now. */
export function StoreSanityOrderEta({ store }: { store: Store }) {
  const formatMessage = useFormatMessage();
  if (!store.isOrderEtaEnabled || !store.orderEtaValue) return null;
  return (
    <EtaBadge testID="store-order-eta">
      <Icon name="mi:access-time-filled" size="$4" color="dodBrown" mr="$1" aria-hidden />
      <Text variant="copyTwo">{`${store.orderEtaValue} ${formatMessage({ id: 'eta' })}`}</Text>
    </EtaBadge>
  );
}
