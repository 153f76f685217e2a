import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { reefton } from '@/components/app-takeover/reefton';
import { disableNativeSplashFade, hideNativeSplash } from '@/platform/splash-screen';
import { dressSystemBars } from '@/platform/system-bars';
import { setTakeoverCampaigns, useAppTakeover } from '@/state/app-takeover';
import { maybePlayAudioOnce } from '@/state/app-takeover/play-audio';
import { logger } from '@/utils/logger';
import { noop } from '@/utils/noop';
import {
  animatedSplashScreenHiddenDeferred,
  AnimatedSplashScreen,
  nativeSplashScreenHiddenDeferred,
} from '@/utils/splash-screen';

import { AppInner } from './app-inner';
import { AnimatedSplash } from './splash/animated-splash';

export const SPLASH_SCREEN_FAILSAFE_TIMEOUT = 2600;

disableNativeSplashFade();
setTakeoverCampaigns({ reefton: () => reefton });

/** The app beneath its animated splash, which goes when it ends, fails or takes too long. */
export function App({ children }: { children: ReactNode }) {
  const [isSplashVisible, setIsSplashVisible] = useState(
    () => !AnimatedSplashScreen.getHideSplashPreInit(),
  );
  const { splashScreen } = useAppTakeover();
  const isVisible = useRef(isSplashVisible);

  const hideSplash = () => {
    isVisible.current = false;
    setIsSplashVisible(false);
    animatedSplashScreenHiddenDeferred.resolve();
  };
  const playSound = useEffectEvent(() => maybePlayAudioOnce(splashScreen?.audio));
  const stopWaiting = useEffectEvent(() => {
    if (!isVisible.current) return;
    logger.warn(
      `Hiding splash screen took longer than ${SPLASH_SCREEN_FAILSAFE_TIMEOUT}ms. This SHOULD NOT happen and should be investigated but it has been forced to work for this session.`,
    );
    hideSplash();
  });

  // A guest who changes the phone's letters or its language gets a new window, as at a start. In an
  // effect, this would come after the white signs of a dark page that a link has opened.
  useLayoutEffect(() => dressSystemBars(), []);
  useEffect(() => {
    playSound();
    hideNativeSplash()
      .catch(noop)
      .finally(() => nativeSplashScreenHiddenDeferred.resolve());
    const failsafe = setTimeout(stopWaiting, SPLASH_SCREEN_FAILSAFE_TIMEOUT);
    return () => clearTimeout(failsafe);
  }, []);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <AppInner routes={children} />
      {isSplashVisible ? <AnimatedSplash {...splashScreen} onEnd={hideSplash} /> : null}
    </SafeAreaProvider>
  );
}
