import { useEffect, useRef, useState, type ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
} from 'react-native';

import { PageView } from '@/platform/page-view';

import { TabBar, type Tab, type TabBarStyle } from './tab-bar';

interface Props<Key extends string> extends TabBarStyle {
  tabs: readonly Tab<Key>[];
  activeTabIndex: number;
  /** Asks for another tab; the view follows when the owner agrees. */
  handleTabIndexChange: (index: number) => void;
  renderScene: (tab: Tab<Key>) => ReactNode;
  animationEnabled?: boolean;
  keyboardDismissMode?: ScrollViewProps['keyboardDismissMode'];
}

/** How near to a page's edge a scroll counts as arrived, in pages. */
const TOLERANCE = 0.02;

/** Pages side by side below their tabs: guests press a tab or swipe. */
export function TabView<Key extends string>({
  tabs,
  activeTabIndex,
  handleTabIndexChange,
  renderScene,
  animationEnabled = true,
  keyboardDismissMode,
  ...style
}: Props<Key>) {
  const windowWidth = useWindowDimensions().width;
  const [width, setWidth] = useState(windowWidth);
  const pages = useRef<ScrollView>(null);
  /** The view moves by itself, past pages that nobody asked for. */
  const isOnItsWay = useRef(false);
  const hasShown = useRef(false);

  useEffect(() => {
    isOnItsWay.current = hasShown.current;
    pages.current?.scrollTo({
      x: activeTabIndex * width,
      animated: hasShown.current && animationEnabled,
    });
    hasShown.current = true;
  }, [activeTabIndex, width, animationEnabled]);

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / width;
    const page = Math.round(position);
    if (Math.abs(position - page) > TOLERANCE) return;
    if (page === activeTabIndex) isOnItsWay.current = false;
    else if (!isOnItsWay.current && tabs[page]) handleTabIndexChange(page);
  };

  return (
    <View style={styles.fill}>
      <TabBar
        {...style}
        tabs={tabs}
        activeTabIndex={activeTabIndex}
        onTabPress={handleTabIndexChange}
      />
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        style={styles.fill}
        contentContainerStyle={styles.pages}
        scrollEnabled={!tabs.some(({ disabled }) => disabled)}
        showsHorizontalScrollIndicator={false}
        keyboardDismissMode={keyboardDismissMode}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || windowWidth)}
        onScrollBeginDrag={() => {
          isOnItsWay.current = false;
        }}
        onScroll={handleScroll}
      >
        {tabs.map((tab, index) => (
          <PageView key={tab.key} isCurrent={index === activeTabIndex} style={{ width }}>
            {renderScene(tab)}
          </PageView>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, pages: { height: '100%' } });
