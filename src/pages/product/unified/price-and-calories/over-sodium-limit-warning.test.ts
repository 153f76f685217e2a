import { createTestMenu, indexTestMenu } from '@/state/menu/unified/test-menu';

import { hasExcessSodium } from './over-sodium-limit-warning';

/** Milligrams of what usually is in the meal, and of the salad. */
const SODIUM: Record<string, number> = { fries: 1300, cola: 1000, salad: 1301, burger: 2301 };
const menu = indexTestMenu({
  entries: createTestMenu().entries!.map((entry) => ({
    ...entry,
    nutrition: { nutrients: { sodium: SODIUM[entry.id] } },
  })),
});
const salad = { 'sides-slot': { itemId: 'salad', modifiers: {} } };

it.each([
  ['burger', {}, true],
  ['salad', {}, false],
  ['meal', {}, false],
  ['meal', salad, true],
])('warns of the salt in a %s with %o: %s', (id, slots, isWarned) => {
  expect(hasExcessSodium(menu, menu.get(id), slots)).toBe(isWarned);
});
