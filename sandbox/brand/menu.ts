/** What the brand sells. The gateway prices it, the content service describes it. */
export interface Text {
  en: string;
  fr: string;
}

export type Picture =
  | 'burger'
  | 'double-burger'
  | 'chicken'
  | 'veggie'
  | 'fries'
  | 'rings'
  | 'nuggets'
  | 'salad'
  | 'soda'
  | 'coffee'
  | 'juice'
  | 'shake'
  | 'sundae'
  | 'pie'
  | 'muffin'
  | 'hash'
  | 'combo'
  | 'bag'
  | 'heart';

export type Allergen = 'gluten' | 'milk' | 'eggs' | 'soy' | 'sesame' | 'mustard' | 'fish' | 'wheat';

export interface Modifier {
  id: string;
  name: Text;
  /** Cents on top. */
  price: number;
  plu: string;
  calories: number;
  isDefault?: boolean;
}

export interface ModifierGroup {
  id: string;
  name: Text;
  /** Only one of the group. */
  isSingleChoice?: boolean;
  modifiers: readonly Modifier[];
}

interface Sellable {
  id: string;
  name: Text;
  description: Text;
  picture: Picture;
  plu: string;
}

export interface Item extends Sellable {
  kind: 'item';
  price: number;
  calories: number;
  productNumber: string;
  groups?: readonly string[];
  allergens?: readonly Allergen[];
  isBreakfast?: boolean;
  isPickupOnly?: boolean;
  /** No restaurant has it now. */
  isSoldOut?: boolean;
  isDonation?: boolean;
  isExtra?: boolean;
}

export interface ComboSlot {
  id: string;
  name: Text;
  /** Items to choose from; the first is the usual one. */
  options: readonly string[];
}

export interface Combo extends Sellable {
  kind: 'combo';
  price: number;
  mainItem: string;
  slots: readonly ComboSlot[];
}

/** One product in several sizes. */
export interface Picker extends Sellable {
  kind: 'picker';
  aspect: { id: string; name: Text };
  options: readonly { id: string; name: Text; item: string }[];
}

export type Product = Item | Combo | Picker;

export interface Section {
  id: string;
  name: Text;
  picture: Picture;
  products: readonly string[];
  isBreakfast?: boolean;
}

const t = (en: string, fr: string): Text => ({ en, fr });

const modifier = (
  id: string,
  name: Text,
  price: number,
  calories: number,
  isDefault = false,
): Modifier => ({ id: `mod-${id}`, name, price, calories, plu: `M${id}`, isDefault });

export const modifierGroups: readonly ModifierGroup[] = [
  {
    id: 'group-toppings',
    name: t('Toppings', 'Garnitures'),
    modifiers: [
      modifier('lettuce', t('Lettuce', 'Laitue'), 0, 2, true),
      modifier('tomato', t('Tomato', 'Tomate'), 0, 5, true),
      modifier('pickles', t('Pickles', 'Cornichons'), 0, 1, true),
      modifier('onion', t('Onion', 'Oignon'), 0, 3, true),
      modifier('jalapeno', t('Jalapeños', 'Jalapeños'), 50, 4),
    ],
  },
  {
    id: 'group-extras',
    name: t('Make it more', 'Encore meilleur'),
    modifiers: [
      modifier('cheese', t('Cheddar', 'Cheddar'), 80, 90),
      modifier('bacon', t('Bacon', 'Bacon'), 150, 80),
      modifier('patty', t('Another patty', 'Une autre galette'), 250, 240),
    ],
  },
  {
    id: 'group-sauce',
    name: t('Sauce', 'Sauce'),
    isSingleChoice: true,
    modifiers: [
      modifier('house', t('House sauce', 'Sauce maison'), 0, 110, true),
      modifier('smoky', t('Smoky barbecue', 'Barbecue fumé'), 0, 60),
      modifier('nosauce', t('No sauce', 'Sans sauce'), 0, 0),
    ],
  },
  {
    id: 'group-ice',
    name: t('Ice', 'Glaçons'),
    isSingleChoice: true,
    modifiers: [
      modifier('ice', t('With ice', 'Avec glaçons'), 0, 0, true),
      modifier('noice', t('No ice', 'Sans glaçons'), 0, 0),
    ],
  },
];

type ItemRow = Omit<Item, 'kind' | 'id' | 'plu' | 'productNumber' | 'description'> & {
  description?: Text;
};

let productNumber = 1000;
const item = (id: string, row: ItemRow): Item => {
  productNumber += 1;
  return {
    kind: 'item',
    id: `item-${id}`,
    plu: String(productNumber * 10),
    productNumber: String(productNumber),
    description: row.description ?? t('', ''),
    ...row,
  };
};

const BURGER_GROUPS = ['group-toppings', 'group-extras', 'group-sauce'];
const BUN: readonly Allergen[] = ['gluten', 'wheat', 'sesame', 'soy'];

