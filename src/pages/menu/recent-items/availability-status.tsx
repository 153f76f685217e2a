import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';
import { useStoreContext } from '@/state/store';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';

import { getAvailabilityStatusMessage } from './availability-text';

interface Props {
  availabilityStatus: ItemAvailabilityStatus;
  /** Of the product, for the record. */
  name: string;
  dayParts?: readonly string[];
}

/** Tells why a product can't be ordered now. */
export function AvailabilityStatus({ availabilityStatus, name, dayParts = [] }: Props) {
  const formatMessage = useFormatMessage();
  const { store } = useStoreContext();
  const text = getAvailabilityStatusMessage({
    availabilityStatus,
    dayParts,
    storeHasVizirasForBreakfast: store.hasVizirasForBreakfast ?? false,
    formatMessage,
  });
  useLogUserErrorMessage({
    message: text,
    severity: LogUserErrorSeverity.Informational,
    context: { availabilityStatus, name },
  });
  return (
    <HStack alignItems="center" gap="$1">
      <Icon variant="error" size="xs" color="token.icon-active" aria-hidden />
      <Text variant="copyTwo" flexShrink={1}>
        {text}
      </Text>
    </HStack>
  );
}
