import { router } from 'expo-router';
import { useLayoutEffect, useRef, useState } from 'react';
import type { ScrollView as NativeScrollView } from 'react-native';

import { CenteredRowContainer } from '@/components/centered-row-container';
import { Box, HStack, ScrollView } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';

import {
  MenuNavigationTabBorderBottom,
  MenuNavigationTabLink,
  MenuNavigationTabText,
  reportTabPress,
} from '../tab/navigation-tab';

export interface SectionTab {
  id: string;
  label: string;
  /** Of a product among the sections, or of the page for which a section stands. */
  linkPath?: string;
}

interface MenuSectionTabsProps {
  tabs: readonly SectionTab[];
  activeIndex: number;
  headerBackgroundColorOverride?: string;
}

/** The menu's sections side by side. A press shows another one on the same page. */
export function MenuSectionTabs({
  tabs,
  activeIndex,
  headerBackgroundColorOverride,
}: MenuSectionTabsProps) {
  const strip = useRef<NativeScrollView>(null);
  const [offsets, setOffsets] = useState<Readonly<Record<number, number>>>({});
  const offset = offsets[activeIndex];
  useLayoutEffect(() => {
    if (offset !== undefined) strip.current?.scrollTo({ x: offset, animated: true });
  }, [offset]);

  return (
    <CenteredRowContainer style={{ backgroundColor: headerBackgroundColorOverride }}>
      <MenuNavigationTabBorderBottom />
      <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} flexGrow={0}>
        <HStack role="tablist">
          {tabs.map(({ id, label, linkPath }, index) => {
            const active = index === activeIndex;
            return (
              <MenuNavigationTabLink
                key={id}
                testID={`section-tab-${id}`}
                active={active}
                onLayout={({ nativeEvent: { layout } }) =>
                  setOffsets((known) => ({ ...known, [index]: layout.x }))
                }
                linkPath={linkPath}
                onPress={() => {
                  reportTabPress({ id, label });
                  if (!linkPath) router.setParams({ id });
                }}
              >
                <MenuNavigationTabText active={active}>{label}</MenuNavigationTabText>
              </MenuNavigationTabLink>
            );
          })}
        </HStack>
      </ScrollView>
    </CenteredRowContainer>
  );
}

/** Pills where the tabs will be. */
export const MenuSectionTabsSkeleton = () => (
  <Box>
    <HStack height="50px" px="$4" alignItems="center" justifyContent="space-between">
      <Pill />
      <Pill />
      <Pill />
    </HStack>
    <MenuNavigationTabBorderBottom />
  </Box>
);

const Pill = Skeleton.withConfig({ width: '28%', height: '$5', borderRadius: 'full' });
