import {
  ComboSlotType,
  getComboSlotItems,
  getComboSlotType,
  groupModifiersByDisplayName,
  isCustomizableEntry,
} from './classify';
import { mapModifier, ModifierType } from './modifiers';
import { both, entryOf, indexTestMenu } from './test-menu';

/** A group "Onions (red)" with these modifiers, given as id and name. */
const groupOf = (...modifiers: [id: string, name: string][]) =>
  indexTestMenu({
    entries: [
      entryOf(
        'MODIFIER_GROUP',
        'group',
        modifiers.map(([id]) => id),
        {
          name: { locale: 'Onions (red)' },
          price: both(10),
        },
      ),
      ...modifiers.map(([id, name]) => entryOf('MODIFIER', id, [], { name: { locale: name } })),
    ],
  });

it.each([
  ['a', 'No onions', 'No', 0],
  ['a', 'Onions (red) chopped', 'chopped', 0],
  ['a', 'Extra light onions', 'Extra', 0.5],
  ['a_1-50', 'Light onions', 'Light', 1.5],
  ['a', 'regular ONIONS (RED)', 'regular', 1],
])('reads the modifier %s "%s"', (id, name, prefix, multiplier) => {
  const group = mapModifier(groupOf([id, name]), 'group', 1, 'pickup');
  expect(group).toMatchObject({ multipliers: [{ id, name, prefix, multiplier, price: 10 }] });
  expect(group?.defaultMultipliers).toEqual([id]);
});

it('reads the amount from the English name, whatever the guest’s language', () => {
  const menu = indexTestMenu({
    entries: [
      entryOf('MODIFIER_GROUP', 'group', ['a', 'b'], { name: { locale: 'Oignon' } }),
      entryOf('MODIFIER', 'a', [], { name: { locale: 'Oignon léger', en: 'Light Onion' } }),
      entryOf('MODIFIER', 'b', [], { name: { locale: 'Extras oignons', en: 'Extra Onion' } }),
    ],
  });
  const light = { name: 'Oignon léger', prefix: 'léger', multiplier: 0.5 };
  const extra = { name: 'Extras oignons', prefix: 'Extras oignons', multiplier: 2 };
  expect(mapModifier(menu, 'group', 1, 'pickup')).toMatchObject({ multipliers: [light, extra] });
});

it('picks the control that fits a group', () => {
  const two = groupOf(['a', 'No'], ['b', 'Regular']);
  const three = groupOf(['a', 'No'], ['b', 'Light'], ['c', 'Regular']);
  const dressings = groupOf(['a_1-00', 'Ranch'], ['b_1-00', 'Garlic']);
  const typeOf = (menu: typeof two, groupCount: number, max?: number) =>
    mapModifier(menu, 'group', groupCount, 'pickup', { max })?.type;
  expect(typeOf(two, 1)).toBe(ModifierType.CHECKBOX);
  expect(typeOf(two, 1, 2)).toBe(ModifierType.MULTIPLE_CHOICE);
  expect(typeOf(three, 1)).toBe(ModifierType.SINGLE_CHOICE);
  expect(typeOf(three, 2)).toBe(ModifierType.NON_NUMERIC);
  expect(typeOf(dressings, 1)).toBe(ModifierType.SINGLE_CHOICE);
  expect(typeOf(dressings, 2)).toBe(ModifierType.NON_NUMERIC);
  expect(mapModifier(groupOf(), 'group', 1, 'pickup')).toBeUndefined();
});

it('sorts modifiers by whether they are on the item', () => {
  const menu = indexTestMenu();
  const groups = ['onions', 'bacon'].map((id) => mapModifier(menu, id, 2, 'pickup')!);
  const show = (selections: Parameters<typeof groupModifiersByDisplayName>[1]) =>
    groupModifiersByDisplayName(groups, selections).map(({ key, modifiers }) => [
      key,
      ...modifiers.map(({ modifier }) => modifier.id),
    ]);
  expect(show({})).toEqual([['included'], ['addons', 'onions', 'bacon'], ['empty']]);
  expect(show({ bacon: { 'bacon_1-50': 1 } })).toEqual([
    ['included', 'bacon'],
    ['addons', 'onions'],
    ['empty'],
  ]);
});

it('knows what there is to choose in a combo', () => {
  const menu = indexTestMenu();
  expect(getComboSlotType(menu, 'sides-slot')).toBe(ComboSlotType.SIDES);
  expect(getComboSlotType(menu, 'drinks-slot')).toBe(ComboSlotType.DRINKS);
  const customizable = ['sides-slot', 'drinks-slot', 'burger', 'cola', 'meal'].filter((id) =>
    isCustomizableEntry(menu.get(id), menu, 'pickup'),
  );
  expect(customizable).toEqual(['sides-slot', 'burger', 'meal']);

  const itemsAt = (key: string) =>
    getComboSlotItems({
      menu,
      slotKey: 'sides-slot',
      posServiceMode: 'pickup',
      activeDayParts: [{ key }],
    }).map(({ id, price }) => [id, price?.pickup]);
  expect(itemsAt('Breakfast')).toEqual([['salad', 150]]);
  expect(itemsAt('Main Menu')).toEqual([
    ['fries', 0],
    ['salad', 150],
  ]);
});
