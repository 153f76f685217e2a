import { useState } from 'react';
import type { WebViewProps } from 'react-native-webview';

/**
 * While the app lies in the background, Android may take the room back that a page needs. The view
 * stays blank then, and only a new one helps. A page that has crashed would just do so again.
 */
export function useSecondLife() {
  const [life, setLife] = useState(1);
  const onRenderProcessGone: WebViewProps['onRenderProcessGone'] = ({ nativeEvent }) => {
    if (!nativeEvent.didCrash) setLife((before) => before + 1);
  };
  return { life, onRenderProcessGone };
}
