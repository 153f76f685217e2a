/*
 * Holds the results of three independent searches, nearby, favourites and recent, as reducer
 * state. Each search goes from a request to either a success or a failure, and each step changes
 * only the fields of its own kind. Successes also add the full records to one table shared by the
 * three, while the lists hold shorter summaries. The action creators build the actions, and the
 * reducer maps each to one of three helpers, which return new state and leave the old untouched.
 */
import type { Store } from '@/state/store/record';

/** Where a highlight of a restaurant came from. */
export enum FocusedBy {
  MAP = 'map',
  LIST = 'list',
  /** The locator itself, after a search. */
  GLOBAL = 'global',
}

/** What the guest has started; it decides how the map moves to the next highlight. */
export enum StoreLocatorActionType {
  INITIAL_LOAD = 'initialLoad',
  LOCATION_RESET = 'locationReset',
  MANUAL_SEARCH = 'manualSearch',
  AREA_SEARCH = 'areaSearch',
  USER_SELECTION = 'userSelection',
}

/** Why the map moves, one for each of the above. */
export enum StoreLocatorAction {
  isReset = 'isReset',
  isManualSearch = 'isManualSearch',
  isSearching = 'isSearching',
  isInitial = 'isInitial',
  isUserSelection = 'isUserSelection',
}

/** A restaurant as the lists hold it; its full record is in the table. */
export type StoreSummary = Pick<
  Store,
  | '_id'
  | 'isFavorite'
  | 'latitude'
  | 'longitude'
  | 'diningRoomHours'
  | 'driveThruHours'
  | 'hasMobileOrdering'
  | 'number'
  | 'mobileOrderingStatus'
  | 'mobileOrderDriveThruHours'
  | 'localTime'
  | 'serviceModeHours'
  | 'dayPartHours'
> & { country: string; address: string };

/**
 * Lifts country and street out of the nested address. Either becomes an empty string when missing,
 * so the summary's two fields are always strings.
 */
export const mapStoreResponse = (store: Store): StoreSummary => ({
  _id: store._id,
  country: store.physicalAddress?.country ?? '',
  isFavorite: store.isFavorite,
  latitude: store.latitude,
  longitude: store.longitude,
  diningRoomHours: store.diningRoomHours,
  driveThruHours: store.driveThruHours,
  hasMobileOrdering: store.hasMobileOrdering,
  number: store.number,
  address: store.physicalAddress?.address1 ?? '',
  mobileOrderingStatus: store.mobileOrderingStatus,
  mobileOrderDriveThruHours: store.mobileOrderDriveThruHours,
  localTime: store.localTime,
  serviceModeHours: store.serviceModeHours,
  dayPartHours: store.dayPartHours,
});

/**
 * Keeps the order and length of the answer, duplicates and records without an id included.
 */
export const mapStoresResponse = (stores: readonly Store[]): StoreSummary[] =>
  stores.map(mapStoreResponse);

export interface StoreLocatorState {
  /**
   * The last failure of each kind, or null. It outlives a new request and is cleared only by a
   * success of the same kind.
   */
  errorNearby: unknown;
  errorFavs: unknown;
  errorRecent: unknown;
  searchingNearby: boolean;
  searchingRecent: boolean;
  searchingFavs: boolean;
  /** Absent until a search has answered. */
  storesNearby?: StoreSummary[];
  storesFavs?: StoreSummary[];
  storesRecent?: StoreSummary[];
  /**
   * An empty string while no restaurant is active.
   */
  activeStoreId: string;
  rawIsSearching?: boolean;
  /** Every restaurant found since the locator opened. */
  storesById: Readonly<Record<string, Store>>;
}

/**
 * The lists start as undefined, which differs from the empty list that a failure or an answer
 * without restaurants leaves behind.
 */
export const initialState: StoreLocatorState = {
  errorNearby: null,
  errorFavs: null,
  errorRecent: null,
  searchingNearby: false,
  searchingRecent: false,
  searchingFavs: false,
  storesNearby: undefined,
  storesFavs: undefined,
  storesRecent: undefined,
  activeStoreId: '',
  rawIsSearching: undefined,
  storesById: {},
};

export enum ActionTypes {
  SEARCH_NEARBY_REQUESTED = 'SEARCH_NEARBY_REQUESTED',
  SEARCH_NEARBY_SUCCESSFUL = 'SEARCH_NEARBY_SUCCESSFUL',
  SEARCH_FAVS_SUCCESSFUL = 'SEARCH_FAVS_SUCCESSFUL',
  SEARCH_RECENT_SUCCESSFUL = 'SEARCH_RECENT_SUCCESSFUL',
  SEARCH_NEARBY_ERROR = 'SEARCH_NEARBY_ERROR',
  SEARCH_FAVS_ERROR = 'SEARCH_FAVS_ERROR',
  SEARCH_RECENT_ERROR = 'SEARCH_RECENT_ERROR',
  SET_ACTIVE_STORE_ID = 'SET_ACTIVE_STORE_ID',
  SEARCH_RECENT_REQUESTED = 'SEARCH_RECENT_REQUESTED',
  SEARCH_FAV_REQUESTED = 'SEARCH_FAV_REQUESTED',
}

/**
 * Written with a capital because the helpers append it to 'searching', 'stores' and 'error' to get
 * a field name, for example 'storesNearby'.
 */
type Kind = 'Nearby' | 'Favs' | 'Recent';
type Requested =
  | ActionTypes.SEARCH_NEARBY_REQUESTED
  | ActionTypes.SEARCH_FAV_REQUESTED
  | ActionTypes.SEARCH_RECENT_REQUESTED;
