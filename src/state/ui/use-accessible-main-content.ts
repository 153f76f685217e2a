import { useCallback, useRef, useState } from 'react';
import type { View } from 'react-native';

import { focusContent } from '@/platform/accessibility-focus';

/** Where "Skip to main content" leads: to the element that a screen has marked as such. */
export function useAccessibleMainContent() {
  const accessibilityMainContentRef = useRef<View | null>(null);
  const [hasAccessibleMainContent, setHasAccessibleMainContent] = useState(false);
  const handleSkipToMain = useCallback(() => {
    const element = accessibilityMainContentRef.current;
    if (element) focusContent(element);
  }, []);
  return {
    accessibilityMainContentRef,
    handleSkipToMain,
    hasAccessibleMainContent,
    setHasAccessibleMainContent,
  };
}
