import type { RefObject } from 'react';

import { TabView } from '@/components/tab-view';
import { VStack } from '@/ruv/components/box';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { OrderLocatorTab } from '@/state/launchdarkly/flag-variations';

import { StoreList, type StoreListHandle, type StoreListProps } from './store-list';
import type { StoresByTab } from './use-store-lists';

const TITLES = {
  [OrderLocatorTab.NEARBY]: 'nearby',
  [OrderLocatorTab.RECENT]: 'recents',
  [OrderLocatorTab.FAVORITE]: 'favorite',
  [OrderLocatorTab.DELIVERY]: 'delivery',
} satisfies Record<OrderLocatorTab, MessageId>;

export interface ListViewProps extends Omit<
  StoreListProps,
  'ref' | 'tab' | 'restaurants' | 'isSearching'
> {
  locatorTabs: readonly OrderLocatorTab[];
  currentTabIndex: number;
  storesByTab: StoresByTab;
  tabSearchStatusMap: Record<OrderLocatorTab, boolean>;
  onTabChange: (tab: OrderLocatorTab) => void;
  /** The list that shows. */
  flatListRef: RefObject<StoreListHandle | null>;
}

/** The restaurants in tabs. */
export function ListView({
  locatorTabs,
  currentTabIndex,
  storesByTab,
  tabSearchStatusMap,
  onTabChange,
  flatListRef,
  ...list
}: ListViewProps) {
  const formatMessage = useFormatMessage();
  return (
    <TabView
      tabs={locatorTabs.map((key) => ({ key, title: formatMessage({ id: TITLES[key] }) }))}
      activeTabIndex={currentTabIndex}
      backgroundColor="white"
      handleTabIndexChange={(index) => {
        const tab = locatorTabs[index];
        if (tab) onTabChange(tab);
      }}
      renderScene={({ key }) => (
        <VStack flex={1} width="full" bg="white" testID={`stores-${key}`}>
          <StoreList
            {...list}
            ref={key === locatorTabs[currentTabIndex] ? flatListRef : undefined}
            tab={key}
            restaurants={storesByTab[key]}
            isSearching={tabSearchStatusMap[key]}
          />
        </VStack>
      )}
    />
  );
}
