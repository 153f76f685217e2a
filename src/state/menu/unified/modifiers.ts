import { EntryTypeEnum } from '@/generated/graphql-gateway/enums';

import { hasOptionEntries, mapAvailableOptions } from './availability';
import { stringifySanityImage } from './images';
import type { IndexedMenu } from './indexed-menu';
import {
  getEnglishName,
  type MenuEntryDto,
  type NutritionDto,
  type PosServiceMode,
  type QuantityDto,
} from './menu-entry';
import { getEntryPriceOrZero } from './products';
import type { ModifierQuantities } from './slot-selections';

/** By which control a group of modifiers is chosen. */
export enum ModifierType {
  NON_NUMERIC = 'NON_NUMERIC',
  NUMERIC = 'NUMERIC',
  CHECKBOX = 'CHECKBOX',
  SINGLE_CHOICE = 'SINGLE_CHOICE',
  MULTIPLE_CHOICE = 'MULTIPLE_CHOICE',
}

/** The bounds of a group that names none. */
export const QUANTITY_DEFAULTS = { min: 0, max: 1 } as const;

/** One choice of a group, such as "No", "Light" or "Extra". */
export interface ModifierMultiplier {
  id: string;
  name: string;
  /** The name without the group's. */
  prefix: string;
  /** How much of it: 0, 0.5, 1, 1.5 or 2. */
  multiplier: number;
  nutrition?: NutritionDto | null;
  /** Integer cents. */
  price: number;
  /** A content image reference as JSON text. */
  image?: string;
}

/** A group of modifiers of an item, as it is shown and changed. */
export interface MappedModifier {
  id: string;
  name: string;
  quantity: { min: number; max: number };
  multipliers: ModifierMultiplier[];
  /** Ids of what is chosen unless the guest says otherwise. */
  defaultMultipliers: string[];
  singleChoiceOnly: boolean;
  displayModifierMultiplierName: boolean;
  type: ModifierType;
  /** A content image reference as JSON text. */
  image?: string;
}

/** What a modifier costs in its group. */
export function getModifierMultiplierPrice(
  group: MenuEntryDto,
  modifierId: string,
  posServiceMode: PosServiceMode,
): number {
  const reference = group.options?.entries?.find(({ entryId }) => entryId === modifierId);
  return (
    getEntryPriceOrZero(group, posServiceMode) +
    (reference ? getEntryPriceOrZero(reference, posServiceMode) : 0)
  );
}

const PREFIXES = ['No', 'Light', 'Regular', 'Extra'];

function getPrefix(name: string, groupName: string): string {
  const [firstWord = ''] = name.split(' ');
  if (PREFIXES.includes(firstWord)) return firstWord;
  const at = name.toLowerCase().indexOf(groupName.toLowerCase());
  const rest = name.slice(at + groupName.length);
  // Of "Sans oignons" in the group "Oignon", "Sans s" would be left.
  const isWhole = at >= 0 && !/^\p{L}/u.test(rest);
  return (isWhole ? name.slice(0, at) + rest : name).trim();
}

/** The restaurants' tills write the amount into the id; else the name tells it. */
const MULTIPLIERS_BY_ID = { '_0-00': 0, '_0-50': 0.5, '_1-00': 1, '_1-50': 1.5, '_2-00': 2 };
const MULTIPLIERS_BY_NAME = { light: 0.5, regular: 1, extra: 2, 'dipping sauce': 1 };

function getMultiplier(id: string, name: string): number {
  const isIn = (text: string) => (entry: [string, number]) => text.includes(entry[0]);
  const found =
    Object.entries(MULTIPLIERS_BY_ID).find(isIn(id)) ??
    Object.entries(MULTIPLIERS_BY_NAME).find(isIn(name.toLowerCase()));
  return found?.[1] ?? 0;
}

