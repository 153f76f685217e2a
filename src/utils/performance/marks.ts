/*
 * Wraps marks and measures on the global performance timeline, so that a failing call is logged
 * instead of thrown into the flow being timed. A caller marks the start of a step by name and
 * later measures from that mark. The names are shared by the whole app, and marks and measures
 * stay on the timeline until they are cleared.
 */
import { logger } from '@/utils/logger';

export enum PerformanceMarks {
  COMMIT_START = 'marks.commit_order.start',
  COMMIT_END = 'marks.commit_order.end',
  PRICE_START = 'marks.price_order.start',
  PRICE_END = 'marks.price_order.end',
  APP_LOADING_START = 'marks.app_loading.start',
  APP_MODULE_START = 'marks.app_module.start',
  MAIN_MENU_LOADING_START = 'marks.main_menu_loading.start',
  MAIN_MENU_LOADING_FINISHED = 'marks.main_menu_loading.finished',
  MENU_SECTION_LOADING_START = 'marks.menu_section_loading.start',
  MENU_PRODUCT_LOADING_START = 'marks.menu_product_loading.start',
}

export enum Measures {
  APP_LOADING = 'measure.app_loading',
  MENU_LOADING = 'measure.menu_loading',
  COMMIT = 'measure.commit_order',
  PRICE = 'measure.price_order',
}

export function setMark(mark: string): void {
  try {
    performance.mark(mark);
  } catch (error) {
    logger.error({ error, mark, message: 'Performance.mark error' });
  }
}

export function clearMark(mark: string): void {
  try {
    performance.clearMarks(mark);
  } catch (error) {
    logger.error({ error, mark, message: 'Performance.clearMarks error' });
  }
}

export function clearMeasures(measure: string): void {
  try {
    performance.clearMeasures(measure);
  } catch (error) {
    logger.error({ error, measure, message: 'Performance.clearMeasures error' });
  }
}

/** Puts the time between two marks, or since one, on the performance timeline. */
export function logMeasurement(
  measure: string,
  startingMark: string,
  endingMark?: string,
): PerformanceMeasure | undefined {
  try {
    // Without an ending mark the measure runs up to now. If a mark was set more than once the
    // latest counts; a name that was never marked makes this call throw.
    return performance.measure(measure, startingMark, endingMark);
  } catch (error) {
    logger.error({ error, startingMark, measure, message: 'Performance.measure error' });
    return undefined;
  }
}

export function getMeasureAndClearMarks(
  measure: string,
  marks: [start: string, end?: string],
): number | undefined {
  try {
    performance.measure(measure, ...marks);
  } catch (error) {
    logger.error({ error, marks, measure, message: 'Performance.measure error' });
    return undefined;
  }
  marks.forEach((mark) => mark && clearMark(mark));
  try {
    // Entries come sorted by start time and the first is read, so older measures of this name must
    // be gone by now. Marks at 100 and 350 give 250.
    const [entry] = performance.getEntriesByName(measure);
    clearMeasures(measure);
    return entry?.duration;
  } catch (error) {
    logger.error({ error, measure, message: 'Performance.getEntriesByName error' });
    return undefined;
  }
}
