import { isBackendCartEntry, type CartEntry } from '@/state/cart/cart-entry';

import { CustomEventNames, FALSE, ProductItemType, TRUE } from './event-names';
import { booleanToString, centsToDollars, type AttributeRecord } from './value-rules';

/** A product as the analytics services know it. */
interface AnalyticsProduct extends AttributeRecord {
  name: string;
  id: string;
  quantity: number;
  price: number;
  total_product_amount: number;
}

/** One cart entry as the analytics services know it. */
export interface CommerceProduct extends AnalyticsProduct {
  custom_attributes: AttributeRecord;
}

const ITEM = 'Item';

const idOf = (entry: CartEntry): string =>
  (isBackendCartEntry(entry) ? entry.sanityId : entry._id) ?? '';

const lineKeyOf = (entry: CartEntry): string =>
  (isBackendCartEntry(entry) ? entry.lineId : entry.cartId) || idOf(entry);

/** An entry and everything inside it, each before its children. */
export const flattenCartEntryItems = (entry: CartEntry): CartEntry[] => [
  entry,
  ...entry.children.flatMap(flattenCartEntryItems),
];

const innerItems = (entry: CartEntry): CartEntry[] =>
  flattenCartEntryItems(entry).filter(({ _id, type }) => _id !== entry._id && type === ITEM);

export function createProduct(entry: CartEntry): CommerceProduct | undefined {
  const id = idOf(entry);
  if (!id) return undefined;
  const { name = '', quantity } = entry;
  const price = entry.price ? centsToDollars(entry.price / quantity) : 0;

  const quantities = new Map<string, number>();
  for (const item of innerItems(entry)) {
    const itemId = item._id ?? '';
    quantities.set(itemId, (quantities.get(itemId) ?? 0) + item.quantity);
  }
  const sublevelItems = [...quantities].map(([itemId, count]) => ({ id: itemId, quantity: count }));
  const isParent = sublevelItems.length > 0;

  const details: AttributeRecord = {
    cartId: lineKeyOf(entry),
    comboChild: FALSE,
    isDonation: booleanToString(entry.isDonation),
    isExtra: booleanToString(entry.isExtra),
    'Item Level': isParent ? ProductItemType.Parent : ProductItemType.Child,
    sublevelItems: JSON.stringify(sublevelItems),
  };
  const levels: AttributeRecord = {};
  if (!isParent) {
    for (const level of ['L1', 'L2', 'L3', 'L4', 'L5'] as const) {
      levels[level] = entry.productHierarchy?.[level] ?? '';
    }
  }
  return {
    name,
    id,
    quantity,
    price,
    total_product_amount: price * quantity,
    custom_attributes: { ...details, ...levels },
    ...levels,
    ...details,
  };
}

export const createProducts = (entries: readonly CartEntry[]): CommerceProduct[] =>
  entries.map(createProduct).filter((product) => product !== undefined);

export const createSublevelProducts = (entry: CartEntry): CommerceProduct[] =>
  createProducts(innerItems(entry).filter((item) => item.productHierarchy)).map((product) => ({
    ...product,
    comboChild: TRUE,
    custom_attributes: { ...product.custom_attributes, comboChild: TRUE },
  }));

interface OrderRewards {
  cart: { rewardsApplied?: readonly { cartId?: string | null }[] | null };
}

export function createCRMProducts({
  serverOrder,
  cartEntries,
}: {
  serverOrder: OrderRewards;
  cartEntries: readonly CartEntry[];
}): CommerceProduct[] {
  const rewarded = new Set((serverOrder.cart.rewardsApplied ?? []).map(({ cartId }) => cartId));
  return cartEntries.flatMap((entry) => {
    const product = createProduct(entry);
    if (!product) return [];
    const rewardItem = booleanToString(rewarded.has(String(product.custom_attributes.cartId)));
    return [
      {
        ...product,
        rewardItem,
        custom_attributes: { ...product.custom_attributes, rewardItem },
      },
      ...createSublevelProducts(entry),
    ];
  });
}

/** All item ids that stand anywhere in the entries' products, as they come. */
export function getCartDataItems(entries: readonly CartEntry[]): string {
  const items = entries.map((entry) => ({ items: createProduct(entry) ?? null }));
  return (JSON.stringify({ items }).match(/item_\d{3,}/gi) ?? []).join(',');
}

