import { useEffect, type ReactNode } from 'react';
import { View } from 'react-native';

import { useUIContext } from '.';

/** Marks what a screen is about, for those who skip what stands before it. */
export function AccessibleMainContent({ children }: { children: ReactNode }) {
  const { accessibilityMainContentRef, setHasAccessibleMainContent } = useUIContext();
  useEffect(() => {
    setHasAccessibleMainContent(Boolean(accessibilityMainContentRef?.current));
  }, [accessibilityMainContentRef, setHasAccessibleMainContent]);
  return (
    <View ref={accessibilityMainContentRef} accessible focusable tabIndex={0}>
      {children}
    </View>
  );
}
