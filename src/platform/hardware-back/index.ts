import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** The phone's own, which leads through the pages that are open; a browser's follows its history. */
export const hasBackButton = true;

/** Takes the phone's back button for a page that has steps of its own, while it is on top. */
export function useHardwareBack(onBack: () => void): void {
  const isFocused = useIsFocused();
  const goBack = useEffectEvent(onBack);
  useEffect(() => {
    if (!isFocused) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, [isFocused]);
}
