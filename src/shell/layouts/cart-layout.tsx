import { Stack } from 'expo-router';
import { Fragment, type ReactNode } from 'react';

import { useGetCartGestureEnabledExperiment } from '@/state/experiments';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';

function CartStack({ children }: { children: ReactNode }) {
  const gestureEnabled = useGetCartGestureEnabledExperiment();
  return (
    <Stack
      screenOptions={{
        headerShown: false,
        gestureEnabled,
        contentStyle: { backgroundColor: 'transparent' },
      }}
    >
      {children}
    </Stack>
  );
}

/** Both carts keep their state for as long as the cart's screens are open; neither exists yet. */
const MinimalCartProvider = Fragment;
const CartProvider = Fragment;

export function CartLayout() {
  const isMinimalCartOn = useFlag(LaunchDarklyFlag.ENABLE_MINIMAL_CART_UI);
  const isUnifiedMenuOn = useEnableUnifiedMenu();
  if (isMinimalCartOn && isUnifiedMenuOn) {
    return (
      <MinimalCartProvider key="minimal">
        <CartStack>
          <Stack.Screen name="cart/index" />
        </CartStack>
      </MinimalCartProvider>
    );
  }
  return (
    <CartProvider key="full">
      <CartStack>
        <Stack.Screen name="cart/index" />
        <Stack.Screen name="cart/payment/index" />
        <Stack.Screen name="cart/payment/store-confirmation" />
        <Stack.Screen
          name="cart/extras"
          options={{ presentation: 'modal', animation: 'slide_from_bottom', gestureEnabled: true }}
        />
      </CartStack>
    </CartProvider>
  );
}
