import {
  findGroup,
  findItem,
  products,
  sections,
  type Combo,
  type Item,
  type Modifier,
  type Picker,
  type Picture,
  type Product,
  type Text,
} from '../../../brand/menu';
import { vendorConfigsOf } from '../../../brand/vendor-configs';

import { image, keyed, localeImage, ref, rich, t, type Stored } from './write';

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

const allergensOf = ({ allergens = [] }: Item) =>
  Object.fromEntries(
    ALLERGENS.split(' ').map((name) => [name, allergens.some((one) => one === name) ? 3 : 0]),
  );

const part = (name: Text, { en, fr }: Text) => ({
  name,
  ingredients: en.split(', '),
  ingredientsFrLocale: fr.split(', '),
});

const bun = part(
  t('Bun', 'Pain'),
  t('Wheat flour, Water, Yeast, Sesame seeds', 'Farine de blé, Eau, Levure, Graines de sésame'),
);
const beef = part(t('Beef patty', 'Galette de bœuf'), t('Beef, Salt', 'Bœuf, Sel'));
const cheddar = part(t('Cheddar', 'Cheddar'), t('Milk, Rennet, Salt', 'Lait, Présure, Sel'));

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
const ancillaries: Partial<Record<Picture, readonly [string, string]>> = {
  fries: ['SIDES/SNACKS', 'FRIES'],
  rings: ['SIDES/SNACKS', 'RINGS'],
  salad: ['SIDES/SNACKS', 'SALADS'],
  nuggets: ['SIDES/SNACKS', 'CHICKEN'],
  hash: ['SIDES/SNACKS', 'POTATOES'],
  soda: ['BEVERAGES', 'SOFT DRINKS'],
  juice: ['BEVERAGES', 'JUICES'],
  coffee: ['BEVERAGES', 'HOT DRINKS'],
  shake: ['DESSERTS', 'SHAKES'],
  sundae: ['DESSERTS', 'ICE CREAM'],
  pie: ['DESSERTS', 'PASTRIES'],
};

