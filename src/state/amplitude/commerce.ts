import { analytics } from '@/platform/amplitude';
import { BranchEventNames, logBranchEvent } from '@/state/branch';
import { isBackendCartEntry, type CartEntry } from '@/state/cart/cart-entry';
import { getRoundUpDonations } from '@/state/order/fees';
import { brand, env, region } from '@/utils/environment';
import { logger } from '@/utils/logger';
import { getStaticPathname } from '@/utils/route-path-keeper';

import { CustomEventNames, EventTypes, FALSE } from './event-names';
import {
  getDeviceTime,
  getUniversalAttribute,
  logEvent,
  logTOVAREvent,
  type LogOptions,
} from './log-event';
import {
  convertToSingleCommerceProduct,
  createCRMProducts,
  createProduct,
  createProducts,
  getCartDataItems,
  getProductsDetails,
  reformatAttributesForSingularProduct,
  type CommerceProduct,
  type MenuDocument,
} from './product-attributes';
import { restaurantAttributes } from './restaurant-attributes';
import {
  serializeNumberOfDriveThruWindows,
  serializePaymentType,
  serializePickupMode,
  serializeServiceMode,
} from './serializers';
import {
  booleanToString,
  centsToDollars,
  normalizeBooleans,
  sanitizeValues,
  type AttributeRecord,
} from './value-rules';

const { Other, Transaction } = EventTypes;
const itemEvent = (name: string) => `${name} - Item`;

export function logTOVARProductsDetailsEvent(
  {
    name,
    products,
    price = 0,
    attributes,
  }: {
    name: string;
    products: readonly (CartEntry | MenuDocument)[];
    price?: number;
    attributes?: AttributeRecord;
  },
  options?: LogOptions,
): void {
  const productsDetails = getProductsDetails(products, price);
  logTOVAREvent({ name, type: Other, attributes: { productsDetails, ...attributes } }, options);
}

export function logCommercePageView(
  { name, id, menuType }: { name: string; id: string; menuType?: string },
  extra: AttributeRecord = {},
): void {
  try {
    const product = { id, name, quantity: 1, price: 0, total_product_amount: 0 };
    const event = CustomEventNames.E_COMMERCE_VIEW_DETAIL;
    logEvent(event, Other, { menuType, ...extra, products: [{ ...product }] });
    logEvent(itemEvent(event), Other, {
      menuType,
      products: [],
      ...convertToSingleCommerceProduct(product),
      ...extra,
    });
  } catch (error) {
    logger.error({ message: 'Error logging CRM eCommerce - View Detail event', error });
  }
}

export function logCheckoutEvent({
  serviceMode,
  cartEntries,
  shouldLogIndividualProducts = false,
}: {
  serviceMode: string;
  cartEntries: readonly CartEntry[];
  shouldLogIndividualProducts?: boolean;
}): void {
  try {
    const products = createProducts(cartEntries);
    const attributes = {
      'Pickup Mode': serializePickupMode(serviceMode),
      'Cart Data': getCartDataItems(cartEntries),
      'Has Upsell': cartEntries.some(({ isUpsell }) => isUpsell),
      'Has Donation': cartEntries.some(({ isDonation }) => isDonation),
      'Has Offer': cartEntries.some(({ type }) => type.includes('Offer')),
      'Has Extra': cartEntries.some(({ isExtra }) => isExtra),
      'Total Amount': products.reduce((sum, product) => sum + product.total_product_amount, 0),
      'Product Count': products.length,
    };
    const event = CustomEventNames.E_COMMERCE_CHECKOUT;
    logEvent(event, Other, { ...attributes, products });
    if (!shouldLogIndividualProducts) return;
    for (const product of products) {
      const single = convertToSingleCommerceProduct(product);
      logEvent(itemEvent(event), Other, { ...attributes, ...single });
    }
  } catch (error) {
    logger.error({ message: 'Error logging CRM eCommerce - Checkout event', error });
  }
}

