import { EntryTypeEnum } from '@/generated/graphql-gateway/enums';
import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';
import { mapSelectedProductToMenuSelections } from '@/state/cart/minimal/menu-selections';
import { mapMenuSelectionsToMinimalCartEntry } from '@/state/cart/minimal/minimal-entries';
import { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import type { MenuEntryDto } from '@/state/menu/unified/menu-entry';
import { both, createTestMenu, entryOf, indexTestMenu } from '@/state/menu/unified/test-menu';

import {
  chooseAspectOption,
  chooseModifiers,
  chooseSlotItem,
  startConfiguration,
  type Configuration,
  type Opened,
} from './configuration';
import { findPlace } from './flow/use-product-wizard-flow';
import { createProductDetailListItemProps } from './home/slot-rows';
import { getAspectOptionMinMaxCalories, getPickerAspects } from './picker-aspects/aspect-options';
import { hasExcessSodium } from './price-and-calories/over-sodium-limit-warning';
import { fillEmptySlots } from './slot-defaults';
import { ProductWizardStep } from './steps';
import { computeTotalPrice } from './use-total-price';

const { PICKER, PICKER_ASPECT, ASPECT_OPTION, ITEM } = EntryTypeEnum;

/** Shakes in two flavours of two sizes each. */
const shakes = [
  entryOf(PICKER, 'shakes', ['flavour']),
  entryOf(PICKER_ASPECT, 'flavour', ['vanilla', 'cocoa']),
  ...['vanilla', 'cocoa'].flatMap((flavour) => [
    entryOf(ASPECT_OPTION, flavour, [`${flavour}-size`]),
    entryOf(PICKER_ASPECT, `${flavour}-size`, [`${flavour}-small`, `${flavour}-big`]),
    ...['small', 'big'].flatMap((size) => [
      entryOf(ASPECT_OPTION, `${flavour}-${size}`, [`${flavour}-${size}-shake`]),
      entryOf(ITEM, `${flavour}-${size}-shake`),
    ]),
  ]),
];

const without = (...ids: string[]) =>
  createTestMenu().entries!.map((entry) =>
    ids.includes(entry.id) ? { ...entry, availability: { pickup: false } } : entry,
  );

function open(id: string, entries: MenuEntryDto[] = [...createTestMenu().entries!, ...shakes]) {
  const menu = indexTestMenu({ entries });
  const opened = { menu, menuObject: menu.get(id), posServiceMode: 'pickup' as const };
  const start = (line?: CartEntry) => startConfiguration(opened, line);
  return { opened, menu, start };
}

const itemsOf = ({ slotsSelections }: Pick<Configuration, 'slotsSelections'>) =>
  Object.fromEntries(Object.entries(slotsSelections).map(([key, slot]) => [key, slot?.itemId]));
const stepsOf = ({ flow }: Configuration) =>
  flow.map(({ step, pickerAspectKey, slotKey }) =>
    [step, pickerAspectKey ?? slotKey].filter(Boolean).join(' '),
  );

it.each([
  ['an item', 'burger', [], 'burger', { slot_0: 'burger' }, []],
  ['a meal', 'meal', [], 'meal', { 'sides-slot': 'fries', 'drinks-slot': 'cola' }, []],
  [
    'an item behind a picker',
    'burger-picker',
    ['size', 'small'],
    'burger',
    { slot_0: 'burger' },
    ['ProductHome size', 'PickerCustomization slot_0', 'PickerReview'],
  ],
  [
    'a meal behind a picker, which asks for the side but not for the only drink',
    'burger-picker',
    ['size', 'large'],
    'meal',
    { 'drinks-slot': 'cola' },
    ['ProductHome size', 'PickerCustomizationSides sides-slot', 'PickerReview'],
  ],
  [
    'a product with nothing to change',
    'shakes',
    ['flavour', 'cocoa'],
    'cocoa-small-shake',
    { slot_0: 'cocoa-small-shake' },
    ['ProductHome flavour', 'PickerSelection cocoa-size', 'PickerReview'],
  ],
])('starts with %s', (_what, id, [aspect, option], product, items, steps) => {
  const { opened, start } = open(id);
  const first = start()!;
  const held = aspect && option ? chooseAspectOption(opened, first, aspect, option) : first;
  expect(held.selectedProduct.id).toBe(product);
  expect(itemsOf(held)).toEqual(items);
  expect(stepsOf(held)).toEqual(steps);
});

const { ProductHome, ProductCustomization, PickerSelection } = ProductWizardStep;

it.each([
  ['meal', ProductCustomization, 'drinks-slot', '', ProductCustomization],
  ['meal', ProductCustomization, 'no-slot', '', ProductHome],
  ['burger', ProductCustomization, 'onions', '', ProductHome],
  ['shakes', PickerSelection, '', 'vanilla-size', PickerSelection],
  ['shakes', PickerSelection, '', 'no-aspect', ProductHome],
  ['shakes', ProductHome, '', 'no-aspect', ProductHome],
])('a link to %s at %s %s%s leads to %s', (id, step, slotKey, pickerAspectKey, found) => {
  const named = { step, slotKey, pickerAspectKey };
  const first = { step: ProductHome, slotKey: '', pickerAspectKey: '' };
  const expected = found === ProductHome ? first : named;
  expect(findPlace(open(id).start()!, named, ProductHome)).toEqual(expected);
});

it('keeps the size when the guest comes back to the flavour', () => {
  const { opened, start } = open('shakes');
  const choices = [
    ['flavour', 'vanilla'],
    ['vanilla-size', 'vanilla-big'],
    ['flavour', 'cocoa'],
    ['flavour', 'vanilla'],
  ] as const;
  const seen: string[] = [];
  choices.reduce((held, [aspect, option]) => {
    const next = chooseAspectOption(opened, held, aspect, option);
    seen.push(next.selectedProduct.id);
    return next;
  }, start()!);
  expect(seen).toEqual([
    'vanilla-small-shake',
    'vanilla-big-shake',
    'cocoa-small-shake',
    'vanilla-big-shake',
  ]);
});

it('shows for a flavour what a tap on it chooses, also when its small size is sold out', () => {
  const small = shakes.find(({ id }) => id === 'vanilla-small-shake')!;
  const soldOut = { ...small, availability: { pickup: false } };
  const { opened, menu, start } = open('shakes', [...shakes, soldOut]);
  const { selectedProduct } = chooseAspectOption(opened, start()!, 'flavour', 'vanilla');
  const [vanilla] = getPickerAspects(menu, 'pickup', 'flavour').pickerAspectOptions;
  expect([selectedProduct.id, vanilla?.defaultProduct.id]).toEqual([
    'vanilla-big-shake',
    'vanilla-big-shake',
  ]);
});

it('keeps what is chosen on an item until another takes its place', () => {
  const { opened, start } = open('meal');
  const salty = chooseModifiers(start()!, 'sides-slot', 'fries', 'salt', { extra: 1 });
  const modifiersOf = (held: Configuration) => held.slotsSelections['sides-slot']?.modifiers;
  expect(modifiersOf(chooseSlotItem(opened, salty, 'sides-slot', 'fries'))).toEqual({
    salt: { extra: 1 },
  });
  const salad = chooseSlotItem(opened, salty, 'sides-slot', 'salad');
  expect(modifiersOf(chooseSlotItem(opened, salad, 'sides-slot', 'fries'))).toEqual({});
});

it.each([
  ['the usual items', [], { 'sides-slot': 'fries', 'drinks-slot': 'cola' }, 900],
  ['what is sold', ['fries'], { 'sides-slot': 'salad', 'drinks-slot': 'cola' }, 1050],
])('orders and prices %s where nothing was chosen', (_what, soldOut, items, price) => {
  const { opened, menu } = open('meal', without(...soldOut));
  const meal = opened.menuObject;
  expect(itemsOf({ slotsSelections: fillEmptySlots(meal, menu, {}, 'pickup') })).toEqual(items);
  expect(computeTotalPrice(menu, 'pickup', meal, {})).toBe(price);
});

it('charges for a dearer side and for bacon, but in an offer only for the bacon', () => {
  const deal = { id: 'deal', type: 'CONFIG_OFFER', loyaltyEngineId: 'engine-deal' };
  const configOffers = [{ ...deal, price: both(499), options: [{ entryId: 'meal' }] }];
  const menu = indexTestMenu({ configOffers });
  const modifiers = { bacon: { 'bacon_1-50': 1 } };
  const slots = { 'sides-slot': { itemId: 'salad', modifiers } };
  const read = (id: string) => [
    computeTotalPrice(menu, 'pickup', menu.get(id), slots),
    ...createProductDetailListItemProps(menu, 'pickup', menu.get(id), slots).map(
      ({ price }) => price,
    ),
  ];
  expect(read('meal')).toEqual([900 + 150 + 120, 150 + 120, undefined]);
  expect(read('deal')).toEqual([499 + 120, 120, undefined]);
});

const lineOf = (_id: string): CartEntry => ({
  cartId: 'line',
  _id,
  type: CartEntryType.item,
  name: _id,
  quantity: 2,
  children: [],
});

it.each([
  [
    'burger',
    (_opened: Opened, held: Configuration) =>
      chooseModifiers(held, 'slot_0', 'burger', 'onions', { 'extra-onions': 1 }),
  ],
  [
    'meal',
    (opened: Opened, held: Configuration) => chooseSlotItem(opened, held, 'sides-slot', 'salad'),
  ],
])('opens a changed %s as it was last changed, before the cart shows it', (id, change) => {
  const { opened, start } = open(id);
  const { slotsSelections } = change(opened, start()!);
  const selections = mapSelectedProductToMenuSelections(opened.menuObject, 3, slotsSelections);
  const context = { ...opened, indexedOffers: IndexedMenu.EMPTY, url: '' };
  const [waiting] = mapMenuSelectionsToMinimalCartEntry(selections, context);
  const reopened = startConfiguration(opened, lineOf(id), { ...waiting!, cartId: 'line' });
  expect(reopened?.slotsSelections).toEqual(slotsSelections);
});

it('opens only what is sold, but every line of the cart', () => {
  const { start } = open('burger', without('burger'));
  expect(start()).toBeUndefined();
  expect(start(lineOf('burger'))?.selectedProduct.id).toBe('burger');
  expect(open('burger-picker', without('small', 'large')).start()).toBeUndefined();
  expect(open('burger-picker', without('small')).start()?.selectedProduct.id).toBe('meal');
  const incomplete = createTestMenu().entries!.filter(({ id }) => id !== 'cola');
  expect(open('meal', incomplete).start()).toBeUndefined();
  const { menu } = open(
    'shakes',
    shakes.filter(({ id }) => id !== 'vanilla-big-shake'),
  );
  expect(getAspectOptionMinMaxCalories(menu, 'pickup', 'vanilla')).toEqual({ min: 0, max: 0 });
  // The page shows the salt before the guest has chosen a side.
  const { menu: withoutSide } = open(
    'meal',
    createTestMenu().entries!.filter(({ id }) => id !== 'fries'),
  );
  expect(hasExcessSodium(withoutSide, withoutSide.get('meal'), {})).toBe(false);
});

const { combo, comboSlot, item, itemOption, itemOptionModifier, offerCombo } = CartEntryType;
const holding = (_id: string, type: CartEntry['type'], ...children: CartEntry[]) => ({
  ...lineOf(_id),
  type,
  children,
});
const withSalt = [
  ...createTestMenu().entries!,
  entryOf('MODIFIER_GROUP', 'fries$salt', ['no-salt']),
];
const modifiers = ['no-salt', 'no-onions'].map((id) => holding(id, itemOptionModifier));
const fries = holding('fries', item, holding('salt', itemOption, ...modifiers));

it('opens a line that is older than the menu without what that has no more', () => {
  const { start } = open('meal', withSalt);
  const sideOf = (side: CartEntry) =>
    start(holding('meal', combo, holding('sides-slot', comboSlot, side)))!.slotsSelections[
      'sides-slot'
    ];
  // Burgers and onions are still sold, but not here.
  expect(['salad', 'onion-rings', 'burger'].map((id) => sideOf(lineOf(id))?.itemId)).toEqual([
    'salad',
    undefined,
    undefined,
  ]);
  expect(sideOf(fries)?.modifiers).toEqual({ fries$salt: { 'no-salt': 2 } });
});

it('opens what an offer has left to the guest as it was chosen', () => {
  const slotsOf = (product: CartEntry) =>
    open(product._id, withSalt).start(holding('deal', offerCombo, product))!.slotsSelections;
  const meal = holding('meal', combo, holding('sides-slot', comboSlot, lineOf('salad')));
  expect(slotsOf(fries).slot_0?.modifiers).toEqual({ fries$salt: { 'no-salt': 2 } });
  expect(slotsOf(meal)['sides-slot']?.itemId).toBe('salad');
});

it('names what costs something although the guest has not asked for it', () => {
  const entries = createTestMenu().entries!.map((entry) => {
    if (entry.id === 'bacon') return { ...entry, price: both(50) };
    if (entry.id !== 'burger') return entry;
    const options = [{ entryId: 'onions' }, { entryId: 'bacon', quantity: { def: 1 } }];
    return { ...entry, options: { entries: options } };
  });
  const { menu, opened, start } = open('burger', entries);
  const { slotsSelections } = start()!;
  expect(slotsSelections.slot_0?.modifiers).toEqual({ bacon: { 'no-bacon': 1 } });
  expect(computeTotalPrice(menu, 'pickup', opened.menuObject, slotsSelections)).toBe(550);

  // What the restaurant is out of would make the line one that can't be ordered.
  const soldOut = { ...menu.get('no-bacon'), availability: { pickup: false } };
  const later = open('burger', [...entries, soldOut]).start()!;
  expect(later.slotsSelections.slot_0?.modifiers).toEqual({});
});