type Successful =
  | ActionTypes.SEARCH_NEARBY_SUCCESSFUL
  | ActionTypes.SEARCH_FAVS_SUCCESSFUL
  | ActionTypes.SEARCH_RECENT_SUCCESSFUL;
type Failed =
  ActionTypes.SEARCH_NEARBY_ERROR | ActionTypes.SEARCH_FAVS_ERROR | ActionTypes.SEARCH_RECENT_ERROR;

/**
 * Ties the payload to the type, so that the reducer's switch knows in each case whether it holds
 * restaurants, an error or an id.
 */
export type StoresAction =
  | { type: Requested }
  | { type: Successful; payload: readonly Store[] }
  | { type: Failed; payload: unknown; error: true }
  | { type: ActionTypes.SET_ACTIVE_STORE_ID; payload: string };

/**
 * Carries no payload: the reducer learns only that a search has begun, not what was asked.
 */
export const searchNearbyRequested = (): StoresAction => ({
  type: ActionTypes.SEARCH_NEARBY_REQUESTED,
});
export const searchRecentRequested = (): StoresAction => ({
  type: ActionTypes.SEARCH_RECENT_REQUESTED,
});
export const searchFavRequested = (): StoresAction => ({ type: ActionTypes.SEARCH_FAV_REQUESTED });

export const searchNearbySuccess = (payload: readonly Store[]): StoresAction => ({
  type: ActionTypes.SEARCH_NEARBY_SUCCESSFUL,
  payload,
});
export const searchFavsSuccess = (payload: readonly Store[]): StoresAction => ({
  type: ActionTypes.SEARCH_FAVS_SUCCESSFUL,
  payload,
});
export const searchRecentSuccess = (payload: readonly Store[]): StoresAction => ({
  type: ActionTypes.SEARCH_RECENT_SUCCESSFUL,
  payload,
});

/**
 * The payload is kept as it was thrown or returned, of whatever type; the error mark is part of
 * the action's shape and the reducer does not read it.
 */
export const searchNearbyError = (payload: unknown): StoresAction => ({
  type: ActionTypes.SEARCH_NEARBY_ERROR,
  payload,
  error: true,
});
export const searchFavsError = (payload: unknown): StoresAction => ({
  type: ActionTypes.SEARCH_FAVS_ERROR,
  payload,
  error: true,
});
export const searchRecentError = (payload: unknown): StoresAction => ({
  type: ActionTypes.SEARCH_RECENT_ERROR,
  payload,
  error: true,
});

export const setActiveStoreId = (payload: string): StoresAction => ({
  type: ActionTypes.SET_ACTIVE_STORE_ID,
  payload,
});

/**
 * Leaves the old list and error in place, so a screen can go on showing them during the search.
 * The compiler does not check the composed field name, so a new kind needs state fields that match
 * it exactly.
 */
const request = (state: StoreLocatorState, kind: Kind): StoreLocatorState => ({
  ...state,
  [`searching${kind}`]: true,
});

/**
 * Replaces the list of its kind but merges into the table. If nearby finds a and b and favourites
 * then find b and c, the table holds a, b and c, with b from the later answer. Within one answer,
 * too, the last record of an id wins. Records without an id have no key and go only into the list.
 */
const succeed = (
  state: StoreLocatorState,
  kind: Kind,
  stores: readonly Store[],
): StoreLocatorState => ({
  ...state,
  [`error${kind}`]: null,
  [`stores${kind}`]: mapStoresResponse(stores),
  [`searching${kind}`]: false,
  storesById: {
    ...state.storesById,
    ...Object.fromEntries(stores.flatMap((store) => (store._id ? [[store._id, store]] : []))),
  },
});

/**
 * Empties the list of its kind, so that no results of an earlier search stand beside the error.
 * The table keeps its records, so a restaurant found before can still be looked up by id.
 */
const fail = (state: StoreLocatorState, kind: Kind, error: unknown): StoreLocatorState => ({
  ...state,
  [`error${kind}`]: error,
  [`stores${kind}`]: [],
  [`searching${kind}`]: false,
});

/** The restaurants that an open locator has found, nearby, among the favourites and recent ones. */
export function reducer(state = initialState, action: StoresAction): StoreLocatorState {
  // Each request, success and error has to name the same kind, or a search would set one flag and
  // clear another.
  switch (action.type) {
    case ActionTypes.SEARCH_NEARBY_REQUESTED:
      return request(state, 'Nearby');
    case ActionTypes.SEARCH_FAV_REQUESTED:
      return request(state, 'Favs');
    case ActionTypes.SEARCH_RECENT_REQUESTED:
      return request(state, 'Recent');
    case ActionTypes.SEARCH_NEARBY_SUCCESSFUL:
      return succeed(state, 'Nearby', action.payload);
    case ActionTypes.SEARCH_FAVS_SUCCESSFUL:
      return succeed(state, 'Favs', action.payload);
    case ActionTypes.SEARCH_RECENT_SUCCESSFUL:
      return succeed(state, 'Recent', action.payload);
    case ActionTypes.SEARCH_NEARBY_ERROR:
      return fail(state, 'Nearby', action.payload);
    case ActionTypes.SEARCH_FAVS_ERROR:
      return fail(state, 'Favs', action.payload);
    case ActionTypes.SEARCH_RECENT_ERROR:
      return fail(state, 'Recent', action.payload);
    case ActionTypes.SET_ACTIVE_STORE_ID:
      // The id is stored as given, without a check that the table has a record for it.
      return { ...state, activeStoreId: action.payload };
    default:
      // Returning the same object lets React or a selector see that nothing has changed.
      return state;
  }
}
