import { useEffect, useRef, type ReactElement } from 'react';
import { FlatList, View, type StyleProp, type ViewStyle } from 'react-native';

import { useAnchorContext } from '@/components/rich-text/anchors';
import type { StaticPageWidget } from '@/remote/content/static-page-types';

/** In heights of the screen: what is kept mounted around what the guest sees. */
const WINDOW_SIZE = 21;
/** A link can't lead to a place that isn't mounted: with such places, all of a long text stays. */
const WINDOW_SIZE_WITH_ANCHORS = 1001;

interface Props {
  widgets: readonly StaticPageWidget[];
  renderWidget: (widget: StaticPageWidget) => ReactElement | null;
  /** Stands above the widgets and scrolls with them. */
  header?: ReactElement | null;
  style?: StyleProp<ViewStyle>;
}

/** What a page shows, in a list that its links can scroll. */
export function WidgetList({ widgets, renderWidget, header, style }: Props) {
  const anchors = useAnchorContext();
  const list = useRef<FlatList<StaticPageWidget>>(null);
  const top = useRef<View>(null);
  const length = useRef(0);
  const hasAnchors = widgets.some(({ _type }) => _type === 'anchorWidget');

  useEffect(() => {
    if (!top.current) return;
    anchors?.registerContainerRef({
      top: top.current,
      scrollTo: (offset, animated) => list.current?.scrollToOffset({ offset, animated }),
      scrollToEnd: (animated) => list.current?.scrollToEnd({ animated }),
      getLength: () => length.current,
    });
  }, [anchors]);

  return (
    <FlatList
      ref={list}
      style={style}
      data={widgets}
      renderItem={({ item }) => renderWidget(item)}
      keyExtractor={(widget, index) => widget._key ?? String(index)}
      ListHeaderComponent={
        <>
          <View ref={top} collapsable={false} />
          {header}
        </>
      }
      windowSize={hasAnchors ? WINDOW_SIZE_WITH_ANCHORS : WINDOW_SIZE}
      onContentSizeChange={(_width, height) => {
        length.current = height;
      }}
      showsVerticalScrollIndicator={false}
      tabIndex={0}
    />
  );
}
