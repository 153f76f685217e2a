import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import type { PageViewProps } from './index';

/** In a browser the keyboard must stay away from the other pages too. */
export function PageView({ isCurrent, style, ...view }: PageViewProps) {
  const page = useRef<View>(null);
  useLayoutEffect(() => {
    (page.current as unknown as HTMLElement | null)?.toggleAttribute('inert', !isCurrent);
  }, [isCurrent]);
  // The browser's pager puts a box around each page.
  return <View {...view} ref={page} style={[style, { flex: 1 }]} />;
}
