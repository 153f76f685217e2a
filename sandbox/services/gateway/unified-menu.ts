/*
 * Turns one restaurant's menu into a flat list of entries that point to each other by id, with
 * prices and availability for pickup and delivery side by side. `present` lists the root, the
 * sections, the products and the modifiers. Each product goes to the builder for its kind, which
 * returns the product's entry followed by those that exist only beneath it: groups, slots or
 * aspects. Their ids are the parent's id and their own joined by `$`, which keeps them apart
 * between products. A reference must spell such an id exactly as the entry does.
 */
import { modifierGroups, type ModifierGroup } from '../../brand/choices';
import { ALL_DAY, dayPartsOf } from '../../brand/day-parts';
import type {
  Combo,
  Item,
  Picker,
  PickerAspect,
  Picture,
  Product,
  Section,
} from '../../brand/kinds';
import {
  findItem,
  findProduct,
  mainSections,
  placesOf,
  products,
  sections,
} from '../../brand/menu';
import { pictureAsset } from '../../brand/pictures';
import type { Restaurant } from '../../brand/restaurants';
import type { Text } from '../../brand/text';

import { caloriesOf } from './calories';
import { incentivesOf } from './menu-incentives';
import {
  isAvailable,
  modifierPrice,
  priceOf,
  upgradePrice,
  usualOption,
  type Channel,
} from './prices';
import { weekOf } from './week';

/**
 * Calls the function once for each channel, so that both answers have the same shape.
 */
const bothModes = <T>(of: (channel: Channel) => T) => ({
  pickup: of('pickup'),
  delivery: of('delivery'),
});

const ONE = { def: 1, min: 1, max: 1 };
const ANY = { def: 1, min: 0, max: 10 };

const image = (picture: Picture, altText: Text) => ({ resource: pictureAsset(picture), altText });

/**
 * `more` holds what is true of the entry only in this place, such as its price within a combo.
 */
const refer = (entryId: string, more: Record<string, unknown> = {}) => ({ entryId, ...more });

const ALLERGENS =
  'celery eggs fish gluten lupin milk mustard peanuts sesame shellfish soy sulphurDioxide treeNuts wheat';

const INGREDIENTS: Record<string, Text> = {
  gluten: { en: 'Bun', fr: 'Pain' },
  wheat: { en: 'Wheat flour', fr: 'Farine de blé' },
  milk: { en: 'Milk', fr: 'Lait' },
  eggs: { en: 'Eggs', fr: 'Œufs' },
  soy: { en: 'Soy oil', fr: 'Huile de soya' },
  sesame: { en: 'Sesame seeds', fr: 'Graines de sésame' },
};

function countCalories(product: Product) {
  const { default: def, min, max } = caloriesOf(product);
  return { def, min, max };
}

function nutritionOf(product: Item | Combo) {
  const calories = countCalories(product);
  const { def } = calories;
  // Rounds to tenths of a gram. At 500 calories a share of 0.17 gives 85, and so 8.5 grams; a
  // share is thus the grams in ten calories.
  const grams = (share: number) => Math.round(def * share) / 10;
  const allergens =
    product.kind === 'item' ? product.allergens : findItem(product.mainItem)?.allergens;
  // Every name in `ALLERGENS` gets a value, also when the product lists none.
  return {
    calories,
    allergens: Object.fromEntries(
      ALLERGENS.split(' ').map((name) => [
        name,
        allergens?.some((one) => one === name) ? '_3' : '_0',
      ]),
    ),
    nutrients: {
      carbohydrates: grams(1.1),
      cholesterol: grams(0.6),
      energyKJ: Math.round(def * 4.184),
      fat: grams(0.5),
      fiber: grams(0.05),
      proteins: grams(0.4),
      salt: grams(0.03),
      saturatedFat: grams(0.17),
      sodium: Math.round(def * 1.4),
      sugar: grams(0.2),
      transFat: 0,
      weight: Math.round(def * 0.45),
    },
  };
}

/** One restaurant's menu as a list of entries that name each other. */
class UnifiedMenu {
  constructor(private readonly restaurant: Restaurant) {}