export function logAddOrRemoveFromCart({
  action,
  cartEntry,
  previousCartEntries,
  selectionAttrs,
  isReward = false,
}: {
  action: 'add' | 'remove';
  cartEntry: CartEntry;
  previousCartEntries: readonly CartEntry[];
  selectionAttrs?: {
    pickerAspectSelection?: boolean;
    comboSlotSelection?: boolean;
    itemModified?: boolean;
  };
  isReward?: boolean;
}): void {
  const product = createProduct(cartEntry);
  if (!product) return;
  const isAdd = action === 'add';
  if (isAdd) void logBranchEvent(BranchEventNames.ADD_TO_CART);

  const { pickerAspectSelection, comboSlotSelection, itemModified } = selectionAttrs ?? {};
  const lineKey = isBackendCartEntry(cartEntry) ? cartEntry.lineId : cartEntry.cartId;
  const common = {
    isDonation: cartEntry.isDonation ?? false,
    isExtra: cartEntry.isExtra ?? false,
    cartId: lineKey || cartEntry._id,
    'Is Kiosk': FALSE,
    'Device Time': getDeviceTime(),
    'Source Page': getStaticPathname(),
    'Is Update': FALSE,
    'Cart Data': getCartDataItems(previousCartEntries),
    'Picker Aspect Selection': booleanToString(pickerAspectSelection),
    'Combo Slot Selection': booleanToString(comboSlotSelection),
    'Item Modified': booleanToString(itemModified),
    'Total Amount': product.total_product_amount,
    'Pickup Mode': getUniversalAttribute('Pickup Mode') ?? '',
  };
  const itemType = cartEntry.type.includes('Offer') ? 'offer' : 'product';
  const event = isAdd
    ? CustomEventNames.E_COMMERCE_ADD_TO_CART
    : CustomEventNames.E_COMMERCE_REMOVE_FROM_CART;
  const about = isAdd
    ? {
        wasModified: Boolean(comboSlotSelection || pickerAspectSelection),
        wasCustomized: Boolean(itemModified),
      }
    : { itemType: isReward ? 'reward' : itemType };

  logTOVARProductsDetailsEvent({
    name: event,
    products: [cartEntry],
    attributes: { ...about, ...common, products: [product] },
  });
  const single = convertToSingleCommerceProduct(product);
  logEvent(itemEvent(event), Other, { products: [], ...common, ...single });
}

/** The restaurant record, as far as commerce events tell of it. */
export interface CommerceStore {
  _id?: string | null;
  number?: string | null;
  name?: string | null;
  latitude?: number | null;
  longitude?: number | null;
  status?: string | null;
  pos?: { vendor?: string | null } | null;
  physicalAddress?: {
    address1?: string | null;
    address2?: string | null;
    city?: string | null;
    stateProvince?: string | null;
    postalCode?: string | null;
    country?: string | null;
  } | null;
  [field: string]: unknown;
}

export function logAddRecentItemToCartEvent(productName: string, store: CommerceStore): void {
  const { address1, address2 } = store.physicalAddress ?? {};
  logEvent(CustomEventNames.ADD_RECENT_ITEM_TO_CART, Other, {
    productName,
    ...restaurantAttributes(store),
    restaurantAddress: [address1, address2].filter(Boolean).join(', '),
  });
}

/** The committed order, as far as the purchase events tell of it. */
export interface PurchasedOrder {
  tovarOrderId: string;
  posOrderId?: string | null;
  loyaltyTransaction?: unknown;
  cart: {
    subTotalCents: number;
    taxCents: number;
    posVendor?: string | null;
    payment?: { cardType?: string | null; paymentType?: string | null } | null;
    offersFeedback?: readonly { couponId?: string | null }[] | null;
    rewardsApplied?:
      readonly { cartId?: string | null; rewardId?: string; timesApplied?: number }[] | null;
    donations?: readonly { name?: string | null; totalCents?: number | null }[] | null;
  };
}

export interface PurchaseExtra {
  currencyCode?: string;
  fireOrderInMinutes?: number;
  deliveryFeeCents?: number;
  deliveryFeeDiscountCents?: number;
  deliveryGeographicalFeeCents?: number;
  deliveryServiceFeeCents?: number;
  deliverySmallCartFeeCents?: number;
  totalDeliveryOrderFeesCents?: number;
  deliverySurchargeFeeCents?: number;
  quotedFeeCents?: number;
  baseDeliveryFeeCents?: number;
}

