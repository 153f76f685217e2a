import { useIsFocused } from 'expo-router';
import { useCallback, useEffect } from 'react';

import { useLocale } from '@/state/intl';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';
import { excludeDisabledMenuSections } from '@/state/menu/menu-utils';
import { useFeatureMenu } from '@/state/menu/feature-menu';
import { useMenuContext } from '@/state/menu/menu-context';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';

/** Asks for the older menu; false while it isn't known which one. Another function when it differs. */
export function useFetchMainMenu(): (forceRefresh: boolean) => boolean {
  const { menuId } = useFeatureMenu();
  const { region } = useLocale();
  const storeId = useStoreContext().store.number ?? '';
  const { getMainMenu } = useMainMenuContext();
  return useCallback(
    (forceRefresh) => getMainMenu({ menuId, region, storeId, forceRefresh }),
    [getMainMenu, menuId, region, storeId],
  );
}

/** Asks for what is missing when the page opens, and whenever another menu is meant. */
export function useFetchMainMenuOnMount(): void {
  const fetchMainMenu = useFetchMainMenu();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) fetchMainMenu(false);
  }, [fetchMainMenu, isFocused]);
}

/** The older menu for a page of it. */
export function useDocumentsMenu() {
  useFetchMainMenuOnMount();
  const menu = useMenuContext();
  const { serviceMode } = useServiceModeContext();
  const { isPosDataLoading } = useStoreContext();
  const { menuId, featureMenuLoading, refetchFeatureMenu } = useFeatureMenu();
  const fetchMainMenu = useFetchMainMenu();
  const { data, activeDayParts, showVizirasForBreakfast, getPricingAndAvailability } = menu;

  // When nobody says which menu to show, there is nothing to wait for.
  const hasError = menu.hasError || (!menuId && !featureMenuLoading);
  const isAsked = data !== undefined && menu.storeMenuCalled;
  return {
    data,
    isPending: menu.isMenuLoading || isPosDataLoading || (!isAsked && !hasError),
    hasError,
    isOffer: menu.isOffer,
    isPriced: menu.allPricingDependenciesAreSettled,
    getPricingAndAvailability,
    /** The top level, as far as it is on sale now. */
    sections: excludeDisabledMenuSections({
      menuData: data?.Menu?.options,
      activeDayParts,
      showVizirasForBreakfast,
      serviceMode,
      getPricingAndAvailability,
    }),
    reload: () => {
      menu.forceRefreshActiveDayParts();
      if (menuId) fetchMainMenu(true);
      else void refetchFeatureMenu();
    },
  };
}
