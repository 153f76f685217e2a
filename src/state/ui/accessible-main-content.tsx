import { useEffect, type ReactNode, type RefObject } from 'react';
import { View } from 'react-native';

import { useUIContext } from '.';

/** For the element that a screen is about: those who skip what stands before it arrive there. */
export function useMainContentRef(): RefObject<View | null> {
  const { accessibilityMainContentRef, setHasAccessibleMainContent } = useUIContext();
  useEffect(() => {
    setHasAccessibleMainContent(Boolean(accessibilityMainContentRef?.current));
  }, [accessibilityMainContentRef, setHasAccessibleMainContent]);
  return accessibilityMainContentRef;
}

/** Marks content that can't be focused by itself. */
export const AccessibleMainContent = ({ children }: { children: ReactNode }) => (
  <View ref={useMainContentRef()} accessible focusable tabIndex={0}>
    {children}
  </View>
);
