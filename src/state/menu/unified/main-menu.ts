import { EntryTypeEnum } from '@/generated/graphql-gateway/enums';

import { isEntryAvailable } from './availability';
import { mapImageResourceToSanityImage, type MenuImage } from './images';
import type { IndexedMenu } from './indexed-menu';
import type { MenuEntryDto, PosServiceMode } from './menu-entry';
import { getEntryPriceOrZero } from './products';

export type MainMenuNodeType = 'PICKER' | 'SECTION' | 'COMBO' | 'ITEM';

/** What the menu's pages show: only what can be ordered now. */
export interface MainMenuNode {
  id: string;
  type: MainMenuNodeType;
  name: string;
  image: { resource: MenuImage; description: string };
  children: MainMenuNode[];
  /** Of whatever has a price; integer cents. Calories are missing where nobody has counted them. */
  product?: { price: number; calories?: number };
}

interface Moment {
  posServiceMode: PosServiceMode;
  /** The parts of the day that are being served. */
  dayPartIds: readonly string[];
}

export const getMainMenuNodeType = (type: EntryTypeEnum): MainMenuNodeType =>
  type === EntryTypeEnum.PICKER || type === EntryTypeEnum.SECTION || type === EntryTypeEnum.COMBO
    ? type
    : EntryTypeEnum.ITEM;

function toNode(entry: MenuEntryDto, posServiceMode: PosServiceMode): MainMenuNode {
  const { id, type, name, image, price, nutrition } = entry;
  const node: MainMenuNode = {
    id,
    type: getMainMenuNodeType(type),
    name: name?.locale ?? id,
    image: {
      resource: mapImageResourceToSanityImage(image?.resource ?? ''),
      description: image?.altText?.locale ?? '',
    },
    children: [],
  };
  if (price) {
    node.product = {
      price: getEntryPriceOrZero(entry, posServiceMode),
      calories: nutrition?.calories?.def ?? nutrition?.calories?.min ?? undefined,
    };
  }
  return node;
}

/** The tree below an entry. A section that has nothing to sell isn't in it. */
export function createMainMenuNode(
  menu: IndexedMenu,
  id: string | null | undefined,
  moment: Moment,
): MainMenuNode | undefined {
  const entry = menu.find(id);
  if (!entry || !isEntryAvailable(entry, moment.posServiceMode, moment.dayPartIds)) {
    return undefined;
  }
  const node = toNode(entry, moment.posServiceMode);
  if (entry.type !== EntryTypeEnum.SECTION && entry.type !== EntryTypeEnum.MENU) return node;
  for (const { entryId } of entry.options?.entries ?? []) {
    const child = createMainMenuNode(menu, entryId, moment);
    if (child) node.children.push(child);
  }
  return node.children.length > 0 ? node : undefined;
}
