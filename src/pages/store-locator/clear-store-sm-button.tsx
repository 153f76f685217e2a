import { router } from 'expo-router';

import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useOrderContext } from '@/state/order';
import { useStoreContext } from '@/state/store';
import { routes } from '@/utils/routing/routes';

/** For those who test the app: no restaurant and no order in progress. The cart stays. */
export function ClearStoreSmButton() {
  const isOn = useFlag(LaunchDarklyFlag.ENABLE_LOCATOR_CLEAR_STORE_AND_SM_BUTTON);
  const { clearServerOrder } = useOrderContext();
  const { resetStore } = useStoreContext();
  if (!isOn) return null;
  return (
    <Pressable
      role="button"
      position="absolute"
      top={0}
      left={0}
      zIndex={1}
      p="$1"
      borderWidth={1}
      borderColor="#84CC16"
      bg="#DCFCE7"
      onPress={() => {
        clearServerOrder();
        resetStore();
        router.replace(routes.base);
      }}
    >
      <Text color="#4D7C0F">Clear Location</Text>
    </Pressable>
  );
}
