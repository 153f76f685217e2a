import { BREAKFAST, MAIN_MENU } from './day-parts';
import { constantPlu } from './items';
import type { Combo, ComboSlot, Picker, Picture } from './kinds';
import { t, type Text } from './text';

const side: ComboSlot = {
  id: 'slot-side',
  name: t('Side', 'Accompagnement'),
  type: 'SIDES',
  pattern: 'show',
  options: ['item-fries', 'item-fries-large', 'item-rings', 'item-salad'],
};
const drink: ComboSlot = {
  id: 'slot-drink',
  name: t('Drink', 'Boisson'),
  type: 'DRINKS',
  pattern: 'show',
  options: [
    'item-cola',
    'item-cola-large',
    'item-lemonade',
    'item-shake',
    'item-shake-chocolate',
    'item-frozen-lemonade',
    'item-coffee',
  ],
};
const largeSide: ComboSlot = {
  ...side,
  id: 'slot-side-large',
  options: ['item-fries-large', 'item-rings', 'item-salad'],
};
const largeDrink: ComboSlot = {
  ...drink,
  id: 'slot-drink-large',
  options: ['item-cola-large', 'item-lemonade', 'item-shake-large', 'item-shake-chocolate-large'],
};
const morningSide: ComboSlot = {
  ...side,
  id: 'slot-side-morning',
  options: ['item-hash', 'item-apple'],
};
const morningDrink: ComboSlot = {
  ...drink,
  id: 'slot-drink-morning',
  options: ['item-coffee', 'item-lemonade'],
};

/** A slot that leaves nothing to choose. */
const fixed = (
  id: string,
  name: Text,
  pattern: ComboSlot['pattern'],
  option: string,
): ComboSlot => ({ id, name, pattern, options: [option] });

type Row = Pick<Combo, 'name' | 'picture' | 'price' | 'mainItem'> &
  Partial<Combo> & { plu?: string };

const combo = (id: string, { plu = '', slots = [side, drink], ...row }: Row): Combo => ({
  kind: 'combo',
  id: `combo-${id}`,
  description: t('With a side and a drink.', 'Avec un accompagnement et une boisson.'),
  codes: constantPlu(plu),
  dayParts: [MAIN_MENU],
  ...row,
  slots,
});

export const combos: readonly Combo[] = [
  combo('classic', {
    name: t('Flame Classic Meal', 'Trio Classique Flamme'),
    picture: 'combo',
    price: 899,
    mainItem: 'item-flame-classic',
    plu: '501',
  }),
  combo('double', {
    name: t('Flame Double Meal', 'Trio Double Flamme'),
    picture: 'double-meal',
    price: 1099,
    mainItem: 'item-flame-double',
    plu: '502',
  }),
  combo('chicken', {
    name: t('Crispy Chicken Meal', 'Trio poulet croustillant'),
    picture: 'chicken-meal',
    price: 929,
    mainItem: 'item-crispy-chicken',
    plu: '503',
  }),
  combo('large-classic', {
    name: t('Large Flame Classic Meal', 'Grand trio Classique Flamme'),
    description: t(
      'With a large side and a large drink.',
      'Avec un grand accompagnement et une grande boisson.',
    ),
    picture: 'large-meal',
    price: 1029,
    mainItem: 'item-flame-classic',
    slots: [largeSide, largeDrink],
    codes: { pluType: 'sizeBasedPlu', sizeBasedPlu: { comboPlu: '501', comboSize: '2' } },
  }),
  combo('muffin', {
    name: t('Morning Muffin Meal', 'Trio muffin du matin'),
    picture: 'muffin-meal',
    price: 649,
    mainItem: 'item-egg-muffin',
    plu: '505',
    slots: [morningSide, morningDrink],
    dayParts: [BREAKFAST],
  }),
  combo('little-box', {
    name: t('Little Flame Box', 'Boîte Petite Flamme'),
    description: t(
      'Six bites, apple slices, a drink and a crown.',
      'Six bouchées, des tranches de pomme, une boisson et une couronne.',
    ),
    picture: 'little-box',
    price: 599,
    mainItem: 'item-nuggets-6',
    plu: '506',
    slots: [
      fixed('slot-apple', t('Fruit', 'Fruits'), 'locked', 'item-apple'),
      drink,
      fixed('slot-ketchup', t('In the box', 'Dans la boîte'), 'collapsed', 'item-ketchup'),
      fixed('slot-crown', t('Surprise', 'Surprise'), 'hidden', 'item-paper-crown'),
    ],
  }),
  combo('duo', {
    name: t('Flame Duo', 'Duo Flamme'),
    description: t(
      'A Flame Classic for you, fries to share.',
      'Un Classique Flamme pour vous, des frites à partager.',
    ),
    picture: 'duo',
    price: 699,
    mainItem: 'item-flame-classic',
    plu: '507',
    slots: [side],
    isOfferBenefit: true,
  }),
];

