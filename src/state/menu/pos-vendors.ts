import { isDelivery, type ServiceMode } from '@/state/service-mode/modes';

/** The makes of till, each with a key for pickup and one for delivery. */
export enum PosVendors {
  BRINK = 'brink',
  BRINK_DELIVERY = 'brinkDelivery',
  HALVERRN = 'halvern',
  HALVERN_DELIVERY = 'halvernDelivery',
  NCR = 'ncr',
  NCR_DELIVERY = 'ncrDelivery',
  QDI = 'qdi',
  QDI_DELIVERY = 'qdiDelivery',
  SICOM = 'sicom',
  SICOM_DELIVERY = 'sicomDelivery',
}

/** Which field of a `VendorConfig` carries its codes. */
export enum PluTypes {
  CONSTANT = 'constantPlu',
  IGNORE = 'ignore',
  MULTI_CONSTANT = 'multiConstantPlus',
  PARENT_CHILD = 'parentChildPlu',
  QUANTITY = 'quantityBasedPlu',
  SIZE_BASED = 'sizeBasedPlu',
}

export enum PluQualifier {
  ADD = 'ADD',
  HALF = '1/2',
  NO = 'NO',
}

export interface QuantityPlu {
  quantity?: number | null;
  plu?: string | null;
  qualifier?: string | null;
}

/** How one make of till rings up one object of the menu. */
export interface VendorConfig {
  /** One of `PluTypes`. */
  pluType?: string | null;
  parentSanityId?: string | null;
  constantPlu?: string | null;
  discountPlu?: string | null;
  /** One code for each pack size. */
  quantityBasedPlu?: (QuantityPlu | null)[] | null;
  /** Several codes that are rung together. */
  multiConstantPlus?: (QuantityPlu | null)[] | null;
  parentChildPlu?: { plu?: string | null; childPlu?: string | null } | null;
  sizeBasedPlu?: { comboPlu?: string | null; comboSize?: string | null } | null;
}

/** An object's codes for every make of till; one without an entry can't be rung up there. */
export type VendorConfigs = Partial<Record<`${PosVendors}`, VendorConfig | null>>;

export interface WithVendorConfigs {
  vendorConfigs?: VendorConfigs | null;
}

/** "PRODUCT_NUMBER" as "productNumber". */
const toCamelCase = (text: string): string =>
  text
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .split(/[\s_-]+/)
    .filter(Boolean)
    .map((word, index) => {
      const lower = word.toLowerCase();
      return index === 0 ? lower : lower.charAt(0).toUpperCase() + lower.slice(1);
    })
    .join('');

/** The key under which a restaurant's till finds its codes; null when it has no till. */
export function getPosVendorFromStore(
  store: { pos?: { vendor?: string | null } | null } | null | undefined,
  serviceMode?: ServiceMode | null,
): string | null {
  const vendor = store?.pos?.vendor;
  if (!vendor) return null;
  return toCamelCase(vendor) + (isDelivery(serviceMode) ? 'Delivery' : '');
}
