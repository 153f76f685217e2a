import { CartProvider } from '@/pages/cart/provider';
import { Stack } from 'expo-router';
import type { ReactNode } from 'react';

import { useIsMinimalCartShown } from '@/state/cart/use-is-minimal-cart-shown';
import { useGetCartGestureEnabledExperiment } from '@/state/experiments';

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

/** Keeps the cart priced for as long as one of its screens is open. */

export function CartLayout() {
  if (useIsMinimalCartShown()) {
    return (
      <CartStack>
        <Stack.Screen name="cart/index" />
      </CartStack>
    );
  }
  return (
    <CartProvider>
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
