import { CartEntryType, ComboSlotUiPattern } from '@/state/cart/cart-entry';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { isDummyCartEntry } from '@/state/cart/selection-labels';

/** How the menu shows what is in a product. */
export interface ProductDisplay {
  /** Ids of choices that cost nothing. */
  freeChoices: ReadonlySet<string>;
  /** By the option's id. */
  patterns: ReadonlyMap<string, string>;
}

interface Wishes {
  includeModifiers?: boolean;
  includeQuantity?: boolean;
}

type Line = GatewayLine & { uiPattern?: string | null };

function isLeftOut(line: Line, { patterns }: ProductDisplay): boolean {
  if (line.isDummyItem || isDummyCartEntry({ ...line, children: line.children ?? [] })) return true;
  const pattern = line.uiPattern || patterns.get(line.sanityId ?? '');
  return (
    pattern === ComboSlotUiPattern.COLLAPSED ||
    (line.type === CartEntryType.comboSlot && pattern === ComboSlotUiPattern.HIDDEN)
  );
}

const capitalize = (name: string): string =>
  name
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

/** What is in an ordered line, one text for each thing, with what it cost beyond the usual. */
export function composeDescription(
  line: GatewayLine,
  display: ProductDisplay,
  { includeModifiers = false, includeQuantity = false }: Wishes,
  formatCents: (cents: number) => string,
): string[] {
  const units = line.quantity ?? 1;
  const found = new Map<string, { quantity: number; cents: number }>();

  const collect = (children: readonly Line[] | null | undefined): void => {
    for (const child of children ?? []) {
      if (isLeftOut(child, display)) continue;
      const isModifier = child.type === CartEntryType.itemOptionModifier;
      if (child.type === CartEntryType.item || (includeModifiers && isModifier)) {
        const name = capitalize(child.name ?? '');
        const known = found.get(name) ?? { quantity: 0, cents: 0 };
        const isFree = display.freeChoices.has(child.sanityId ?? '');
        found.set(name, {
          quantity: known.quantity + units * (child.quantity ?? 1),
          cents: known.cents + (isFree ? 0 : (child.price ?? 0) * units),
        });
      }
      collect(child.children);
    }
  };
  collect(line.children);

  return Array.from(found, ([name, { quantity, cents }]) => {
    const price = cents === 0 ? '' : `${cents > 0 ? '+' : ''}${formatCents(cents)}`;
    return [includeQuantity ? quantity : '', name, price].join(' ');
  });
}
