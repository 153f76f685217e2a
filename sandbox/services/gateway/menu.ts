import { offers, rewards, type Offer } from '../../brand/loyalty';
import {
  findGroup,
  findItem,
  modifierGroups,
  products,
  sections,
  type Combo,
  type Item,
  type Picker,
  type Product,
  type Text,
} from '../../brand/menu';
import { pictureAsset } from '../../brand/pictures';
import { findRestaurant, type Restaurant } from '../../brand/restaurants';

import {
  isAvailable,
  modifierPrice,
  priceMap,
  priceOf,
  upgradePrice,
  type Channel,
} from './prices';
import { refuse } from './refuse';

const DAYS = ['sun', 'mon', 'tue', 'wed', 'thr', 'fri', 'sat'];
const everyDay = (open: string, close: string) =>
  Object.fromEntries(
    DAYS.flatMap((day) => [
      [`${day}Open`, open],
      [`${day}Close`, close],
    ]),
  );

const DAY_PARTS = [
  { id: 'breakfast', name: 'Breakfast', schedule: everyDay('06:00', '11:00') },
  { id: 'lunch', name: 'Lunch', schedule: everyDay('11:00', '23:59') },
];

/** The menu experiment's other menu; any other name is unknown. */
const VARIANTS = ['late-night'];

function restaurantOf(storeId: string, variantName?: string | null): Restaurant {
  const restaurant = findRestaurant(storeId);
  if (!restaurant || (variantName && !VARIANTS.includes(variantName))) {
    throw refuse('404', 'Store menu not found', { statusCode: 404 });
  }
  return restaurant;
}

const bothModes = (of: (channel: Channel) => unknown) => ({
  pickup: of('pickup'),
  delivery: of('delivery'),
});

const ONE = { def: 1, min: 1, max: 1 };
const ANY = { def: 1, min: 0, max: 10 };

const image = (picture: string, altText: Text) => ({ resource: pictureAsset(picture), altText });

const refer = (entryId: string, more: Record<string, unknown> = {}) => ({ entryId, ...more });

const ALLERGENS =
  'celery eggs fish gluten lupin milk mustard peanuts sesame shellfish soy sulphurDioxide treeNuts wheat';

function nutritionOf({ calories, allergens = [] }: Item) {
  const grams = (share: number) => Math.round(calories * share) / 10;
  return {
    calories: { def: calories, min: calories, max: calories },
    allergens: Object.fromEntries(
      ALLERGENS.split(' ').map((name) => [
        name,
        allergens.some((one) => one === name) ? '_3' : '_0',
      ]),
    ),
    nutrients: {
      carbohydrates: grams(1.1),
      cholesterol: grams(0.6),
      energyKJ: Math.round(calories * 4.184),
      fat: grams(0.5),
      fiber: grams(0.05),
      proteins: grams(0.4),
      salt: grams(0.03),
      saturatedFat: grams(0.17),
      sodium: Math.round(calories * 1.4),
      sugar: grams(0.2),
      transFat: 0,
      weight: Math.round(calories * 0.45),
    },
  };
}

/** One restaurant's menu as a list of entries that name each other. */
class UnifiedMenu {
  constructor(private readonly restaurant: Restaurant) {}

  private common(product: Product) {
    const { id, name, description, picture } = product;
    return {
      id,
      name,
      description,
      image: image(picture, name),
      quantity: ANY,
      availability: bothModes((channel) => isAvailable(id, this.restaurant, channel)),
      price: bothModes((channel) => priceOf(id, this.restaurant, channel)),
      dayParts: product.kind === 'item' && product.isBreakfast ? ['breakfast'] : null,
    };
  }

  private item(item: Item) {
    const productType = [
      ...(item.isDonation ? ['DONATIONS'] : []),
      ...(item.isExtra ? ['NON_FOOD'] : []),
      ...(['soda', 'juice'].includes(item.picture) ? ['SOFT_DRINKS'] : []),
    ];
    const ingredients = (item.allergens ?? []).map((entryId) => ({ entryId }));
    const options = item.groups && {
      defaults: [],
      entries: item.groups.map((group) => refer(group, { quantity: ONE })),
    };
    return {
      ...this.common(item),
      type: 'ITEM',
      nutrition: nutritionOf(item),
      productType,
      ingredients,
      options,
    };
  }

