import { BREAKFAST, BURGERS_FOR_BREAKFAST, MAIN_MENU } from './day-parts';
import { items } from './items';
import type { Combo, Item, Product, Section } from './kinds';
import { combos, pickers } from './meals';
import { t } from './text';

/** What the brand sells. The gateway prices it, the content service describes it. */
export const products: readonly Product[] = [...items, ...combos, ...pickers];

const byId = new Map(products.map((product) => [product.id, product]));
export const findProduct = (id: string): Product | undefined => byId.get(id);
export const findItem = (id: string): Item | undefined => {
  const product = byId.get(id);
  return product?.kind === 'item' ? product : undefined;
};

/** Within a meal the main item has a slot of this name, where there is nothing to choose. */
export const MAIN_SLOT = 'main';

/** All that a meal consists of, its main item first. */
export const placesOf = (combo: Combo): Combo['slots'] => [
  {
    id: MAIN_SLOT,
    name: findItem(combo.mainItem)!.name,
    pattern: 'show',
    options: [combo.mainItem],
  },
  ...combo.slots,
];

export const sections: readonly Section[] = [
  {
    id: 'section-meals',
    name: t('Meals', 'Trios'),
    picture: 'combo',
    entries: ['picker-classic-meal', 'combo-double', 'combo-chicken', 'combo-little-box'],
    dayParts: [MAIN_MENU],
  },
  {
    id: 'section-burgers',
    name: t('Burgers', 'Burgers'),
    picture: 'burger',
    entries: ['item-flame-classic', 'item-flame-double', 'item-garden'],
    dayParts: [MAIN_MENU],
  },
  {
    id: 'section-chicken',
    name: t('Chicken', 'Poulet'),
    picture: 'chicken',
    entries: ['item-crispy-chicken', 'picker-bites'],
    dayParts: [MAIN_MENU],
  },
  {
    id: 'section-sides',
    name: t('Sides', 'Accompagnements'),
    picture: 'fries',
    entries: ['item-fries', 'item-fries-large', 'item-rings', 'item-salad', 'item-apple'],
    dayParts: [MAIN_MENU],
  },
  {
    id: 'section-drinks',
    name: t('Drinks', 'Boissons'),
    picture: 'soda',
    entries: ['item-cola', 'item-cola-large', 'item-lemonade', 'item-coffee', 'section-frozen'],
    dayParts: [MAIN_MENU],
  },
  {
    id: 'section-frozen',
    name: t('Ice cold', 'Bien glacé'),
    picture: 'frozen-lemonade',
    entries: ['picker-shakes', 'item-frozen-lemonade'],
    dayParts: [MAIN_MENU],
    isInlineTile: true,
  },
  {
    id: 'section-sweets',
    name: t('Sweets', 'Desserts'),
    picture: 'sundae',
    entries: ['section-ice-cream', 'section-baked'],
    dayParts: [MAIN_MENU],
  },
  {
    id: 'section-ice-cream',
    name: t('Ice cream', 'Crème glacée'),
    picture: 'strawberry-sundae',
    entries: ['item-sundae', 'item-strawberry-sundae', 'item-brownie'],
    dayParts: [MAIN_MENU],
    isInlineTile: true,
  },
  {
    id: 'section-baked',
    name: t('From the oven', 'Sortis du four'),
    picture: 'cookie',
    entries: ['item-pie', 'item-cookie'],
    dayParts: [MAIN_MENU],
    isInlineTile: true,
  },
  {
    id: 'section-breakfast',
    name: t('Breakfast', 'Déjeuner'),
    picture: 'muffin',
    entries: ['combo-muffin', 'item-egg-muffin', 'item-hash', 'item-coffee'],
    dayParts: [BREAKFAST],
  },
  {
    id: 'section-burgers-for-breakfast',
    name: t('Burgers for breakfast', 'Burgers au déjeuner'),
    picture: 'sunrise',
    entries: ['item-sunrise-flame'],
    dayParts: [BURGERS_FOR_BREAKFAST],
  },
];

export const findSection = (id: string): Section | undefined =>
  sections.find((section) => section.id === id);

/** Those that aren't part of another. */
export const mainSections: readonly Section[] = sections.filter(
  ({ id }) => !sections.some(({ entries }) => entries.includes(id)),
);
