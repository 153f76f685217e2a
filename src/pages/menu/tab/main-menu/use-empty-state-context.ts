import { useMenuContext } from '@/state/menu/menu-context';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';

/** What support needs to know when a guest saw no menu. */
export function useEmptyStateContext(about: {
  isFetchedMenuEmpty: boolean;
  isPricingAndDependenciesSettled: boolean;
}) {
  const { activeDayParts, showVizirasForBreakfast } = useMenuContext();
  const { serviceMode } = useServiceModeContext();
  const { store } = useStoreContext();
  return {
    ...about,
    activeDayParts: activeDayParts.map(({ key }) => key),
    showVizirasForBreakfast,
    serviceMode,
    storeId: store.number,
    storePosVendor: store.pos?.vendor,
  };
}
