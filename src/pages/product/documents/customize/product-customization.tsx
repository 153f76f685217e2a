import { useRef } from 'react';
import type { ScrollView } from 'react-native';

import { InnerLayout, LayoutContainer } from '@/components/layout-container';
import { Box } from '@/ruv/components/box';
import { useMaybePlayAudioOnceOnMount } from '@/state/app-takeover/play-audio';
import { useFormatMessage } from '@/state/intl/format-message';
import type { MenuItem } from '@/state/menu/documents/menu-data';
import { getItemOptions } from '@/state/menu/documents/modifiers';
import { isItem, isPicker } from '@/state/menu/menu-utils';
import { getDefaultComboSlotOption } from '@/state/menu/pricing/default-combo-slot-option';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';

import { ProductScroll } from '../../frame/product-scroll';
import { useProductTakeover } from '../../frame/use-product-takeover';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { ProductDetailHeader } from '../product-detail-header';
import type { SummarySlot } from '../selections';
import { COMBO_SLOT_TYPE_NAMES, ComboSlotType, getComboSlotType } from '../steps';

import { ProductCustomizationDrinks } from './drinks';
import { ItemModifiers } from './item-modifiers';
import { ProductPickerFlow } from './product-picker-flow';
import { ProductCustomizationOptions, type ItemChoice } from './product-customization-options';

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

/** By these names a campaign keeps its sounds; one for the aspects of a picker it hasn't. */
const SOUNDS = {
  [ComboSlotType.SIDES]: 'PickerCustomizationSides',
  [ComboSlotType.DRINKS]: 'PickerCustomizationDrinks',
} as const;

function useSlotSound(slot: SummarySlot | undefined): void {
  const { additionalAudioSteps } = useProductTakeover();
  const kind = slot && getSlotKind(slot);
  useMaybePlayAudioOnceOnMount(
    slot && additionalAudioSteps?.[kind ? SOUNDS[kind] : 'PickerCustomization'],
  );
}

const getChoices = ({ comboSlot }: SummarySlot): ItemChoice[] =>
  (comboSlot?.options ?? []).filter((choice): choice is ItemChoice => Boolean(choice?.option));

interface SlotProps {
  slotKey: string;
  /** In pixels from the top of the step. */
  scrollTo: (y: number) => void;
}

/** What can be changed on the chosen item stands below all that could be chosen. */
function ProductCustomizationItem({
  slotKey,
  choices,
  scrollTo,
}: SlotProps & { choices: ItemChoice[] }) {
  const { menuObject, answered } = useProductWizardContext();
  const modifiersTop = useRef(0);
  // In a picker nothing is chosen until the guest has said so.
  const isChosen = !isPicker(menuObject) || answered.includes(slotKey);
  const showModifiers = (item: MenuItem) => {
    if (getItemOptions(item).length > 0 && modifiersTop.current) scrollTo(modifiersTop.current);
  };
  return (
    <>
      <ProductCustomizationOptions
        slotKey={slotKey}
        choices={choices}
        hasModifiers={false}
        onChoose={showModifiers}
      />
      <Box
        minHeight="240px"
        onLayout={({ nativeEvent }) => {
          modifiersTop.current = nativeEvent.layout.y;
        }}
      >
        {isChosen ? <ItemModifiers slotKey={slotKey} /> : null}
      </Box>
    </>
  );
}

function SlotChoices({ slotKey, slot, scrollTo }: SlotProps & { slot: SummarySlot }) {
  const choices = getChoices(slot);
  const kind = getSlotKind(slot);
  // There may be one thing left, which nobody has to tap.
  if (choices.length <= 1) return <ItemModifiers slotKey={slotKey} />;
  if (kind === ComboSlotType.DRINKS) {
    return <ProductCustomizationDrinks slotKey={slotKey} choices={choices} />;
  }
  if (kind === ComboSlotType.SIDES) {
    return <ProductCustomizationOptions slotKey={slotKey} choices={choices} hasModifiers />;
  }
  return <ProductCustomizationItem slotKey={slotKey} choices={choices} scrollTo={scrollTo} />;
}

/** One aspect of a picker, or one part of the product and what can be changed on it. */
export function ProductCustomization() {
  useRumPageView('product-customization', 'Product Customization');
  const formatMessage = useFormatMessage();
  const { userSelections } = useProductWizardContext();
  const { slotKeyToCustomize, isSingleSlot } = useProductWizardFlow();
  const slot = userSelections.comboSlot[slotKeyToCustomize];
  const kind = slot && getSlotKind(slot);
  useSlotSound(slot);
  const scroll = useRef<ScrollView>(null);
  const scrollTo = (y: number) => scroll.current?.scrollTo({ y, animated: true });
  const itemName = isSingleSlot ? slot?.selectedItem?.name?.locale : undefined;
  return (
    <>
      <ProductDetailHeader
        title={itemName || formatMessage({ id: kind ? TITLES[kind] : 'zimbrio' })}
        comboSlotType={getKindName(slot)}
      />
      <ProductScroll ref={scroll}>
        <LayoutContainer isFullContainer>
          <InnerLayout py="$2">
            {slot ? (
              <SlotChoices slotKey={slotKeyToCustomize} slot={slot} scrollTo={scrollTo} />
            ) : (
              <ProductPickerFlow aspectId={slotKeyToCustomize} />
            )}
          </InnerLayout>
        </LayoutContainer>
      </ProductScroll>
    </>
  );
}
