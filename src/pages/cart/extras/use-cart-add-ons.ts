import { useState } from 'react';

import { randomUUID } from '@/platform/random';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { wantedLines } from '@/state/cart/wanted-lines';
import { useFoodware } from '@/state/content/use-foodware';
import { useAppSelector } from '@/state/global-state';
import { convertModActionsToSelections } from '@/state/menu/documents/build-entries/convert-actions';
import { getSelectionsFromMenuData } from '@/state/menu/documents/build-entries/selections';
import { transformMenuObjectToCartItem } from '@/state/menu/documents/build-entries/transform-menu-object';
import { useMenuPricingContext } from '@/state/menu/pricing/context';

import {
  countUnits,
  findSurplus,
  getSelections,
  type AddOnItem,
  type AddOnSection,
  type AddOnSectionOption,
} from './add-ons';

/** One unit of an add-on as it comes. */
function createUnit(item: AddOnItem) {
  const { modifierSelections = [] } = getSelectionsFromMenuData({ data: item });
  const { mainEntry } = transformMenuObjectToCartItem(item, {
    modifierSelections: convertModActionsToSelections(modifierSelections),
  });
  const cartId = randomUUID();
  return mainEntry && { ...mainEntry, isExtra: true, quantity: 1, cartId, lineId: cartId };
}

/** The add-ons in the cart, and what the guest is about to make of them. */
export function useCartAddOns({ addOnData }: { addOnData: readonly AddOnSection[] }) {
  const cart = useAppSelector(({ ordering }) => ordering.cart);
  const { isFoodware } = useFoodware();
  const { pricingFunction } = useMenuPricingContext();
  const { addItemToCart, removeAllFromCart } = useCartOperations();
  const [changes, setChanges] = useState<Readonly<Record<string, number>>>({});

  // A dish that is sold as an add-on too stays what it is.
  const extras = wantedLines(cart).filter(
    (line) => line.isExtra && !isFoodware('_id' in line ? line : { ...line, _id: line.id }),
  );
  const options = addOnData.flatMap((section) => section.options);
  const holdsAddOns = options.some(({ option }) => countUnits(extras, option._id) > 0);
  const [isEdit, setIsEdit] = useState(holdsAddOns);
  if (holdsAddOns && !isEdit) setIsEdit(true);

  const addOnSelections = getSelections(addOnData, extras, changes);
  const selected = Object.values(addOnSelections);

  /** None of it takes effect at once, any other number when the guest confirms. */
  const updateQuantityForItem = ({ _key, option }: AddOnSectionOption, quantity: number): void => {
    setChanges({ ...changes, [_key]: quantity });
    if (quantity === 0) {
      const cartIds = findSurplus(extras, option._id, 0);
      removeAllFromCart(cartIds.map((cartId) => ({ cartId })));
    }
  };

  const handleAddToCart = (): void => {
    for (const { _key, option } of options) {
      const quantity = changes[_key];
      if (quantity === undefined) continue;
      const surplus = findSurplus(extras, option._id, quantity);
      removeAllFromCart(surplus.map((cartId) => ({ cartId })));
      const missing = quantity - countUnits(extras, option._id);
      for (let left = missing; left > 0; left--) {
        const unit = createUnit(option);
        // One message says enough for all units.
        if (unit) addItemToCart(unit, undefined, left === 1);
      }
    }
  };

  return {
    addOnSelections,
    updateQuantityForItem,
    /** Cents. */
    totalPrice: selected.reduce(
      (sum, { data, quantity }) => sum + pricingFunction({ item: data, quantity }),
      0,
    ),
    totalQuantity: selected.reduce((sum, { quantity }) => sum + quantity, 0),
    isEdit,
    handleAddToCart,
  };
}
