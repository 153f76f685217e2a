import { logButtonClick } from '@/state/amplitude/clicks';
import { ClickEventComponentNames } from '@/state/amplitude/event-names';
import { emitEvent, EventName } from '@/utils/performance/event-bus';
import { getStaticPathname } from '@/utils/route-path-keeper';
import { routes } from '@/utils/routing/routes';

interface PressedTile {
  id: string;
  name: string | null | undefined;
  isProduct: boolean;
}

export const emitTileClickedEvent = ({
  sanityId,
  pathname,
}: {
  sanityId: string;
  pathname: string;
}): void =>
  emitEvent(EventName.MENU_TILE_CLICKED, { sanityId, isOnMainMenu: pathname === routes.menu });

export function reportTilePress({ id, name, isProduct }: PressedTile): void {
  const component = isProduct
    ? ClickEventComponentNames.PRODUCTS
    : ClickEventComponentNames.PRODUCT_SECTION_TILES;
  logButtonClick(
    { attributes: { component, name, componentId: id } },
    { logDuplicateClickEvent: true },
  );
  emitTileClickedEvent({ sanityId: id, pathname: getStaticPathname() });
}

export const reportTileImageLoaded = (sanityId: string): void =>
  emitEvent(EventName.MENU_TILE_IMAGE_LOADED, {
    sanityId,
    isOnMainMenu: getStaticPathname() === routes.menu,
    attributes: [],
  });
