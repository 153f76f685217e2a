import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAcceleratorBadgesOnMenuExperiment } from '@/components/loyalty/accelerator/use-accelerator-badges-on-menu';
import { VStack } from '@/ruv/components/box';

import { MenuTabs, MenuTabsBadgesExperiment } from './menu-tabs';

/** The frame of every page of the menu's tab. */
export function MenuTabsWrap({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const hasBadges = useAcceleratorBadgesOnMenuExperiment(true);
  return (
    <VStack flex={1} pt={`${top}px`}>
      {hasBadges ? <MenuTabsBadgesExperiment /> : <MenuTabs />}
      {children}
    </VStack>
  );
}
