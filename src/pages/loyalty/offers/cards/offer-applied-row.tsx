import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';

/** Says on top of a card that the guest has taken the offer, and takes it back. */
export function OfferAppliedRow({ name, onRemove }: { name: string; onRemove: () => void }) {
  const formatMessage = useFormatMessage();
  const remove = formatMessage({ id: 'remove' });
  return (
    <HStack alignItems="center" gap="$2" pl="$3" bg={primitive.zu.$successLight}>
      <Icon variant="checkFill" size="sm" aria-hidden />
      <Text variant="copyTwo" bold flex={1}>
        {formatMessage({ id: 'offerApplied' })}
      </Text>
      <ActionButton
        size={ActionButtonSizes.SMALL}
        variant={ActionButtonVariants.TEXT_ONLY}
        aria-label={`${remove} ${name}`}
        onPress={() => onRemove()}
      >
        {remove}
      </ActionButton>
    </HStack>
  );
}
