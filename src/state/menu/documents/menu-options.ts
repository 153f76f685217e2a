import type { ApolloClient } from '@apollo/client';

import { NotFoundMenuItemError } from '@/utils/network/errors';

import { isAvailableForActiveDayParts } from '../day-parts';
import { splitTypedId } from '../menu-object-helpers';
import { isPicker, isSection, ItemAvailabilityStatus } from '../menu-object-types';
import { getOneMenuItemAvailability as judgeByUnifiedMenu } from '../unified/availability';
import type { IndexedMenu } from '../unified/indexed-menu';
import type { PosServiceMode } from '../unified/menu-entry';
import type { FilterForAvailability } from './filter-menu-data';
import { loadMenuObject } from './load-menu-object';
import type { MenuData } from './menu-data';
import type { MenuOptions } from './menu-options-context';

const { AVAILABLE, UNAVAILABLE, OUT_OF_DAYPART, OUT_OF_MENU } = ItemAvailabilityStatus;

interface Inputs {
  client: ApolloClient;
  /** Where the content service is. */
  uri: string;
  /** Is another object in another language, or at another restaurant or other prices. */
  scope: object;
  filterForAvailability: FilterForAvailability;
  hasPrices: boolean;
  dayParts: readonly unknown[];
  activeDayParts: readonly { key: string }[];
  isUnified: boolean;
  indexedMenu: IndexedMenu;
  posServiceMode: PosServiceMode;
}

/**
 * What was loaded for a scope goes with it, also what arrives after its end. Objects are kept whole:
 * what isn't served at this time of day may be later.
 */
const loaded = new WeakMap<object, Map<string, MenuData | null>>();

function getLoaded(scope: object): Map<string, MenuData | null> {
  const objects = loaded.get(scope) ?? new Map<string, MenuData | null>();
  loaded.set(scope, objects);
  return objects;
}

export function createMenuOptions({
  client,
  uri,
  scope,
  filterForAvailability,
  hasPrices,
  dayParts,
  activeDayParts,
  isUnified,
  indexedMenu,
  posServiceMode,
}: Inputs): MenuOptions {
  const asyncGetMenuObject: MenuOptions['asyncGetMenuObject'] = async (
    typedId,
    filter = filterForAvailability,
  ) => {
    const { type, id } = splitTypedId(typedId);
    const objects = getLoaded(scope);
    const toAnswer = (whole: MenuData | null) => ({ id, loading: false, data: filter(whole) });
    const known = objects.get(id);
    if (known !== undefined) return toAnswer(known);

    const whole = await loadMenuObject(client, uri, type, id);
    objects.set(id, whole);
    if (whole && isSection(whole)) {
      for (const option of whole.options ?? []) {
        if (option && filter(option)) objects.set(option._id, option);
      }
    }
    return toAnswer(whole);
  };

  const getOneMenuItemAvailability: MenuOptions['getOneMenuItemAvailability'] = (id) => ({
    availabilityStatus: judgeByUnifiedMenu(indexedMenu, id, posServiceMode, activeDayParts),
  });

  const checkItemAvailability: MenuOptions['checkItemAvailability'] = async (typedId) => {
    if (!hasPrices) return { availabilityStatus: UNAVAILABLE };
    if (isUnified) return getOneMenuItemAvailability(typedId);
    const { data } = await asyncGetMenuObject(typedId).catch(() => {
      throw new NotFoundMenuItemError(typedId);
    });
    const hasDayParts = dayParts.length > 0 && activeDayParts.length > 0;
    if (hasDayParts && !isAvailableForActiveDayParts({ activeDayParts, menuData: data })) {
      return { availabilityStatus: OUT_OF_DAYPART, data };
    }
    const isInMenu = data && (!isPicker(data) || data.options?.length);
    return { availabilityStatus: isInMenu ? AVAILABLE : OUT_OF_MENU, data };
  };

  return {
    areReady: true,
    filterForAvailability,
    asyncGetMenuObject,
    checkItemAvailability,
    getOneMenuItemAvailability,
  };
}
