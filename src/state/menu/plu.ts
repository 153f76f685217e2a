import {
  PluQualifier,
  PluTypes,
  PosVendors,
  type QuantityPlu,
  type VendorConfig,
  type VendorConfigs,
  type WithVendorConfigs,
} from './pos-vendors';

/** Prices in integer cents by the code under which a till rings something up. */
export type PluPrices = Readonly<Record<string, number>>;
/** The same as the gateway sends it: a price may be a text, or missing. */
export type RawPluPrices = Readonly<Record<string, string | number | null>>;

/** A price that can't be read is none. */
export function readPluPrices(received: RawPluPrices | null | undefined): PluPrices | null {
  if (!received) return null;
  const prices: Record<string, number> = {};
  for (const [plu, value] of Object.entries(received)) {
    const price = typeof value === 'number' ? value : Number.parseFloat(value ?? '');
    if (!Number.isNaN(price)) prices[plu] = price;
  }
  return prices;
}

type PluList = readonly (QuantityPlu | null)[] | null | undefined;
type MaybeConfig = VendorConfig | null | undefined;
type MaybeVendor = string | null | undefined;
type MaybeObject = WithVendorConfigs | null | undefined;

/** Codes for two things that are rung up as one. */
const join = (first?: string | null, second?: string | null): string | null =>
  first && second ? `${first}-${second}` : null;

const present = (list: PluList): QuantityPlu[] => list?.filter((entry) => entry !== null) ?? [];

export const getVendorConfig = (object: MaybeObject, vendor: MaybeVendor): VendorConfig | null =>
  (vendor && object?.vendorConfigs?.[vendor as keyof VendorConfigs]) || null;

export const getConstantPlu = (config: MaybeConfig): string | null =>
  (config?.pluType === PluTypes.CONSTANT && config.constantPlu) || null;

export const getParentChildPlu = (config: MaybeConfig): string | null =>
  config?.pluType === PluTypes.PARENT_CHILD
    ? join(config.parentChildPlu?.plu, config.parentChildPlu?.childPlu)
    : null;

export const concatenateSizePlu = (sizeBasedPlu: VendorConfig['sizeBasedPlu']): string | null =>
  join(sizeBasedPlu?.comboPlu, sizeBasedPlu?.comboSize);

export const sortQuantityBasedPlus = (list: PluList): QuantityPlu[] =>
  present(list).toSorted((a, b) => (a.quantity ?? 0) - (b.quantity ?? 0));

export const minQuantityPlu = (list: PluList = []): QuantityPlu | undefined =>
  sortQuantityBasedPlus(list)[0];

/** The code of just that pack size; without a quantity, of the smallest. */
export function getQuantityBasedPlu(list: PluList, quantity?: number | null): string | null {
  const entry = quantity
    ? present(list).find((pack) => pack.quantity === quantity)
    : minQuantityPlu(list);
  return entry?.plu ?? null;
}

/** The packs that make up a quantity, the largest first. What no pack fits stays uncovered. */
export function bestPlusForQuantity(
  list: PluList,
  prices: PluPrices | null | undefined,
  quantity: number,
): QuantityPlu[] {
  const packs = sortQuantityBasedPlus(list).filter(
    ({ plu, quantity: size }) => plu && prices && plu in prices && size && size >= 1,
  );
  let left = quantity;
  return packs.toReversed().flatMap((pack) => {
    const size = pack.quantity ?? 1;
    const count = Math.floor(left / size);
    left -= count * size;
    return Array.from({ length: count }, () => pack);
  });
}

/** How many times the price of one counts: "no" cancels it, a half counts half. */
export function reduceMultiConstantPluQuantity(list: PluList): number {
  const plus = present(list);
  if (plus.some(({ qualifier }) => qualifier === PluQualifier.NO)) return 0;
  return plus.reduce(
    (total, { qualifier, quantity }) =>
      total + (qualifier === PluQualifier.HALF ? 0.5 : (quantity ?? 0)),
    0,
  );
}

export const computeSimpleModifierPlu = ({
  modifier,
  vendor,
}: {
  modifier: MaybeObject;
  vendor: MaybeVendor;
}): string | null => getConstantPlu(getVendorConfig(modifier, vendor));

const MAIN_ITEM_VENDORS: readonly string[] = [
  PosVendors.NCR,
  PosVendors.NCR_DELIVERY,
  PosVendors.QDI,
  PosVendors.QDI_DELIVERY,
];

/** These tills ring up what is in a combo together with the combo's main item. */
export const shouldUseMainItemCompositePlu = (vendor: MaybeVendor): boolean =>
  MAIN_ITEM_VENDORS.includes(vendor ?? '');

function getParentPlu(config: MaybeConfig, mainItemPlu: string | null): string | null {
  if (config?.pluType !== PluTypes.SIZE_BASED) return getConstantPlu(config);
  const sizePlu = concatenateSizePlu(config.sizeBasedPlu);
  return mainItemPlu ? join(sizePlu, mainItemPlu) : sizePlu;
}

function getChildPlu(config: MaybeConfig, mainItemPlu: string | null): string | null {
  switch (config?.pluType) {
    case PluTypes.MULTI_CONSTANT:
      return config.multiConstantPlus?.[0]?.plu || null;
    case PluTypes.PARENT_CHILD: {
      const plu = getParentChildPlu(config);
      return plu && mainItemPlu ? (config.parentChildPlu?.plu ?? null) : plu;
    }
    default:
      return getConstantPlu(config);
  }
}

/** The code of a modifier on its item, or of an item in a combo. */
export function computeCompositeModifierPlu({
  item,
  modifier,
  vendor,
}: {
  item: (WithVendorConfigs & { mainItem?: MaybeObject }) | null | undefined;
  modifier: MaybeObject;
  vendor: MaybeVendor;
}): string | null {
  const mainItemPlu = shouldUseMainItemCompositePlu(vendor)
    ? computeSimpleModifierPlu({ modifier: item?.mainItem, vendor })
    : null;
  return join(
    getParentPlu(getVendorConfig(item, vendor), mainItemPlu),
    getChildPlu(getVendorConfig(modifier, vendor), mainItemPlu),
  );
}

export const computeUpsellModifierPlu = ({
  modifier,
  vendor,
}: {
  modifier: MaybeObject;
  vendor: MaybeVendor;
}): string | null =>
  shouldUseMainItemCompositePlu(vendor)
    ? getParentChildPlu(getVendorConfig(modifier, vendor))
    : null;