function hierarchyOf({ picture, name }: Item) {
  const beside = ancillaries[picture];
  const [L2, L3] = beside ?? ['SANDWICHES', picture.toUpperCase()];
  return { L1: beside ? 'ANCILLARIES' : 'ENTREES', L2, L3, L4: L3, L5: name.en };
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

const choice = (modifier: Modifier) => ({
  _type: 'itemOptionModifier',
  _key: modifier.id,
  name: modifier.name,
  default: Boolean(modifier.isDefault),
  nutrition: nutritionOf(modifier.calories),
  vendorConfigs: vendorConfigsOf(modifier.id),
  modifierMultiplier: {
    multiplier: 1,
    prefix: t('', ''),
    vendorConfigs: vendorConfigsOf(modifier.id),
    modifier: { name: modifier.name, vendorConfigs: vendorConfigsOf(modifier.id) },
  },
});

function choicesOf(groupId: string) {
  const group = findGroup(groupId)!;
  return {
    _type: 'itemOption',
    _key: group.id,
    name: group.name,
    displayGroup: { name: group.name },
    componentStyle: group.isSingleChoice ? 'selector' : 'boolean',
    upsellModifier: group.modifiers.some(({ price }) => price > 0),
    allowMultipleSelections: !group.isSingleChoice,
    displayModifierMultiplierName: false,
    injectDefaultSelection: false,
    singleChoiceOnly: Boolean(group.isSingleChoice),
    minAmount: group.isSingleChoice ? 1 : 0,
    maxAmount: group.isSingleChoice ? 1 : group.modifiers.length,
    options: group.modifiers.map(choice),
  };
}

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

const item = (one: Item): Stored => ({
  ...common(one),
  rewardEligible: !one.isDonation && !one.isExtra,
  isDummyItem: false,
  productNumber: one.productNumber,
  nutrition: nutritionOf(one.calories),
  nutritionWithModifiers: nutritionOf(one.calories),
  allergens: allergensOf(one),
  ingredients: ingredients[one.picture] ?? [],
  operationalItem: { daypart: one.isBreakfast ? ['breakfast'] : [] },
  productHierarchy: one.isDonation || one.isExtra ? null : hierarchyOf(one),
  menuObjectSettings: { limitPerOrder: one.isDonation ? 1 : 10 },
  options: (one.groups ?? []).map(choicesOf),
  hideCalories: one.calories === 0,
  hideNutritionLegalDisclaimer: one.calories === 0,
});

/** The gateway knows a slot by the same id. */
const slotId = (combo: Combo, slot: string) => `${combo.id}$${slot}`;

/** The main item stands by itself; the other slots are the guest's to fill. */
const slotsOf = (combo: Combo) =>
  combo.slots.filter(({ options }) => options[0] !== combo.mainItem);

const combo = (one: Combo): Stored[] => [
  {
    ...common(one),
    uiPattern: 'series',
    menuObjectSettings: { limitPerOrder: 10 },
    isOfferBenefit: false,
    mainItem: ref('item', one.mainItem),
    options: slotsOf(one).map(({ id }) => ref('comboSlot', slotId(one, id))),
  },
  ...slotsOf(one).map((slot) => ({
    _id: slotId(one, slot.id),
    _type: 'comboSlot',
    name: slot.name,
    uiPattern: 'show',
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
  })),
];

function picker(one: Picker): Stored[] {
  const aspect = ref('pickerAspect', one.aspect.id);
  return [
    {
      ...common(one),
      uiPattern: 'series',
      isOfferBenefit: false,
      channelExclusions: { delivery: false, pickup: false },
      pickerAspects: [aspect],
      pickerDefaults: keyed([
        { pickerAspect: aspect, pickerAspectValueIdentifier: one.options[0]!.id },
      ]),
      pickerAspectItemOptionMappings: [],
      options: one.options.map((option, at) => ({
        _type: 'pickerOption',
        _key: option.id,
        default: at === 0,
        option: ref('item', option.item),
        pickerItemMappings: [{ pickerAspect: aspect, pickerAspectValueIdentifier: option.id }],
      })),
      hideCalories: false,
      hideNutritionLegalDisclaimer: false,
    },
    {
      _id: one.aspect.id,
      _type: 'pickerAspect',
      name: one.aspect.name,
      uiPattern: 'default',
      pickerAspectImagesOverride: false,
      pickerAspectOptions: one.options.map(({ id, name }) => ({
        identifier: id,
        name,
        description: t('', ''),
      })),
    },
  ];
}

const productDocuments = (product: Product): Stored[] => {
  if (product.kind === 'combo') return combo(product);
  return product.kind === 'picker' ? picker(product) : [item(product)];
};

const kindOf = (id: string) => products.find((product) => product.id === id)!.kind;

const sectionDocuments = sections.map((section): Stored => ({
  _id: section.id,
  _type: 'section',
  name: section.name,
  uiPattern: 'default',
  image: image(section.picture),
  carouselImage: image(section.picture),
  carouselImageDescription: section.name,
  headerSuperText: t('', ''),
  headerText: section.name,
  imageDescription: section.name,
  description: rich(t('', '')),
  channelExclusions: { delivery: false, pickup: false },
  contentOptions: [],
  daypart: section.isBreakfast ? ['breakfast'] : [],
  isVizirasForBreakfastSection: false,
  hiddenFromMainMenu: false,
  options: section.products.map((id) => ref(kindOf(id), id)),
}));

const menu = (id: string, shown: readonly { _id: string }[]): Stored => ({
  _id: id,
  _type: 'menu',
  options: shown.map(({ _id }) => ref('section', _id)),
  pickerBackgroundImage: image('pattern'),
});

const dayPart = (key: string, displayName: object, startTime: string, endTime: string) => ({
  key,
  displayName,
  startTime,
  endTime,
  weekDays: {},
  icon: image(key === 'breakfast' ? 'coffee' : 'burger'),
});

const items = (...ids: string[]) => ids.map((id) => ref('item', id));

export const menuDocuments: readonly Stored[] = [
  ...products.flatMap(productDocuments),
  ...sectionDocuments,
  menu('menu-default', sectionDocuments),
  menu('menu-late-night', sectionDocuments.slice(1, 5)),
  {
    _id: 'feature-menu-singleton',
    _type: 'featureMenu',
    menuHeroImage: localeImage('hero'),
    menuHeroText: t('What are you hungry for?', 'De quoi avez-vous envie?'),
    dayParts: [
      dayPart('breakfast', t('Breakfast', 'Déjeuner'), '06:00', '11:00'),
      dayPart('lunch', t('Lunch and dinner', 'Dîner et souper'), '11:00', '23:59'),
    ],
    defaultMenu: ref('menu', 'menu-default'),
    upsellItemsAtCheckoutRestaurant: items('item-pie', 'item-fries', 'item-shake'),
    upsellItemsAtCheckoutDelivery: items('item-pie', 'item-cola'),
    cartAddOnSections: [ref('addOnSection', 'add-on-sweets')],
    variants: [
      {
        key: { _type: 'slug', current: 'late-night' },
        menuVariantReference: ref('menu', 'menu-late-night'),
      },
    ],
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

/** For other documents that refer to products. */
export const productRef = (id: string) => ref(kindOf(id), id);
export const priceOfItem = (id: string): number => findItem(id)?.price ?? 0;