  private combo(combo: Combo) {
    const slots = combo.slots.map((slot) => {
      const id = `${combo.id}$${slot.id}`;
      const optionId = (item: string) => `${id}$option-${item}`;
      const priced = (item: string) => ({
        price: bothModes((channel) => upgradePrice(combo, item, this.restaurant, channel)),
        availability: bothModes((channel) => isAvailable(item, this.restaurant, channel)),
        quantity: ONE,
      });
      return [
        {
          id,
          type: 'COMBO_SLOT',
          name: slot.name,
          quantity: ONE,
          options: {
            defaults: [optionId(slot.options[0]!)],
            entries: slot.options.map((item) => refer(optionId(item), priced(item))),
          },
        },
        ...slot.options.map((item) => ({
          id: optionId(item),
          type: 'SLOT_OPTION',
          name: findItem(item)?.name,
          options: { defaults: [item], entries: [refer(item, priced(item))] },
        })),
      ];
    });
    const entries = slots.map(([slot]) => refer(slot!.id, { quantity: ONE }));
    return [
      {
        ...this.common(combo),
        type: 'COMBO',
        nutrition: nutritionOf(findItem(combo.mainItem)!),
        options: { defaults: [], entries },
      },
      ...slots.flat(),
    ];
  }

  private picker(picker: Picker) {
    const aspect = `${picker.id}$${picker.aspect.id}`;
    const optionId = (id: string) => `${aspect}$${id}`;
    return [
      {
        ...this.common(picker),
        type: 'PICKER',
        options: { defaults: [aspect], entries: [refer(aspect)] },
      },
      {
        id: aspect,
        type: 'PICKER_ASPECT',
        name: picker.aspect.name,
        options: {
          defaults: [optionId(picker.options[0]!.id)],
          entries: picker.options.map(({ id }) => refer(optionId(id))),
        },
      },
      ...picker.options.map(({ id, name, item }) => ({
        id: optionId(id),
        type: 'ASPECT_OPTION',
        name,
        options: { defaults: [item], entries: [refer(item)] },
      })),
    ];
  }

  private product(product: Product): object[] {
    if (product.kind === 'combo') return this.combo(product);
    return product.kind === 'picker' ? this.picker(product) : [this.item(product)];
  }

  private choices() {
    return modifierGroups.flatMap(({ id, name, modifiers, isSingleChoice }) => [
      {
        id,
        type: 'MODIFIER_GROUP',
        name,
        quantity: isSingleChoice ? ONE : { def: 0, min: 0, max: modifiers.length },
        options: {
          defaults: modifiers.filter(({ isDefault }) => isDefault).map((one) => one.id),
          entries: modifiers.map((one) =>
            refer(one.id, {
              price: bothModes((channel) => modifierPrice(one.id, this.restaurant, channel)),
              quantity: { def: one.isDefault ? 1 : 0, min: 0, max: isSingleChoice ? 1 : 3 },
            }),
          ),
        },
      },
      ...modifiers.map((one) => ({
        id: one.id,
        type: 'MODIFIER',
        name: one.name,
        price: bothModes((channel) => modifierPrice(one.id, this.restaurant, channel)),
        nutrition: { calories: { def: one.calories, min: one.calories, max: one.calories } },
      })),
    ]);
  }

  private sections() {
    const entries = sections.map(({ id }) => refer(id));
    return [
      { id: 'menu', type: 'MENU', name: { en: 'Menu', fr: 'Menu' }, options: { entries } },
      ...sections.map(({ id, name, picture, isBreakfast, products: sold }) => ({
        id,
        type: 'SECTION',
        name,
        image: image(picture, name),
        dayParts: isBreakfast ? ['breakfast'] : null,
        options: { entries: sold.map((product) => refer(product)) },
      })),
    ];
  }

  private offer = (offer: Offer) => ({
    id: offer.contentId,
    type: offer.isPersonalized ? 'CONFIG_OFFER' : 'SYSTEM_WIDE_OFFER',
    loyaltyEngineId: offer.id,
    name: offer.name,
    description: offer.description,
    image: image(offer.picture, offer.name),
    discountType: offer.discountPercent ? 'PERCENTAGE' : offer.discountCents ? 'AMOUNT' : null,
    discountValue: offer.discountPercent ?? offer.discountCents ?? null,
    availability: { pickup: !offer.isDeliveryOnly, delivery: true },
    price: bothModes(() => offer.price ?? 0),
    quantity: ONE,
    options: offer.product ? [{ entryId: offer.product, isMainItem: true, type: 'ENTRY' }] : [],
  });

