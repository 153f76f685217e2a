import type { RefObject } from 'react';
import type { View } from 'react-native';

import { HStack, VStack } from '@/ruv/components/box';
import { Pressable } from '@/ruv/components/pressable';
import { Text, type TextProps } from '@/ruv/components/text';
import { useMainContentRef } from '@/state/ui/accessible-main-content';

export interface Tab<Key extends string = string> {
  key: Key;
  title: string;
  subTitle?: string;
  disabled?: boolean;
}

export type TabColor = 'primary' | 'inverted' | 'secondary';

export interface TabBarStyle {
  color?: TabColor;
  backgroundColor?: string;
  tabBarTextProps?: TextProps;
}

const TEXT_COLORS = {
  primary: 'token.text-default',
  secondary: 'token.text-active',
  inverted: 'white',
} as const;

/** Leads those who skip the header to what the screen is about. */
const MAIN_TAB = 'nearby';

interface TabItemProps extends TabBarStyle {
  ref?: RefObject<View | null>;
  tab: Tab;
  isCurrent: boolean;
  onPress: () => void;
}

function TabItem({
  ref,
  tab,
  isCurrent,
  onPress,
  color = 'primary',
  tabBarTextProps,
}: TabItemProps) {
  const isInverted = color === 'inverted';
  const disabledColor = isInverted ? 'token.text-disabled-reversed' : 'token.text-disabled';
  const text: TextProps = {
    textAlign: 'center',
    color: tab.disabled ? disabledColor : TEXT_COLORS[color],
    fontWeight: isCurrent ? 'bold' : 'normal',
    ...tabBarTextProps,
  };
  return (
    <Pressable
      ref={ref}
      flex={1}
      role="tab"
      aria-selected={isCurrent}
      aria-disabled={tab.disabled}
      disabled={tab.disabled}
      testID={`tab-${tab.key}`}
      onPress={onPress}
    >
      <VStack py="$4" alignItems="center">
        <Text {...text}>{tab.title}</Text>
        {tab.subTitle ? <Text {...text}>{tab.subTitle}</Text> : null}
      </VStack>
      <VStack
        height="3px"
        bg={isCurrent ? (isInverted ? 'white' : 'token.text-default') : 'transparent'}
      />
    </Pressable>
  );
}

const MainTabItem = (props: TabItemProps) => <TabItem {...props} ref={useMainContentRef()} />;

interface Props extends TabBarStyle {
  tabs: readonly Tab[];
  activeTabIndex: number;
  onTabPress: (index: number) => void;
}

/** Tabs of equal width; a line marks the current one. */
export function TabBar({ tabs, activeTabIndex, onTabPress, ...style }: Props) {
  const usualColor = style.color === 'inverted' ? 'token.background-active' : 'transparent';
  return (
    <HStack
      role="tablist"
      bg={(style.backgroundColor ?? usualColor) as 'white'}
      borderBottomWidth={1}
      borderColor="token.border-color-default"
    >
      {tabs.map((tab, index) => {
        const Item = tab.key === MAIN_TAB ? MainTabItem : TabItem;
        return (
          <Item
            {...style}
            key={tab.key}
            tab={tab}
            isCurrent={index === activeTabIndex}
            onPress={() => onTabPress(index)}
          />
        );
      })}
    </HStack>
  );
}
