import type { ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

import { KeyboardAvoider, KeyboardScrollView } from '@/platform/keyboard/scroll-view';
import { useIsDesktopBreakpoint } from '@/ruv/hooks/use-breakpoints';

interface KeyboardAwareViewProps extends ScrollViewProps {
  withScroll?: boolean;
  /** With `layout`, the view grows by the keyboard, for what stands on the window's lower edge. */
  mode?: 'insets' | 'layout';
  children?: ReactNode;
  ref?: Ref<ScrollView>;
}

/** Holds the body of a modal or sheet, which the keyboard must not cover. */
export function KeyboardAwareView({
  withScroll = false,
  showsVerticalScrollIndicator,
  children,
  ref,
  ...rest
}: KeyboardAwareViewProps) {
  const isDesktop = useIsDesktopBreakpoint();
  if (!withScroll) {
    return (
      <KeyboardAvoider behavior="padding" style={{ flex: 1 }}>
        {children}
      </KeyboardAvoider>
    );
  }
  return (
    <KeyboardScrollView
      {...rest}
      ref={ref as never}
      showsVerticalScrollIndicator={showsVerticalScrollIndicator ?? isDesktop}
    >
      {children}
    </KeyboardScrollView>
  );
}
