import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeDriver } from '@/platform/animation-driver';
import { ActionButton } from '@/ruv/components/action-button';
import { Icon } from '@/ruv/components/icon';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';
import type { Store } from '@/state/store/record';
import { useErrorMessage } from '@/state/store/store-texts';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';

const FADE_IN_MS = 200;

interface Props {
  restaurant: Store;
  onOrderPress: () => void;
  /** The restaurant is picked for a support request, not for an order. */
  isInSupportForm?: boolean;
  disabled?: boolean;
}

/** Starts an order at a restaurant. */
export function StoreOrderButton({ restaurant, onOrderPress, isInSupportForm, disabled }: Props) {
  const formatMessage = useFormatMessage();
  const { fetchingPosData, reorder } = useOrderContext();
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(opacity, {
      toValue: 1,
      duration: FADE_IN_MS,
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [opacity]);

  useLogUserErrorMessage({
    message: useErrorMessage({ restaurant }),
    severity: LogUserErrorSeverity.Irrecoverable,
    context: { moreInfo: 'store-actions', storeId: restaurant.storeId },
  });

  return (
    <Animated.View style={{ opacity }}>
      <ActionButton
        fullWidth
        testID="store-order-button"
        startIcon={<Icon variant="location" color={disabled ? undefined : 'white'} aria-hidden />}
        isLoading={fetchingPosData || reorder.reordering}
        disabled={disabled}
        onPress={() => onOrderPress()}
      >
        {formatMessage({ id: isInSupportForm ? 'select' : 'orderHere' })}
      </ActionButton>
    </Animated.View>
  );
}
