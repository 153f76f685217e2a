import { MenuObjectTypes } from '@/state/menu/menu-object-types';

type Maybe<T> = T | null | undefined;
type List<T> = Maybe<readonly Maybe<T>[]>;

interface PickerOption {
  option?: Maybe<{ _id: string }>;
  pickerItemMappings?: List<{ pickerAspectValueIdentifier?: string | null }>;
}

/** What badges read of a section, a picker, a meal or an item of the content-fetched menu. */
export interface BadgeMenuObject {
  _id: string;
  _type: string;
  options?: Maybe<readonly unknown[]>;
  pickerAspects?: List<{
    pickerAspectOptions?: List<{ identifier?: string | null }>;
  }>;
}

type BadgeOption = Partial<BadgeMenuObject> & PickerOption;
const getOptions = ({ options }: Pick<BadgeMenuObject, 'options'>): BadgeOption[] =>
  (options ?? []).filter((option) => Boolean(option)) as BadgeOption[];

/** All that is to carry a badge: what the promotion asks for, and what it is found in. */
export function buildEntitiesWithBadgeMap(
  menuData: readonly BadgeMenuObject[],
  cartRequirement: ReadonlySet<string>,
): Set<string> {
  const { ITEM, COMBO, PICKER, PICKER_OPTION } = MenuObjectTypes;
  const badges = new Set<string>();
  for (const parent of menuData) {
    for (const entry of getOptions(parent)) {
      const { _id: id = '', _type: type } = entry;
      const isProduct = type === ITEM || type === COMBO;
      const isPickerWithOne =
        type === PICKER &&
        getOptions(entry).some(({ option }) => cartRequirement.has(option?._id ?? ''));
      if ((isProduct && cartRequirement.has(id)) || isPickerWithOne) {
        badges.add(id);
        badges.add(parent._id);
      }
      const productId = type === PICKER_OPTION ? entry.option?._id : undefined;
      if (productId && cartRequirement.has(productId)) badges.add(productId);
    }
  }
  return badges;
}

/** Whether the promotion holds for the product, however it is chosen. */
export function getShouldShowMenuObjectBadge(
  menuObject: BadgeMenuObject,
  cartRequirement: ReadonlySet<string>,
): boolean {
  const { ITEM, COMBO, PICKER } = MenuObjectTypes;
  if (menuObject._type === PICKER) {
    return getOptions(menuObject).every(({ option }) => cartRequirement.has(option?._id ?? ''));
  }
  const isProduct = menuObject._type === ITEM || menuObject._type === COMBO;
  return isProduct && cartRequirement.has(menuObject._id);
}

/** Whether each choice on a picker's first page can still lead to a product with a badge. */
export function canEveryFirstAspectLeadToBadge(
  picker: BadgeMenuObject,
  badges: ReadonlySet<string>,
): boolean {
  const getIdentifiers = (at: number) =>
    picker.pickerAspects?.[at]?.pickerAspectOptions?.map((value) => value?.identifier) ?? [];
  const withBadge = getOptions(picker)
    .filter(({ option }) => badges.has(option?._id ?? ''))
    .map(({ pickerItemMappings }) =>
      pickerItemMappings?.map((mapping) => mapping?.pickerAspectValueIdentifier),
    );
  const seconds = getIdentifiers(1);
  return getIdentifiers(0).every((first) =>
    seconds.some((second) =>
      withBadge.some((chosen) => chosen?.includes(first) && chosen.includes(second)),
    ),
  );
}
