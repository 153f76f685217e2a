import { Stack, usePathname } from 'expo-router';
import { DefaultTheme, ThemeProvider } from 'expo-router/react-navigation';

import { useCountedMove } from '@/ruv/components/open-layers';
import { OpeningShield } from '@/ruv/components/opening-shield';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useGetCartGestureEnabledExperiment } from '@/state/experiments';

import { ScreenFrame } from './screen-frame';

const transparent = { backgroundColor: 'transparent' };
const overlay = { presentation: 'containedTransparentModal', contentStyle: transparent } as const;
const modal = { presentation: 'containedTransparentModal', animation: 'none' } as const;

/** Grounds come from the screens' own options; the navigators draw none of theirs beneath. */
const theme = {
  ...DefaultTheme,
  colors: {
    ...DefaultTheme.colors,
    background: 'transparent',
    card: primitive.zu.$mayoEggWhite,
    border: '#FFFFFF',
  },
};

/** Each page of the content service is a screen of its own, with the one that led to it beneath. */
const getContentPath = (_name: string, params: Record<string, unknown>) =>
  [params['not-found']].flat().join('/');

/** A double tap on the cart's button must not reach the order button of the checkout. */
function PageShield() {
  useCountedMove(usePathname());
  return <OpeningShield />;
}

/** The app's screens. It renders inside the providers, whose experiments it asks. */
export function RootStack() {
  const isCartGestureEnabled = useGetCartGestureEnabledExperiment(true);
  return (
    <ThemeProvider value={theme}>
      <Stack
        initialRouteName="(tabs)"
        screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}
        screenOptions={{
          headerShown: false,
          contentStyle: { backgroundColor: primitive.zu.$mayoEggWhite },
        }}
      >
        <Stack.Screen name="(tabs)" />
        <Stack.Screen name="menu/section/[id]" options={{ presentation: 'card' }} />
        <Stack.Screen name="(cart)" options={{ gestureEnabled: isCartGestureEnabled }} />
        <Stack.Screen
          name="(modals)"
          options={{
            presentation: 'transparentModal',
            animation: 'slide_from_bottom',
            contentStyle: transparent,
          }}
        />
        <Stack.Screen name="(drawer)" options={{ ...overlay, animation: 'none' }} />
        <Stack.Screen name="campaigns/[campaignSlug]" options={modal} />
        <Stack.Screen name="+not-found" options={modal} dangerouslySingular={getContentPath} />
        <Stack.Screen name="notification-inbox" />
        <Stack.Screen name="signout" options={modal} />
        <Stack.Screen name="noop" options={overlay} />
        <Stack.Screen name="marquell-redirect" options={modal} />
        <Stack.Screen name="marquellLocation" options={modal} />
        <Stack.Screen name="marquellplus" options={modal} />
      </Stack>
      <PageShield />
    </ThemeProvider>
  );
}
