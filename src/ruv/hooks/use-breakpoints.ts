import { useWindowDimensions } from 'react-native';

import { isNative, isWeb } from '@/utils/environment';

import { useBreakpointValue } from '../kit/hooks';

const EARLY_DESKTOP_WIDTH = 962;

const useIsAtLeast = (breakpoint: 'md' | 'lg') =>
  useBreakpointValue({ base: false, [breakpoint]: true }) ?? false;
const useIsWide = () => useIsAtLeast('md');
const useIsNarrow = () => !useIsAtLeast('md');
const useIsLarge = () => useIsAtLeast('lg');

const useYes = () => true;
const useNo = () => false;

/** A phone is a phone, however wide its window: only a build for web pages goes by the width. */
export const useIsMobileBreakpoint: () => boolean = isNative ? useYes : useIsNarrow;
export const useIsDesktopBreakpoint: () => boolean = isNative ? useNo : useIsWide;
export const useIsDesktopWebBreakpoint: () => boolean = isWeb ? useIsWide : useNo;
export const useIsDesktopLargeBreakpoint: () => boolean = isNative ? useNo : useIsLarge;

/** Reads the width as it is while rendering; a page that is resized later doesn't change. */
export const useEarlyIsDesktopWebBreakpoint = (): boolean =>
  isWeb && typeof window !== 'undefined' && window.innerWidth > EARLY_DESKTOP_WIDTH;

export const useIsExtraSmallBreakpoint = (): boolean => useWindowDimensions().width <= 350;
export const useIsLowHeightDevice = (): boolean => useWindowDimensions().height <= 700;

/** This app's pages never run in a phone's browser. */
export const getIsMobileWeb = (): boolean => false;
