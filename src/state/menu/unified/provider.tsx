import { useMemo, useState, type ReactNode } from 'react';

import {
  OneStoreMenuDocument,
  type OneStoreMenuQuery,
  type OneStoreMenuQueryVariables,
} from '@/generated/graphql-gateway';
import { inLanguage } from '@/remote/graphql/links/localized-queries';
import { useQuery, type QueryHookOptions } from '@/remote/graphql/query-hooks';
import { withSimpleCache } from '@/remote/with-simple-cache';
import { useLocale } from '@/state/intl';
import { useServiceModeContext } from '@/state/service-mode';
import type { ServiceMode } from '@/state/service-mode/modes';
import { useStoreContext } from '@/state/store';
import { useLastKnown } from '@/utils/hooks/use-last-known';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { getDateInTimezone } from '@/utils/intl/date-time';

import { findActiveDayPartIds } from '../day-parts';
import { useEnableUnifiedMenu } from '../use-enable-unified-menu';
import { getPosServiceMode } from './availability';
import { UnifiedMenuContext, type UnifiedMenuContextValue } from './context';
import { createIndexedMenu } from './create-indexed-menu';
import { IndexedMenu } from './indexed-menu';
import { createMainMenuNode, type MainMenuNode } from './main-menu';
import type { StoreMenu } from './menu-entry';
import { createIndexedOffers } from './offers';
import { createIndexedRewards } from './rewards';

/** The language only tells the answers apart: the client sends what the query itself names. */
type MenuVariables = OneStoreMenuQueryVariables & { language: string };

/** The client's links leave this query in English, so it asks for the guest's language by itself. */
const useMenuQuery = (options?: QueryHookOptions<OneStoreMenuQuery, MenuVariables>) =>
  useQuery(inLanguage(OneStoreMenuDocument, options?.variables?.language ?? 'en'), options);

/**
 * Keeps each answer by its restaurant and language, so a late one never shows at another restaurant
 * or in another language.
 */
const useStoreMenuQuery = withSimpleCache(useMenuQuery);

type LoadedMenu = Pick<
  UnifiedMenuContextValue,
  'rawMenu' | 'isLoading' | 'hasError' | 'refetchMenu'
>;

function useStoreMenu(): LoadedMenu {
  const isEnabled = useEnableUnifiedMenu();
  const { number } = useStoreContext().store;
  const { language } = useLocale();
  const [reloading, setReloading] = useState<string>();
  const { data, error, loading, refetch } = useStoreMenuQuery({
    variables: { storeId: number ?? '', language },
    skip: !isEnabled || !number,
  });
  // The guest's menu stays until there is one in the new language.
  const rawMenu = useLastKnown(data?.OneStoreMenu ?? undefined, number);

  const refetchMenu = useStableCallback(async () => {
    if (!number) return {};
    setReloading(number);
    const answer = await refetch();
    setReloading((latest) => (latest === number ? undefined : latest));
    return { error: answer.error };
  });

  return {
    rawMenu,
    isLoading: loading || (reloading !== undefined && reloading === number),
    // An answer without a menu is as good as none.
    hasError: !data?.OneStoreMenu && (error !== undefined || data !== undefined),
    refetchMenu,
  };
}

const createIndexes = (menu: StoreMenu | undefined) =>
  menu
    ? {
        indexedMenu: createIndexedMenu(menu),
        indexedOffers: createIndexedOffers(menu),
        indexedRewards: createIndexedRewards(menu),
      }
    : {
        indexedMenu: IndexedMenu.EMPTY,
        indexedOffers: IndexedMenu.EMPTY,
        indexedRewards: IndexedMenu.EMPTY,
      };

function useMainMenu(rawMenu: StoreMenu | undefined, indexedMenu: IndexedMenu): MainMenuNode[] {
  const { serviceMode } = useServiceModeContext();
  const { store, availableDayParts } = useStoreContext();
  return useMemo(
    () =>
      rawMenu && serviceMode
        ? createMainMenu({ rawMenu, indexedMenu, serviceMode, store, availableDayParts })
        : [],
    [rawMenu, indexedMenu, serviceMode, store, availableDayParts],
  );
}

/** What the restaurant serves at this time of its day. */
function createMainMenu({
  rawMenu,
  indexedMenu,
  serviceMode,
  store,
  availableDayParts,
}: {
  rawMenu: StoreMenu;
  indexedMenu: IndexedMenu;
  serviceMode: ServiceMode;
  store: { timezone?: string | null };
  availableDayParts?: readonly { key: string }[];
}): MainMenuNode[] {
  const now = store.timezone ? getDateInTimezone(store.timezone) : new Date();
  const root = createMainMenuNode(indexedMenu, rawMenu.rootMenuEntryId, {
    posServiceMode: getPosServiceMode(serviceMode),
    dayPartIds:
      availableDayParts?.map(({ key }) => key) ?? findActiveDayPartIds(rawMenu.dayParts, now),
  });
  return root?.children ?? [];
}

/** Holds the unified menu of the chosen restaurant for the whole app. */
export function UnifiedMenuProvider({ children }: { children: ReactNode }) {
  const loaded = useStoreMenu();
  const { rawMenu } = loaded;
  const indexes = useMemo(() => createIndexes(rawMenu), [rawMenu]);
  const mainMenu = useMainMenu(rawMenu, indexes.indexedMenu);
  const value = useMemoAll<UnifiedMenuContextValue>({
    ...loaded,
    ...indexes,
    mainMenu,
    ingredients: rawMenu?.ingredients ?? NO_INGREDIENTS,
  });
  return <UnifiedMenuContext.Provider value={value}>{children}</UnifiedMenuContext.Provider>;
}

const NO_INGREDIENTS: NonNullable<UnifiedMenuContextValue['ingredients']> = [];
