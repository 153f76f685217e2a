import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { createCartEntry } from '@/state/cart/build-entry';
import type { CartEntry } from '@/state/cart/cart-entry';
import { logger } from '@/utils/logger';

import { isCombo, isItem } from '../../menu-object-types';
import type { ComboSlotSelections, ModifierSelection } from '../../selections';
import { partitionModalState } from '../combo-slot-partition';
import type { MenuData } from '../menu-data';
import type { PickerSelections } from '../pickers';

interface Options {
  quantity?: number;
  modifierSelections?: readonly ModifierSelection[];
  /** Of the picker that has led to the product. */
  pickerSelections?: PickerSelections;
  comboSlotSelections?: ComboSlotSelections;
  shouldLogEvents?: boolean;
  /** Of the line that is replaced. */
  existingCartId?: string;
  /** Of the product's page. */
  pathname?: string;
  reorder?: boolean;
  menuObjectSettings?: CartEntry['menuObjectSettings'];
}

export interface TransformedCartItem {
  /** Missing when the product can't be made into a line. */
  mainEntry?: CartEntry;
  /** What was chosen beyond a meal's slots: lines of their own. */
  upsellEntries: CartEntry[];
  modifiersInjected: ModifierSelection[];
}

function tryToCreate(
  input: Parameters<typeof createCartEntry>[0],
  shouldLogEvents: boolean,
): CartEntry | undefined {
  try {
    return createCartEntry(input);
  } catch (error) {
    if (shouldLogEvents) {
      logEvent(CustomEventNames.OFFER_ADDED, EventTypes.Other, { Status: 'Failure' });
    }
    logger.error({ error, message: 'Create cart entry failure' });
    return undefined;
  }
}

/** Makes lines of the cart, without prices yet, of an item or a meal and what was chosen in it. */
export function transformMenuObjectToCartItem(
  menuObject: MenuData,
  {
    quantity = 1,
    modifierSelections = [],
    pickerSelections = {},
    comboSlotSelections = {},
    shouldLogEvents = false,
    existingCartId,
    pathname,
    reorder,
    menuObjectSettings,
  }: Options = {},
): TransformedCartItem {
  // What comes with a product needs no word, unless the till wants it.
  const modifiersInjected = modifierSelections.filter(
    ({ modifier, injectDefaultSelection }) => !modifier.default || injectDefaultSelection,
  );
  const common = { price: 0, pathname, reorder };
  const ofMainEntry = {
    ...common,
    cartId: existingCartId,
    quantity,
    modifierSelections: modifiersInjected,
    pickerSelections,
    menuObjectSettings,
  };
  if (isItem(menuObject)) {
    const mainEntry = tryToCreate({ item: menuObject, ...ofMainEntry }, shouldLogEvents);
    return { mainEntry, upsellEntries: [], modifiersInjected };
  }
  if (!isCombo(menuObject)) return { upsellEntries: [], modifiersInjected };

  const { includedComboSlotSelections, prunedItems } = partitionModalState(
    menuObject,
    comboSlotSelections,
    modifierSelections,
  );
  const mainEntry = tryToCreate(
    { item: menuObject, ...ofMainEntry, comboSlotSelections: includedComboSlotSelections },
    shouldLogEvents,
  );
  const upsellEntries = prunedItems.flatMap(
    ({ item, modifierSelections: ofItem }) =>
      tryToCreate(
        { item, ...common, quantity: item.quantity, modifierSelections: ofItem },
        shouldLogEvents,
      ) ?? [],
  );
  return { mainEntry, upsellEntries, modifiersInjected };
}
