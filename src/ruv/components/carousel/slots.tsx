import type { ComponentType, ReactElement } from 'react';

export interface SlotsProps<Item> {
  data?: readonly Item[];
  renderItem?: (slide: { item: Item; index: number }) => ReactElement | null;
  keyExtractor?: (item: Item, index: number) => string;
  isLoading?: boolean;
}

/** Shown while there is nothing else to show. */
const PLACEHOLDERS: readonly undefined[] = Array.from({ length: 5 }, () => undefined);

/** What the strip gets: the slides, or grey cards in their place. */
export function getSlots<Item>(
  { data, renderItem, keyExtractor, isLoading = false }: SlotsProps<Item>,
  SkeletonItem: ComponentType,
) {
  const hasNothing = !data || (isLoading && data.length === 0);
  const isDrawn = !hasNothing && !isLoading && renderItem;
  return {
    data: (hasNothing ? PLACEHOLDERS : data) as readonly Item[],
    keyExtractor: hasNothing ? undefined : keyExtractor,
    renderItem: isDrawn || (() => <SkeletonItem />),
  };
}
