import { useCallback, useMemo, useState } from 'react';

import {
  Channel,
  PosDataServiceMode,
  useStoreMenuLazyQuery,
  type StoreMenuQuery,
} from '@/generated/graphql-gateway';
import { useGetMenuSectionsLazyQuery, type GetMenuSectionsQuery } from '@/generated/sanity-graphql';
import { GraphQLErrorCodes, parseGraphQLErrorCodes } from '@/remote/graphql/errors';
import { useLocale } from '@/state/intl';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { logger } from '@/utils/logger';

import { useFeatureMenu, useMenuVariant } from '../feature-menu';
import type {
  MainMenu,
  MainMenuSection,
  StoreMenuEntity,
  StoreMenuRequest,
} from './main-menu-context';
import { useLoads } from './use-loads';

/** The menus that are sold through the restaurants' own app. */
const channel = Channel.WHITELABEL;

const isVariantMissing = (error: unknown): boolean =>
  parseGraphQLErrorCodes(error).some(
    ({ errorCode }) => errorCode === GraphQLErrorCodes.STORE_MENU_NOT_FOUND,
  );

/** What the restaurant sells, in the way that the guest is served, and at which prices. */
function useStoreMenu(variantName: string | undefined) {
  const { store } = useStoreContext();
  const { isDelivery } = useServiceModeContext();
  const [run] = useStoreMenuLazyQuery({ fetchPolicy: 'no-cache' });
  const [loads, load] = useLoads<StoreMenuQuery>();
  const serviceMode = isDelivery ? PosDataServiceMode.DELIVERY : PosDataServiceMode.PICKUP;

  // The menu is loaded again when the guest is served in another way.
  const getStoreMenu = useCallback(
    async ({ region, storeId, forceRefresh }: StoreMenuRequest): Promise<void> => {
      if (!region || !storeId) return;
      const variables = { channel, region, storeId, serviceMode };
      const ask = async () => {
        const answer = await run({ variables: { ...variables, variantName } });
        if (!variantName || !isVariantMissing(answer.error)) return answer;
        const asked = JSON.stringify({ ...variables, variantName });
        logger.warn(`Store Menu not found for variant menu: ${asked}`);
        return run({ variables });
      };
      await load(`${storeId}:${serviceMode}:${variantName}`, ask, { forceRefresh });
    },
    [run, load, serviceMode, variantName],
  );
  return { storeMenu: loads[`${store.number}:${serviceMode}:${variantName}`], getStoreMenu };
}

function useSections(menuId: string) {
  const { language } = useLocale();
  const [run] = useGetMenuSectionsLazyQuery({ fetchPolicy: 'no-cache' });
  const [loads, load] = useLoads<GetMenuSectionsQuery>();
  const getSections = useCallback(
    (id: string, forceRefresh?: boolean) =>
      load(`${id}:${language}`, () => run({ variables: { id } }), { forceRefresh }),
    [run, load, language],
  );
  return { sections: loads[`${menuId}:${language}`], getSections };
}

/** Lookups by id. They change with what they look in. */
function useLookups(
  sections: GetMenuSectionsQuery | undefined,
  storeMenu: StoreMenuQuery | undefined,
): Pick<
  MainMenu,
  'getSection' | 'getPricingAndAvailability' | 'getStoreMenuEntity' | 'getCalories'
> {
  return useMemo(() => {
    const sectionsById = new Map<string, MainMenuSection>();
    for (const section of sections?.Menu?.options ?? []) {
      if (section) sectionsById.set(section._id, section);
    }
    const entities = new Map<string, StoreMenuEntity>();
    for (const entity of storeMenu?.storeMenuWithDayParts?.entities ?? []) {
      entities.set(entity.id, entity);
    }
    const getEntity = (id: string) => (entities.size > 0 ? entities.get(id) : null);
    return {
      getSection: (id) => sectionsById.get(id),
      getPricingAndAvailability: getEntity,
      getStoreMenuEntity: getEntity,
      getCalories: (menuObject) => getEntity(menuObject?._id ?? '')?.calories ?? null,
    };
  }, [sections, storeMenu]);
}

export function useMainMenu(): MainMenu {
  const { refetchPosData } = useStoreContext();
  const { menuId, featureMenu } = useFeatureMenu();
  const variantName = useMenuVariant(featureMenu)?.variantName;
  const { sections, getSections } = useSections(menuId);
  const { storeMenu, getStoreMenu } = useStoreMenu(variantName);
  const lookups = useLookups(sections?.data, storeMenu?.data);
  const [isOffer, setIsOffer] = useState(false);

  const getMainMenu = useCallback<MainMenu['getMainMenu']>(
    ({ menuId: id, region, storeId, forceRefresh }) => {
      if (!id || !region || !storeId) return false;
      void getSections(id, forceRefresh);
      void getStoreMenu({ region, storeId, forceRefresh });
      if (forceRefresh) void refetchPosData({ storeNumber: storeId, forceRefresh });
      return true;
    },
    [getSections, getStoreMenu, refetchPosData],
  );

  const loading = Boolean(sections?.isLoading);
  const storeMenuLoading = Boolean(storeMenu?.isLoading);
  const isMissing = (part: typeof sections | typeof storeMenu) =>
    Boolean(part?.error && !part.data);
  return useMemoAll<MainMenu>({
    ...lookups,
    data: sections?.data,
    loading,
    getMainMenu,
    getStoreMenu,
    storeMenuData: storeMenu?.data,
    storeMenuLoading,
    storeMenuCalled: storeMenu !== undefined,
    hasError: isMissing(sections) || isMissing(storeMenu),
    isMenuLoading: loading || storeMenuLoading,
    isOffer,
    setIsOffer,
  });
}
