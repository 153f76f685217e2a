import { Stack } from 'expo-router';

import { StandardMobileHeader } from '@/components/mobile-header';
import { primitive } from '@/ruv/themes/zu/primitives';

export const unstable_settings = { initialRouteName: 'index' };

const header = () => <StandardMobileHeader />;

export default function OffersLayout() {
  return (
    <Stack
      screenOptions={{
        headerShown: false,
        contentStyle: { backgroundColor: primitive.zu.$mayoEggWhite },
      }}
    >
      <Stack.Screen name="index" options={{ headerShown: true, header }} />
    </Stack>
  );
}