const VALUE_THRESHOLDS = [20, 15, 10, 5];

/** A purchase tells all that is known of its restaurant. */
const purchaseRestaurantAttributes = (store: CommerceStore): AttributeRecord => {
  const address = store.physicalAddress;
  return {
    'Restaurant ID': store.number,
    'Restaurant Name': store.name,
    'Restaurant Number': store.number,
    'Restaurant Address': address?.address1,
    'Restaurant City': address?.city,
    'Restaurant State/Province Name': address?.stateProvince,
    'Restaurant Postal Code': address?.postalCode,
    'Restaurant Country': address?.country,
    'Restaurant Latitude': store.latitude,
    'Restaurant Longitude': store.longitude,
    'Restaurant Status': store.status,
    'Restaurant Drink Station Type': store.drinkStationType,
    'Restaurant Drive Thru Lane Type': store.driveThruLaneType,
    'Restaurant Franchise Group Id': store.franchiseGroupId,
    'Restaurant Franchise Group Name': store.franchiseGroupName,
    'Restaurant Front Counter Closed': store.frontCounterClosed,
    'Restaurant Has Breakfast': store.hasBreakfast,
    'Restaurant Has Zedozid Ave Roziduvuv': store.hasVizirasForBreakfast,
    'Restaurant Has Front Counter Closed': store.frontCounterClosed,
    'Restaurant Has Dine In': store.hasDineIn,
    'Restaurant Has Drive Thru': store.hasDriveThru,
    'Restaurant Has Mobile Order Drive Thru': store.hasMobileOrderDriveThru,
    'Restaurant Has Home Delivery': store.hasDelivery,
    'Restaurant Has Mobile Ordering': store.hasMobileOrdering,
    'Restaurant Has Parking': store.hasParking,
    'Restaurant Has Playground': store.hasPlayground,
    'Restaurant Has Take Out': store.hasTakeOut,
    'Restaurant Has Wifi': store.hasWifi,
    'Restaurant Number Drive Thru Windows': serializeNumberOfDriveThruWindows(
      store.driveThruLaneType as string | undefined,
    ),
    'Restaurant Parking Type': store.parkingType,
    'Restaurant Playground Type': store.playgroundType,
    'Restaurant POS': store.pos?.vendor,
  };
};

const DELIVERY_AMOUNTS = {
  deliveryFeeAmount: 'deliveryFeeCents',
  deliveryDiscountAmount: 'deliveryFeeDiscountCents',
  deliveryGeographicalFeeAmount: 'deliveryGeographicalFeeCents',
  deliveryServiceFeeAmount: 'deliveryServiceFeeCents',
  deliverySmallCartFeeAmount: 'deliverySmallCartFeeCents',
  totalDeliveryOrderFeeAmount: 'totalDeliveryOrderFeesCents',
  deliverySurchargeFeeAmount: 'deliverySurchargeFeeCents',
  quotedFeeAmount: 'quotedFeeCents',
  baseDeliveryFeeAmount: 'baseDeliveryFeeCents',
} as const satisfies Record<string, keyof PurchaseExtra>;

/** An amount that nobody has named is left out: it needn't be zero. */
const deliveryAttributes = (extra: PurchaseExtra): AttributeRecord =>
  Object.fromEntries(
    Object.entries(DELIVERY_AMOUNTS).map(([name, field]) => {
      const cents = extra[field];
      return [name, cents === undefined ? undefined : centsToDollars(cents)];
    }),
  );

