/*
 * Turns the brand's products, sections and day parts into the documents that the content service
 * stores. Each product goes through productDocument, which picks a builder by its kind, and the
 * builders put common() under their own fields. Documents don't nest one another but point to each
 * other by id and type, so an id written in one place has to match the _id of a document built in
 * another. Combo slots and picker aspects are first gathered into maps by id, then written as
 * documents of their own. It all runs once, when the module loads, and ends in menuDocuments;
 * productRef is there for other documents that point to a product.
 */
import { findGroup, type Modifier } from '../../../brand/choices';
import { BREAKFAST, BURGERS_FOR_BREAKFAST, dayParts } from '../../../brand/day-parts';
import type { Combo, Item, Picker, Picture, Product } from '../../../brand/kinds';
import { findProduct, findSection, mainSections, products, sections } from '../../../brand/menu';
import type { Text } from '../../../brand/text';
import { vendorConfigsOf } from '../../../brand/vendor-configs';

import { image, keyed, localeImage, ref, rich, t, type Stored } from './write';

/**
 * Split at single spaces by allergensOf, and each name becomes a key of an item's allergens. An
 * allergen of an item that isn't spelled as it is here drops out of the document without an error.
 */
const ALLERGENS =
  'milk eggs fish peanuts shellfish treeNuts soy wheat mustard sesame celery lupin gluten sulphurDioxide';

/** Values of one serving, as far as they follow from its calories. */
const nutritionOf = (calories: number) => ({
  calories,
  fat: Math.round(calories * 0.05),
  saturatedFat: Math.round(calories * 0.017),
  transFat: 0,
  cholesterol: Math.round(calories * 0.06),
  sodium: Math.round(calories * 1.4),
  salt: Math.round(calories * 0.0035 * 10) / 10,
  carbohydrates: Math.round(calories * 0.11),
  fiber: Math.round(calories * 0.005),
  sugar: Math.round(calories * 0.02),
  proteins: Math.round(calories * 0.04),
  weight: Math.round(calories * 0.45),
});

/** What goes about in a kitchen: seeds of buns may be in anything, soy is in the oil of the fryer. */
const TRACES: Record<string, number> = { sesame: 2, soy: 1 };

/**
 * Gives each name in ALLERGENS a level: 3 when the item lists it, its number in TRACES when it may
 * have got in, otherwise 0. A 500 calorie item with only wheat gets wheat 3, sesame 2, soy 1 and
 * milk 0. The zeros are written out because the filters in nutrition.ts compare with 0.
 */
const allergensOf = ({ allergens = [], calories }: Item) =>
  Object.fromEntries(
    ALLERGENS.split(' ').map((name) => {
      // An item without calories gets no traces, so its unlisted allergens stay at 0, sesame and
      // soy too.
      const traces = calories > 0 ? (TRACES[name] ?? 0) : 0;
      // What the item lists wins over a trace: listed sesame is 3, not 2.
      return [name, allergens.some((one) => one === name) ? 3 : traces];
    }),
  );

/**
 * Both lists are cut at a comma followed by a space, so "Beef, Salt" gives two entries, while a
 * comma without the space would stay inside one. Nothing checks that the two languages have
 * equally many.
 */
const part = (name: Text, { en, fr }: Text) => ({
  name,
  ingredients: en.split(', '),
  ingredientsFrLocale: fr.split(', '),
});

/**
 * One object shared by the four pictures below that have a bun, so a change made to it in place
 * would show in the items of all four.
 */
const bun = part(
  t('Bun', 'Pain'),
  t('Wheat flour, Water, Yeast, Sesame seeds', 'Farine de blé, Eau, Levure, Graines de sésame'),
);
const beef = part(t('Beef patty', 'Galette de bœuf'), t('Beef, Salt', 'Bœuf, Sel'));
const cheddar = part(t('Cheddar', 'Cheddar'), t('Milk, Rennet, Salt', 'Lait, Présure, Sel'));

