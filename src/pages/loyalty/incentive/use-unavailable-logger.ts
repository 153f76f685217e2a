import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';
import { usePosVendor } from '@/state/menu/use-pos-vendor';
import { useStoreContext } from '@/state/store';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

interface HiddenIncentive {
  loyaltyItem: { _id: string; __typename?: string; loyaltyEngineId?: string | null };
  loyaltyItemType: 'Offer' | 'Reward';
}

/** Records what a list leaves out because the chosen restaurant doesn't have it. */
export function useLoyaltyUnavailableLogger(source: string) {
  const isUnifiedMenuEnabled = useEnableUnifiedMenu();
  const { posServiceMode: serviceMode } = useMenuQueryOptions();
  const { vendor } = usePosVendor();
  const { store } = useStoreContext();

  return useStableCallback(({ loyaltyItem, loyaltyItemType }: HiddenIncentive): void => {
    const { _id, __typename, loyaltyEngineId } = loyaltyItem;
    const kind = loyaltyItemType.toLowerCase();
    logger.info({
      message: `[${source}]: Unavailable ${kind}. ${loyaltyItemType} Id: ${_id}`,
      [kind]: { _id, __typename, loyaltyEngineId },
      store: { _id: store._id, number: store.number, isUnifiedMenuEnabled, vendor },
      serviceMode,
    });
  });
}
