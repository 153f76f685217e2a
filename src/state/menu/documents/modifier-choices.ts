import { MenuObjectTypes } from '../menu-object-types';
import type { ModifierSelection } from '../selections';
import type { MenuItem, MenuItemOption, MenuModifier } from './menu-data';
import { getItemOptions, getModifiers, ModifierComponentStyle } from './modifiers';

/** How the controls of an option show what the guest has chosen in it. */

type Choices = readonly ModifierSelection[];
type MaybeId = string | null | undefined;

const findChoice = (
  { _key }: Pick<MenuModifier, '_key'>,
  choices: Choices,
  comboSlotId: MaybeId,
  option?: MenuItemOption,
): ModifierSelection | undefined =>
  choices.find(
    (choice) =>
      (choice.comboSlotId ?? undefined) === (comboSlotId ?? undefined) &&
      (choice._key === _key || choice.modifier._key === _key) &&
      (!option || choice._key === option._key),
  );

const isModifier = (thing: MenuModifier | MenuItemOption): thing is MenuModifier =>
  (thing._type ?? thing.type) === MenuObjectTypes.ITEM_OPTION_MODIFIER;

/** An option with two sides is on when the second is chosen. */
export function isModifierSelected(
  thing: MenuModifier | MenuItemOption,
  choices: Choices,
  comboSlotId?: MaybeId,
  option?: MenuItemOption,
): boolean {
  const choice = findChoice(thing, choices, comboSlotId, option);
  if (!choice || isModifier(thing)) return Boolean(choice);
  const modifiers = getModifiers(thing);
  return modifiers.length === 2 && modifiers[1]?._key === choice.modifier._key;
}

export function getStepperSelectionIndex(
  option: MenuItemOption,
  choices: Choices,
  comboSlotId?: MaybeId,
): number {
  const choice = findChoice(option, choices, comboSlotId);
  return choice ? getModifiers(option).findIndex(({ _key }) => _key === choice.modifier._key) : 0;
}

export const modifierSelectedQuantity = (
  option: MenuItemOption,
  choices: Choices,
  comboSlotId?: MaybeId,
): number => findChoice(option, choices, comboSlotId)?.modifier.quantity ?? 0;

/** In an item whose only question is which one it shall be. */
export function getSelectorSelectionIndex(
  item: MenuItem,
  choices: Choices,
  comboSlotId?: MaybeId,
): number {
  const [option] = getItemOptions(item);
  const style = option?.componentStyle || ModifierComponentStyle.Selector;
  if (!option || style !== ModifierComponentStyle.Selector) return -1;
  return getModifiers(option).findIndex((modifier) =>
    isModifierSelected(modifier, choices, comboSlotId, option),
  );
}

export const curriedModifierMultiplierNameFromIndex =
  (option: MenuItemOption) =>
  (index: number): string => {
    const modifier = getModifiers(option)[index];
    const step = modifier?.modifierMultiplier;
    const name = option.displayModifierMultiplierName ? step?.prefix : modifier?.name;
    return name?.locale || String(step?.multiplier ?? '');
  };
