import type { ReactElement } from 'react';
import { SectionList, StyleSheet, View, type ListRenderItem } from 'react-native';

import type { PullToReloadProps } from '@/components/loaders/use-pull-to-reload';
import { Header } from '@/ruv/components/text';

import { MenuTileGridHeader } from '../tab/day-part-header';
import { ROOM_FOR_VIEW_CART } from '../tab/floating-view-cart-fab';

export interface TileListParts {
  /** Above the first tile, and scrolled away with it. */
  header?: ReactElement;
  pullToReloadSpinner?: ReactElement | null;
  pullToReloadProps?: PullToReloadProps;
}

export interface TileGroup<Item> {
  key: string;
  title?: string;
  data: readonly Item[];
}

interface TileListProps<Item> extends TileListParts {
  groups: readonly TileGroup<Item>[];
  renderItem: (item: Item) => ReactElement;
  keyExtractor: (item: Item) => string;
}

/** Tiles below each other, of which only those near the screen are drawn. */
export function TileList<Item>({
  groups,
  renderItem,
  keyExtractor,
  header,
  pullToReloadSpinner,
  pullToReloadProps,
}: TileListProps<Item>) {
  return (
    <View style={styles.list}>
      {pullToReloadSpinner}
      <SectionList
        sections={groups}
        renderItem={({ item }: Parameters<ListRenderItem<Item>>[0]) => renderItem(item)}
        renderSectionHeader={({ section: { title } }) => (title ? <Title>{title}</Title> : null)}
        keyExtractor={keyExtractor}
        initialNumToRender={8}
        ListHeaderComponent={
          <>
            {header}
            <MenuTileGridHeader />
          </>
        }
        contentContainerStyle={ROOM_FOR_VIEW_CART}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        stickySectionHeadersEnabled={false}
        nestedScrollEnabled
        {...pullToReloadProps}
      />
    </View>
  );
}

const Title = Header.withConfig({
  variant: 'headerOne',
  accessibilityLevel: 2,
  mb: '$0',
  px: '$4',
  pt: '$6',
  pb: '$3',
});

const styles = StyleSheet.create({ list: { flex: 1 } });