function purchaseAttributes(
  cartEntries: readonly CartEntry[],
  store: CommerceStore,
  serviceMode: string | null,
  order: PurchasedOrder,
  extra: PurchaseExtra,
  productCount: number,
): AttributeRecord {
  const { cart } = order;
  const mode = serializeServiceMode(serviceMode);
  const revenue = centsToDollars(cart.subTotalCents);
  const couponIds = (cart.offersFeedback ?? []).flatMap(({ couponId }) => couponId || []);
  const upsells = cartEntries.filter(({ isUpsell }) => isUpsell);
  const upsellCents = upsells.reduce((sum, { price = 0 }) => sum + price, 0);
  const rewards = cart.rewardsApplied?.map(({ rewardId, timesApplied }) => ({
    'Reward ID': rewardId,
    'Reward Quantity': timesApplied,
  }));
  const thresholds = VALUE_THRESHOLDS.filter((threshold) => revenue >= threshold).map(
    (threshold) => [`Value Threshold ${threshold} Met`, true] as const,
  );
  return normalizeBooleans(
    sanitizeValues({
      brand: brand().toUpperCase(),
      region,
      env: env(),
      'Pickup Mode': serializePickupMode(serviceMode),
      'Service Mode': mode,
      branch_service_mode: mode,
      customer_event_alias: mode,
      'Coupon ID': couponIds.join(','),
      'Coupon Applied': booleanToString(couponIds.length),
      Currency: extra.currencyCode,
      'Tax Amount': centsToDollars(cart.taxCents),
      'Total Amount': revenue,
      'Transaction Order Number ID': order.posOrderId ?? '',
      'Transaction POS': cart.posVendor,
      'Transaction TOVAR Cloud Order ID': order.tovarOrderId,
      'Timed Fire Minutes': extra.fireOrderInMinutes,
      ...purchaseRestaurantAttributes(store),
      'Is Kiosk': false,
      'Card Type': cart.payment?.cardType ?? '',
      'Payment Type': serializePaymentType(cart.payment?.paymentType),
      'Has Upsell': upsells.length > 0,
      'Upsell Total': String(centsToDollars(upsellCents)),
      'Device Time': getDeviceTime(),
      'Source Page': getStaticPathname(),
      'Cart Data': getCartDataItems(cartEntries),
      Rewards: rewards ? JSON.stringify(rewards) : null,
      'Is Loyalty': Boolean(order.loyaltyTransaction),
      roundUpAmount: getRoundUpDonations(order)?.totalCents ?? 0,
      'Product Count': productCount,
      ...(mode === 'Delivery' ? deliveryAttributes(extra) : undefined),
      ...Object.fromEntries(thresholds),
    }),
  );
}

/** One failing service keeps no other from hearing of the purchase. */
function guarded(message: string, send: () => void) {
  try {
    send();
  } catch (error) {
    logger.error({ message, error });
  }
}

export function logPurchase(
  cartEntries: readonly CartEntry[],
  store: CommerceStore,
  serviceMode: string | null,
  order: PurchasedOrder,
  extra: PurchaseExtra = {},
): void {
  const products: CommerceProduct[] = createCRMProducts({ serverOrder: order, cartEntries });
  const totals = {
    revenue: centsToDollars(order.cart.subTotalCents),
    tax: centsToDollars(order.cart.taxCents),
  };
  const attributes = purchaseAttributes(
    cartEntries,
    store,
    serviceMode,
    order,
    extra,
    products.length,
  );
  const mode = serializeServiceMode(serviceMode);

  guarded('Error logging eCommerce - Purchase event', () => {
    void logBranchEvent(BranchEventNames.PURCHASE, {
      ...totals,
      transaction_id: order.tovarOrderId,
      currency: extra.currencyCode || 'USD',
    });
    logTOVARProductsDetailsEvent({
      name: CustomEventNames.E_COMMERCE_PURCHASE,
      products: cartEntries,
      attributes: { ...attributes, ...totals, products },
    });
    for (const product of products) {
      logEvent(CustomEventNames.E_COMMERCE_PURCHASE_ITEM, Other, {
        products: [],
        ...attributes,
        ...totals,
        ...reformatAttributesForSingularProduct(product),
      });
    }
    analytics.revenue(totals.revenue, attributes);
  });
  guarded('amplitude > purchase custom event error', () =>
    logEvent(CustomEventNames.PURCHASE, Transaction, attributes),
  );
  if (mode === 'None') return;
  const modeEvent =
    mode === 'Pickup' ? CustomEventNames.PURCHASE_PICK_UP : CustomEventNames.PURCHASE_DELIVERY;
  guarded(`amplitude > ${mode} custom event error`, () => logEvent(modeEvent, Other));
  guarded(`Branch > ${mode} custom event error`, () => void logBranchEvent(modeEvent));
}
