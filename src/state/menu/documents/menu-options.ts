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
import type { LoadedMenuObject, MenuOptions } from './menu-options-context';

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

/** What was loaded for a scope goes with it, also what arrives after its end. */
const loaded = new WeakMap<object, Map<string, LoadedMenuObject>>();

function getLoaded(scope: object): Map<string, LoadedMenuObject> {
  const objects = loaded.get(scope) ?? new Map<string, LoadedMenuObject>();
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
    const keep = (object: LoadedMenuObject) => {
      objects.set(object.id, object);
      return object;
    };
    const known = objects.get(id);
    // Its part of the day may be over by now.
    if (known) return known.data && !filter(known.data) ? keep({ ...known, data: null }) : known;

    const data = filter(await loadMenuObject(client, uri, type, id));
    if (data && isSection(data)) {
      for (const option of data.options ?? []) {
        if (option) keep({ id: option._id, loading: false, data: option });
      }
    }
    return keep({ id, loading: false, data });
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
