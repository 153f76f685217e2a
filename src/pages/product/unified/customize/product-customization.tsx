import { InnerLayout, LayoutContainer } from '@/components/layout-container';
import { useFormatMessage } from '@/state/intl/format-message';
import { ComboSlotType, getComboSlotType } from '@/state/menu/unified/classify';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { isCombo } from '@/state/menu/unified/menu-entry';

import { ProductScroll } from '../../frame/product-scroll';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { ProductCustomizationModifiers } from '../customize/product-customization-modifiers';
import { ProductCustomizationDrinks } from '../sides-and-drinks/product-customization-drinks';
import { ProductCustomizationSides } from '../sides-and-drinks/product-customization-sides';

import { ProductDetailHeader } from './product-detail-header';

const TITLES = {
  [ComboSlotType.SIDES]: 'chooseSide',
  [ComboSlotType.DRINKS]: 'chooseDrink',
  [ComboSlotType.PICKER_ASPECT]: 'zimbrio',
} as const;

function useTitle(slotType: ComboSlotType): string {
  const formatMessage = useFormatMessage();
  const { menuObject, selectedProduct } = useProductWizardContext();
  const comboName = isCombo(menuObject) ? selectedProduct.name?.locale : undefined;
  return comboName || formatMessage({ id: TITLES[slotType] });
}

function SlotChoices({ slotType }: { slotType: ComboSlotType }) {
  if (slotType === ComboSlotType.DRINKS) return <ProductCustomizationDrinks />;
  if (slotType === ComboSlotType.SIDES) return <ProductCustomizationSides shouldRenderModifiers />;
  return (
    <>
      <ProductCustomizationSides shouldRenderModifiers={false} />
      <ProductCustomizationModifiers />
    </>
  );
}

/** One slot of the product: which item is in it, and what can be changed on that. */
export function ProductCustomization() {
  const { indexedMenu } = useUnifiedMenuContext();
  const { currentFlowStep } = useProductWizardFlow();
  const slotType = getComboSlotType(indexedMenu, currentFlowStep.slotKey);
  const title = useTitle(slotType);
  return (
    <>
      <ProductDetailHeader title={title} />
      <ProductScroll>
        <LayoutContainer isFullContainer>
          <InnerLayout py="$2">
            <SlotChoices slotType={slotType} />
          </InnerLayout>
        </LayoutContainer>
      </ProductScroll>
    </>
  );
}
