import { marketing } from '@/platform/braze';
import { logger } from '@/utils/logger';

type Attributes = Record<string, unknown>;

const PURCHASE = 'eCommerce - Purchase';

const ACTIONS: Record<string, string> = {
  'eCommerce - AddToCart': 'AddToCart',
  'eCommerce - RemoveFromCart': 'RemoveFromCart',
  'eCommerce - Checkout': 'checkout',
  Click: 'click',
  'eCommerce - ViewDetail': 'view_detail',
  [PURCHASE]: 'purchase',
};

export const amplitudeEcommerceEventToBrazeEventName = (name: string, isTotal = false): string =>
  `eCommerce - ${ACTIONS[name]} - ${isTotal ? 'Total' : 'Item'}`;

export function logBrazeCustomEvent(name: string, attributes?: Attributes): void {
  marketing.logCustomEvent(name, attributes);
}

function toNumber(value: unknown): unknown {
  if (value === undefined || value === null || value === '') return value;
  const number = typeof value === 'number' ? value : Number.parseFloat(String(value));
  return Number.isFinite(number) ? number : 0;
}

/** In place: the analytics service gets the same record afterwards, with the same numbers. */
function cleanProduct(product: Attributes): Attributes {
  for (const field of ['total_product_amount', 'price', 'quantity']) {
    if (field in product) product[field] = toNumber(product[field]);
  }
  return product;
}

function toEventProperties(source: Attributes): Attributes {
  const {
    products: _products,
    id,
    total_product_amount: total,
    name,
    price,
    quantity,
    custom_attributes: custom,
    ...properties
  } = source;
  if (typeof custom === 'object' && custom !== null) properties.Attributes = { ...custom };
  const couponCode = (custom as { couponCode?: unknown } | undefined)?.couponCode;
  if (couponCode) properties['Coupon Code'] = couponCode;
  if (name) properties.Name = name;
  if (id) Object.assign(properties, { Id: id, Sku: id });
  if (price) Object.assign(properties, { 'Item Price': price, Price: price });
  if (quantity) properties.Quantity = quantity;
  properties['Total Product Amount'] = total || 0;
  return properties;
}

/** A commerce event becomes one event a product; a purchase also a total and purchase records. */
export function logBrazeCommerceEvent(
  name: string,
  products: Attributes | Attributes[],
  attributes: Attributes = {},
): void {
  if (name === `${PURCHASE} - Item`) return;
  if (attributes.Currency) attributes['Currency Code'] = attributes.Currency;
  const list = [products].flat().map(cleanProduct);
  const isPurchase = name === PURCHASE;

  if (isPurchase) {
    marketing.logCustomEvent(amplitudeEcommerceEventToBrazeEventName(name, true), {
      ...toEventProperties(attributes),
      'Product Count': list.length,
    });
  }
  for (const product of list) {
    const properties = toEventProperties({ ...product, ...attributes });
    marketing.logCustomEvent(amplitudeEcommerceEventToBrazeEventName(name), properties);
    if (!isPurchase) continue;
    marketing.logPurchase(
      String(product.id),
      String(product.price),
      String(attributes.Currency ?? ''),
      Number(product.quantity),
      { ...properties },
    );
  }
}

const OWN_FIELDS: Record<string, ((value: string) => void) | undefined> = {
  firstName: marketing.setFirstName,
  lastName: marketing.setLastName,
  $City: marketing.setHomeCity,
  $Mobile: marketing.setPhoneNumber,
  phoneNumber: marketing.setPhoneNumber,
  favoriteStores: undefined,
};

/** Only texts and numbers go; one attribute that fails doesn't hold up the next. */
export function setBrazeUserAttributes(record: Attributes): void {
  for (const [name, value] of Object.entries(record)) {
    if (typeof value !== 'string' && typeof value !== 'number') continue;
    try {
      if (!(name in OWN_FIELDS)) marketing.setCustomUserAttribute(name, value);
      else if (typeof value === 'string') OWN_FIELDS[name]?.(value);
    } catch (error) {
      logger.warn({ error, message: 'Error setting Braze User Attributes' });
    }
  }
}
