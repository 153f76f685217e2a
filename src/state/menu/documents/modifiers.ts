import { isCombo, isItem, MenuObjectTypes } from '../menu-object-types';
import { PosVendors, type VendorConfigs } from '../pos-vendors';
import type { ChosenModifier, ModifierSelection } from '../selections';
import type { MenuData, MenuItem, MenuItemOption, MenuModifier } from './menu-data';

/** How the guest chooses in an option. One without a style is a selector. */
export enum ModifierComponentStyle {
  /** From less to more, such as none, light, regular and extra. */
  Stepper = 'stepper',
  /** With or without. */
  Boolean = 'boolean',
  /** One of several. */
  Selector = 'selector',
}

/** A modifier with all that its three layers at the content service say of it. */
export type ItemOptionModifier = ChosenModifier & { _type: string };

const VENDORS = Object.values(PosVendors);

type Layers = readonly (VendorConfigs | null | undefined)[];

/** For each make of till, the nearest layer that says how to ring the thing up counts. */
export function mergeVendorConfigs(layers: Layers): VendorConfigs {
  const [nearest, ...others] = layers.filter(Boolean) as VendorConfigs[];
  const isComplete = (vendor: PosVendors) =>
    nearest?.[vendor] || (nearest?.[vendor] === null && !others.some((layer) => layer[vendor]));
  // Thousands of modifiers say it all themselves.
  if (nearest && VENDORS.every(isComplete)) return nearest;
  const merged: VendorConfigs = {};
  for (const vendor of VENDORS) {
    merged[vendor] = layers.find((layer) => layer?.[vendor])?.[vendor] ?? null;
  }
  return merged;
}

export function makeItemOptionModifier(
  modifier: MenuModifier & { quantity?: number | null },
): ItemOptionModifier {
  const { modifierMultiplier, quantity, name } = modifier;
  const prefix = modifierMultiplier?.prefix?.locale ?? '';
  const ownName = modifierMultiplier?.modifier?.name?.locale ?? '';
  return {
    _key: modifier._key,
    _type: modifier._type ?? modifier.type ?? '',
    default: modifier.default,
    modifierMultiplier,
    name: name?.locale ? name : { locale: `${prefix} ${ownName}` },
    nutrition: modifier.nutrition,
    quantity: quantity && quantity > 1 ? quantity : 1,
    vendorConfigs: mergeVendorConfigs([
      modifier.vendorConfigs,
      modifierMultiplier?.vendorConfigs,
      modifierMultiplier?.modifier?.vendorConfigs,
    ]) as ItemOptionModifier['vendorConfigs'],
  };
}

export const getModifiers = ({ options }: Pick<MenuItemOption, 'options'>): MenuModifier[] =>
  options?.filter((modifier) => modifier !== null) ?? [];

export const getItemOptions = ({ options }: Pick<MenuItem, 'options'>): MenuItemOption[] =>
  options?.filter((option) => option !== null) ?? [];

/** The item with whole modifiers. An option that it lists twice counts once, as it was said last. */
export function modifiersForItem<T extends MenuItem>(item: T): T {
  const options = new Map<unknown, MenuItemOption>();
  for (const option of getItemOptions(item)) {
    options.set(option._key, {
      ...option,
      options: getModifiers(option).map((modifier) => makeItemOptionModifier(modifier)),
    });
  }
  return { ...item, options: [...options.values()] };
}

/** Under their headings, in the order in which these first appear. */
export function groupItemOptionsUsingDisplayGroups<
  T extends Pick<MenuItemOption, 'name' | 'displayGroup'>,
>(itemOptions: readonly T[]): { title: string; options: T[] }[] {
  const groups = new Map<string, T[]>();
  for (const option of itemOptions) {
    const title = option.displayGroup?.name?.locale || option.name?.locale || '';
    groups.set(title, [...(groups.get(title) ?? []), option]);
  }
  return [...groups].map(([title, options]) => ({ title, options }));
}

const findDefaultModifier = (option: Pick<MenuItemOption, 'options'>): MenuModifier | undefined =>
  getModifiers(option).find((modifier) => modifier.default);

const getMultiplier = (modifier?: Pick<MenuModifier, 'modifierMultiplier'>): number =>
  modifier?.modifierMultiplier?.multiplier ?? 0;

/** What comes with the item, or less of it. */
export const isDefaultOrLess = (
  option: Pick<MenuItemOption, 'options'>,
  modifier: Pick<MenuModifier, 'default' | 'modifierMultiplier'>,
): boolean =>
  Boolean(modifier.default) ||
  getMultiplier(modifier) <= getMultiplier(findDefaultModifier(option));

export const filterExcludedItemOptions =
  (exclusions: readonly ({ value?: string | null } | null)[] | null | undefined) =>
  <T extends Pick<MenuItemOption, '_key'>>(itemOptions: readonly T[]): T[] =>
    itemOptions.filter(({ _key }) => !exclusions?.some((exclusion) => exclusion?.value === _key));

export function onlyDefaultModifierIsAvailable(option: Pick<MenuItemOption, 'options'>): boolean {
  const [first, ...others] = getModifiers(option);
  return Boolean(first?.default) && others.length === 0;
}

/** An option is worth showing when there is something to choose in it. */
export const shouldDisplayItemOption = (option: Pick<MenuItemOption, 'options'>): boolean =>
  getModifiers(option).length > 0 && !onlyDefaultModifierIsAvailable(option);

export const shouldDisplayItemOptionGroup = (group: {
  options: readonly Pick<MenuItemOption, 'options'>[];
}): boolean => group.options.some(shouldDisplayItemOption);

const getDefaultModifiersForItem = (item: MenuItem, comboSlotId?: string): ModifierSelection[] =>
  getItemOptions(item).flatMap((option) => {
    const modifier = findDefaultModifier(option);
    if (!modifier) return [];
    return {
      _key: option._key,
      _type: option._type ?? option.type ?? MenuObjectTypes.ITEM_OPTION,
      componentStyle: option.componentStyle,
      itemId: item._id,
      fifoPositions: [],
      name: modifier.name,
      modifier: { ...modifier, quantity: 1 },
      upsellModifier: option.upsellModifier,
      ...(comboSlotId ? { comboSlotId } : undefined),
    };
  });

/** What an item or a meal comes with. */
export function getDefaultModifiersForMenuItem(
  object: MenuData | null | undefined,
): ModifierSelection[] {
  if (!object) return [];
  if (isItem(object)) return getDefaultModifiersForItem(object);
  if (!isCombo(object)) return [];
  const ofSlots = (object.options ?? []).flatMap((slot) => {
    const options = slot?.options?.filter((option) => option !== null) ?? [];
    const usual = options.find(({ defaultAmount }) => defaultAmount) ?? options[0];
    const item = usual?.option;
    return item && isItem(item) ? getDefaultModifiersForItem(item, slot?._id) : [];
  });
  return [...(object.mainItem ? getDefaultModifiersForItem(object.mainItem) : []), ...ofSlots];
}
