import { usePathname } from 'expo-router';

import { useRepriceCartEntries } from '@/state/cart/reprice';
import { useFavoritesContext } from '@/state/favorites/context';
import { selectors, store } from '@/state/global-state';
import { transformMenuObjectToCartItem } from '@/state/menu/documents/build-entries/transform-menu-object';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';
import { hapticImpact, HapticsImpactStyle } from '@/utils/haptics';

import { useIsForFavorite } from '../../frame/use-is-for-favorite';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { getComboSlotSelections, getModifierSelections } from '../selections';

import { buildUnits } from './build-units';
import { usePlaceEntries } from './use-place-entries';
import { useRedeemOffer } from './use-redeem-offer';
import { useRedeemReward } from './use-redeem-reward';

/** Where the product has gone. A favourite leads on by itself, once it has the product. */
export type Destination = 'cart' | 'favorite';

/** Makes lines of what the page has put together. */
function useBuildEntries() {
  const pathname = usePathname();
  const { isOffer } = useMainMenuContext();
  const { selectedProduct, userSelections, editedEntry } = useProductWizardContext();
  return (quantity: number) =>
    transformMenuObjectToCartItem(selectedProduct, {
      quantity,
      modifierSelections: getModifierSelections(userSelections),
      pickerSelections: userSelections.pickerAspects,
      comboSlotSelections: getComboSlotSelections(userSelections.comboSlot, selectedProduct),
      menuObjectSettings: selectedProduct.menuObjectSettings,
      pathname,
      existingCartId: editedEntry?.cartId,
      shouldLogEvents: isOffer,
    });
}

/** Sends what the page has put together to the cart, or to the favourite being edited. */
export function useProductCart(): { addToOrder: () => Destination } {
  const { isOffer } = useMainMenuContext();
  const { productQuantity, editedEntry } = useProductWizardContext();
  const { rewardBenefitId } = useProductWizardFlow();
  const { editFavorite } = useFavoritesContext();
  const isForFavorite = useIsForFavorite();
  const reprice = useRepriceCartEntries();
  const buildEntries = useBuildEntries();
  const placeEntries = usePlaceEntries();
  const redeemOffer = useRedeemOffer();
  const redeemReward = useRedeemReward();

  const addToOrder = (): Destination => {
    if (isForFavorite) {
      const { mainEntry, upsellEntries } = buildEntries(productQuantity);
      const cartEntries = reprice(mainEntry ? [mainEntry, ...upsellEntries] : upsellEntries);
      editFavorite({ cartEntries });
      return 'favorite';
    }
    const units = buildUnits(productQuantity, () => buildEntries(1));
    const entries = reprice(
      units.flatMap(({ mainEntry, upsellEntries }) =>
        mainEntry && !isOffer ? [mainEntry, ...upsellEntries] : upsellEntries,
      ),
    );
    if (isOffer) {
      for (const { mainEntry } of units) {
        if (mainEntry) redeemOffer(mainEntry, mainEntry.cartId === editedEntry?.cartId);
      }
    }
    placeEntries(entries);
    if (rewardBenefitId) {
      const applied = selectors.loyalty.selectAppliedLoyaltyRewards(store.getState());
      // The line that is changed keeps its reward.
      redeemReward(
        entries.filter(({ cartId }) => !applied[cartId]),
        rewardBenefitId,
      );
    }
    hapticImpact({ style: HapticsImpactStyle.Heavy });
    return 'cart';
  };
  return { addToOrder };
}
