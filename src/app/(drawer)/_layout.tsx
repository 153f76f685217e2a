import { Stack } from 'expo-router';

import { primitive } from '@/ruv/themes/zu/primitives';

/** The account drawer lies over the screen beneath; its pages cover it. */
export default function DrawerLayout() {
  return (
    <Stack
      screenOptions={{
        headerShown: false,
        contentStyle: { backgroundColor: primitive.zu.$mayoEggWhite },
      }}
    >
      <Stack.Screen
        name="account/index"
        options={{
          presentation: 'containedTransparentModal',
          animation: 'none',
          contentStyle: { backgroundColor: 'transparent' },
        }}
      />
    </Stack>
  );
}
