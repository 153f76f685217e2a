import { useMemo } from 'react';

import { useMenuDayPartsContext } from '@/state/menu/day-parts-context';
import { useFeatureMenu } from '@/state/menu/feature-menu';
import { usePosVendor } from '@/state/menu/use-pos-vendor';
import { useStoreContext } from '@/state/store';

import { getSellableSections } from './add-ons';

/** The small things that the chosen restaurant has to go with an order. */
export function useFeatureMenuAddOn() {
  const { featureMenu, featureMenuLoading } = useFeatureMenu();
  const { activeDayParts } = useMenuDayPartsContext();
  const { prices } = useStoreContext();
  const { vendor } = usePosVendor();
  const cartAddOnSections = featureMenu?.cartAddOnSections;
  const sections = useMemo(
    () => getSellableSections(cartAddOnSections, { vendor, prices, activeDayParts }),
    [cartAddOnSections, vendor, prices, activeDayParts],
  );
  return { sections, loading: featureMenuLoading };
}
