import type { Picture } from './kinds';
import { t, type Text } from './text';

/** One choice of a group: an amount of an ingredient, or one of several things. */
export interface Modifier {
  id: string;
  name: Text;
  /** What an amount is called beside its ingredient's name: "Extra". */
  prefix: Text;
  multiplier: number;
  /** Cents for one portion, and the portions that the guest pays for. */
  price: number;
  portions: number;
  plu: string;
  calories: number;
  isDefault: boolean;
}

export interface ModifierGroup {
  id: string;
  name: Text;
  picture: Picture;
  /** How many of its choices an item takes, at least and at most. */
  min: number;
  max: number;
  /** One thing of several, where the others are amounts of one ingredient. */
  isChoice?: boolean;
  /** The till adds portions under one code, where the others have a code for each amount. */
  isRungByPortion?: boolean;
  modifiers: readonly Modifier[];
}

/** The app reads the amount from the end of the id. */
const AMOUNTS = {
  none: { mark: '_0-00', multiplier: 0, prefix: t('No', 'Sans') },
  light: { mark: '_0-50', multiplier: 0.5, prefix: t('Light', 'Léger') },
  regular: { mark: '_1-00', multiplier: 1, prefix: t('Regular', 'Régulier') },
  extra: { mark: '_2-00', multiplier: 2, prefix: t('Extra', 'Extra') },
} as const;
type Amount = keyof typeof AMOUNTS;

interface Ingredient {
  name: Text;
  picture: Picture;
  /** What comes without asking. */
  usual: 'none' | 'regular';
  /** Cents for a portion more than usual. */
  price?: number;
  calories: number;
  amounts?: readonly Amount[];
  isRungByPortion?: boolean;
}

const ALL_AMOUNTS: readonly Amount[] = ['none', 'light', 'regular', 'extra'];

function ingredient(id: string, one: Ingredient): ModifierGroup {
  const { name, picture, usual, price = 0, calories, isRungByPortion } = one;
  return {
    id: `group-${id}`,
    name,
    picture,
    min: 0,
    max: 1,
    isRungByPortion,
    modifiers: (one.amounts ?? ALL_AMOUNTS).map((amount) => {
      const { mark, multiplier, prefix } = AMOUNTS[amount];
      return {
        id: `mod-${id}${mark}`,
        name: t(`${prefix.en} ${name.en}`, `${prefix.fr} ${name.fr.toLowerCase()}`),
        prefix,
        multiplier,
        price,
        // Less than a portion costs as much as one: the work is the same.
        portions: Math.ceil(Math.max(0, multiplier - AMOUNTS[usual].multiplier)),
        plu: isRungByPortion ? `M${id}` : `M${id}${multiplier * 100}`,
        calories: Math.round(calories * multiplier),
        isDefault: amount === usual,
      };
    }),
  };
}

interface Choice {
  name: Text;
  picture: Picture;
  min: number;
  max: number;
  options: Record<string, [name: Text, calories: number]>;
}

const choice = (id: string, { options, ...group }: Choice): ModifierGroup => ({
  id: `group-${id}`,
  isChoice: true,
  ...group,
  modifiers: Object.entries(options).map(([option, [name, calories]], at) => ({
    id: `mod-${id}-${option}_1-00`,
    name,
    prefix: t('', ''),
    multiplier: 1,
    price: 0,
    portions: 0,
    plu: `M${id}${option}`,
    calories,
    isDefault: at === 0,
  })),
});

export const modifierGroups: readonly ModifierGroup[] = [
  ingredient('lettuce', {
    name: t('Lettuce', 'Laitue'),
    picture: 'lettuce',
    usual: 'regular',
    calories: 2,
  }),
  ingredient('tomato', {
    name: t('Tomato', 'Tomate'),
    picture: 'tomato',
    usual: 'regular',
    price: 40,
    calories: 5,
  }),
  ingredient('pickles', {
    name: t('Pickles', 'Cornichons'),
    picture: 'pickles',
    usual: 'regular',
    calories: 1,
  }),
  ingredient('onion', {
    name: t('Onion', 'Oignon'),
    picture: 'onion',
    usual: 'regular',
    calories: 3,
  }),
  ingredient('sauce', {
    name: t('House Sauce', 'Sauce maison'),
    picture: 'sauce',
    usual: 'regular',
    calories: 110,
  }),
  ingredient('cheese', {
    name: t('Cheddar', 'Cheddar'),
    picture: 'cheese',
    usual: 'none',
    price: 80,
    calories: 90,
  }),
  ingredient('bacon', {
    name: t('Bacon', 'Bacon'),
    picture: 'bacon',
    usual: 'none',
    price: 150,
    calories: 80,
  }),
  ingredient('jalapeno', {
    name: t('Jalapeños', 'Jalapeños'),
    picture: 'jalapeno',
    usual: 'none',
    price: 50,
    calories: 4,
    amounts: ['none', 'regular', 'extra'],
    isRungByPortion: true,
  }),
  ingredient('patty', {
    name: t('Second Patty', 'Deuxième galette'),
    picture: 'patty',
    usual: 'none',
    price: 250,
    calories: 240,
    amounts: ['none', 'regular'],
  }),
  ingredient('ice', { name: t('Ice', 'Glaçons'), picture: 'ice', usual: 'regular', calories: 0 }),
  choice('dressing', {
    name: t('Dressing', 'Vinaigrette'),
    picture: 'dressing',
    min: 1,
    max: 1,
    options: {
      garden: [t('Garden Herbs', 'Herbes du jardin'), 70],
      caesar: [t('Creamy Garlic', 'Crémeuse à l’ail'), 140],
      plain: [t('Without Dressing', 'Sans vinaigrette'), 0],
    },
  }),
  choice('dips', {
    name: t('Dips', 'Trempettes'),
    picture: 'dips',
    min: 1,
    max: 2,
    options: {
      smoky: [t('Smoky Barbecue', 'Barbecue fumé'), 45],
      honey: [t('Honey Mustard', 'Miel et moutarde'), 60],
      garlic: [t('Garlic Cream', 'Crème à l’ail'), 90],
    },
  }),
];

const groups = new Map(modifierGroups.map((group) => [group.id, group]));
const modifiers = new Map(
  modifierGroups.flatMap((group) => group.modifiers).map((one) => [one.id, one]),
);
export const findGroup = (id: string): ModifierGroup | undefined => groups.get(id);
export const findModifier = (id: string): Modifier | undefined => modifiers.get(id);
export const groupOf = (modifierId: string): ModifierGroup | undefined =>
  modifierGroups.find((group) => group.modifiers.some(({ id }) => id === modifierId));
