import { findModifier, findProduct } from './menu';

const KEYS = ['brink', 'halvern', 'ncr', 'qdi', 'sicom'];

const config = (plu: string) => ({
  pluType: plu ? 'constantPlu' : 'ignore',
  constantPlu: plu || null,
});

/** The till's code of a product or choice, for every make of till. */
export function vendorConfigsOf(id: string) {
  const one = config(findProduct(id)?.plu ?? findModifier(id)?.plu ?? '');
  return Object.fromEntries(
    KEYS.flatMap((key) => [key, `${key}Delivery`]).map((key) => [key, one]),
  );
}

export const posIdsOf = (id: string) => {
  const one = config(findProduct(id)?.plu ?? findModifier(id)?.plu ?? '');
  return { plu: one, deliveryPlu: one, injectionMode: 'ITEM', injectionType: 'PLU' };
};
