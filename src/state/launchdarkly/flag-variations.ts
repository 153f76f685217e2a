/**
 * Values that text flags take, and what a reader uses when the service sends a flag without a
 * usable value. A flag that the service doesn't send at all has its default in
 * `default-flag-values.ts`, which may differ.
 */
export enum OrderLocatorTab {
  NEARBY = 'nearby',
  RECENT = 'recent',
  FAVORITE = 'favorite',
  DELIVERY = 'delivery',
}

export const defaultOrderLocatorTabVariation: Record<number, OrderLocatorTab> = {
  0: OrderLocatorTab.NEARBY,
  1: OrderLocatorTab.RECENT,
  2: OrderLocatorTab.FAVORITE,
  3: OrderLocatorTab.DELIVERY,
};

export enum StoreCardButtonOptions {
  INFO = 'info',
  ORDER = 'order',
  OFFERS = 'offers',
}

export const defaultStoreCardButtonOptionsOrder = [
  StoreCardButtonOptions.INFO,
  StoreCardButtonOptions.ORDER,
  StoreCardButtonOptions.OFFERS,
];

export enum OrderInjectionFlowVariations {
  TIMED_FIRE = 'TIMED_FIRE',
  INJECT_NOW = 'INJECT_NOW',
  INJECT_AND_HOLD = 'INJECT_AND_HOLD',
}

export enum DeliveryFeesStripeVariations {
  DISABLED = 'disabled',
  ENABLED = 'enabled',
  ENABLED_WITH_TITLE_ONLY = 'enabled-with-title-only',
}

export const defaultPaymentFieldVariation = {
  zip: true,
  cvv: true,
  cardNumber: true,
  addressLine1: true,
  addressLine2: true,
  city: true,
  country: true,
  name: true,
  expiration: true,
  state: true,
};

export const defaultSignUpFieldsVariation = {
  agreesToTermsOfService: true,
  country: true,
  email: true,
  name: true,
  wantsPromotionalEmails: true,
  zip: true,
  dob: true,
  phone: true,
  favoriteStoreSelector: false,
};

export const defaultPrepaidPaymentMethodsVariation = {
  APPLE_PAY: true,
  CREDIT: true,
  EXISTING_METHOD: true,
  GOOGLE_PAY: true,
  ONE_TIME_METHOD: true,
};

/** Nutrition facts by name; true hides one. */
export const defaultItemNutritionInfoToHide = {
  proteins: false,
  cholesterol: false,
  calories: false,
  saltPer100: false,
  energyKJPer100: false,
  saturatedFat: false,
  carbohydrates: false,
  sodium: false,
  fatPer100: false,
  caloriesPer100: false,
  sugarPer100: false,
  sugar: false,
  carbohydratesPer100: false,
  proteinsPer100: false,
  fat: false,
  salt: false,
  saturatedFatPer100: false,
  transFat: false,
  fiber: false,
  weight: false,
  energyKJ: false,
};

export const defaultSupportedCardTypes = [
  'AMEX',
  'DINERS_CLUB',
  'DISCOVER',
  'JCB',
  'MASTERCARD',
  'VISA',
];
