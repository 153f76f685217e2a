import { InnerLayout, LayoutContainer } from '@/components/layout-container';
import { useFormatMessage } from '@/state/intl/format-message';
import { isItem } from '@/state/menu/menu-object-types';
import { getDefaultComboSlotOption } from '@/state/menu/pricing/default-combo-slot-option';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';

import { ProductScroll } from '../../frame/product-scroll';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { ProductDetailHeader } from '../product-detail-header';
import type { SummarySlot } from '../selections';
import { COMBO_SLOT_TYPE_NAMES, ComboSlotType, getComboSlotType } from '../steps';

import { ProductCustomizationDrinks } from './drinks';
import { ItemModifiers } from './item-modifiers';
import { PickerAspectSelector } from './picker-aspect-selector';
import { SlotOptions, type ItemChoice } from './slot-options';

const TITLES = {
  [ComboSlotType.SIDES]: 'chooseSide',
  [ComboSlotType.DRINKS]: 'chooseDrink',
} as const;

function getSlotKind({ comboSlot }: SummarySlot): ComboSlotType | undefined {
  const usual = getDefaultComboSlotOption(comboSlot)?.option;
  return usual && isItem(usual) ? getComboSlotType(usual) : undefined;
}

function getKindName(slot: SummarySlot | undefined): string {
  if (!slot) return 'Picker Aspect';
  const kind = getSlotKind(slot);
  return kind ? COMBO_SLOT_TYPE_NAMES[kind] : 'Item';
}

const getChoices = ({ comboSlot }: SummarySlot): ItemChoice[] =>
  (comboSlot?.options ?? []).filter((choice): choice is ItemChoice => Boolean(choice?.option));

function SlotChoices({ slotKey, slot }: { slotKey: string; slot: SummarySlot }) {
  const choices = getChoices(slot);
  const kind = getSlotKind(slot);
  // There may be one thing left, which nobody has to tap.
  if (choices.length <= 1) return <ItemModifiers slotKey={slotKey} />;
  if (kind === ComboSlotType.DRINKS) {
    return <ProductCustomizationDrinks slotKey={slotKey} choices={choices} />;
  }
  const isSide = kind === ComboSlotType.SIDES;
  return (
    <>
      <SlotOptions slotKey={slotKey} choices={choices} hasModifiers={isSide} />
      {isSide ? null : <ItemModifiers slotKey={slotKey} />}
    </>
  );
}

/** One aspect of a picker, or one part of the product and what can be changed on it. */
export function ProductCustomization() {
  useRumPageView('product-customization', 'Product Customization');
  const formatMessage = useFormatMessage();
  const { userSelections } = useProductWizardContext();
  const { slotKeyToCustomize, isSingleSlot } = useProductWizardFlow();
  const slot = userSelections.comboSlot[slotKeyToCustomize];
  const kind = slot && getSlotKind(slot);
  const itemName = isSingleSlot ? slot?.selectedItem?.name?.locale : undefined;
  return (
    <>
      <ProductDetailHeader
        title={itemName || formatMessage({ id: kind ? TITLES[kind] : 'zimbrio' })}
        comboSlotType={getKindName(slot)}
      />
      <ProductScroll>
        <LayoutContainer isFullContainer>
          <InnerLayout py="$2">
            {slot ? (
              <SlotChoices slotKey={slotKeyToCustomize} slot={slot} />
            ) : (
              <PickerAspectSelector aspectId={slotKeyToCustomize} />
            )}
          </InnerLayout>
        </LayoutContainer>
      </ProductScroll>
    </>
  );
}
