import { LayoutContainer } from '@/components/layout-container';
import { usePullToReload } from '@/components/loaders/use-pull-to-reload';
import { Helmet } from '@/platform/document-head';
import { useAppTakeover } from '@/state/app-takeover';
import { useMaybePlayAudioOnceOnMount } from '@/state/app-takeover/play-audio';
import { useFormatMessage } from '@/state/intl/format-message';
import { useMenuDayPartsContext } from '@/state/menu/day-parts-context';

import { useUnifiedMenu } from '../../helpers/use-unified-menu';
import { MenuSection } from '../../tiles/menu-section';
import { MenuEmptyState } from '../menu-empty-state';
import { MenuReorderWidget } from '../reorder-widget';
import { withMenuEmptyState } from '../with-menu-empty-state';

import { MenuSkeletonLoader } from './skeleton';
import { useEmptyStateContext } from './use-empty-state-context';
import { useMainMenuPage } from './use-main-menu-page';
import { PULL_TO_RELOAD_MS, waitForDuration } from './wait-for-duration';

/** The first page of the unified menu. */
export const MainMenuPageV2 = withMenuEmptyState(function MainMenuPageV2() {
  useMainMenuPage();
  const formatMessage = useFormatMessage();
  const { mainMenu, rawMenu, hasError, refetchMenu, ...menu } = useUnifiedMenu();
  // They say when breakfast ends: that line must not push the tiles down later.
  const { areDayPartsPending } = useMenuDayPartsContext();
  const isPending = menu.isPending || areDayPartsPending;
  const logContext = useEmptyStateContext({
    isFetchedMenuEmpty: !rawMenu?.entries?.length,
    isPricingAndDependenciesSettled: true,
  });
  const hasMenu = mainMenu.length > 0;
  useMaybePlayAudioOnceOnMount(useAppTakeover().menu?.audio, !isPending && hasMenu);
  const pullToReload = usePullToReload({
    isDisabled: isPending,
    onRefresh: async () => {
      await waitForDuration(PULL_TO_RELOAD_MS);
      void refetchMenu();
    },
  });

  if (isPending) return <MenuSkeletonLoader />;
  return (
    <LayoutContainer isFullContainer flex={1}>
      <Helmet title={formatMessage({ id: 'mainMenu' })} />
      {hasMenu ? (
        <MenuSection data={mainMenu} header={<MenuReorderWidget />} {...pullToReload} />
      ) : (
        <MenuEmptyState
          logWhenTrue
          logContext={logContext}
          hasError={hasError}
          onReload={refetchMenu}
        />
      )}
    </LayoutContainer>
  );
});
