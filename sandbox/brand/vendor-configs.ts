import { findModifier, groupOf, type Modifier } from './choices';
import type { Codes } from './kinds';
import { findProduct } from './menu';

const KEYS = ['brink', 'halvern', 'ncr', 'qdi', 'sicom'];

function codesOfModifier({ id, plu, multiplier }: Modifier): Codes {
  if (!groupOf(id)?.isRungByPortion) return { pluType: 'constantPlu', constantPlu: plu };
  const qualifier = multiplier === 0 ? 'NO' : 'ADD';
  return {
    pluType: 'multiConstantPlus',
    multiConstantPlus: [{ quantity: multiplier, plu, qualifier }],
  };
}

function configOf(id: string): Codes {
  const modifier = findModifier(id);
  if (modifier) return codesOfModifier(modifier);
  return findProduct(id)?.codes ?? { pluType: 'ignore' };
}

/** The same codes for every make of till. */
export const toVendorConfigs = (codes: Codes) =>
  Object.fromEntries(KEYS.flatMap((key) => [key, `${key}Delivery`]).map((key) => [key, codes]));

/** The till's codes of a product or choice. */
export const vendorConfigsOf = (id: string) => toVendorConfigs(configOf(id));

export const posIdsOf = (id: string) => {
  const one = configOf(id);
  return { plu: one, deliveryPlu: one, injectionMode: 'ITEM', injectionType: 'PLU' };
};
