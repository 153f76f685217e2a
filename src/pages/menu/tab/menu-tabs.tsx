import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { CenteredRowContainer } from '@/components/centered-row-container';
import { useAcceleratorBadgesOnMenu } from '@/components/loyalty/accelerator/use-accelerator-badges-on-menu';
import { MenuAcceleratorBadge } from '@/components/loyalty/menu-accelerator-badge';
import { PromoMessageRibbon } from '@/components/loyalty/promo-message-ribbon';
import { StandardMobileHeader } from '@/components/mobile-header';
import { ServiceModeBar } from '@/components/service-mode-bar';
import { hasBackButton } from '@/platform/hardware-back';
import { Box, HStack } from '@/ruv/components/box';
import { useIsDesktopBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';
import { useRoute } from '@/utils/routing/use-route';

import {
  MenuNavigationTabBorderBottom,
  MenuNavigationTabLink,
  MenuNavigationTabText,
  reportTabPress,
} from './navigation-tab';

const TABS = [
  { tabItemId: 'fullMenu', to: routes.menu },
  { tabItemId: 'recents', to: routes.menuRecent },
  { tabItemId: 'favorite', to: routes.favorites },
] as const;

/**
 * A phone would lay the pages on top of each other with each press, and its back button would lead
 * through all of them again: it goes back to a page that is open.
 */
const openPage = (path: string) => (hasBackButton ? router.dismissTo(path) : router.navigate(path));

interface MenuTabsProps {
  /** Above the tabs, on phones. */
  ribbon?: ReactNode;
  fullMenuBadge?: ReactNode;
}

/** The way between the whole menu, what the guest had lately, and favourites. */
export function MenuTabs({ ribbon, fullMenuBadge }: MenuTabsProps) {
  const formatMessage = useFormatMessage();
  const isDesktop = useIsDesktopBreakpoint();
  const { pathname } = useRoute();
  const { fontScale } = useWindowDimensions();
  // Beside a badge, or in large letters, the names need the room that they don't share evenly.
  const isShared = !fullMenuBadge && fontScale <= 1;
  return (
    <>
      {isDesktop ? <StandardMobileHeader /> : <ServiceModeBar hideTopOrderStatusBar />}
      {isDesktop ? null : ribbon}
      <CenteredRowContainer>
        <MenuNavigationTabBorderBottom />
        <Tabs>
          {TABS.map(({ tabItemId, to }) => {
            const label = formatMessage({ id: tabItemId });
            const active = to === pathname;
            return (
              <MenuNavigationTabLink
                key={tabItemId}
                testID={`menu-tab-${tabItemId}`}
                active={active}
                px="$2"
                minWidth={isShared ? `${100 / TABS.length}%` : undefined}
                onPress={() => {
                  reportTabPress({ id: tabItemId, label });
                  openPage(to);
                }}
              >
                <MenuNavigationTabText active={active}>{label}</MenuNavigationTabText>
                {tabItemId === 'fullMenu' ? fullMenuBadge : null}
              </MenuNavigationTabLink>
            );
          })}
        </Tabs>
      </CenteredRowContainer>
    </>
  );
}

/** The same for guests who are told what earns them more points. */
export function MenuTabsBadgesExperiment() {
  const { isKnown, cartRequirement, shouldShowFullMenuBadge, bonusPoints, pointsMultiplier } =
    useAcceleratorBadgesOnMenu({ menuData: [] });
  // A promotion for some products only shows on these.
  const ribbon = isKnown && cartRequirement.size === 0 ? <PromoMessageRibbon /> : null;
  const badge = shouldShowFullMenuBadge ? (
    <Box ml="$3">
      <MenuAcceleratorBadge bonusPoints={bonusPoints} pointsMultiplier={pointsMultiplier} />
    </Box>
  ) : null;
  return <MenuTabs ribbon={ribbon} fullMenuBadge={badge} />;
}

const Tabs = HStack.withConfig({ role: 'tablist', width: 'full' });