function getModifierType({
  quantity,
  multipliers,
  singleChoiceOnly,
}: Pick<MappedModifier, 'quantity' | 'multipliers' | 'singleChoiceOnly'>): ModifierType {
  if (quantity.max > 1) return ModifierType.MULTIPLE_CHOICE;
  if (singleChoiceOnly && quantity.max === 1) return ModifierType.SINGLE_CHOICE;
  const amounts = multipliers.map(({ multiplier }) => multiplier).toSorted();
  const isOnOrOff = amounts.join() === '0,1';
  return !singleChoiceOnly && isOnOrOff ? ModifierType.CHECKBOX : ModifierType.NON_NUMERIC;
}

/** Nothing for a group of which the restaurant has no option. */
export function mapModifier(
  menu: IndexedMenu,
  groupId: string,
  /** How many groups the item has. */
  groupCount: number,
  posServiceMode: PosServiceMode,
  bounds?: QuantityDto | null,
): MappedModifier | undefined {
  const group = menu.get(groupId, { type: EntryTypeEnum.MODIFIER_GROUP });
  if (!hasOptionEntries(group, posServiceMode)) return undefined;

  const multipliers = mapAvailableOptions(
    menu,
    posServiceMode,
    group.options?.entries,
    (_reference, { id, name, nutrition, image }): ModifierMultiplier => ({
      id,
      name: name?.locale ?? id,
      prefix: getPrefix(name?.locale ?? '', group.name?.locale ?? ''),
      multiplier: getMultiplier(id, getEnglishName({ name }) || id),
      nutrition,
      price: getModifierMultiplierPrice(group, id, posServiceMode),
      image: stringifySanityImage(image),
    }),
  );
  const quantity = {
    min: bounds?.min ?? QUANTITY_DEFAULTS.min,
    max: bounds?.max ?? QUANTITY_DEFAULTS.max,
  };
  const [first, second] = multipliers;
  // Two of one amount are different things, such as the last two dressings.
  const arePair = second !== undefined && first?.multiplier === second.multiplier;
  // The last one that is left has to be chosen like any other.
  const isLast = second === undefined && quantity.min > 0;
  const singleChoiceOnly = groupCount === 1 && (multipliers.length > 2 || arePair || isLast);
  const defaults = group.options?.defaults;
  return {
    id: group.id,
    name: group.name?.locale ?? group.id,
    quantity,
    multipliers,
    defaultMultipliers: defaults?.length ? defaults : multipliers.slice(0, 1).map(({ id }) => id),
    singleChoiceOnly,
    displayModifierMultiplierName: true,
    type: getModifierType({ quantity, multipliers, singleChoiceOnly }),
    image: stringifySanityImage(group.image),
  };
}

/** One of several, or several at once, where the guest picks from a list. */
export const isChoice = ({ type }: Pick<MappedModifier, 'type'>): boolean =>
  type === ModifierType.MULTIPLE_CHOICE || type === ModifierType.SINGLE_CHOICE;

/** A list with one choice is none, unless something has to be chosen from it. */
export const getValidModifiersForSelection = (
  modifiers: readonly MappedModifier[],
): MappedModifier[] =>
  modifiers.filter(
    (modifier) =>
      !isChoice(modifier) || modifier.multipliers.length > 1 || modifier.quantity.min > 0,
  );

export const getMultiplierLabel = (
  showPrefix: boolean,
  { prefix, multiplier }: Pick<ModifierMultiplier, 'prefix' | 'multiplier'>,
): string => (showPrefix && prefix) || String(multiplier);

export function getSelectedMultiplier(
  { multipliers, defaultMultipliers }: MappedModifier,
  selections: ModifierQuantities,
): ModifierMultiplier | undefined {
  const selected = Object.keys(selections)[0] ?? defaultMultipliers[0];
  return multipliers.find(({ id }) => id === selected);
}

export const isMultiplierVisuallySelected = ({
  multiplier,
}: Pick<ModifierMultiplier, 'multiplier'>): boolean => multiplier !== 0;
