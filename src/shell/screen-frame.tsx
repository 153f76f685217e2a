import { useIsFocused } from 'expo-router';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { PageView } from '@/platform/page-view';
import { touchWatch } from '@/ruv/components/opening-shield';

/** A screen beneath a card still shows at its edges, but neither keyboard nor voice may reach it. */
export const ScreenFrame = ({ children }: { children: ReactElement }) => (
  <PageView role="main" isCurrent={useIsFocused()} style={styles.frame} {...touchWatch}>
    {children}
  </PageView>
);

const styles = StyleSheet.create({ frame: { flex: 1 } });