  /**
   * With several ids, one that can be had is enough. It is asked for each channel apart, so the
   * answers may differ.
   */
  private availability = (...ids: string[]) =>
    bothModes((channel) => ids.some((id) => isAvailable(id, this.restaurant, channel)));

  private common({ id, name, description, picture, dayParts: sold }: Product) {
    return {
      id,
      name,
      description,
      image: image(picture, name),
      quantity: ANY,
      availability: this.availability(id),
      price: bothModes((channel) => priceOf(id, this.restaurant, channel)),
      dayParts: sold,
    };
  }

  /** Each item has its groups to itself: there they are priced, and may differ. */
  private group(item: Item, { id, name, picture, modifiers }: ModifierGroup) {
    // Each group needs a default modifier. Without one, reading `usual.id` below throws.
    const usual = modifiers.find(({ isDefault }) => isDefault)!;
    return {
      id: `${item.id}$${id}`,
      type: 'MODIFIER_GROUP',
      name,
      image: image(picture, name),
      dayParts: ALL_DAY,
      options: {
        defaults: [usual.id],
        entries: modifiers.map((one) =>
          refer(one.id, {
            price: bothModes((channel) => modifierPrice(one.id, this.restaurant, channel)),
          }),
        ),
      },
    };
  }

  private item(item: Item) {
    // The groups come in the order of `modifierGroups`, not in that of the item's own list, and an
    // id that is unknown there drops out.
    const groups = modifierGroups.filter(({ id }) => item.groups?.includes(id));
    return [
      {
        ...this.common(item),
        type: 'ITEM',
        nutrition: nutritionOf(item),
        productType: item.types,
        ingredients: (item.allergens ?? []).map((entryId) => ({ entryId })),
        options: groups.length
          ? {
              defaults: [],
              entries: groups.map(({ id, min, max, modifiers }) => {
                // What is left out unless asked for comes in no quantity.
                const def = modifiers.some((one) => one.isDefault && one.multiplier > 0) ? 1 : 0;
                // The same id as `group` gives its entry; change both together.
                return refer(`${item.id}$${id}`, { quantity: { def, min, max } });
              }),
            }
          : null,
      },
      ...groups.map((group) => this.group(item, group)),
    ];
  }

  private combo(combo: Combo) {
    // Each option costs what it adds in this combo, not its price alone. A slot has a single
    // default for both modes, and it is the one that is usual for pickup.
    const slots = placesOf(combo).map((slot) => ({
      id: `${combo.id}$${slot.id}`,
      type: 'COMBO_SLOT',
      name: slot.name,
      productType: slot.type && [slot.type],
      quantity: ONE,
      dayParts: ALL_DAY,
      options: {
        defaults: [usualOption(slot, this.restaurant, 'pickup')],
        entries: slot.options.map((item) =>
          refer(item, {
            price: bothModes((channel) => upgradePrice(combo, item, this.restaurant, channel)),
            availability: this.availability(item),
            quantity: ONE,
          }),
        ),
      },
    }));
    // All slots are both entries and defaults, so a combo starts with every slot in place.
    const ids = slots.map(({ id }) => id);
    return [
      {
        ...this.common(combo),
        type: 'COMBO',
        nutrition: nutritionOf(combo),
        options: { defaults: ids, entries: ids.map((id) => refer(id, { quantity: ONE })) },
      },
      ...slots,
    ];
  }

