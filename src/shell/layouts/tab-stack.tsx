import { Stack } from 'expo-router';

import { primitive } from '@/ruv/themes/zu/primitives';

/** The screens of one tab. Those named change without a slide, as tabs do. */
export function TabStack({ still }: { still: readonly string[] }) {
  return (
    <Stack
      screenOptions={{
        headerShown: false,
        contentStyle: { backgroundColor: primitive.zu.$mayoEggWhite },
      }}
    >
      {still.map((name) => (
        <Stack.Screen key={name} name={name} options={{ animation: 'none' }} />
      ))}
    </Stack>
  );
}
