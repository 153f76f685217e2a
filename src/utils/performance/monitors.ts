/*
 * Turns events that screens emit into named traces, with a start event opening a trace and a later
 * event closing it. Each group of listeners keeps its own small state in a closure, such as the
 * tab or menu step being waited for, and uses it to ignore events that arrive out of turn.
 * Starting and stopping are not awaited, because the trace functions catch and log their own
 * failures. Some steps are also put on the performance timeline, which needs its mark set before
 * the measure is taken.
 */
import { logger } from '@/utils/logger';

import {
  addEventListener,
  addOnceEventListener,
  EventName,
  type TraceAttribute,
} from './event-bus';
import { stopNativeTrace } from './firebase-perf-wrapper';
import { logMeasurement, Measures, PerformanceMarks, setMark } from './marks';
import { getTrace, setAttributes, startTrace, stopTrace } from './named-traces';
import { AttributeName, TraceName } from './trace-names';

/**
 * The menu monitor moves through these in order: a START step waits for a tile image, an END step
 * waits for a click, and MENU_ITEM waits for calories and then returns to NOT_STARTED. A new
 * choice of restaurant goes back to MENU_SECTIONS_START from whichever step is current.
 */
export enum MenuPerformanceStep {
  NOT_STARTED,
  MENU_SECTIONS_START,
  MENU_SECTIONS_END,
  MENU_SECTION_START,
  MENU_SECTION_END,
  MENU_ITEM,
}

/** From the system's start of the app to the first line of its code. */
function initializeNativePerformanceMonitors() {
  addOnceEventListener(EventName.CODE_START, () => {
    // Nobody awaits this promise, so without the catch a failed stop would surface as an unhandled
    // rejection.
    stopNativeTrace(EventName.CODE_START).catch((error: unknown) =>
      logger.error(`Could not stop native trace ${EventName.CODE_START} ${String(error)}`),
    );
  });
}

function initializeFirstHeroVisibleMonitor() {
  const trace = TraceName.CODE_START_TO_FIRST_MAIN_HERO_IMAGE_VISIBLE;
  // Both listeners fire once, so later hero images in the same run leave the trace alone.
  addOnceEventListener(EventName.CODE_START, () => void startTrace(trace));
  addOnceEventListener(EventName.MAIN_HERO_IMAGE_LOADED, () => void stopTrace(trace));
}

function initializeFirstMarketingTileVisibleMonitor() {
  const trace = TraceName.CODE_START_TO_FIRST_MARKETING_TILE_VISIBLE;
  addOnceEventListener(EventName.CODE_START, () => {
    // The measure taken when the image loads starts from this mark; without it logMeasurement
    // would only log an error and return undefined.
    setMark(EventName.CODE_START);
    void startTrace(trace);
  });
  addOnceEventListener(EventName.MARKETING_IMAGE_LOADED, () => {
    logMeasurement(trace, EventName.CODE_START);
    void stopTrace(trace);
  });
}

function initializeBrandPerformanceMonitors() {
  initializeFirstHeroVisibleMonitor();
  initializeFirstMarketingTileVisibleMonitor();
}

/**
 * Used when a tab press carries a route but no screen id. Keys must match the route exactly, and
 * both offers routes lead to the same screen and so to the same trace.
 */
const SCREEN_BY_ROUTE: Record<string, string> = {
  '/': 'home',
  '/menu/recent-items': 'recentItems',
  '/menu': 'menu',
  '/rewards/offers': 'loyaltyOffers',
  '/offers': 'loyaltyOffers',
  '/rewards/list': 'loyaltyRewards',
  '/redeem': 'inRestaurantRedemption',
  '/scan': 'scan',
};

const TRACE_BY_SCREEN: Record<string, TraceName> = {
  home: TraceName.BOTTOM_TAB_PRESS_TO_HOME_SCREEN_RENDER,
  recentItems: TraceName.BOTTOM_TAB_PRESS_TO_RECENT_ITEMS_SCREEN_RENDER,
  menu: TraceName.BOTTOM_TAB_PRESS_TO_MENU_SCREEN_RENDER,
  loyaltyOffers: TraceName.BOTTOM_TAB_PRESS_TO_OFFERS_SCREEN_RENDER,
  loyaltyRewards: TraceName.BOTTOM_TAB_PRESS_TO_REWARDS_LIST_SCREEN_RENDER,
  inRestaurantRedemption: TraceName.BOTTOM_TAB_PRESS_TO_IN_RESTAURANT_REDEMPTION_SCREEN_RENDER,
  scan: TraceName.BOTTOM_TAB_PRESS_TO_SCAN_SCREEN_RENDER,
};