  /** One aspect after the other, each with what the choices so far leave. */
  private aspect(
    id: string,
    [aspect, ...further]: readonly PickerAspect[],
    options: Picker['options'],
  ): object[] {
    // Keeps for each value the options that begin with it, and takes that first value off them.
    // With options [small, plain], [small, hot] and [large, plain], `small` keeps [plain] and
    // [hot] while `large` keeps only [plain], so the next aspect under `large` offers no `hot`. A
    // value that no option has is left out.
    const values = aspect!.values.flatMap((value) => {
      const left = options
        .filter(({ values: [own] }) => own === value.id)
        .map(({ values: [, ...rest], product }) => ({ values: rest, product }));
      return left.length ? { ...value, id: `${id}$${value.id}`, left } : [];
    });
    // The first value that is left becomes the default, so at least one option has to match.
    return [
      {
        id,
        type: 'PICKER_ASPECT',
        name: aspect!.name,
        dayParts: ALL_DAY,
        options: { defaults: [values[0]!.id], entries: values.map((value) => refer(value.id)) },
      },
      ...values.flatMap(({ left, ...value }) => {
        // While aspects remain, a value leads to the next of them; after the last it leads to the
        // product itself. The ids grow on the way, as in `picker$size$large$heat$hot`. Each call
        // passes on one aspect less, which ends the recursion. The values together should settle
        // on one product, as only the first that is left is used.
        const next = further[0] ? `${value.id}$${further[0].id}` : left[0]!.product;
        return [
          {
            ...value,
            type: 'ASPECT_OPTION',
            image: image(findProduct(left[0]!.product)!.picture, value.name),
            dayParts: ALL_DAY,
            availability: this.availability(...left.map(({ product }) => product)),
            options: { defaults: [next], entries: [refer(next)] },
          },
          ...(further[0] ? this.aspect(next, further, left) : []),
        ];
      }),
    ];
  }

  private picker(picker: Picker) {
    // Built in the same way as `next` in `aspect`, so the ids have one pattern at every depth.
    const first = `${picker.id}$${picker.aspects[0]!.id}`;
    return [
      {
        ...this.common(picker),
        type: 'PICKER',
        nutrition: { calories: countCalories(picker) },
        options: { defaults: [first], entries: [refer(first)] },
      },
      ...this.aspect(first, picker.aspects, picker.options),
    ];
  }

  private product(product: Product): object[] {
    if (product.kind === 'combo') return this.combo(product);
    return product.kind === 'picker' ? this.picker(product) : this.item(product);
  }

  /**
   * Modifiers are listed once for all items and carry no price here. The price stands in the
   * references that each item's group makes.
   */
  private modifiers = () =>
    modifierGroups.flatMap(({ picture, modifiers }) =>
      modifiers.map(({ id, name, calories }) => ({
        id,
        type: 'MODIFIER',
        name,
        image: image(picture, name),
        dayParts: ALL_DAY,
        nutrition: { calories: { def: calories, min: calories, max: calories } },
      })),
    );

  /**
   * An entry can be a product or another section; the reference looks the same for both.
   */
  private section = ({ id, name, picture, entries, dayParts: sold }: Section) => ({
    id,
    type: 'SECTION',
    name,
    image: image(picture, name),
    dayParts: sold,
    options: { entries: entries.map((entry) => refer(entry)) },
  });

  /**
   * The root names only the main sections, but all sections are listed, so that those nested in
   * others can be found too. Ingredients are collected from the allergens of the items, each once,
   * and one without a name in `INGREDIENTS` shows its id in both languages.
   */
  present() {
    return {
      rootMenuEntryId: 'menu',
      meta: { currency: this.restaurant.region === 'CA' ? 'CAD' : 'USD', imageBaseUrl: '' },
      dayParts: dayPartsOf(this.restaurant).map((one) => ({ id: one.key, schedule: weekOf(one) })),
      entries: [
        {
          id: 'menu',
          type: 'MENU',
          name: { en: 'Menu', fr: 'Menu' },
          dayParts: ALL_DAY,
          options: { entries: mainSections.map(({ id }) => refer(id)) },
        },
        ...sections.map(this.section),
        ...products.flatMap((product) => this.product(product)),
        ...this.modifiers(),
      ],
      ...incentivesOf(this.restaurant),
      ingredients: [
        ...new Set(products.flatMap((one) => (one.kind === 'item' && one.allergens) || [])),
      ].map((id) => ({ id, name: INGREDIENTS[id] ?? { en: id, fr: id }, components: null })),
    };
  }
}

export const presentUnifiedMenu = (restaurant: Restaurant) => new UnifiedMenu(restaurant).present();
