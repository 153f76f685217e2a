import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';

import { useSanityGqlEndpoint } from '@/remote/content/content-service-context';
import { useLocale } from '@/state/intl';
import { useStoreContext } from '@/state/store';
import { useMemoAll } from '@/utils/hooks/use-memo-all';

import { useMenuDayPartsContext } from '../day-parts-context';
import { useUnifiedMenuContext } from '../unified/context';
import { useEnableUnifiedMenu } from '../use-enable-unified-menu';
import { useMenuQueryOptions } from '../use-menu-query-options';
import { usePosVendor } from '../use-pos-vendor';
import { applyFiltersForAvailability } from './filter-menu-data';
import { createMenuOptions } from './menu-options';
import type { MenuOptions } from './menu-options-context';

function useAvailabilityFilter() {
  const { activeDayParts, dayParts } = useMenuDayPartsContext();
  const { store, prices } = useStoreContext();
  const { vendor } = usePosVendor();
  const storeHasVizirasForBreakfast = Boolean(store.hasVizirasForBreakfast);
  return useMemo(
    () =>
      applyFiltersForAvailability({
        activeDayParts,
        dayParts,
        prices,
        vendor,
        storeHasVizirasForBreakfast,
      }),
    [activeDayParts, dayParts, prices, vendor, storeHasVizirasForBreakfast],
  );
}

export function useMenuOptions(): MenuOptions {
  const { locale } = useLocale();
  const { store, prices } = useStoreContext();
  const { activeDayParts, dayParts } = useMenuDayPartsContext();
  const inputs = useMemoAll({
    client: useApolloClient(),
    uri: useSanityGqlEndpoint(),
    scope: useMemoAll({ locale, store, prices }),
    filterForAvailability: useAvailabilityFilter(),
    hasPrices: Boolean(prices),
    dayParts,
    activeDayParts,
    isUnified: useEnableUnifiedMenu(),
    indexedMenu: useUnifiedMenuContext().indexedMenu,
    posServiceMode: useMenuQueryOptions().posServiceMode,
  });
  return useMemo(() => createMenuOptions(inputs), [inputs]);
}
