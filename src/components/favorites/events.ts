import { logButtonClick } from '@/state/amplitude/clicks';
import { logTOVARProductsDetailsEvent } from '@/state/amplitude/commerce';
import {
  ClickEventComponentNames,
  CustomEventNames,
  EventTypes,
} from '@/state/amplitude/event-names';
import { logTOVAREvent } from '@/state/amplitude/log-event';
import type { CartEntry } from '@/state/cart/cart-entry';
import { getStaticPathname } from '@/utils/route-path-keeper';

const MENU_PAGE = '/menu/';

export function reportAddedToFavorites(sourcePage = MENU_PAGE): void {
  const name = CustomEventNames.ADD_ITEM_TO_FAVORITES;
  const component = ClickEventComponentNames.BUTTON;
  logButtonClick({ attributes: { 'Source Page': sourcePage, Name: name, name, component } });
}

export const reportHeart = (products: readonly CartEntry[], status: 'Favorite' | 'Unfavorite') =>
  logTOVARProductsDetailsEvent(
    {
      name: CustomEventNames.PRODUCT_FAVORITE_BUTTON_CLICKED,
      products,
      attributes: { status },
    },
    { skipLoggingToBraze: true },
  );

export function reportFavoriteLine(line: CartEntry): void {
  const pathname = getStaticPathname();
  reportAddedToFavorites(pathname.startsWith('/menu') ? MENU_PAGE : pathname);
  logTOVAREvent({
    name: CustomEventNames.ADD_ITEMS_TO_FAVORITE,
    type: EventTypes.Other,
    attributes: { productName: line.name },
  });
  reportHeart([line], 'Favorite');
}
