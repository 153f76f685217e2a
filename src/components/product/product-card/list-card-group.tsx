import { Fragment, type ReactNode } from 'react';
import Animated, { FadeInDown, LayoutAnimationConfig } from 'react-native-reanimated';

import { Box, HStack, VStack } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';

import { PRODUCT_CARD_WIDTH } from './card-pieces';

export enum ListCardGroupVariant {
  /** One product's own changes, in the middle. */
  SINGLE = 'single',
  GROUP = 'group',
}

export const NUM_COLUMNS = 3;

interface Props<Item> {
  items: readonly Item[];
  /** Draws a cell; `index` is its column. */
  renderItem: (cell: { item: Item; index: number; rowIndex: number }) => ReactNode;
  header?: string;
  /** Opens below the row `selectedRow`. */
  ItemCustomizationComponent?: ReactNode;
  selectedRow?: number;
  numColumns?: number;
  variant?: ListCardGroupVariant;
  /** Reaches the edges of what it stands in. */
  isFullContainer?: boolean;
}

const groupItemsInRows = <Item,>(items: readonly Item[], columns: number): Item[][] =>
  Array.from({ length: Math.ceil(items.length / columns) }, (_, row) =>
    items.slice(row * columns, (row + 1) * columns),
  );

/** Cards in rows, with their heading. It stands in a page that scrolls, so it draws them all. */
export function ListCardGroup<Item>({
  items,
  renderItem,
  header,
  ItemCustomizationComponent,
  selectedRow,
  numColumns = NUM_COLUMNS,
  variant = ListCardGroupVariant.GROUP,
  isFullContainer = false,
}: Props<Item>) {
  if (items.length === 0) return null;
  const isSingle = variant === ListCardGroupVariant.SINGLE;
  return (
    <VStack width="full" px={isFullContainer ? '$0' : '$3'}>
      <LayoutAnimationConfig skipEntering>
        {header ? (
          <Header
            variant="headerThree"
            accessibilityLevel={2}
            accessible
            px="$1"
            textAlign={isSingle ? 'center' : 'left'}
          >
            {header}
          </Header>
        ) : null}
        {groupItemsInRows(items, numColumns).map((row, rowIndex) => (
          <Fragment key={rowIndex}>
            <HStack
              width="full"
              alignItems="stretch"
              justifyContent={isSingle ? 'center' : undefined}
            >
              {row.map((item, index) => renderItem({ item, index, rowIndex }))}
              {Array.from({ length: numColumns - row.length }, (_, at) => (
                <Box key={`empty-${row.length + at}`} width={PRODUCT_CARD_WIDTH} />
              ))}
            </HStack>
            {ItemCustomizationComponent && rowIndex === selectedRow ? (
              <Animated.View entering={FadeInDown}>{ItemCustomizationComponent}</Animated.View>
            ) : null}
          </Fragment>
        ))}
      </LayoutAnimationConfig>
    </VStack>
  );
}
