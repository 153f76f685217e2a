import type { MinimalCartEntry } from '@/state/cart/cart-entry';
import type { MenuSelection } from '@/state/cart/minimal/menu-selections';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';

/** As much of a waiting line as its price depends on. */
export type DebugCartLine = Pick<MinimalCartEntry, 'id' | 'quantity' | 'price'> & {
  menuSelections: MenuSelection[];
};

const fillMenuSelections = (selections: readonly MenuSelection[] = []): MenuSelection[] =>
  selections.map((selection) => ({
    ...selection,
    menuSelections: fillMenuSelections(selection.menuSelections),
  }));

export const toDebugCartLine = ({
  id,
  quantity,
  price,
  menuSelections,
}: MinimalCartEntry): DebugCartLine => ({
  id,
  quantity,
  price,
  menuSelections: fillMenuSelections(menuSelections),
});

/** What a restaurant would be asked to price. */
export function usePriceOrderV2Input(menuSelections: readonly DebugCartLine[]) {
  const { store } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  return { storeId: store.number ?? null, serviceMode, cart: { menuSelections } };
}
