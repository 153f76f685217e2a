import { useFormatCalories } from '@/state/menu/calories/format-calories';
import type { MenuEntryDto } from '@/state/menu/unified/menu-entry';

import { PriceLine } from '../../frame/price-line';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { useProductTotalPrice } from '../use-total-price';

import { OverSodiumLimitWarning } from './over-sodium-limit-warning';

/** Those of the product as it comes. */
export function useProductCalories({ nutrition }: MenuEntryDto): string {
  const formatCalories = useFormatCalories();
  return formatCalories(nutrition?.calories?.def ?? 0);
}

interface Props {
  /** Small text, and no word of salt. */
  small?: boolean;
  /** The price comes on top of something. */
  showPlusSign?: boolean;
}

/** What the product costs as it is put together, the same as on the button, and its calories. */
export function ProductPriceCalories({ small = false, showPlusSign = false }: Props) {
  const { selectedProduct, slotsSelections, productQuantity } = useProductWizardContext();
  const { cartIdEditing, rewardBenefitId } = useProductWizardFlow();
  const { formattedTotalPrice } = useProductTotalPrice(
    selectedProduct,
    slotsSelections,
    productQuantity,
    cartIdEditing,
    rewardBenefitId,
  );
  return (
    <PriceLine
      price={formattedTotalPrice}
      calories={useProductCalories(selectedProduct)}
      small={small}
      showPlusSign={showPlusSign}
      icon={small ? null : <OverSodiumLimitWarning />}
    />
  );
}