/**
 * Looked up by picture, not by product: two items with the same picture list the same ingredients,
 * and a picture that isn't here gives an empty list in item().
 */
const ingredients: Partial<Record<Picture, ReturnType<typeof part>[]>> = {
  burger: [bun, beef],
  'double-burger': [bun, beef, cheddar],
  veggie: [
    bun,
    part(
      t('Garden patty', 'Galette végétale'),
      t('Beans, Beets, Oats', 'Haricots, Betteraves, Avoine'),
    ),
  ],
  chicken: [
    bun,
    part(
      t('Crispy chicken', 'Poulet croustillant'),
      t('Chicken, Buttermilk, Wheat flour', 'Poulet, Babeurre, Farine de blé'),
    ),
  ],
  fries: [
    part(
      t('Fries', 'Frites'),
      t('Potatoes, Canola oil, Salt', 'Pommes de terre, Huile de canola, Sel'),
    ),
  ],
};

/** What goes beside a meal. The app tells a side from a drink by these names. */
const ANCILLARIES = [
  ['SHAKES', 'DESSERTS', 'SHAKES'],
  ['FROZEN_DRINKS', 'BEVERAGES', 'FROZEN DRINKS'],
  ['SOFT_DRINKS', 'BEVERAGES', 'SOFT DRINKS'],
  ['DRINKS', 'BEVERAGES', 'HOT DRINKS'],
  ['DESSERTS', 'DESSERTS', 'SWEETS'],
  ['SIDES', 'SIDES/SNACKS', 'SIDES'],
] as const;

/**
 * Files an item under a side, drink or dessert if one of its types is in ANCILLARIES, and under
 * entrees if not. The order of that table decides, not the order of the item's types: one with
 * both DESSERTS and SHAKES is filed as SHAKES, the earlier row.
 */
function hierarchyOf({ picture, name, types = [] }: Item) {
  // Drops the type itself and keeps the two names after it. Without the empty array, taking apart
  // the result would throw for an item that matches no row.
  const [, ...beside] = ANCILLARIES.find(([type]) => types.includes(type)) ?? [];
  // The defaults count only when no row matched: a burger picture then gives SANDWICHES and
  // BURGER.
  const [L2 = 'SANDWICHES', L3 = picture.toUpperCase()] = beside;
  // L3 is repeated as L4 since there is no finer level, and L5 is the English name whatever the
  // guest's language.
  return { L1: beside.length ? 'ANCILLARIES' : 'ENTREES', L2, L3, L4: L3, L5: name.en };
}

/** What a product is called and looks like in another variant of the menu. */
const variantContent: Record<string, object[]> = {
  'item-flame-classic': [
    {
      menuVariantReference: ref('menu', 'menu-late-night'),
      name: t('Midnight Flame', 'Flamme de minuit'),
      description: rich(
        t('The classic, for those still up.', 'Le classique, pour ceux qui veillent encore.'),
      ),
    },
  ],
};

/**
 * One choice within a group. The outer name is the modifier's, while the innermost name and image
 * are those of the group, so they are the same for each choice in it. The three vendorConfigs come
 * from the same modifier id and have to stay in step. That id is also the _key, so it must be
 * unique within its group.
 */
const choice = (modifier: Modifier, ingredient: { name: Text; picture: Picture }) => ({
  _type: 'itemOptionModifier',
  _key: modifier.id,
  name: modifier.name,
  default: modifier.isDefault,
  nutrition: nutritionOf(modifier.calories),
  vendorConfigs: vendorConfigsOf(modifier.id),
  modifierMultiplier: {
    multiplier: modifier.multiplier,
    prefix: modifier.prefix,
    vendorConfigs: vendorConfigsOf(modifier.id),
    modifier: {
      name: ingredient.name,
      image: image(ingredient.picture),
      imageDescription: ingredient.name,
      vendorConfigs: vendorConfigsOf(modifier.id),
    },
  },
});

