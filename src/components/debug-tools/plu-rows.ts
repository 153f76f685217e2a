/*
 * Turns a till configuration into rows of label and code, ready to be drawn. The kind of
 * configuration decides which of its fields is read, and missing parts become empty text so that
 * the row still shows.
 */
import { PluTypes, type QuantityPlu, type VendorConfig } from '@/state/menu/pos-vendors';
import { concatenateSizePlu, getParentChildPlu } from '@/state/menu/plu';

export interface PluRow {
  label: string;
  /** The empty text where the content misses a part of it. */
  plu: string;
  /** The price stands below. */
  isStacked?: boolean;
  hasDivider?: boolean;
}

/**
 * A missing list gives no rows, and a null entry flattens away. An entry without a code stays,
 * with an empty one: `[{ plu: '1' }, null, {}]` gives two rows, '1' and ''.
 */
const toRows = (
  list: readonly (QuantityPlu | null)[] | null | undefined,
  toRow: (entry: QuantityPlu, plu: string) => PluRow,
): PluRow[] => (list ?? []).flatMap((entry) => (entry ? toRow(entry, entry.plu ?? '') : []));

/** What a tester reads of a product's codes for one make of till. */
export function getPluRows(config: VendorConfig | null | undefined): PluRow[] {
  // A missing configuration falls through to the default, just like an unknown kind, and gives no
  // rows.
  switch (config?.pluType) {
    case PluTypes.CONSTANT: {
      const plu = config.constantPlu ?? '';
      return [{ label: `${config.pluType}: ${plu}`, plu }];
    }
    case PluTypes.MULTI_CONSTANT:
      return toRows(config.multiConstantPlus, (_entry, plu) => ({
        label: `PLU: ${plu}`,
        plu,
        isStacked: true,
        hasDivider: true,
      }));
    // Parent '1' and child '2' give three rows: '1', '2' and the joined '1-2', each of which can
    // have a price of its own.
    case PluTypes.PARENT_CHILD: {
      const parent = config.parentChildPlu?.plu ?? '';
      const child = config.parentChildPlu?.childPlu ?? '';
      const both = getParentChildPlu(config) ?? '';
      return [
        { label: `Parent PLU: ${parent}`, plu: parent },
        { label: `Child PLU: ${child}`, plu: child },
        { label: `ParentChild PLU: ${both}`, plu: both },
      ];
    }
    case PluTypes.QUANTITY:
      return toRows(config.quantityBasedPlu, ({ quantity }, plu) => ({
        label: `PLU: ${plu} - QUANTITY: ${quantity}`,
        plu,
        hasDivider: true,
      }));
    // Code '9' with size 'L' reads '9-L'; without the size the whole code is empty.
    case PluTypes.SIZE_BASED: {
      const plu = concatenateSizePlu(config.sizeBasedPlu) ?? '';
      return [{ label: `${config.pluType}: ${plu}`, plu }];
    }
    default:
      return [];
  }
}
