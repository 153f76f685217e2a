import type { MenuItem, MenuItemOption, MenuModifier } from '@/state/menu/documents/menu-data';
import { getItemOptions, getModifiers } from '@/state/menu/documents/modifiers';
import type { MenuPricing } from '@/state/menu/pricing/context';
import { isChoice, ModifierType, type MappedModifier } from '@/state/menu/unified/modifiers';

const getMultiplier = ({ modifierMultiplier }: MenuModifier): number =>
  modifierMultiplier?.multiplier ?? 0;

/** By which control an option of an item is chosen. */
export function getModifierType(option: MenuItemOption): ModifierType {
  const { maxAmount, singleChoiceOnly, displayModifierMultiplierName } = option;
  const modifiers = getModifiers(option);
  if ((maxAmount ?? 0) > 1) return ModifierType.MULTIPLE_CHOICE;
  if (singleChoiceOnly) {
    return maxAmount === 1 ? ModifierType.SINGLE_CHOICE : ModifierType.NON_NUMERIC;
  }
  const isOnOrOff = modifiers.every((modifier) => [0, 1].includes(getMultiplier(modifier)));
  if (modifiers.length === 2 && isOnOrOff) return ModifierType.CHECKBOX;
  return displayModifierMultiplierName ? ModifierType.NON_NUMERIC : ModifierType.NUMERIC;
}

export const isChoiceOption = (option: MenuItemOption): boolean =>
  isChoice({ type: getModifierType(option) });

/** Whether the guest has something to choose in it. */
export const hasChoice = (option: MenuItemOption): boolean =>
  getModifiers(option).length > (isChoiceOption(option) ? 0 : 1);

/** How much has to be chosen: a list wants to be full. */
export const getWantedAmount = (option: MenuItemOption): number =>
  isChoiceOption(option) ? (option.maxAmount ?? 0) : 0;

/** The list from which a guest has to choose: the item's first. */
export const getRequiredOption = (item: MenuItem | undefined): MenuItemOption | undefined =>
  item && getItemOptions(item).find((option) => isChoiceOption(option) && hasChoice(option));

/** What is chosen unless the guest says otherwise. */
export const getUsualModifier = (option: MenuItemOption): MenuModifier | undefined =>
  getModifiers(option).find((modifier) => modifier.default) ?? getModifiers(option)[0];

const stringify = (image: object | null | undefined): string | undefined =>
  image ? JSON.stringify(image) : undefined;

/** An option of an item as the controls show it. */
function mapItemOption(
  item: MenuItem,
  itemOption: MenuItemOption,
  priceForItemOptionModifier: MenuPricing['priceForItemOptionModifier'],
): MappedModifier {
  const type = getModifierType(itemOption);
  const max = itemOption.maxAmount ?? 1;
  const multipliers = getModifiers(itemOption).map((modifier) => ({
    id: modifier._key ?? '',
    name: modifier.name?.locale ?? '',
    prefix: modifier.modifierMultiplier?.prefix?.locale ?? '',
    multiplier: getMultiplier(modifier),
    nutrition: { calories: { def: modifier.nutrition?.calories } },
    price: priceForItemOptionModifier({ item, itemOption, modifier }),
    image: stringify(modifier.modifierMultiplier?.modifier?.image),
  }));
  return {
    id: itemOption._key ?? '',
    name: itemOption.name?.locale ?? '',
    quantity: { min: getWantedAmount(itemOption), max },
    multipliers,
    defaultMultipliers: [getUsualModifier(itemOption)?._key ?? ''],
    singleChoiceOnly: Boolean(itemOption.singleChoiceOnly),
    displayModifierMultiplierName: Boolean(itemOption.displayModifierMultiplierName),
    type,
    image: multipliers[0]?.image,
  };
}

/** What can be changed on an item, without what the aspects of its picker have decided. */
export const mapItemOptions = (
  item: MenuItem,
  exclusions: ReadonlySet<string>,
  priceForItemOptionModifier: MenuPricing['priceForItemOptionModifier'],
): MappedModifier[] =>
  getItemOptions(item)
    .filter((option) => hasChoice(option) && !exclusions.has(option._key ?? ''))
    .map((option) => mapItemOption(item, option, priceForItemOptionModifier))
    .filter(({ type }) => type !== ModifierType.NUMERIC);