/**
 * Writes a group of modifiers as an option of an item. isChoice settles three fields at once: a
 * choice is a selector that takes one answer and starts with the default filled in, anything else
 * is a stepper. Several selections are allowed from a max of 2 upwards.
 */
function choicesOf(groupId: string) {
  // The exclamation mark checks nothing at run time. If an item names a group that isn't found,
  // reading group.id throws and the module doesn't load.
  const group = findGroup(groupId)!;
  return {
    _type: 'itemOption',
    _key: group.id,
    name: group.name,
    displayGroup: { name: group.name },
    componentStyle: group.isChoice ? 'selector' : 'stepper',
    upsellModifier: false,
    allowMultipleSelections: group.max > 1,
    displayModifierMultiplierName: true,
    injectDefaultSelection: Boolean(group.isChoice),
    singleChoiceOnly: Boolean(group.isChoice),
    minAmount: group.min,
    maxAmount: group.max,
    options: group.modifiers.map((one) => choice(one, group)),
  };
}

/** For documents that refer to products. */
export const productRef = (id: string) => ref(findProduct(id)!.kind, id);

/**
 * The part that items, combos and pickers share. _type is the product's kind, the same value that
 * productRef puts into its references, so both sides agree. Products without an entry in
 * variantContent get an empty contentOptions.
 */
const common = ({ id, kind, name, description, picture }: Product) => ({
  _id: id,
  _type: kind,
  name,
  description: rich(description),
  image: image(picture),
  imageDescription: name,
  vendorConfigs: vendorConfigsOf(id),
  contentOptions: variantContent[id] ?? [],
});

/**
 * Donations and extras earn no reward and have no place in the hierarchy; a donation is also
 * limited to 1 per order instead of 10. Both nutrition fields hold the figures of the item alone,
 * without the calories of its modifiers. At 0 calories the figures and the disclaimer are hidden.
 */
const item = (one: Item): Stored => ({
  ...common(one),
  rewardEligible: !one.isDonation && !one.isExtra,
  isDummyItem: false,
  productNumber: one.productNumber,
  nutrition: nutritionOf(one.calories),
  nutritionWithModifiers: nutritionOf(one.calories),
  allergens: allergensOf(one),
  ingredients: ingredients[one.picture] ?? [],
  operationalItem: { daypart: one.dayParts },
  productHierarchy: one.isDonation || one.isExtra ? null : hierarchyOf(one),
  menuObjectSettings: { limitPerOrder: one.isDonation ? 1 : 10 },
  options: (one.groups ?? []).map(choicesOf),
  hideCalories: one.calories === 0,
  hideNutritionLegalDisclaimer: one.calories === 0,
});

/**
 * mainItem has to be the id of a product of kind item, as the type in its reference is fixed. The
 * slots are only pointed to; slotDocuments writes them.
 */
const combo = (one: Combo): Stored => ({
  ...common(one),
  uiPattern: 'series',
  menuObjectSettings: { limitPerOrder: 10 },
  isOfferBenefit: Boolean(one.isOfferBenefit),
  mainItem: ref('item', one.mainItem),
  options: one.slots.map(({ id }) => ref('comboSlot', id)),
});

/** Meals share their slots. */
const slots = new Map(
  products.flatMap((one) => (one.kind === 'combo' ? one.slots : [])).map((slot) => [slot.id, slot]),
);

/**
 * One document for each slot id, however many combos use it; where combos differ on a slot, the
 * last one in products wins. A guest takes exactly one option, and the first is preselected: two
 * options get default amounts 1 and 0, so their order matters.
 */
const slotDocuments = [...slots.values()].map((slot): Stored => ({
  _id: slot.id,
  _type: 'comboSlot',
  name: slot.name,
  uiPattern: slot.pattern,
  minAmount: 1,
  maxAmount: 1,
  respectMaximum: true,
  optionVisibilitySettings: {
    visibleOptions: 4,
    toggleButtonTextClosed: t('Show more', 'Voir plus'),
    toggleButtonTextOpen: t('Show less', 'Voir moins'),
  },
  options: slot.options.map((id, at) => ({
    _key: id,
    minAmount: 0,
    defaultAmount: at === 0 ? 1 : 0,
    maxAmount: 1,
    enableUpsellPricing: true,
    showOnlyForTreatmentGroup: false,
    option: ref('item', id),
  })),
  vendorConfigs: vendorConfigsOf(slot.id),
}));

