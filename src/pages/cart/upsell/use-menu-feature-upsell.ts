import { wantedLines } from '@/state/cart/wanted-lines';
import { useAppSelector } from '@/state/global-state';
import type { MenuItem } from '@/state/menu/documents/menu-data';
import { useMenuOptionsContext } from '@/state/menu/documents/menu-options-context';
import { useFeatureMenu } from '@/state/menu/feature-menu';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';

const MOST_ITEMS = 5;

/** A line of the cart, also one that the gateway has yet to build. */
interface Line {
  _id?: string;
  id?: string;
  children?: readonly Line[] | null;
}

/** Whether it is in the cart already, also as part of a meal, where it is named after the meal. */
export const existsInEntries = (itemId: string, lines: readonly Line[]): boolean =>
  lines.some(({ _id, id = _id, children }) =>
    Boolean(
      id === itemId ||
      id?.endsWith(`$${itemId}`) ||
      (children && existsInEntries(itemId, children)),
    ),
  );

/** What the restaurant would add to this order. */
export function useMenuFeatureUpsell(): { items: MenuItem[]; loading: boolean } {
  const { featureMenu, featureMenuLoading } = useFeatureMenu();
  const { filterForAvailability, areReady } = useMenuOptionsContext();
  const { isPosDataLoading } = useStoreContext();
  const { isDelivery } = useServiceModeContext();
  const cart = useAppSelector(({ ordering }) => ordering.cart);
  const lines = wantedLines(cart);
  const offered = isDelivery
    ? featureMenu?.upsellItemsAtCheckoutDelivery
    : featureMenu?.upsellItemsAtCheckoutRestaurant;
  const items = (offered ?? [])
    .filter((item) => item !== null)
    .filter((item) => !existsInEntries(item._id, lines) && filterForAvailability(item));
  const loading = featureMenuLoading || isPosDataLoading || !areReady;
  return { items: items.slice(0, MOST_ITEMS), loading };
}
