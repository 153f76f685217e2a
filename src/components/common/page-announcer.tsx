import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';

import { visuallyHidden } from './visually-hidden';

interface Props {
  pageTitle: string;
  accessibilityLiveRegion?: 'polite' | 'assertive' | 'none';
}

/** Tells those who don't see the screen which page they are on. */
export function PageAnnouncer({ pageTitle, accessibilityLiveRegion = 'polite' }: Props) {
  // A region tells what changes in it, so it starts without words.
  const [announced, setAnnounced] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setAnnounced(pageTitle));
    return () => clearTimeout(timer);
  }, [pageTitle]);
  return (
    <View
      testID="page-announcer"
      aria-live={accessibilityLiveRegion === 'none' ? 'off' : accessibilityLiveRegion}
      style={visuallyHidden}
    >
      <Text>{announced}</Text>
    </View>
  );
}