/**
 * A picker offers one product in several versions, each set by one value for each aspect, and
 * points to the product behind each version.
 */
function picker(one: Picker): Stored {
  // The first option is the default. A picker without options would throw at usual.values.
  const usual = one.options[0]!;
  // Pairs values with aspects by position, so an option's values must follow the order of
  // one.aspects and be as many. With aspects size and flavour, the values large and vanilla give
  // size large, flavour vanilla.
  const chosen = (values: readonly string[]) =>
    keyed(
      one.aspects.map(({ id }, at) => ({
        pickerAspect: ref('pickerAspect', id),
        pickerAspectValueIdentifier: values[at]!,
      })),
    );
  // The default is found by comparing objects, so just the first option is marked, even if another
  // has equal values. The _key joins the values, large and vanilla becoming large-vanilla, and two
  // options with the same values would share a key.
  return {
    ...common(one),
    uiPattern: 'series',
    isOfferBenefit: Boolean(one.isOfferBenefit),
    channelExclusions: { delivery: false, pickup: false },
    pickerAspects: one.aspects.map(({ id }) => ref('pickerAspect', id)),
    pickerDefaults: chosen(usual.values),
    pickerAspectItemOptionMappings: [],
    options: one.options.map((option) => ({
      _type: 'pickerOption',
      _key: option.values.join('-'),
      default: option === usual,
      option: productRef(option.product),
      pickerItemMappings: chosen(option.values),
    })),
    hideCalories: false,
    hideNutritionLegalDisclaimer: false,
  };
}

/**
 * Pickers may share an aspect too. Keyed by id, it ends up in one document, taken from the last
 * picker that has it.
 */
const aspects = new Map(
  products
    .flatMap((one) => (one.kind === 'picker' ? one.aspects : []))
    .map((aspect) => [aspect.id, aspect]),
);

/**
 * The identifiers are the value ids that picker() writes as pickerAspectValueIdentifier. Both come
 * from the brand's data and must match for a choice to be found.
 */
const aspectDocuments = [...aspects.values()].map((aspect): Stored => ({
  _id: aspect.id,
  _type: 'pickerAspect',
  name: aspect.name,
  uiPattern: 'default',
  pickerAspectImagesOverride: false,
  pickerAspectOptions: aspect.values.map(({ id, name }) => ({
    identifier: id,
    name,
    description: t('', ''),
  })),
}));

/**
 * What is neither a combo nor a picker is built as an item.
 */
const productDocument = (product: Product): Stored => {
  if (product.kind === 'combo') return combo(product);
  return product.kind === 'picker' ? picker(product) : item(product);
};

/**
 * An entry may be a section or a product. Sections are tried first, so an id used for both would
 * point to the section, and what isn't a section must be a known product.
 */
const sectionDocuments = sections.map((section): Stored => ({
  _id: section.id,
  _type: 'section',
  name: section.name,
  uiPattern: section.isInlineTile ? 'inlineTile' : 'default',
  image: image(section.picture),
  carouselImage: image(section.picture),
  carouselImageDescription: section.name,
  headerSuperText: t('', ''),
  headerText: section.name,
  imageDescription: section.name,
  description: rich(t('', '')),
  channelExclusions: { delivery: false, pickup: false },
  contentOptions: [],
  daypart: section.dayParts,
  isVizirasForBreakfastSection: section.dayParts.includes(BURGERS_FOR_BREAKFAST),
  hiddenFromMainMenu: false,
  options: section.entries.map((id) => (findSection(id) ? ref('section', id) : productRef(id))),
}));