const withoutOwnFields = (product: AnalyticsProduct): AttributeRecord => {
  const {
    id: _id,
    quantity: _quantity,
    name: _name,
    price: _price,
    total_product_amount: _total,
    ...rest
  } = product;
  return rest;
};

export const convertToSingleCommerceProduct = (product: AnalyticsProduct): AttributeRecord => ({
  ...withoutOwnFields(product),
  Quantity: String(product.quantity),
  Id: String(product.id),
  Name: String(product.name),
  'Total Product Amount': String(product.total_product_amount),
  Price: String(product.price),
});

export const reformatAttributesForSingularProduct = (
  product: CommerceProduct,
): AttributeRecord => ({
  ...withoutOwnFields(product),
  Name: product.name ?? '',
  Id: product.id ?? '',
  Price: String(product.price ?? ''),
  Quantity: String(product.quantity ?? ''),
  'Total Product Amount': String(product.total_product_amount ?? ''),
});

/** A menu item, combo or picker of the content service, as far as analytics reads it. */
export interface MenuDocument {
  _type: string;
  _id: string;
  name?: { locale?: string | null } | null;
  operationalItem?: { productNumber?: string | null } | null;
  productHierarchy?: CartEntry['productHierarchy'];
}

const hierarchyDetails = (levels: CartEntry['productHierarchy']): AttributeRecord => ({
  foodType: levels?.L1,
  category: levels?.L2,
  segment: levels?.L3,
  platform: levels?.L4,
  menuItemName: levels?.L5,
});

const convertPriceToNumber = (price: unknown): number =>
  typeof price === 'number' ? price : (Number.parseInt(String(price), 10) || 0) / 100;

function flattenCartEntries(entries: readonly CartEntry[], parent?: CartEntry): AttributeRecord[] {
  return entries.flatMap((entry) => {
    const isShown = entry.type === 'Combo' || entry.type === ITEM || !entry.type;
    const details = {
      name: entry.name ?? '',
      sanityId: entry.sanityId || entry._id,
      quantity: entry.quantity * (parent?.quantity ?? 1),
      price: entry.price ? convertPriceToNumber(entry.price) : 0,
      productType: entry.type,
      parentName: parent?.name ?? '',
      parentSanityId: parent?.sanityId || parent?._id,
      zupn: entry.productNumber,
      ...hierarchyDetails(entry.productHierarchy),
      isExtra: entry.isExtra ? true : '',
    };
    return [...(isShown ? [details] : []), ...flattenCartEntries(entry.children, entry)];
  });
}

/** The attribute `productsDetails`, from menu documents or from cart entries. */
export function getProductsDetails(
  list: readonly (CartEntry | MenuDocument)[],
  price = 0,
): AttributeRecord[] {
  const [first] = list;
  if (!first) return [];
  if ('_type' in first) {
    return (list as readonly MenuDocument[]).map((document) => ({
      name: document.name?.locale,
      sanityId: document._id,
      price,
      zupn: document.operationalItem?.productNumber,
      productType: document._type,
      ...hierarchyDetails(document.productHierarchy),
    }));
  }
  return 'type' in first ? flattenCartEntries(list as readonly CartEntry[]) : [];
}

export function flattenObject(record: object, prefix = 'products'): AttributeRecord {
  const flat: AttributeRecord = {};
  for (const [name, value] of Object.entries(record) as [string, unknown][]) {
    const key = prefix ? `${prefix}.${name}` : name;
    if (typeof value === 'object' && value !== null) Object.assign(flat, flattenObject(value, key));
    else flat[key] = value;
  }
  return flat;
}

/** For every field of any product the list of its values, so that the service can search them. */
export function expandProductAttributes(products: readonly object[]): Record<string, unknown[]> {
  const expanded: Record<string, unknown[]> = {};
  for (const product of products) {
    for (const [key, value] of Object.entries(flattenObject(product))) {
      (expanded[key] ??= []).push(value);
    }
  }
  return expanded;
}

const EXPANDABLE: readonly string[] = [
  CustomEventNames.E_COMMERCE_PURCHASE,
  CustomEventNames.E_COMMERCE_CHECKOUT,
  CustomEventNames.E_COMMERCE_VIEW_DETAIL,
];
export const isExpandableEvent = (name: string): boolean => EXPANDABLE.includes(name);
