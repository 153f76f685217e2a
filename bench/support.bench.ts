import type { Page } from 'playwright-core';

import { openApp } from '../e2e/fixtures';

import type { BenchResult } from './run';
import { exportApp, withRunningApp } from './running-app';

const FORM = '/support/form?categoryId=support-restaurants&subcategoryId=support-visit';

/** How many of the form's fields get new properties for one letter. React keeps them at the element. */
async function countRedrawnFields(page: Page): Promise<number> {
  const field = page.getByTestId('comments-input');
  await field.fill('The fries were');
  const fields = await page.evaluateHandle(() => {
    const read = (element: Element) =>
      Object.entries(element).find(([name]) => name.startsWith('__reactProps'))?.[1] as unknown;
    const before = [...document.querySelectorAll('input, textarea, [role=checkbox]')].map(
      (element) => ({ element, properties: read(element) }),
    );
    return () => before.filter(({ element, properties }) => read(element) !== properties).length;
  });
  await field.press('c');
  return fields.evaluate((countChanged) => countChanged());
}

export default async function support(): Promise<BenchResult> {
  await exportApp();
  const redrawn = await withRunningApp(async ({ page }) => {
    await openApp(page, FORM);
    return countRedrawnFields(page);
  });
  return {
    name: 'A letter typed into the message to the support',
    figures: { 'fields redrawn': redrawn },
    targets: { 'fields redrawn': 1 },
  };
}