/**
 * Keeps the order of the sections it is given and stores references only, so each id needs a
 * document in sectionDocuments.
 */
const menu = (id: string, shown: readonly { id: string }[]): Stored => ({
  _id: id,
  _type: 'menu',
  options: shown.map((section) => ref('section', section.id)),
  pickerBackgroundImage: image('pattern'),
});

/**
 * Only for products of kind item. Unlike productRef it looks nothing up, so a wrong id or the id
 * of a combo passes unnoticed.
 */
const items = (...ids: string[]) => ids.map((id) => ref('item', id));

/**
 * The late night menu takes the second to the fifth main section, so moving sections about in the
 * brand's menu changes what it shows. Its id is written in three more places, in variantContent
 * and twice in this list's terms: as the document and in variants, and these must agree.
 */
export const menuDocuments: readonly Stored[] = [
  ...products.map(productDocument),
  ...slotDocuments,
  ...aspectDocuments,
  ...sectionDocuments,
  menu('menu-default', mainSections),
  menu('menu-late-night', mainSections.slice(1, 5)),
  {
    _id: 'feature-menu-singleton',
    _type: 'featureMenu',
    menuHeroImage: localeImage('hero'),
    menuHeroText: t('What are you hungry for?', 'De quoi avez-vous envie?'),
    dayParts: dayParts.map(({ key, name, open, close }) => ({
      key,
      displayName: name,
      startTime: open,
      endTime: close,
      weekDays: {},
      icon: image(key === BREAKFAST ? 'coffee' : 'burger'),
    })),
    defaultMenu: ref('menu', 'menu-default'),
    upsellItemsAtCheckoutRestaurant: items('item-pie', 'item-fries', 'item-shake'),
    upsellItemsAtCheckoutDelivery: items('item-pie', 'item-cola'),
    cartAddOnSections: ['add-on-sauces', 'add-on-sweets'].map((id) => ref('addOnSection', id)),
    variants: [
      {
        key: { _type: 'slug', current: 'late-night' },
        menuVariantReference: ref('menu', 'menu-late-night'),
      },
    ],
  },
  {
    _id: 'add-on-sauces',
    _type: 'addOnSection',
    name: t('Sauces', 'Sauces'),
    maxAmount: 6,
    options: keyed(
      ['item-ketchup', 'item-barbecue', 'item-honey-mustard'].map((id) => ({
        maxAmount: 3,
        option: ref('item', id),
      })),
    ),
  },
  {
    _id: 'add-on-sweets',
    _type: 'addOnSection',
    name: t('Something sweet?', 'Un petit dessert?'),
    maxAmount: 3,
    options: keyed(
      ['item-pie', 'item-sundae', 'item-shake'].map((id) => ({
        maxAmount: 2,
        option: ref('item', id),
      })),
    ),
  },
  {
    _id: 'feature-static-menu-singleton',
    _type: 'featureStaticMenu',
    itemUnavailableModal: {
      _type: 'itemUnavailableModal',
      header: t('Not at this restaurant', 'Pas dans ce restaurant'),
      body: t(
        'This restaurant doesn’t make that today. Pick something else, or another restaurant.',
        'Ce restaurant n’en prépare pas aujourd’hui. Choisissez autre chose, ou un autre restaurant.',
      ),
      continue: t('Back to the menu', 'Retour au menu'),
      selectNew: t('Choose another restaurant', 'Choisir un autre restaurant'),
      itemNotAvailableForDelivery: t(
        'This one doesn’t travel well, so we don’t deliver it.',
        'Ce produit voyage mal : nous ne le livrons pas.',
      ),
      image: localeImage('empty'),
    },
  },
  ...(
    [
      ['category-burgers', t('Burgers', 'Burgers'), 'burger'],
      ['category-drinks', t('Drinks', 'Boissons'), 'soda'],
    ] as const
  ).map(([_id, name, picture]) => ({
    _id,
    _type: 'productCategory',
    name,
    image: image(picture),
    hierarchyLevel: 1,
  })),
];
