import { UUID_REGEX_STRING } from '@/utils/constants';

import { routes } from './routes';

export { routes };

const OFFER_ITEM = new RegExp(`^${routes.offers}/${UUID_REGEX_STRING}`);

/** Each takes the current path without its query. */
export const isSectionRoute = (path: string) => path.startsWith(`${routes.menu}/section/`);
export const isRecentItemsRoute = (path: string) => path.startsWith(routes.menuRecent);
export const isFavoritesRoute = (path: string) => path.startsWith(routes.menuFavorites);
export const isOfferItemRoute = (path: string) => OFFER_ITEM.test(path);
export const isItemPickerOrComboRoute = (path: string) => /(item|picker|combo)\//.test(path);
/** The path of a tab's own pages, not of one that opens over them. */
export const isFirstLevelPath = (path: string | undefined) => !path?.split('/')[3];