function initializeBottomTabPerformanceMonitors() {
  // The trace of the tab last pressed whose screen has not rendered yet. It is undefined when no
  // tab is being waited for, and screen renders are then ignored.
  let pending: TraceName | undefined;

  addEventListener(EventName.BOTTOM_TAB_PRESSED, ({ screenId, route }) => {
    // A screen id wins over the route, even an id that has no trace: 'unknown' with route '/'
    // gives no trace rather than the one for home.
    const pressed = screenId ?? SCREEN_BY_ROUTE[route ?? ''];
    const next = pressed === undefined ? undefined : TRACE_BY_SCREEN[pressed];
    if (pending) {
      // The record is stored as soon as the trace starts, so the wait counts from the press. With
      // no record the wait is logged as undefined.
      const startTime = getTrace(pending)?.startTime.getTime();
      logger.info({
        message:
          'Performance error - Guest did not wait for bottom tab to render before clicking another tab',
        oldTabWaitedForMs: startTime && Date.now() - startTime,
        oldTabTraceName: pending,
        newTabTraceName: next,
        isDidNotWaitForBottomTabToRender: true,
      });
    }
    // A tab without a trace leaves the earlier one pending, so its screen can still render and end
    // it. When another traced tab takes over, the earlier trace is not stopped and its wait is not
    // reported as a render time.
    if (!next) return;
    pending = next;
    void startTrace(next);
  });

  addEventListener(EventName.SCREEN_RENDER, ({ screenId }) => {
    if (!pending) return;
    // This screen showed instead of the one asked for, so the wait is dropped without stopping the
    // trace, which would otherwise record a misleading time.
    if (screenId === 'signupHome') {
      pending = undefined;
      return;
    }
    const found = TRACE_BY_SCREEN[screenId];
    // Screens that belong to no bottom tab must not end the wait.
    if (!found) return;
    if (found !== pending) {
      logger.info({
        message: 'Performance error: bottom-nav attempting to stop a trace before it was started',
        activeTraceName: pending,
        foundTraceName: found,
      });
    }
    pending = undefined;
    void stopTrace(found);
  });
}

/** Two tiles stand for the whole menu: the first section and a picker that most guests open. */
export function getSanityItemTraceInfo(sanityId: string) {
  const isTraced = sanityId === 'section_5596' || sanityId === 'picker_5520';
  return { shouldTrace: isTraced, isSection: isTraced };
}

function initializeMenuPerformanceMonitors() {
  // Shared by the listeners below; it decides which image, click or calories event counts, and the
  // rest are ignored.
  let step = MenuPerformanceStep.NOT_STARTED;

  const begin = async (
    next: MenuPerformanceStep,
    trace: TraceName,
    timeoutMs: number,
    mark: PerformanceMarks,
    attributes?: TraceAttribute[],
  ) => {
    // The step changes before the first await, so events that arrive while the trace is still
    // starting are already judged by the new step. The attributes wait for the start, and the mark
    // is set last.
    step = next;
    await startTrace(trace, timeoutMs);
    await setAttributes(trace, attributes);
    setMark(mark);
  };
  const end = (next: MenuPerformanceStep, trace: TraceName, mark: PerformanceMarks) => {
    step = next;
    void stopTrace(trace);
    // All three menu steps are measured under one name and differ only in the mark they start
    // from, so a full pass leaves three entries on the timeline.
    logMeasurement(Measures.MENU_LOADING, mark);
  };

  addEventListener(EventName.RESTAURANT_SELECTED_ON_ORDER, ({ attributes }) => {
    void begin(
      MenuPerformanceStep.MENU_SECTIONS_START,
      TraceName.MENU_SECTIONS_LOAD,
      156_000,
      PerformanceMarks.MAIN_MENU_LOADING_START,
      attributes,
    );
  });

  addEventListener(EventName.MENU_TILE_IMAGE_LOADED, ({ isOnMainMenu }) => {
    // Many tiles load on one menu, but only the first image after a start counts, because end
    // moves the step on. The main menu flag must agree with the step, so a late image from the
    // main menu cannot end the loading of a section.
    if (step === MenuPerformanceStep.MENU_SECTIONS_START && isOnMainMenu) {
      end(
        MenuPerformanceStep.MENU_SECTIONS_END,
        TraceName.MENU_SECTIONS_LOAD,
        PerformanceMarks.MAIN_MENU_LOADING_START,
      );
    } else if (step === MenuPerformanceStep.MENU_SECTION_START && !isOnMainMenu) {
      end(
        MenuPerformanceStep.MENU_SECTION_END,
        TraceName.MENU_SECTION_LOAD,
        PerformanceMarks.MENU_SECTION_LOADING_START,
      );
    }
  });

  addEventListener(EventName.MENU_TILE_CLICKED, ({ sanityId, isOnMainMenu, attributes }) => {
    const { shouldTrace, isSection } = getSanityItemTraceInfo(sanityId);
    if (!shouldTrace) return;
    const isFromMain = step === MenuPerformanceStep.MENU_SECTIONS_END && isOnMainMenu;
    const isFromSection = step === MenuPerformanceStep.MENU_SECTION_END && !isOnMainMenu;
    if (isFromMain && isSection) {
      void begin(
        MenuPerformanceStep.MENU_SECTION_START,
        TraceName.MENU_SECTION_LOAD,
        6000,
        PerformanceMarks.MENU_SECTION_LOADING_START,
        attributes,
      );
    } else if (isFromMain || isFromSection) {
      void begin(
        MenuPerformanceStep.MENU_ITEM,
        TraceName.MENU_ITEM_LOAD,
        6000,
        PerformanceMarks.MENU_PRODUCT_LOADING_START,
        attributes,
      );
    }
  });

  addEventListener(EventName.MENU_ITEM_CALORIES_LOADED, () => {
    // Calories can load again or without a traced click before them; only the first load after
    // such a click ends the trace.
    if (step !== MenuPerformanceStep.MENU_ITEM) return;
    end(
      MenuPerformanceStep.NOT_STARTED,
      TraceName.MENU_ITEM_LOAD,
      PerformanceMarks.MENU_PRODUCT_LOADING_START,
    );
  });
}

