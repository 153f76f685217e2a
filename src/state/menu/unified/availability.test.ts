import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';
import { lineOf } from '@/state/cart/test-lines';
import { logger } from '@/utils/logger';

import { ItemAvailabilityStatus } from '../menu-object-types';
import {
  getOneMenuAvailability,
  getOneMenuItemAvailability,
  isCartEntryAvailableOneMenu,
} from './availability';
import { entryOf, indexTestMenu } from './test-menu';

const { AVAILABLE, OUT_OF_DAYPART, OUT_OF_MENU, UNAVAILABLE } = ItemAvailabilityStatus;
const late = 'Zedozid ave Roziduvuv';
it.each([
  [undefined, ['Main Menu'], false, OUT_OF_MENU],
  [{}, ['Main Menu'], false, OUT_OF_DAYPART],
  [{ dayParts: ['Main Menu'] }, ['main menu'], false, OUT_OF_DAYPART],
  [{ dayParts: ['Main Menu'] }, ['Main Menu'], false, AVAILABLE],
  [{ dayParts: ['Main Menu'], availability: { pickup: false } }, ['Main Menu'], false, UNAVAILABLE],
  [{ dayParts: ['Main Menu', late] }, ['Main Menu', late], false, OUT_OF_DAYPART],
  [{ dayParts: ['Main Menu', late] }, ['Main Menu', late], true, AVAILABLE],
])('judges %j during %j', (more, keys, storeServesItEarly, expected) => {
  const entry = more && entryOf('ITEM', 'burger', [], more);
  const dayParts = keys.map((key) => ({ key }));
  expect(getOneMenuAvailability(entry, dayParts, 'pickup', storeServesItEarly)).toBe(expected);
});

it('judges by an id from outside the menu, and a meal by what is in it', () => {
  const error = jest.spyOn(logger, 'error').mockReturnValue(undefined);
  const menu = indexTestMenu();
  const verdicts = (key: string, ...ids: string[]) =>
    ids.map((id) => getOneMenuItemAvailability(menu, id, 'pickup', [{ key }]));
  expect(verdicts('Main Menu', 'item-burger', 'burger', 'burger-picker', 'item-x', 'x')).toEqual([
    AVAILABLE,
    AVAILABLE,
    AVAILABLE,
    OUT_OF_MENU,
    OUT_OF_MENU,
  ]);
  // In the morning there is salad, so a meal can be had, but no burger.
  expect(verdicts('Breakfast', 'meal', 'burger')).toEqual([AVAILABLE, OUT_OF_DAYPART]);
  expect(verdicts('Night', 'meal')).toEqual([OUT_OF_DAYPART]);
  expect(error).not.toHaveBeenCalled();

  const broken = indexTestMenu({ entries: [entryOf('COMBO', 'meal', ['no-slot'])] });
  expect(getOneMenuItemAvailability(broken, 'meal', 'pickup', [])).toBe(UNAVAILABLE);
  expect(error).toHaveBeenCalledTimes(1);
});

const { combo, comboSlot, item, itemOption, itemOptionModifier } = CartEntryType;
const line = (type: CartEntryType, _id: string, ...children: CartEntry[]) =>
  lineOf(_id, { type, children });

it('finds a line that can not be made now, however deep', () => {
  const menu = indexTestMenu();
  const isAvailable = (entry: CartEntry, dayPart = 'Main Menu') =>
    isCartEntryAvailableOneMenu(entry, menu, 'pickup', [dayPart]);
  const placeholder = line(item, 'combo sides', line(item, 'salad'));
  const meal = line(combo, 'meal', line(comboSlot, 'any-slot', placeholder));
  const unknown = line(itemOption, 'option', line(itemOptionModifier, 'gone'));
  expect(isAvailable(meal)).toBe(true);
  expect(isAvailable(line(combo, 'meal', line(item, 'burger')), 'Breakfast')).toBe(false);
  expect(isAvailable(line(item, 'burger', unknown))).toBe(false);
});