const SIZES = {
  id: 'aspect-size',
  name: t('Size', 'Format'),
  values: [
    { id: 'regular', name: t('Regular', 'Régulier') },
    { id: 'large', name: t('Large', 'Grand') },
  ],
};

const picker = (
  id: string,
  picture: Picture,
  name: Text,
  description: Text,
  rest: Pick<Picker, 'aspects' | 'options' | 'isOfferBenefit'>,
): Picker => ({
  kind: 'picker',
  id: `picker-${id}`,
  name,
  description,
  picture,
  codes: { pluType: 'ignore' },
  dayParts: [MAIN_MENU],
  ...rest,
});

export const pickers: readonly Picker[] = [
  picker(
    'bites',
    'shared-nuggets',
    t('Chicken Bites', 'Bouchées de poulet'),
    t('Six for now or ten to share.', 'Six pour vous ou dix à partager.'),
    {
      aspects: [
        {
          id: 'aspect-count',
          name: t('How many', 'Combien'),
          values: [
            { id: 'count-6', name: t('6 pieces', '6 morceaux') },
            { id: 'count-10', name: t('10 pieces', '10 morceaux') },
          ],
        },
      ],
      options: [
        { values: ['count-6'], product: 'item-nuggets-6' },
        { values: ['count-10'], product: 'item-nuggets-10' },
      ],
    },
  ),
  picker(
    'shakes',
    'shakes',
    t('Shakes', 'Laits frappés'),
    t('Thick enough to stand a straw in.', 'Assez épais pour y planter une paille.'),
    {
      aspects: [
        {
          id: 'aspect-flavour',
          name: t('Flavour', 'Saveur'),
          values: [
            { id: 'vanilla', name: t('Vanilla', 'Vanille') },
            { id: 'chocolate', name: t('Chocolate', 'Chocolat') },
            { id: 'strawberry', name: t('Strawberry', 'Fraise') },
          ],
        },
        SIZES,
      ],
      // Strawberries come in one size.
      options: [
        { values: ['vanilla', 'regular'], product: 'item-shake' },
        { values: ['vanilla', 'large'], product: 'item-shake-large' },
        { values: ['chocolate', 'regular'], product: 'item-shake-chocolate' },
        { values: ['chocolate', 'large'], product: 'item-shake-chocolate-large' },
        { values: ['strawberry', 'regular'], product: 'item-shake-strawberry' },
      ],
    },
  ),
  picker(
    'classic-meal',
    'meals',
    t('Flame Classic Meals', 'Trios Classique Flamme'),
    t('Regular or large, side and drink alike.', 'Régulier ou grand, jusqu’à la boisson.'),
    {
      aspects: [SIZES],
      options: [
        { values: ['regular'], product: 'combo-classic' },
        { values: ['large'], product: 'combo-large-classic' },
      ],
    },
  ),
  picker(
    'treat',
    'treats',
    t('A Little Treat', 'Une petite gâterie'),
    t('Cold or chewy, you choose.', 'Glacée ou moelleuse, à vous de choisir.'),
    {
      isOfferBenefit: true,
      aspects: [
        {
          id: 'aspect-treat',
          name: t('Which one', 'Laquelle'),
          values: [
            { id: 'sundae', name: t('Sundae', 'Coupe glacée') },
            { id: 'brownie', name: t('Brownie', 'Brownie') },
          ],
        },
      ],
      options: [
        { values: ['sundae'], product: 'item-little-sundae' },
        { values: ['brownie'], product: 'item-little-brownie' },
      ],
    },
  ),
  picker(
    'free-treat',
    'little-treats',
    t('A Treat on Us', 'Une gâterie gratuite'),
    t('Warm or crisp, you choose.', 'Chaude ou croquante, à vous de choisir.'),
    {
      isOfferBenefit: true,
      aspects: [
        {
          id: 'aspect-free-treat',
          name: t('Which one', 'Laquelle'),
          values: [
            { id: 'pie', name: t('Pie', 'Chausson') },
            { id: 'cookie', name: t('Cookie', 'Biscuit') },
          ],
        },
      ],
      options: [
        { values: ['pie'], product: 'item-little-pie' },
        { values: ['cookie'], product: 'item-little-cookie' },
      ],
    },
  ),
];
