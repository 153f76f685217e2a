import type { CartEntry } from '@/state/cart/cart-entry';
import type { VendorConfigs } from '@/state/menu/pos-vendors';
import type { ServiceMode } from '@/state/service-mode/modes';
import type { Store } from '@/state/store/record';

type Comparable = Pick<Store, 'number' | 'pos' | 'isOneMenu'>;

/** Before the first choice there is no till, and none is like it. */
function haveSameVendor(one: Comparable, other: Comparable): boolean {
  const vendor = one.pos?.vendor?.toLowerCase();
  return Boolean(vendor) && vendor === other.pos?.vendor?.toLowerCase();
}

interface WithConfigs {
  vendorConfigs?: VendorConfigs | null;
}

/** The lines can be rung up at every make of till. */
export const haveAllVendorConfigs = (lines: readonly WithConfigs[]): boolean =>
  lines.every(({ vendorConfigs }) => vendorConfigs && Object.values(vendorConfigs).every(Boolean));

/** Whether lines of the older menu are as good at another restaurant as where they were built. */
export const fitsAsItIs = (
  lines: readonly WithConfigs[],
  from: { store: Comparable; serviceMode?: ServiceMode | null },
  to: { store: Comparable; serviceMode?: ServiceMode | null },
): boolean =>
  (from.serviceMode === to.serviceMode &&
    (from.store.number === to.store.number || haveSameVendor(from.store, to.store))) ||
  haveAllVendorConfigs(lines);

/** What has to become of a cart that goes along to another restaurant. */
export function chooseRebuild(
  lines: readonly CartEntry[],
  from: { store: Comparable; serviceMode?: ServiceMode | null },
  to: { store: Comparable; serviceMode?: ServiceMode | null },
): 'from documents' | 'from the unified menu' | 'nothing' {
  if (lines.length === 0) return 'nothing';
  const [wasUnified, isUnified] = [Boolean(from.store.isOneMenu), Boolean(to.store.isOneMenu)];
  if (isUnified) return wasUnified ? 'nothing' : 'from the unified menu';
  return wasUnified || !fitsAsItIs(lines, from, to) ? 'from documents' : 'nothing';
}