  present() {
    return {
      rootMenuEntryId: 'menu',
      meta: { currency: this.restaurant.region === 'CA' ? 'CAD' : 'USD', imageBaseUrl: '' },
      dayParts: DAY_PARTS.map(({ id, schedule }) => ({ id, schedule })),
      entries: [
        ...this.sections(),
        ...products.flatMap((product) => this.product(product)),
        ...this.choices(),
      ],
      systemWideOffers: offers.filter((one) => !one.isPersonalized).map(this.offer),
      configOffers: offers.filter((one) => one.isPersonalized).map(this.offer),
      rewards: rewards.map((reward) => ({
        id: reward.contentId,
        type: 'REWARD',
        loyaltyEngineId: reward.id,
        loyaltyPoints: reward.points,
        name: reward.name,
        availability: bothModes((channel) => isAvailable(reward.product, this.restaurant, channel)),
        price: bothModes(() => 0),
        quantity: ONE,
        options: [{ entryId: reward.product, isMainItem: true, type: 'ENTRY' }],
      })),
      ingredients: [
        ...new Set(products.flatMap((one) => (one.kind === 'item' && one.allergens) || [])),
      ].map((id) => ({ id, name: INGREDIENTS[id] ?? { en: id, fr: id }, components: null })),
    };
  }
}

const INGREDIENTS: Record<string, Text> = {
  gluten: { en: 'Bun', fr: 'Pain' },
  wheat: { en: 'Wheat flour', fr: 'Farine de blé' },
  milk: { en: 'Milk', fr: 'Lait' },
  eggs: { en: 'Eggs', fr: 'Œufs' },
  soy: { en: 'Soy oil', fr: 'Huile de soya' },
  sesame: { en: 'Sesame seeds', fr: 'Graines de sésame' },
};

/** In meals an item costs what it costs there, under the meal's id. */
const overridesOf = (itemId: string, restaurant: Restaurant, channel: Channel) =>
  products.flatMap((product) =>
    product.kind === 'combo' && product.slots.some(({ options }) => options.includes(itemId))
      ? [{ key: product.id, price: upgradePrice(product, itemId, restaurant, channel) }]
      : [],
  );

/** From the least to the most that a product can have of it, depending on what is chosen. */
function rangeOf(product: Product, valueOf: (itemId: string) => number) {
  const choices =
    product.kind === 'item'
      ? [[product.id]]
      : product.kind === 'combo'
        ? product.slots.map(({ options }) => options)
        : [product.options.map(({ item }) => item)];
  const sum = (pick: (values: number[]) => number) =>
    choices.reduce((total, options) => total + pick(options.map(valueOf)), 0);
  return {
    default: sum(([first = 0]) => first),
    min: sum((values) => Math.min(...values)),
    max: sum((values) => Math.max(...values)),
  };
}

function entityOf(product: Product, restaurant: Restaurant, channel: Channel) {
  const price = priceOf(product.id, restaurant, channel);
  const prices =
    product.kind === 'picker'
      ? rangeOf(product, (item) => priceOf(item, restaurant, channel))
      : { default: price, min: price, max: price };
  return {
    id: product.id,
    isAvailable: isAvailable(product.id, restaurant, channel),
    price: { ...prices, overrides: overridesOf(product.id, restaurant, channel) },
    calories: rangeOf(product, (item) => findItem(item)?.calories ?? 0),
    options:
      product.kind === 'item'
        ? (product.groups ?? []).map((id) => ({
            id,
            options: (findGroup(id)?.modifiers ?? []).map((one) => ({
              id: one.id,
              isAvailable: true,
              price: modifierPrice(one.id, restaurant, channel),
            })),
          }))
        : [],
  };
}

interface PriceQuery {
  storeId: string;
  serviceMode?: Channel | null;
}

export const menuFields = {
  plusV2: ({ storeId, serviceMode }: PriceQuery) =>
    Object.entries(priceMap(restaurantOf(storeId), serviceMode ?? 'pickup')).map(
      ([plu, price]) => ({ plu, price }),
    ),
  plusV3: ({ storeId, serviceMode }: PriceQuery) =>
    priceMap(restaurantOf(storeId), serviceMode ?? 'pickup'),
  storeMenuWithDayParts({
    storeId,
    serviceMode,
    variantName,
  }: PriceQuery & { variantName?: string | null }) {
    const restaurant = restaurantOf(storeId, variantName);
    return {
      entities: products.map((one) => entityOf(one, restaurant, serviceMode ?? 'pickup')),
      dayParts: DAY_PARTS.map(({ id, name, schedule }) => ({ id, displayName: name, ...schedule })),
    };
  },
  OneStoreMenu: ({ storeId, variantName }: { storeId: string; variantName?: string | null }) =>
    new UnifiedMenu(restaurantOf(storeId, variantName)).present(),
};
