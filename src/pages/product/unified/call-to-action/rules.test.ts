import { isCustomizableEntry } from '@/state/menu/unified/classify';
import type { QuantityDto } from '@/state/menu/unified/menu-entry';
import { ModifierType } from '@/state/menu/unified/modifiers';
import { entryOf, indexTestMenu } from '@/state/menu/unified/test-menu';

import { getItemModifiers } from '../customize/product-customization-modifiers';
import { countRewardedUnits } from '../use-total-price';

import { getRequiredModifierInformation } from './required-modifier';
import { getUnitsLeft } from './units-in-cart';

const menuOf = (quantity: QuantityDto, ...modifiers: string[]) =>
  indexTestMenu({
    entries: [
      entryOf('ITEM', 'bites', [{ entryId: 'dips', quantity }]),
      entryOf('MODIFIER_GROUP', 'dips', modifiers),
      ...modifiers.map((id) => entryOf('MODIFIER', id)),
    ],
  });
const dips = menuOf({ min: 2, max: 3 }, 'garlic', 'honey', 'smoke');
const salt = menuOf({ min: 1, max: 1 }, 'no_0-00', 'salt_1-00');

it.each([
  ['nothing chosen', dips, {}, 2],
  ['one of two', dips, { honey: 1 }, 1],
  ['enough', dips, { honey: 1, smoke: 2 }, 0],
  ['what is on or off anyway', salt, {}, 0],
])('a choice that is a must: %s', (_what, menu, chosen, missing) => {
  const slot = { itemId: 'bites', modifiers: { dips: chosen } };
  const information = getRequiredModifierInformation(menu, 'bites', slot, 'pickup');
  expect(information?.modifierRemainingSelections).toBe(missing);
});

it.each([
  ['the usual one', ['garlic'], [ModifierType.SINGLE_CHOICE], false],
  ['another one', ['honey'], [ModifierType.SINGLE_CHOICE], true],
  ['nothing', [], [], false],
])('asks only for what it shows when %s is left of a list', (_what, left, shown, hasPage) => {
  const entries = ['garlic', 'honey'].map((entryId) => ({ entryId }));
  const menu = indexTestMenu({
    entries: [
      entryOf('ITEM', 'bites', [{ entryId: 'dips', quantity: { min: 1, max: 1 } }]),
      entryOf('MODIFIER_GROUP', 'dips', [], { options: { defaults: ['garlic'], entries } }),
      ...['garlic', 'honey'].map((id) =>
        entryOf('MODIFIER', id, [], { availability: { pickup: left.includes(id) } }),
      ),
    ],
  });
  const slot = { itemId: 'bites', modifiers: {} };
  const isAsked = getRequiredModifierInformation(menu, 'bites', slot, 'pickup') !== undefined;
  expect(isAsked).toBe(left.length > 0);
  expect(getItemModifiers(menu, 'bites', 'pickup').map(({ type }) => type)).toEqual(shown);
  // On the way through a picker, what comes anyway isn't asked for.
  expect(isCustomizableEntry(menu.get('bites'), menu, 'pickup')).toBe(hasPage);
});

it('counts each line of the cart once, and not the one that is being changed', () => {
  const line = (cartId: string, quantity: number, id = 'burger') => ({
    cartId,
    id,
    _id: id,
    quantity,
  });
  const cart = {
    cartEntries: [line('a', 2), line('b', 3), line('c', 4, 'fries')],
    waitingEntries: [line('b', 1), line('d', 1)],
  };
  const burger = entryOf('ITEM', 'burger');
  expect(getUnitsLeft(burger, cart)).toBe(5);
  expect(getUnitsLeft(burger, { ...cart, cartIdEditing: 'a' })).toBe(7);
  expect(getUnitsLeft({ ...burger, quantity: { max: 4 } }, cart)).toBe(0);
});

it.each([
  [150, 100, 9, 1],
  [250, 100, 9, 2],
  [950, 100, 9, 3],
  [950, 100, 2, 2],
  [50, 100, 9, 0],
  [0, 0, 9, 3],
])('%i points at %i each pay for units (%i at most)', (points, pointCost, rewardsLeft, n) => {
  expect(countRewardedUnits({ points, pointCost, rewardsLeft, quantity: 3 })).toBe(n);
});
