import { unwrap } from '@/utils/unwrap';

import { isEntryAvailable, isProductAvailable } from './availability';
import type { IndexedMenu } from './indexed-menu';
import {
  isAspectOption,
  isCombo,
  isPicker,
  type EntryReferenceDto,
  type MenuEntryDto,
  type PosServiceMode,
  type PriceDto,
} from './menu-entry';

/** Integer cents; nothing when it has no price of its own in this way of service. */
export const getEntryPrice = (
  entry: Pick<MenuEntryDto, 'price'>,
  posServiceMode: PosServiceMode,
  override?: PriceDto | null,
): number | undefined => override?.[posServiceMode] ?? entry.price?.[posServiceMode] ?? undefined;

export const getEntryPriceOrZero = (...args: Parameters<typeof getEntryPrice>): number =>
  getEntryPrice(...args) ?? 0;

export const getFirstDefaultId = (entry: MenuEntryDto, fallBackToFirstOption = true): string =>
  unwrap(
    entry.options?.defaults?.[0] ||
      (fallBackToFirstOption ? entry.options?.entries?.[0]?.entryId : undefined),
    `No default found for ${entry.id}`,
  );

export const getFirstOption = (entry: MenuEntryDto): EntryReferenceDto =>
  unwrap(entry.options?.entries?.[0], `No options found for ${entry.id}`);

/**
 * The product that an entry leads to. The one that its defaults lead to wins when it is sold; only
 * otherwise the cheapest of the others. An item never replaces a combo, nor the other way round.
 */
export function findCheapestAvailableProduct(
  menu: IndexedMenu,
  startId: string,
  posServiceMode: PosServiceMode,
  /** Takes the first one, whatever it costs. */
  isFirstEnough = false,
  best?: MenuEntryDto,
): MenuEntryDto | undefined {
  const entry = menu.find(startId);
  if (!entry) return best;
  if (entry.id !== best?.id && isProductAvailable(entry, posServiceMode)) {
    if (isFirstEnough || !best) return entry;
    if (isCombo(best) !== isCombo(entry)) return best;
    const bestPrice = getEntryPrice(best, posServiceMode) ?? Number.MAX_VALUE;
    return getEntryPriceOrZero(entry, posServiceMode) < bestPrice ? entry : best;
  }
  if (isAspectOption(entry) && !isEntryAvailable(entry, posServiceMode)) return undefined;
  // In place of a meal that isn't sold, nobody wants just its side.
  if (isCombo(entry)) return best;

  const references = entry.options?.entries ?? [];
  if (references.length === 0) return best;
  const search = (id: string, found?: MenuEntryDto) =>
    findCheapestAvailableProduct(menu, id, posServiceMode, isFirstEnough, found);
  const defaultId = getFirstDefaultId(entry);
  const byDefault = search(defaultId, best);
  if (byDefault) return byDefault;
  let found = best;
  for (const { entryId } of references) {
    if (entryId === defaultId) continue;
    found = search(entryId, found) ?? found;
    if (found && isFirstEnough) return found;
  }
  return found;
}

/** The product that a picker stands for, after the choices that were made in it. */
export function getPickerProduct(
  menu: IndexedMenu,
  picker: MenuEntryDto,
  /** The chosen option's id by aspect. */
  pickerSelections: Readonly<Record<string, string | undefined>>,
  posServiceMode: PosServiceMode,
  aspectId?: string,
): MenuEntryDto {
  if (!isPicker(picker)) throw new Error('Entry is not a picker');
  const aspect = aspectId || getFirstDefaultId(picker);
  const chosen = pickerSelections[aspect];
  const product = chosen
    ? findCheapestAvailableProduct(menu, chosen, posServiceMode, true)
    : findCheapestAvailableProduct(menu, aspect, posServiceMode);
  return unwrap(product, `No available product found under picker "${picker.id}"`);
}
