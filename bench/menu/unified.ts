import { EntryTypeEnum } from '@/generated/graphql-gateway/enums';
import { getComboSlotDefaultItem, getComboSlotItemPrice } from '@/state/menu/unified/combo-slots';
import { createIndexedMenu } from '@/state/menu/unified/create-indexed-menu';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import { createMainMenuNode } from '@/state/menu/unified/main-menu';
import {
  isCombo,
  isPicker,
  type EntryReferenceDto,
  type MenuEntryDto,
  type StoreMenu,
} from '@/state/menu/unified/menu-entry';
import { getEntryPriceOrZero, getPickerProduct } from '@/state/menu/unified/products';

/** A restaurant's menu: 1,000 products, of which some are combos, and sizes to choose from. */
const PRODUCTS = 1000;
const COMBO_SHARE = 5;
const SECTIONS = 20;
const ROUNDS = 60;

const both = <T>(value: T) => ({ pickup: value, delivery: value });
const refer = (entryId: string, price: number | null = null): EntryReferenceDto => ({
  entryId,
  availability: both(true),
  price: both(price),
  quantity: { def: 1, min: 0, max: 1 },
});
const listing = (ids: string[], price?: number) => ({
  defaults: ids.slice(0, 1),
  entries: ids.map((id) => refer(id, price)),
});

function entry(id: string, type: EntryTypeEnum, more: Partial<MenuEntryDto> = {}): MenuEntryDto {
  return {
    id,
    type,
    dayParts: ['Main Menu', 'Breakfast'],
    name: { locale: `Flame-grilled ${id}` },
    description: { locale: 'With lettuce, tomatoes, onions and pickles on a sesame seed bun.' },
    image: { resource: `image-${id}-1200x800-png`, altText: { locale: `A ${id}` } },
    availability: both(true),
    quantity: { def: 1, min: 0, max: 10 },
    productType: [],
    price: null,
    nutrition: null,
    ingredients: [],
    ...more,
  };
}

const nutrition: MenuEntryDto['nutrition'] = {
  calories: { def: 660, min: 500, max: 900 },
  nutrients: { carbohydrates: 49, fat: 40, proteins: 28, salt: 2.4, sodium: 980, sugar: 11 },
  allergens: { eggs: '_3', gluten: '_3', milk: '_2', sesame: '_3', soy: '_1' },
};

function createAnswer(): StoreMenu {
  const { ITEM, COMBO, COMBO_SLOT, PICKER, PICKER_ASPECT, ASPECT_OPTION } = EntryTypeEnum;
  const { SECTION, MENU, MODIFIER, MODIFIER_GROUP } = EntryTypeEnum;
  const sections = Array.from({ length: SECTIONS }, (): string[] => []);
  const entries: MenuEntryDto[] = [];

  for (let at = 0; at < PRODUCTS; at += 1) {
    const id = `product-${at}`;
    const price = both(500 + at);
    if (at % COMBO_SHARE === 0) {
      const others = [1, 2, 3, 4].map((next) => `product-${at + next}`);
      entries.push(
        entry(id, COMBO, { price, options: listing([`${id}-slot`]), nutrition }),
        entry(`${id}-slot`, COMBO_SLOT, { options: listing(others, 50) }),
        entry(`${id}-picker`, PICKER, { price, options: listing([`${id}-size`]) }),
        entry(`${id}-size`, PICKER_ASPECT, { options: listing([`${id}-small`, `${id}-large`]) }),
        entry(`${id}-small`, ASPECT_OPTION, { options: listing([id]) }),
        entry(`${id}-large`, ASPECT_OPTION, { options: listing(others.slice(0, 1)) }),
      );
      sections[at % SECTIONS]?.push(`${id}-picker`);
    } else {
      const choices = [`${id}-no`, `${id}-extra`];
      entries.push(
        entry(id, ITEM, { price, options: listing([`${id}-onions`]), nutrition }),
        entry(`${id}-onions`, MODIFIER_GROUP, { options: listing(choices, 20) }),
        ...choices.map((choice) => entry(choice, MODIFIER)),
      );
      sections[at % SECTIONS]?.push(id);
    }
  }
  sections.forEach((ids, at) =>
    entries.push(entry(`section-${at}`, SECTION, { options: listing(ids) })),
  );
  entries.push(entry('menu', MENU, { options: listing(sections.map((_, at) => `section-${at}`)) }));
  return { rootMenuEntryId: 'menu', entries };
}

/** What a product costs as it is when its page opens. */
function findDefaultPrice(menu: IndexedMenu, product: MenuEntryDto): number {
  if (isPicker(product)) {
    return findDefaultPrice(menu, getPickerProduct(menu, product, {}, 'pickup'));
  }
  const price = getEntryPriceOrZero(product, 'pickup');
  if (!isCombo(product)) return price;
  return (product.options?.entries ?? []).reduce((total, { entryId }) => {
    const item = getComboSlotDefaultItem(menu, entryId);
    return total + (getComboSlotItemPrice(menu, entryId, item.id)?.pickup ?? 0);
  }, price);
}

function prepareMenu(answer: StoreMenu): number {
  const menu = createIndexedMenu(answer);
  const root = createMainMenuNode(menu, answer.rootMenuEntryId, {
    posServiceMode: 'pickup',
    dayPartIds: ['Main Menu'],
  });
  let total = 0;
  for (const { children } of root?.children ?? []) {
    for (const { id } of children) total += findDefaultPrice(menu, menu.get(id));
  }
  return total;
}

const text = JSON.stringify(createAnswer());
const parse: number[] = [];
const index: number[] = [];
for (let round = 0; round < ROUNDS; round += 1) {
  const start = performance.now();
  const answer = JSON.parse(text) as StoreMenu;
  const parsed = performance.now();
  if (prepareMenu(answer) === 0) throw new Error('The menu has no prices');
  parse.push(parsed - start);
  index.push(performance.now() - parsed);
}
// The quickest rounds: whatever else the machine does can only add to them.
console.log(JSON.stringify({ parse: Math.min(...parse), index: Math.min(...index) }));
