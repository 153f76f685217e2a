import { useEffect, useEffectEvent, useRef } from 'react';

import { lockPortrait } from '@/platform/screen-orientation';
import {
  isLandscape,
  isPortraitByDefault,
  lockLandscape,
  unlockOrientation,
  watchTurns,
} from '@/platform/screen-orientation/turns';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { noop } from '@/utils/noop';

import { ScreenOrientation } from './messages';

const DEFAULT_ORIENTATION = isPortraitByDefault
  ? ScreenOrientation.PORTRAIT
  : ScreenOrientation.LANDSCAPE;

const readOrientation = async () =>
  (await isLandscape()) ? ScreenOrientation.LANDSCAPE : ScreenOrientation.PORTRAIT;

/** Gives how the screen is held then: a device may refuse. */
async function lock(orientation: ScreenOrientation): Promise<ScreenOrientation> {
  try {
    await (orientation === ScreenOrientation.LANDSCAPE ? lockLandscape() : lockPortrait());
    return orientation;
  } catch {
    await lockPortrait().catch(noop);
    return readOrientation();
  }
}

/** The next start turns the screen back if this one doesn't live to do it. */
const remember = (orientation: ScreenOrientation) =>
  WebLocalStorage.setItem(StorageKeys.IS_ORIENTATION_DEFAULT, orientation === DEFAULT_ORIENTATION);

interface Options {
  onOrientationChange: (orientation: ScreenOrientation) => void;
}

/** Turns the screen for a campaign, and back to portrait when it closes. */
export function useScreenOrientation({ onOrientationChange }: Options) {
  // A question right after a lock gets its outcome, without a redraw of the page.
  const latest = useRef(Promise.resolve(DEFAULT_ORIENTATION));
  const change = useStableCallback((next: Promise<ScreenOrientation>) => {
    latest.current = next;
    return next.then((orientation) => {
      remember(orientation);
      return orientation;
    });
  });

  const onTurn = useEffectEvent(async () => onOrientationChange(await change(readOrientation())));
  useEffect(() => {
    remember(DEFAULT_ORIENTATION);
    const stopWatching = watchTurns(() => void onTurn());
    return () => {
      stopWatching();
      void change(lock(ScreenOrientation.PORTRAIT));
    };
  }, [change]);

  return {
    getOrientation: () => latest.current,
    setOrientation: (orientation: ScreenOrientation) => change(lock(orientation)),
    setOrientationUnlocked: unlockOrientation,
  };
}
