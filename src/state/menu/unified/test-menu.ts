import type { EntryTypeEnum } from '@/generated/graphql-gateway/enums';

import { createIndexedMenu } from './create-indexed-menu';
import type { EntryReferenceDto, MenuEntryDto, StoreMenu } from './menu-entry';

type Option = string | EntryReferenceDto;

/** For tests: an entry with its options, given by id where nothing else matters. */
export const entryOf = (
  type: EntryTypeEnum,
  id: string,
  options: Option[] = [],
  more: Partial<MenuEntryDto> = {},
): MenuEntryDto => ({
  id,
  type,
  name: { locale: id },
  options: {
    entries: options.map((option) => (typeof option === 'string' ? { entryId: option } : option)),
  },
  ...more,
});

export const both = (price: number) => ({ pickup: price, delivery: price });

/**
 * A burger with onions and bacon, a meal of it with fries or salad and a cola, and a picker of two
 * sizes, of which the large one is the meal.
 */
export const createTestMenu = (changes: Partial<StoreMenu> = {}): StoreMenu => ({
  rootMenuEntryId: 'menu',
  entries: [
    entryOf('MENU', 'menu', ['burgers', 'drinks']),
    entryOf('SECTION', 'burgers', ['burger-picker', 'burger', 'meal']),
    entryOf('SECTION', 'drinks', ['cola']),
    entryOf('PICKER', 'burger-picker', ['size'], { price: both(500) }),
    entryOf('PICKER_ASPECT', 'size', ['small', 'large']),
    entryOf('ASPECT_OPTION', 'small', ['burger']),
    entryOf('ASPECT_OPTION', 'large', ['meal']),
    entryOf('COMBO', 'meal', ['sides-slot', 'drinks-slot'], { price: both(900) }),
    entryOf(
      'COMBO_SLOT',
      'sides-slot',
      [
        { entryId: 'fries', price: both(0) },
        { entryId: 'salad', price: both(150) },
      ],
      { productType: ['SIDES'] },
    ),
    entryOf('COMBO_SLOT', 'drinks-slot', ['cola'], { productType: ['DRINKS'] }),
    entryOf('ITEM', 'burger', ['onions', 'bacon'], {
      price: both(500),
      dayParts: ['Main Menu'],
      image: { resource: 'image-burger', altText: { locale: 'A burger' } },
    }),
    entryOf('ITEM', 'fries', [], { price: both(300), dayParts: ['Main Menu'] }),
    entryOf('ITEM', 'salad', [], { price: both(400), dayParts: ['Main Menu', 'Breakfast'] }),
    entryOf('ITEM', 'cola', [], { price: { pickup: 200, delivery: 250 }, productType: ['DRINKS'] }),
    entryOf('MODIFIER_GROUP', 'onions', ['no-onions', 'extra-onions'], {
      name: { locale: 'Onions' },
    }),
    entryOf('MODIFIER', 'no-onions', [], { name: { locale: 'No Onions' } }),
    entryOf('MODIFIER', 'extra-onions', [], { name: { locale: 'Regular Onions' } }),
    entryOf('MODIFIER_GROUP', 'bacon', [
      { entryId: 'no-bacon' },
      { entryId: 'bacon_1-50', price: both(120) },
    ]),
    entryOf('MODIFIER', 'no-bacon'),
    entryOf('MODIFIER', 'bacon_1-50', [], { price: both(999) }),
  ],
  ...changes,
});

export const indexTestMenu = (changes?: Partial<StoreMenu>) =>
  createIndexedMenu(createTestMenu(changes));
