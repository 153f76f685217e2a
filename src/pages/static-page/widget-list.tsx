import { useEffect, useRef } from 'react';
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';

import { useAnchorContext } from '@/components/rich-text/anchors';
import type { StaticPage } from '@/remote/content/static-page-types';

import { PageWidget } from './widgets';

/** What a page shows, in a list that its links can scroll. */
export function WidgetList({ page, style }: { page: StaticPage; style?: StyleProp<ViewStyle> }) {
  const anchors = useAnchorContext();
  const list = useRef<ScrollView>(null);
  const content = useRef<View>(null);

  useEffect(() => {
    if (!content.current) return;
    anchors?.registerContainerRef({
      content: content.current,
      scrollTo: (y, animated) => list.current?.scrollTo({ y, animated }),
      scrollToEnd: (animated) => list.current?.scrollToEnd({ animated }),
    });
  }, [anchors]);

  return (
    <ScrollView ref={list} style={style} tabIndex={0}>
      <View ref={content}>
        {page.widgets?.map((widget, index) => (
          <PageWidget key={widget._key ?? index} widget={widget} page={page} />
        ))}
      </View>
    </ScrollView>
  );
}