const items: readonly Item[] = [
  item('flame-classic', {
    name: t('Flame Classic', 'Classique Flamme'),
    description: t(
      'A quarter pound of beef over open fire, with crisp vegetables and our house sauce.',
      'Un quart de livre de bœuf grillé sur la flamme, des légumes croquants et notre sauce maison.',
    ),
    picture: 'burger',
    price: 599,
    calories: 660,
    groups: BURGER_GROUPS,
    allergens: [...BUN, 'eggs'],
  }),
  item('flame-double', {
    name: t('Flame Double', 'Double Flamme'),
    description: t(
      'Two patties, two slices of cheddar and nothing in the way.',
      'Deux galettes, deux tranches de cheddar, et rien d’autre à ajouter.',
    ),
    picture: 'double-burger',
    price: 799,
    calories: 940,
    groups: BURGER_GROUPS,
    allergens: [...BUN, 'milk', 'eggs'],
  }),
  item('garden', {
    name: t('Garden Flame', 'Flamme du jardin'),
    description: t(
      'Beans, beets and oats, grilled like the rest.',
      'Haricots, betteraves et avoine, grillés comme les autres.',
    ),
    picture: 'veggie',
    price: 649,
    calories: 520,
    groups: BURGER_GROUPS,
    allergens: BUN,
  }),
  item('crispy-chicken', {
    name: t('Crispy Chicken', 'Poulet croustillant'),
    description: t(
      'Buttermilk chicken on a toasted bun.',
      'Poulet au babeurre sur un pain grillé.',
    ),
    picture: 'chicken',
    price: 629,
    calories: 710,
    groups: BURGER_GROUPS,
    allergens: [...BUN, 'milk', 'eggs'],
  }),
  item('nuggets-6', {
    name: t('Chicken Bites, 6', 'Bouchées de poulet, 6'),
    picture: 'nuggets',
    price: 399,
    calories: 290,
    allergens: ['gluten', 'wheat'],
  }),
  item('nuggets-10', {
    name: t('Chicken Bites, 10', 'Bouchées de poulet, 10'),
    picture: 'nuggets',
    price: 549,
    calories: 480,
    allergens: ['gluten', 'wheat'],
  }),
  item('fries', {
    name: t('Fries', 'Frites'),
    description: t('Skin on, salted when they are hot.', 'Avec la pelure, salées bien chaudes.'),
    picture: 'fries',
    price: 249,
    calories: 340,
  }),
  item('fries-large', {
    name: t('Large Fries', 'Grandes frites'),
    picture: 'fries',
    price: 329,
    calories: 460,
  }),
  item('rings', {
    name: t('Onion Rings', 'Rondelles d’oignon'),
    picture: 'rings',
    price: 299,
    calories: 410,
    allergens: ['gluten', 'wheat'],
  }),
  item('salad', {
    name: t('Side Salad', 'Petite salade'),
    picture: 'salad',
    price: 279,
    calories: 90,
    isPickupOnly: true,
  }),
  item('cola', {
    name: t('Cola', 'Cola'),
    picture: 'soda',
    price: 199,
    calories: 190,
    groups: ['group-ice'],
  }),
  item('cola-large', {
    name: t('Large Cola', 'Grand cola'),
    picture: 'soda',
    price: 249,
    calories: 280,
    groups: ['group-ice'],
  }),
  item('lemonade', {
    name: t('Lemonade', 'Limonade'),
    picture: 'juice',
    price: 219,
    calories: 160,
    groups: ['group-ice'],
  }),
  item('coffee', { name: t('Coffee', 'Café'), picture: 'coffee', price: 179, calories: 5 }),
  item('shake', {
    name: t('Vanilla Shake', 'Lait frappé à la vanille'),
    picture: 'shake',
    price: 379,
    calories: 580,
    allergens: ['milk'],
  }),
  item('sundae', {
    name: t('Caramel Sundae', 'Coupe glacée au caramel'),
    picture: 'sundae',
    price: 289,
    calories: 310,
    allergens: ['milk'],
  }),
  item('pie', {
    name: t('Apple Pie', 'Chausson aux pommes'),
    picture: 'pie',
    price: 219,
    calories: 270,
    allergens: ['gluten', 'wheat'],
  }),
  item('egg-muffin', {
    name: t('Egg and Cheese Muffin', 'Muffin œuf et fromage'),
    description: t(
      'A fried egg and cheddar on a warm muffin.',
      'Un œuf frit et du cheddar sur un muffin chaud.',
    ),
    picture: 'muffin',
    price: 419,
    calories: 380,
    groups: ['group-extras'],
    allergens: ['gluten', 'wheat', 'milk', 'eggs'],
    isBreakfast: true,
  }),
  item('hash', {
    name: t('Hash Browns', 'Pommes rissolées'),
    picture: 'hash',
    price: 189,
    calories: 250,
    isBreakfast: true,
  }),
  item('donation', {
    name: t('Meals for neighbours', 'Des repas pour les voisins'),
    picture: 'heart',
    price: 100,
    calories: 0,
    isDonation: true,
  }),
  item('bag', {
    name: t('Paper bag', 'Sac en papier'),
    picture: 'bag',
    price: 10,
    calories: 0,
    isExtra: true,
  }),
  item('strawberry-sundae', {
    name: t('Strawberry Sundae', 'Coupe glacée aux fraises'),
    picture: 'sundae',
    price: 319,
    calories: 290,
    allergens: ['milk'],
    isSoldOut: true,
  }),
];

