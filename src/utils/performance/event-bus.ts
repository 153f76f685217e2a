/** Moments of interest that screens and services announce to whoever measures or reacts. */
export enum EventName {
  /** Also the name under which the native start-up code begins its trace. */
  CODE_START = 'code_start',
  MAIN_HERO_IMAGE_LOADED = 'main_hero_image_loaded',
  MARKETING_IMAGE_LOADED = 'marketing_image_loaded',
  BOTTOM_TAB_PRESSED = 'bottom_tab_pressed',
  SCREEN_RENDER = 'screen_render',
  RESTAURANT_SELECTED_ON_ORDER = 'restaurant_selected_on_order',
  RESTAURANT_SELECTED_ON_OFFERS = 'restaurant_selected_on_offers',
  MENU_TILE_IMAGE_LOADED = 'menu_tile_image_loaded',
  MENU_TILE_CLICKED = 'menu_tile_clicked',
  MENU_ITEM_CALORIES_LOADED = 'menu_item_calories_loaded',
  STORE_LOCATOR_SEARCHING = 'store_locator_searching',
  STORE_LOCATOR_RESTAURANTS_SEARCHING_FINISHED = 'store_locator_restaurants_searching_finished',
  STORE_LOCATOR_UNMOUNT = 'store_locator_unmount',
  STORE_LOCATOR_INITIAL_RESULTS_START = 'store_locator_initial_results_start',
  STORE_LOCATOR_INITIAL_RESULTS_END = 'store_locator_initial_results_end',
  LOCATION_PERMISSION_CHECK_START = 'location_permission_check_start',
  LOCATION_PERMISSION_REQUEST_START = 'location_permission_request_start',
  LOCATION_LOAD_START = 'location_load_start',
  LOCATION_END = 'location_end',
  SET_CURRENT_USER = 'set_current_user',
  /** Somebody has opened a link from outside that says how the order is had. */
  SERVICE_MODE_LINKED = 'service_mode_linked',
  LOGGER_TRACE = 'logger_trace',
  LOGGER_DEBUG = 'logger_debug',
  LOGGER_INFO = 'logger_info',
  LOGGER_WARN = 'logger_warn',
  LOGGER_ERROR = 'logger_error',
  LOGGER_FATAL = 'logger_fatal',
}

export interface TraceAttribute {
  name: string;
  value: string;
}

/**
 * An event listed here has to be emitted with its payload. One that isn't listed takes a loose
 * record or nothing.
 */
interface Payloads {
  [EventName.BOTTOM_TAB_PRESSED]: { screenId?: string; route?: string };
  [EventName.SCREEN_RENDER]: { screenId: string };
  [EventName.RESTAURANT_SELECTED_ON_ORDER]: {
    isStoreChange: boolean;
    attributes: TraceAttribute[];
  };
  [EventName.RESTAURANT_SELECTED_ON_OFFERS]: { isStoreChange: boolean };
  [EventName.MENU_TILE_IMAGE_LOADED]: {
    sanityId: string;
    isOnMainMenu: boolean;
    attributes: TraceAttribute[];
  };
  [EventName.MENU_TILE_CLICKED]: {
    sanityId: string;
    isOnMainMenu: boolean;
    attributes?: TraceAttribute[];
  };
  [EventName.STORE_LOCATOR_INITIAL_RESULTS_END]: { variation: string };
  /** The new identity session, or none. */
  [EventName.SET_CURRENT_USER]: unknown;
}

export type EventPayload<Name extends EventName> = Name extends keyof Payloads
  ? Payloads[Name]
  : Record<string, unknown> | undefined;

export type EventHandler<Name extends EventName> = (payload: EventPayload<Name>) => void;

/**
 * One map holds the handlers of all events, so their payload types are dropped here. The
 * signatures of `addEventListener` and `emitEvent` tie name and payload together, which is what
 * makes the casts hold.
 */
type AnyHandler = (payload: unknown) => void;
/**
 * Lives as long as the module, so a handler stays until it is removed. As each event has a set,
 * adding the same function twice still runs it once per emission.
 */
const handlers = new Map<EventName, Set<AnyHandler>>();

export function addEventListener<Name extends EventName>(name: Name, handler: EventHandler<Name>) {
  const known = handlers.get(name) ?? new Set<AnyHandler>();
  known.add(handler as AnyHandler);
  handlers.set(name, known);
}

/**
 * Finds the handler by identity: pass the very function that was added, as a new closure with the
 * same body matches nothing. An unknown name or handler is ignored.
 */
export function removeEventListener<Name extends EventName>(
  name: Name,
  handler: EventHandler<Name>,
) {
  handlers.get(name)?.delete(handler as AnyHandler);
}

/** The handler hears the next emission only. */
export function addOnceEventListener<Name extends EventName>(
  name: Name,
  handler: EventHandler<Name>,
) {
  // The wrapper is what gets registered, so `removeEventListener` with the original handler
  // doesn't cancel it. It removes itself before calling the handler, so a handler that emits the
  // same event again isn't called by that emission, and one that throws is gone all the same.
  const once: EventHandler<Name> = (payload) => {
    removeEventListener(name, once);
    handler(payload);
  };
  addEventListener(name, once);
}

/**
 * Calls the handlers synchronously, in the order they were added. Nothing is kept for later: an
 * event without handlers is lost to those who subscribe afterwards. The conditional tuple makes
 * the payload an obligation, so `SCREEN_RENDER` without one doesn't compile, while `CODE_START`
 * does.
 */
export function emitEvent<Name extends EventName>(
  name: Name,
  ...[payload]: Name extends keyof Payloads ? [EventPayload<Name>] : [EventPayload<Name>?]
): void {
  const known = handlers.get(name);
  if (!known) return;
  // Goes through a copy, because handlers may add or remove others meanwhile. If the first of two
  // adds a third, this emission still runs two; one removed meanwhile is still called. An
  // exception ends the loop and reaches the emitter.
  for (const handler of [...known]) handler(payload);
}
