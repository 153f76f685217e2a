import { Stack } from 'expo-router';

import { StandardMobileHeader } from '@/components/mobile-header';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useStoreRequired } from '@/state/store/use-store-required';
import { primitive } from '@/ruv/themes/zu/primitives';

export const unstable_settings = { initialRouteName: 'index' };

const header = () => <StandardMobileHeader />;

export default function OffersLayout() {
  useStoreRequired(useFlag(LaunchDarklyFlag.FORCE_RESTAURANT_SELECTION_FOR_REWARDS));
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