const side: ComboSlot = {
  id: 'slot-side',
  name: t('Side', 'Accompagnement'),
  options: ['item-fries', 'item-fries-large', 'item-rings', 'item-salad'],
};
const drink: ComboSlot = {
  id: 'slot-drink',
  name: t('Drink', 'Boisson'),
  options: ['item-cola', 'item-cola-large', 'item-lemonade', 'item-coffee'],
};

const combo = (id: string, name: Text, mainItem: string, price: number, plu: string): Combo => ({
  kind: 'combo',
  id: `combo-${id}`,
  name,
  description: t('With a side and a drink.', 'Avec un accompagnement et une boisson.'),
  picture: 'combo',
  price,
  plu,
  mainItem,
  slots: [{ id: 'slot-main', name: t('Main', 'Plat'), options: [mainItem] }, side, drink],
});

const combos: readonly Combo[] = [
  combo(
    'classic',
    t('Flame Classic Meal', 'Trio Classique Flamme'),
    'item-flame-classic',
    899,
    '501',
  ),
  combo('double', t('Flame Double Meal', 'Trio Double Flamme'), 'item-flame-double', 1099, '502'),
  combo(
    'chicken',
    t('Crispy Chicken Meal', 'Trio poulet croustillant'),
    'item-crispy-chicken',
    929,
    '503',
  ),
];

const pickers: readonly Picker[] = [
  {
    kind: 'picker',
    id: 'picker-bites',
    name: t('Chicken Bites', 'Bouchées de poulet'),
    description: t('Six for now or ten to share.', 'Six pour vous ou dix à partager.'),
    picture: 'nuggets',
    plu: '',
    aspect: { id: 'aspect-count', name: t('How many', 'Combien') },
    options: [
      { id: 'count-6', name: t('6 pieces', '6 morceaux'), item: 'item-nuggets-6' },
      { id: 'count-10', name: t('10 pieces', '10 morceaux'), item: 'item-nuggets-10' },
    ],
  },
];

export const products: readonly Product[] = [...items, ...combos, ...pickers];

const byId = new Map(products.map((product) => [product.id, product]));
export const findProduct = (id: string): Product | undefined => byId.get(id);
export const findItem = (id: string): Item | undefined => {
  const product = byId.get(id);
  return product?.kind === 'item' ? product : undefined;
};
export const findGroup = (id: string): ModifierGroup | undefined =>
  modifierGroups.find((group) => group.id === id);
export const findModifier = (id: string): Modifier | undefined =>
  modifierGroups.flatMap(({ modifiers }) => modifiers).find((one) => one.id === id);

export const sections: readonly Section[] = [
  {
    id: 'section-meals',
    name: t('Meals', 'Trios'),
    picture: 'combo',
    products: ['combo-classic', 'combo-double', 'combo-chicken'],
  },
  {
    id: 'section-burgers',
    name: t('Burgers', 'Burgers'),
    picture: 'burger',
    products: ['item-flame-classic', 'item-flame-double', 'item-garden'],
  },
  {
    id: 'section-chicken',
    name: t('Chicken', 'Poulet'),
    picture: 'chicken',
    products: ['item-crispy-chicken', 'picker-bites'],
  },
  {
    id: 'section-sides',
    name: t('Sides', 'Accompagnements'),
    picture: 'fries',
    products: ['item-fries', 'item-fries-large', 'item-rings', 'item-salad'],
  },
  {
    id: 'section-drinks',
    name: t('Drinks', 'Boissons'),
    picture: 'soda',
    products: ['item-cola', 'item-cola-large', 'item-lemonade', 'item-coffee', 'item-shake'],
  },
  {
    id: 'section-sweets',
    name: t('Sweets', 'Desserts'),
    picture: 'sundae',
    products: ['item-sundae', 'item-strawberry-sundae', 'item-pie'],
  },
  {
    id: 'section-breakfast',
    name: t('Breakfast', 'Déjeuner'),
    picture: 'muffin',
    products: ['item-egg-muffin', 'item-hash', 'item-coffee'],
    isBreakfast: true,
  },
];
