import { LayoutContainer } from '@/components/layout-container';
import { usePullToReload } from '@/components/loaders/use-pull-to-reload';
import { Helmet } from '@/platform/document-head';
import { useAppTakeover } from '@/state/app-takeover';
import { useMaybePlayAudioOnceOnMount } from '@/state/app-takeover/play-audio';
import { useFormatMessage } from '@/state/intl/format-message';

import { useDocumentsMenu } from '../../helpers/use-documents-menu';
import { MenuTileGrid } from '../../tiles/menu-tile-grid';
import { useMenuBadges } from '../../tiles/use-menu-badges';
import { MenuEmptyState } from '../menu-empty-state';
import { MenuReorderWidget } from '../reorder-widget';
import { withMenuEmptyState } from '../with-menu-empty-state';

import { MenuSkeletonLoader } from './skeleton';
import { useEmptyStateContext } from './use-empty-state-context';
import { useMainMenuPage } from './use-main-menu-page';
import { PULL_TO_RELOAD_MS, waitForDuration } from './wait-for-duration';

/** The first page of the older menu. */
export const MainMenuPage = withMenuEmptyState(function MainMenuPage() {
  useMainMenuPage();
  const formatMessage = useFormatMessage();
  const { sections, isPending, hasError, isPriced, reload } = useDocumentsMenu();
  const badges = useMenuBadges(sections, { isFirstPage: true });
  const isShown = sections.length > 0 && isPriced && !hasError;
  const logContext = useEmptyStateContext({
    isFetchedMenuEmpty: !isShown,
    isPricingAndDependenciesSettled: isPriced,
  });
  useMaybePlayAudioOnceOnMount(useAppTakeover().menu?.audio, !isPending && isShown && !badges);
  const pullToReload = usePullToReload({
    isDisabled: isPending,
    onRefresh: async () => {
      await waitForDuration(PULL_TO_RELOAD_MS);
      reload();
    },
  });

  if (isPending) return <MenuSkeletonLoader />;
  return (
    <LayoutContainer isFullContainer flex={1}>
      <Helmet title={formatMessage({ id: 'mainMenu' })} />
      {isShown ? (
        <MenuTileGrid
          groups={[{ key: 'menu', data: sections }]}
          badges={badges}
          header={<MenuReorderWidget />}
          {...pullToReload}
        />
      ) : (
        <MenuEmptyState
          logWhenTrue
          logContext={logContext}
          // What the restaurant sells can't be shown without its prices.
          hasError={hasError || (sections.length > 0 && !isPriced)}
          onReload={reload}
        />
      )}
    </LayoutContainer>
  );
});