function initializeStoreLocatorPerformanceMonitors() {
  // The trace that closing the locator should end. It is cleared when a search finishes, so that
  // closing the screen afterwards does not stop the search trace a second time.
  let current: TraceName | undefined;
  const start = (trace: TraceName) => {
    current = trace;
    void startTrace(trace, 22_000);
  };

  addEventListener(EventName.STORE_LOCATOR_SEARCHING, () =>
    start(TraceName.STORE_LOCATOR_RESTAURANTS_SEARCHING),
  );
  addEventListener(EventName.STORE_LOCATOR_RESTAURANTS_SEARCHING_FINISHED, () => {
    current = undefined;
    void stopTrace(TraceName.STORE_LOCATOR_RESTAURANTS_SEARCHING);
  });
  addEventListener(EventName.RESTAURANT_SELECTED_ON_ORDER, ({ isStoreChange }) => {
    // Choosing the store that is already set starts nothing here, though the menu monitor reacts
    // to the same event either way.
    if (isStoreChange) start(TraceName.STORE_LOCATOR_RESTAURANT_ORDER);
  });
  addEventListener(EventName.RESTAURANT_SELECTED_ON_OFFERS, ({ isStoreChange }) => {
    if (isStoreChange) start(TraceName.STORE_LOCATOR_RESTAURANT_OFFERS);
  });
  addEventListener(EventName.STORE_LOCATOR_UNMOUNT, () => {
    if (current) void stopTrace(current);
    current = undefined;
  });
  addEventListener(EventName.STORE_LOCATOR_INITIAL_RESULTS_START, () => {
    // Not kept in current, so closing the locator does not end it; only its own end event does,
    // which also adds the variation.
    void startTrace(TraceName.STORE_LOCATOR_INITIAL_RESULTS, 30_000);
  });
  addEventListener(EventName.STORE_LOCATOR_INITIAL_RESULTS_END, ({ variation }) => {
    void stopTrace(TraceName.STORE_LOCATOR_INITIAL_RESULTS, {
      [AttributeName.VARIATION]: variation,
    });
  });
}

function initializeLocationPerformanceMonitors() {
  // Shared by the three location traces: the last one started is the one that ends. If a
  // permission check is followed by a load, the end event stops the load, and a second end event
  // finds nothing to stop.
  let current: TraceName | undefined;
  const startOn = (event: EventName, trace: TraceName) =>
    addEventListener(event, () => {
      current = trace;
      void startTrace(trace, 30_000);
    });

  startOn(EventName.LOCATION_PERMISSION_CHECK_START, TraceName.LOCATION_PERMISSION_CHECK);
  startOn(EventName.LOCATION_PERMISSION_REQUEST_START, TraceName.LOCATION_PERMISSION_REQUEST);
  startOn(EventName.LOCATION_LOAD_START, TraceName.LOCATION_LOAD);
  addEventListener(EventName.LOCATION_END, () => {
    if (current) void stopTrace(current);
    current = undefined;
  });
}

/** Listens for the life of the app; called once, before `CODE_START`. */
export function initializePerformanceMonitors(): void {
  initializeNativePerformanceMonitors();
  initializeBrandPerformanceMonitors();
  initializeBottomTabPerformanceMonitors();
  initializeMenuPerformanceMonitors();
  initializeStoreLocatorPerformanceMonitors();
  initializeLocationPerformanceMonitors();
}
