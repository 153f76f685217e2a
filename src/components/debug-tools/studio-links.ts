import { MenuObjectTypes } from '@/state/menu/menu-object-types';
import { getConfigValue } from '@/utils/environment';

/** How the editors' studio calls the kinds of the menu. */
const STUDIO_SLUGS: Readonly<Record<string, string>> = {
  [MenuObjectTypes.ITEM]: 'item',
  [MenuObjectTypes.COMBO]: 'menuCombo',
  [MenuObjectTypes.PICKER]: 'menuPicker',
};

const getMenuUrl = (...path: string[]) =>
  `${getConfigValue({ key: 'contentStudioUrl', defaultValue: '' })}/desk/orderLevelContent;menu;${path.join(';')}`;

/** Where an editor changes a product. */
export const getSanityDocumentUrl = (kind: string, id: string): string =>
  getMenuUrl(STUDIO_SLUGS[kind] ?? kind, id);

export const getSanityModifierUrl = (itemId: string, modifierId: string): string =>
  getMenuUrl('item', itemId, modifierId);
