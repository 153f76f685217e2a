import type { Page } from '@playwright/test';

/** Sums up what moves by itself on the pages that are opened from now on. */
export const watchShifts = (page: Page) =>
  page.addInitScript(() => {
    const watched = globalThis as unknown as { shifted: number };
    watched.shifted = 0;
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries() as (PerformanceEntry & { value: number })[])
        watched.shifted += entry.value;
    }).observe({ type: 'layout-shift', buffered: true });
  });

/** What has moved since the page was opened. The browser tells of a frame a moment after it. */
export const readShifts = (page: Page) =>
  page.evaluate(async () => {
    await new Promise((resolve) => setTimeout(resolve, 200));
    return (globalThis as unknown as { shifted: number }).shifted;
  });
