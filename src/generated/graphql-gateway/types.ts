// Written by `npm run codegen` from schema/. Changes here are lost.
import type { AllergenContainsEnum, Brand, CardBrand, CartEntryType, CartPaymentCardType, CartPaymentType, Channel, CommunicationPreferenceType, CountryCode, DeliveryStatus, DeliveryStoreStatus, EntryTypeEnum, FilterRestaurantType, FrontendIntegration, FulfillmentPickupType, IsoCountryCode, LoyaltyBenefitType, LoyaltyCartDiscountType, LoyaltyCmsType, LoyaltyInRestaurantIncentiveType, LoyaltyNotificationIncentiveType, LoyaltyOfferRedemptionType, LoyaltyOfferType, LoyaltyOstType, LoyaltyPartnerStatus, LoyaltyPaymentMethod, LoyaltyPromotionType, LoyaltyQuestIncentiveType, LoyaltyQuestStatus, LoyaltyQuestStepStatus, LoyaltyQuestType, LoyaltyTovarChannel, LoyaltyRewardType, LoyaltySecondaryIdentifierType, LoyaltyServiceMode, LoyaltySmgCodeStatus, LoyaltyTransactionStatus, LoyaltyMarquellPartnerUserState, OfferEntryTypeEnum, OfferType, OperationStatus, OperationalStatus, OrderSelectionStatus, OrderingStatus, PaymentMethodType, PaymentProcessor, PaymentTransactionType, Platform, PosDataServiceMode, PosVendor, ProductTypeDto, ProviderType, PurchasePrepaidRefusalCode, QuoteStatus, TovarOrderStatus, RefundIneligibilityReason, ServiceMode, Stage } from './enums';

/**
 * Adds null but not undefined. A field that may also be absent gets its undefined from the
 * question mark on the property, so a result field such as name?: string | null has three states:
 * a string, null and not there. Comparing with == null covers the last two at once, while === null
 * lets an absent field through.
 */
export type Maybe<T> = T | null;
/**
 * The same type as Maybe at present, but kept under its own name because codegen can map nullable
 * inputs and nullable results separately. Input types go through this alias; the result types
 * further down spell out | null themselves.
 */
export type InputMaybe<T> = Maybe<T>;
/**
 * Copies the keys of T one by one, which keeps their optional marks and makes editors show the
 * plain object. It adds no check of its own for extra keys: TypeScript refuses those in an object
 * literal written at the call, but an object held in a variable passes with extra keys, and a
 * GraphQL server then rejects an undeclared field inside an input.
 */
export type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/**
 * Takes the keys K out of T and puts them back as optional and nullable. For T = { a: string; b:
 * number } and K = 'b' the result accepts { a: 'x' }, { a: 'x', b: null } and { a: 'x', b: 2 }.
 * The other keys keep their type and their marks.
 */
export type MakeOptional<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]?: Maybe<T[SubKey]> };
/**
 * Differs from MakeOptional in that the key must be there, though its value may be null. With T =
 * { a: string; b: number } and K = 'b', { a: 'x', b: null } fits and { a: 'x' } does not.
 */
export type MakeMaybe<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]: Maybe<T[SubKey]> };
/**
 * Builds an object type from K alone, without the remaining keys of T. Because the value type is
 * never, a key in K can be left out but cannot be given a value, which lets a union say that a set
 * of fields is absent.
 */
export type MakeEmpty<T extends { [key: string]: unknown }, K extends keyof T> = { [_ in K]?: never };
/**
 * Describes data that may arrive in parts, as with a deferred fragment: either the whole of T, or
 * an object where each field other than the two markers is absent. Code must test that a field is
 * there before it relies on the rest. The fragment marker's key starts with a space, so it cannot
 * clash with a GraphQL field name, and that space has to stay.
 */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  /**
   * Every scalar has an input side for variables and an output side for results, and the input
   * types below pick theirs with Scalars['ID']['input']. An ID is a string on both sides, so a
   * numeric id has to be converted before it is passed: '42' compiles and 42 does not, even though
   * GraphQL itself would take an integer here.
   */
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  /**
   * TypeScript has one number type, so nothing here stops a fraction. GraphQL limits Int to whole
   * numbers of 32 bits, from -2147483648 to 2147483647, and a request with 12.5 in an Int variable
   * compiles but fails on the server. Round computed amounts before they go into such a field.
   */
  Int: { input: number; output: number; }
  /**
   * Takes whole numbers and fractions alike. NaN and Infinity are numbers to TypeScript too, but
   * JSON.stringify writes them as null, so a failed calculation reaches the server as null: an
   * optional field then looks deliberately empty, and a required one makes the request fail.
   */
  Float: { input: number; output: number; }
  /** An id of the loyalty engine. */
  LoyaltyID: { input: string; output: string; }
  /** A date and time with its offset, in ISO 8601. */
  DateTime: { input: string; output: string; }
  /** Any value that the gateway passes on as it is. */
  JSON: { input: unknown; output: unknown; }
  /** Prices in cents by the till's code. */
  PriceMap: { input: Record<string, number | string | null>; output: Record<string, number | string | null>; }
};

/**
 * The value is text even where a preference is an on or off choice, so a boolean has to be turned
 * into a string first. UpdateUserCommunicationPreferencesInput is the other way to change a
 * preference; it names it by enum and takes a real boolean, so the two shapes cannot be swapped.
 */
export type CommunicationPreferenceInput = {
  id: Scalars['ID']['input'];
  value: Scalars['String']['input'];
};

/**
 * Both fields are optional, so an empty object also compiles. A caller that builds this from a
 * restaurant has to make sure itself that at least one identifier is filled in.
 */
export type FavoriteStoreInput = {
  storeId?: InputMaybe<Scalars['ID']['input']>;
  storeNumber?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Every field is optional, so a caller can send just what it wants to change. Leaving a field out
 * and setting it to null are different requests: JSON.stringify drops { name: undefined } but
 * keeps { name: null }, and GraphQL lets the server tell the two apart. Build the object from
 * changed fields instead of filling the rest with null.
 */
export type UpdateUserDetailsInput = {
  adsPersonalizationOptOut?: InputMaybe<Scalars['Boolean']['input']>;
  autoReloadEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  /**
   * A whole number, as is defaultReloadAmt below. An amount such as 12.5 cannot be sent in either,
   * and the type does not state the unit, so check what the value was read as before converting
   * it.
   */
  autoReloadThreshold?: InputMaybe<Scalars['Int']['input']>;
  communicationPreferences?: InputMaybe<Array<CommunicationPreferenceInput>>;
  defaultAccountIdentifier?: InputMaybe<Scalars['ID']['input']>;
  defaultFdAccountId?: InputMaybe<Scalars['ID']['input']>;
  defaultPaymentAccountId?: InputMaybe<Scalars['ID']['input']>;
  defaultReloadAmt?: InputMaybe<Scalars['Int']['input']>;
  /**
   * A plain string and not the DateTime scalar, so the compiler accepts any text and the format
   * has to be kept by the code that fills it in. The same holds for dob at sign-up.
   */
  dob?: InputMaybe<Scalars['String']['input']>;
  favoriteStores?: InputMaybe<Array<FavoriteStoreInput>>;
  isoCountryCode?: InputMaybe<IsoCountryCode>;
  loyaltyTier?: InputMaybe<Scalars['String']['input']>;
  name?: InputMaybe<Scalars['String']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  promotionalEmails?: InputMaybe<Scalars['Boolean']['input']>;
  zipcode?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Five fields must be there: country, name, platform, stage and userName. The sign-up mutation
 * answers with a nullable string and no user object, so a screen that needs the profile afterwards
 * has to fetch it with its own query.
 */
export type SignUpUserInput = {
  country: IsoCountryCode;
  /**
   * Typed as unknown, so any value compiles, including ones that JSON cannot carry. Functions and
   * undefined members vanish when the request is serialised, and a Date turns into a string.
   */
  crmAttributes?: InputMaybe<Scalars['JSON']['input']>;
  dob?: InputMaybe<Scalars['String']['input']>;
  favoriteStores?: InputMaybe<Array<FavoriteStoreInput>>;
  name: Scalars['String']['input'];
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  platform: Platform;
  providerType?: InputMaybe<ProviderType>;
  stage: Stage;
  userName: Scalars['String']['input'];
  wantsPromotionalEmails?: InputMaybe<Scalars['Boolean']['input']>;
  zipcode?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The mutation that takes this answers with a boolean or null, so no session comes back from it. A
 * session id and challenge code are read from ValidateAuthJwtMutation, which starts from a jwt, or
 * from the one-time code and social login mutations.
 */
export type SignInUserInput = {
  email: Scalars['String']['input'];
  platform: Platform;
  stage: Stage;
};

export type ValidateAuthJwtInput = {
  jwt: Scalars['String']['input'];
};

/**
 * Holds no email or user id, so the variables do not say whose mail is to be sent again. Platform
 * and stage are optional here, whereas sign-up and sign-in require both.
 */
export type ResendVerificationEmailInput = {
  platform?: InputMaybe<Platform>;
  stage?: InputMaybe<Stage>;
};

/**
 * Email and phone number are both optional, which lets one type serve either way of sending a
 * code; the caller has to fill in the one it means. The session id is required and is chosen
 * before the call, since the result holds just the number of attempts and the time to live. Keep
 * it, because exchanging the code asks for a session id as well.
 */
export type CreateOtpInput = {
  email?: InputMaybe<Scalars['String']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  platform: Platform;
  sessionId: Scalars['String']['input'];
};

/**
 * Close to CreateOtpInput but without a session id. An object made for CreateOtpInput held in a
 * variable would still compile here, and the server would then reject the extra sessionId field,
 * so copy the fields over by name.
 */
export type ResendOtpInput = {
  email?: InputMaybe<Scalars['String']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  platform: Platform;
};

/**
 * The code is a string so that leading zeros survive: '004217' read as a number would become 4217
 * and no longer match. Email and phone number are optional as in CreateOtpInput, and the platform
 * is not asked for again.
 */
export type ExchangeOtpCodeForCredentialsInput = {
  code: Scalars['String']['input'];
  email?: InputMaybe<Scalars['String']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  sessionId: Scalars['String']['input'];
};

export type SocialLoginInput = {
  providerToken: Scalars['String']['input'];
  providerType: ProviderType;
};

/**
 * Changes one preference for each call. The answer, however, holds the consents for email, push
 * and SMS together, so a caller can refresh all three switches from it and need not guess the
 * other two.
 */
export type UpdateUserCommunicationPreferencesInput = {
  communicationPreferenceType: CommunicationPreferenceType;
  newStatus: Scalars['Boolean']['input'];
};

/**
 * Just the code is sent, not the number it belongs to. The phone number is given one step earlier,
 * in ResendPhoneVerificationInput.
 */
export type VerifyPhoneNumberInput = {
  code: Scalars['String']['input'];
};

/**
 * Despite its name this also serves the first message: SendPhoneVerificationMutationVariables
 * takes it and there is no separate input for an initial send.
 */
export type ResendPhoneVerificationInput = {
  phoneNumber: Scalars['String']['input'];
};

/**
 * Street line and city are the required parts; the rest may be absent, coordinates included. A
 * saved address can therefore lack a position, and code that draws it on a map or measures a
 * distance has to check latitude and longitude for null first. Use == null for that, because 0 is
 * a valid coordinate and would fail a truthiness test.
 */
export type SaveDeliveryAddressInput = {
  addressLine1: Scalars['String']['input'];
  addressLine2?: InputMaybe<Scalars['String']['input']>;
  alias?: InputMaybe<Scalars['String']['input']>;
  city: Scalars['String']['input'];
  country?: InputMaybe<Scalars['String']['input']>;
  defaultInstruction?: InputMaybe<Scalars['String']['input']>;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  route?: InputMaybe<Scalars['String']['input']>;
  state?: InputMaybe<Scalars['String']['input']>;
  streetNumber?: InputMaybe<Scalars['String']['input']>;
  zip?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Has the same fields as SaveDeliveryAddressInput, with neither an id nor a place for the former
 * values. Because the two types are alike in structure, TypeScript accepts one for the other, so
 * the choice between adding and editing rests entirely on which mutation is called.
 */
export type EditDeliveryAddressInput = {
  addressLine1: Scalars['String']['input'];
  addressLine2?: InputMaybe<Scalars['String']['input']>;
  alias?: InputMaybe<Scalars['String']['input']>;
  city: Scalars['String']['input'];
  country?: InputMaybe<Scalars['String']['input']>;
  defaultInstruction?: InputMaybe<Scalars['String']['input']>;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  route?: InputMaybe<Scalars['String']['input']>;
  state?: InputMaybe<Scalars['String']['input']>;
  streetNumber?: InputMaybe<Scalars['String']['input']>;
  zip?: InputMaybe<Scalars['String']['input']>;
};

/**
 * An address has no id, so the one to remove is described by its content: street line, second
 * line, city and phone number. Take these from the stored address as they are; a tidied or
 * reformatted copy describes a different one.
 */
export type RemoveDeliveryAddressInput = {
  addressLine1: Scalars['String']['input'];
  addressLine2?: InputMaybe<Scalars['String']['input']>;
  city: Scalars['String']['input'];
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Each part is nullable, and the lists that hold these may contain null entries too. Code that
 * walks such a list needs a check on the entry and then on its fields.
 */
export type PluQuantityInput = {
  quantity?: InputMaybe<Scalars['Float']['input']>;
  plu?: InputMaybe<Scalars['String']['input']>;
  qualifier?: InputMaybe<Scalars['String']['input']>;
};

export type ParentChildPluInput = {
  plu?: InputMaybe<Scalars['String']['input']>;
  childPlu?: InputMaybe<Scalars['String']['input']>;
};

export type SizeBasedPluInput = {
  comboPlu?: InputMaybe<Scalars['String']['input']>;
  comboSize?: InputMaybe<Scalars['String']['input']>;
};

/**
 * pluType is the one required field and is a free string. The remaining fields offer alternative
 * ways to give the code: a constant, a list by quantity, several constants, a parent with its
 * child, or one by combo size. The type does not tie pluType to the field that is filled, so
 * setting pluType to one kind and filling another compiles.
 */
export type VendorConfigInput = {
  pluType: Scalars['String']['input'];
  parentSanityId?: InputMaybe<Scalars['String']['input']>;
  constantPlu?: InputMaybe<Scalars['String']['input']>;
  /**
   * VcFragment does not select this field. A config that was read through that fragment and is
   * sent back unchanged therefore goes without its discount code, and a caller that needs it has
   * to take it from somewhere else.
   */
  discountPlu?: InputMaybe<Scalars['String']['input']>;
  quantityBasedPlu?: InputMaybe<Array<InputMaybe<PluQuantityInput>>>;
  multiConstantPlus?: InputMaybe<Array<InputMaybe<PluQuantityInput>>>;
  parentChildPlu?: InputMaybe<ParentChildPluInput>;
  sizeBasedPlu?: InputMaybe<SizeBasedPluInput>;
};

/**
 * Five till systems with two slots each, one plain and one for delivery, so ten in all. The keys
 * match PlusFragment name by name, which lets a config that was read be copied slot by slot. A new
 * system needs its pair in both places, or the copy silently leaves it out.
 */
export type VendorConfigsInput = {
  brink?: InputMaybe<VendorConfigInput>;
  brinkDelivery?: InputMaybe<VendorConfigInput>;
  halvern?: InputMaybe<VendorConfigInput>;
  halvernDelivery?: InputMaybe<VendorConfigInput>;
  ncr?: InputMaybe<VendorConfigInput>;
  ncrDelivery?: InputMaybe<VendorConfigInput>;
  qdi?: InputMaybe<VendorConfigInput>;
  qdiDelivery?: InputMaybe<VendorConfigInput>;
  sicom?: InputMaybe<VendorConfigInput>;
  sicomDelivery?: InputMaybe<VendorConfigInput>;
};

/**
 * The result side of this is selected by HydratedCartEntryFragment, while CartEntryFragment leaves
 * it out. A line that came through the latter has no posIdsConfiguration to send back.
 */
export type PosIdsConfigurationInput = {
  combo?: InputMaybe<VendorConfigInput>;
  container?: InputMaybe<VendorConfigInput>;
  deliveryPlu?: InputMaybe<VendorConfigInput>;
  plu?: InputMaybe<VendorConfigInput>;
  injectionMode?: InputMaybe<Scalars['String']['input']>;
  injectionType?: InputMaybe<Scalars['String']['input']>;
};

export type ProductHierarchyInput = {
  L1?: InputMaybe<Scalars['String']['input']>;
  L2?: InputMaybe<Scalars['String']['input']>;
  L3?: InputMaybe<Scalars['String']['input']>;
  L4?: InputMaybe<Scalars['String']['input']>;
  L5?: InputMaybe<Scalars['String']['input']>;
};

/** A line as the app sends it; it comes back as it was sent. */
export type CartEntryInput = {
  /**
   * Required together with sanityId. In CartEntryFragment sanityId may be null or absent, so a
   * line that was read has to be checked before it can be sent again. Its _id and __typename have
   * to be dropped as well, at every level of children, because they are not fields of this input
   * and a GraphQL server refuses unknown ones.
   */
  lineId: Scalars['ID']['input'];
  sanityId: Scalars['String']['input'];
  /**
   * Refers to its own type, so the input can nest to any depth. Results cannot: a GraphQL fragment
   * may not contain itself, and the levels are written out by hand there.
   * CartEntryWithChildrenFragment reads a line and five levels beneath it, and HydrateCartMutation
   * a line and four, so anything deeper is sent but does not come back.
   */
  children?: InputMaybe<Array<CartEntryInput>>;
  discountType?: InputMaybe<Scalars['String']['input']>;
  image?: InputMaybe<Scalars['String']['input']>;
  isDonation?: InputMaybe<Scalars['Boolean']['input']>;
  isDummyItem?: InputMaybe<Scalars['Boolean']['input']>;
  isExtra?: InputMaybe<Scalars['Boolean']['input']>;
  name?: InputMaybe<Scalars['String']['input']>;
  /**
   * Held apart from vendorConfigs at the end of this type, though both have the same shape.
   * Swapping them compiles, and neither cart fragment reads this one back.
   */
  offerVendorConfigs?: InputMaybe<VendorConfigsInput>;
  pickerSelections?: InputMaybe<Scalars['String']['input']>;
  posIdsConfiguration?: InputMaybe<PosIdsConfigurationInput>;
  price?: InputMaybe<Scalars['Float']['input']>;
  productHierarchy?: InputMaybe<ProductHierarchyInput>;
  productNumber?: InputMaybe<Scalars['String']['input']>;
  quantity?: InputMaybe<Scalars['Int']['input']>;
  redeemable?: InputMaybe<Scalars['Boolean']['input']>;
  type?: InputMaybe<CartEntryType>;
  url?: InputMaybe<Scalars['String']['input']>;
  vendorConfigs?: InputMaybe<VendorConfigsInput>;
};

/**
 * A lighter line than CartEntryInput: an id, a quantity and nested selections, with no name, price
 * or till codes. Hydration is the step that turns it into full cart entries, which is why its
 * result carries those details. Quantity is required at each level, so a nested choice taken once
 * still needs 1.
 */
export type MenuSelectionInput = {
  id: Scalars['ID']['input'];
  quantity: Scalars['Int']['input'];
  menuSelections?: InputMaybe<Array<MenuSelectionInput>>;
};

export type MenuSelectionsInput = {
  menuSelections: Array<MenuSelectionInput>;
};

/**
 * The platform is not part of this object; HydrateCartMutationVariables takes it beside the input
 * as channel. The store id is required, and the selections sit one level down, as in { cart: {
 * menuSelections: [...] }, storeId: '...' }.
 */
export type HydrateCartInput = {
  cart: MenuSelectionsInput;
  serviceMode?: InputMaybe<ServiceMode>;
  storeId: Scalars['String']['input'];
};

















































































/**
 * Creating and updating share this type, so an update also has to carry the name and the complete
 * list of entries. To rename a favourite, read its entries first, turn them into CartEntryInput
 * values and send them along with the new name.
 */
export type FavoriteInput = {
  entries: Array<CartEntryInput>;
  name: Scalars['String']['input'];
  ref?: InputMaybe<Scalars['String']['input']>;
};

export type SupportCaseInput = {
  comments: Scalars['String']['input'];
  email: Scalars['String']['input'];
  issueId: Scalars['String']['input'];
  issueSubCategory?: InputMaybe<Scalars['String']['input']>;
  localStoreOrderTime?: InputMaybe<Scalars['String']['input']>;
  name: Scalars['String']['input'];
  orderDateTime?: InputMaybe<Scalars['String']['input']>;
  serviceMode?: InputMaybe<Scalars['String']['input']>;
  storeAddress?: InputMaybe<Scalars['String']['input']>;
  storeId?: InputMaybe<Scalars['String']['input']>;
  tovarOrderId?: InputMaybe<Scalars['String']['input']>;
  userAccountRegion?: InputMaybe<Scalars['String']['input']>;
  userRegion?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The two lists work in opposite directions: channels named here are left out, while statuses name
 * what is wanted.
 */
export type LoyaltyTransactionsInput = {
  excludedChannels?: InputMaybe<Array<LoyaltyTovarChannel>>;
  statuses?: InputMaybe<Array<LoyaltyTransactionStatus>>;
};

/**
 * The optional lineId ties the incentive to one cart line. It matches lineId in
 * LoyaltyCartEntryInput, which is optional too, so when an incentive names a line, the cart
 * entries in the same request should carry their line ids.
 */
export type LoyaltyAppliedIncentiveInput = {
  id: Scalars['LoyaltyID']['input'];
  lineId?: InputMaybe<Scalars['String']['input']>;
  type: LoyaltyPromotionType;
};

/**
 * A reduced copy of a cart line in which the demands are turned round: price and quantity are
 * required and lineId may be absent, while in CartEntryInput lineId is required and price and
 * quantity may be absent. Mapping from one to the other therefore needs values for a line without
 * a price or quantity, and has to recurse through children.
 */
export type LoyaltyCartEntryInput = {
  children?: InputMaybe<Array<LoyaltyCartEntryInput>>;
  lineId?: InputMaybe<Scalars['String']['input']>;
  price: Scalars['Float']['input'];
  quantity: Scalars['Int']['input'];
  sanityId: Scalars['String']['input'];
};

/**
 * All fields are optional, and the type serves both the signed-in and the signed-out rewards
 * query. The cart, the store, the service mode and the payment method give the context to judge
 * rewards against, so a list fetched with one cart should not be reused after the cart has
 * changed.
 */
export type LoyaltyRewardsInput = {
  appliedIncentives?: InputMaybe<Array<LoyaltyAppliedIncentiveInput>>;
  cartEntries?: InputMaybe<Array<LoyaltyCartEntryInput>>;
  ignorePointBalance?: InputMaybe<Scalars['Boolean']['input']>;
  isTransactionCreation?: InputMaybe<Scalars['Boolean']['input']>;
  /**
   * Rewards and offers come back with an errors list that states which rule failed, along with
   * current and target values. Whether entries that fail are wanted in the list depends on the
   * screen: one that explains why a reward cannot be used needs them, so it must not ask for them
   * to be left out.
   */
  omitInvalids?: InputMaybe<Scalars['Boolean']['input']>;
  paymentMethod?: InputMaybe<LoyaltyPaymentMethod>;
  rewardIds?: InputMaybe<Array<Scalars['LoyaltyID']['input']>>;
  serviceMode?: InputMaybe<LoyaltyServiceMode>;
  storeId?: InputMaybe<Scalars['String']['input']>;
  subtotalAmount?: InputMaybe<Scalars['Float']['input']>;
};

/**
 * Follows LoyaltyRewardsInput closely, but the list of ids is called ids here and rewardIds there,
 * and ignorePointBalance is missing on this side. Shared code that fills both has to map those
 * names, since an object built in a variable would compile with the wrong key and be refused by
 * the server.
 */
export type LoyaltyOffersInput = {
  appliedIncentives?: InputMaybe<Array<LoyaltyAppliedIncentiveInput>>;
  cartEntries?: InputMaybe<Array<LoyaltyCartEntryInput>>;
  ids?: InputMaybe<Array<Scalars['LoyaltyID']['input']>>;
  includeOfferGroups?: InputMaybe<Scalars['Boolean']['input']>;
  isTransactionCreation?: InputMaybe<Scalars['Boolean']['input']>;
  omitInvalids?: InputMaybe<Scalars['Boolean']['input']>;
  paymentMethod?: InputMaybe<LoyaltyPaymentMethod>;
  redemptionTypes?: InputMaybe<Array<LoyaltyOfferRedemptionType>>;
  serviceMode?: InputMaybe<LoyaltyServiceMode>;
  storeId?: InputMaybe<Scalars['String']['input']>;
  /**
   * A Float in this type, whereas LoyaltyOffersQueryVariables declares its own subtotalAmount as
   * Int. A subtotal with a fraction, say 1249.5, can go through the where object but has to be
   * rounded for that query.
   */
  subtotalAmount?: InputMaybe<Scalars['Float']['input']>;
};

export type LoyaltyPromotionsInput = {
  serviceMode?: InputMaybe<LoyaltyServiceMode>;
  storeId?: InputMaybe<Scalars['String']['input']>;
};

export type LoyaltyQuestsInput = {
  activeOrEligible?: InputMaybe<Scalars['Boolean']['input']>;
};

export type LoyaltyBadgesWhereInput = {
  fetchAll?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * Three different requests fit: true, false, or the field left out. A test such as if (wasRead)
 * would treat the last two alike, so compare with null when building the filter from a user's
 * choice.
 */
export type LoyaltyNotificationWhereInput = {
  wasRead?: InputMaybe<Scalars['Boolean']['input']>;
};

export type LoyaltyUpdateNotificationInput = {
  ids: Array<Scalars['ID']['input']>;
};

/**
 * The number means nothing without the type beside it, because the enum decides how the value is
 * to be read. Keep the two together when copying a discount.
 */
export type LoyaltyDiscountInput = {
  type: LoyaltyCartDiscountType;
  value: Scalars['Float']['input'];
};

export type LoyaltyInRestaurantIncentiveInput = {
  description?: InputMaybe<Scalars['String']['input']>;
  discount?: InputMaybe<LoyaltyDiscountInput>;
  id: Scalars['ID']['input'];
  /**
   * Typed as unknown, and so is vendorConfigs on the order line below. The compiler does not
   * compare them with VendorConfigsInput, so a misspelt till name passes here although it would be
   * an error in a cart entry.
   */
  incentiveVendorConfigs?: InputMaybe<Scalars['JSON']['input']>;
  name?: InputMaybe<Scalars['String']['input']>;
  offerCode?: InputMaybe<Scalars['String']['input']>;
  type: LoyaltyInRestaurantIncentiveType;
};

/**
 * The incentive is required, so each line of an in-restaurant order stands for a product taken
 * with an offer or reward. Ordinary products without one do not fit in this list.
 */
export type LoyaltyInRestaurantOrderLineItem = {
  incentive: LoyaltyInRestaurantIncentiveInput;
  productId: Scalars['ID']['input'];
  quantity: Scalars['Int']['input'];
  referenceId?: InputMaybe<Scalars['ID']['input']>;
  vendorConfigs?: InputMaybe<Scalars['JSON']['input']>;
};

/**
 * Pairs a key with its type, because both are needed to look a selection up. They correspond to
 * the key and ostType that CreateOrderSelectionByMultipleTypeMutation returns for each entry, so
 * its result can be mapped straight into these.
 */
export type LoyaltyGetOrderSelectionByMultipleType = {
  key: Scalars['String']['input'];
  ostType: LoyaltyOstType;
};

export type LoyaltyIncentiveInput = {
  id: Scalars['LoyaltyID']['input'];
  type: LoyaltyPromotionType;
};

export type LoyaltyOrderlessTransactionInput = {
  channel: LoyaltyTovarChannel;
  incentives: Array<LoyaltyIncentiveInput>;
  loyaltyId: Scalars['LoyaltyID']['input'];
};

/**
 * Checking and redeeming can be asked for in one request through shouldRedeem, which is why this
 * goes through a mutation. The answer has separate isValid and isRedeemed flags: a valid code is
 * not necessarily a redeemed one, so look at the second before telling the user it was used.
 */
export type LoyaltyValidatePromotionCodeInput = {
  code: Scalars['String']['input'];
  loyaltyId: Scalars['LoyaltyID']['input'];
  shouldRedeem?: InputMaybe<Scalars['Boolean']['input']>;
};

export type LoyaltyRedeemPromotionCodeInput = {
  code: Scalars['String']['input'];
  loyaltyId: Scalars['LoyaltyID']['input'];
};

/**
 * Identical in structure to LoyaltyValidatePromotionCodeInput but meant for another mutation
 * field. TypeScript treats the two as interchangeable, so a mix-up shows neither as a compile
 * error nor in the data sent.
 */
export type LoyaltyValidatePromoCodeInput = {
  code: Scalars['String']['input'];
  loyaltyId: Scalars['LoyaltyID']['input'];
  shouldRedeem?: InputMaybe<Scalars['Boolean']['input']>;
};

export type LoyaltyIdAndPayInput = {
  enabled: Scalars['Boolean']['input'];
  storedPaymentMethodId?: InputMaybe<Scalars['ID']['input']>;
};

export type LoyaltyMarquellEligibilityInput = {
  authz: Scalars['String']['input'];
  loyaltyId?: InputMaybe<Scalars['LoyaltyID']['input']>;
};

/**
 * Both tokens are required strings here, while the eligibility query returns accessToken and
 * refreshToken as nullable. A caller passing them on has to check for null first; asserting them
 * non-null would send null and make the request fail before the link is tried.
 */
export type LoyaltyMarquellLinkInput = {
  accessToken: Scalars['String']['input'];
  loyaltyId: Scalars['LoyaltyID']['input'];
  refreshToken: Scalars['String']['input'];
};

/**
 * PriceOrderInput requires an address object, yet each field inside is optional, so an empty
 * object satisfies the compiler.
 */
export type StoreAddressInput = {
  addressLine1?: InputMaybe<Scalars['String']['input']>;
  addressLine2?: InputMaybe<Scalars['String']['input']>;
  city?: InputMaybe<Scalars['String']['input']>;
  country?: InputMaybe<Scalars['String']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  state?: InputMaybe<Scalars['String']['input']>;
  zip?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Refers to the cart line by cartId and counts uses in timesApplied, so a reward used twice on one
 * line is a single entry with 2. The count is required, unlike in AppliedOfferInput, which has no
 * count at all.
 */
export type AppliedRewardInput = {
  cartId: Scalars['String']['input'];
  rewardId: Scalars['String']['input'];
  sanityId?: InputMaybe<Scalars['String']['input']>;
  timesApplied: Scalars['Int']['input'];
};

export type AppliedOfferInput = {
  cartId?: InputMaybe<Scalars['String']['input']>;
  id?: InputMaybe<Scalars['String']['input']>;
  sanityId?: InputMaybe<Scalars['String']['input']>;
  type?: InputMaybe<OfferType>;
};

/** Rebuilding a cart for another restaurant sends only part of it. */
export type PriceOrderInput = {
  /**
   * Both this list and rewardsApplied allow null entries as well as being null themselves, so
   * filter with a null check before reading an entry.
   */
  appliedOffers?: InputMaybe<Array<InputMaybe<AppliedOfferInput>>>;
  brand: Brand;
  cartEntries: Array<CartEntryInput>;
  customerLocale?: InputMaybe<Scalars['String']['input']>;
  customerName?: InputMaybe<Scalars['String']['input']>;
  paymentMethod?: InputMaybe<Scalars['String']['input']>;
  platform?: InputMaybe<Platform>;
  posVendor: PosVendor;
  redeemReward?: InputMaybe<Scalars['Boolean']['input']>;
  /**
   * Declared as Float although it is an amount in cents. Sums of decimal prices can pick up tiny
   * errors, for example 0.1 + 0.2 gives 0.30000000000000004, so add up in whole cents where
   * possible.
   */
  requestedAmountCents: Scalars['Float']['input'];
  rewardsApplied?: InputMaybe<Array<InputMaybe<AppliedRewardInput>>>;
  serviceMode: ServiceMode;
  storeAddress: StoreAddressInput;
  /**
   * Pricing comes before payment: the mutation that takes this returns a tovarOrderId, and
   * CommitOrderInput requires one. If the cart, the store or the service mode changes after
   * pricing, the order named by the old id still describes the old choice and the new one has to
   * be priced.
   */
  storeId: Scalars['String']['input'];
  storePosId?: InputMaybe<Scalars['String']['input']>;
  vatNumber?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Has the fields of SaveDeliveryAddressInput plus shouldSave, so an address can be used for an
 * order and a request to store it made in the same step. A stored address fits here after its
 * street line and city have been checked for null.
 */
export type DeliveryAddressInput = {
  addressLine1: Scalars['String']['input'];
  addressLine2?: InputMaybe<Scalars['String']['input']>;
  alias?: InputMaybe<Scalars['String']['input']>;
  city: Scalars['String']['input'];
  country?: InputMaybe<Scalars['String']['input']>;
  defaultInstruction?: InputMaybe<Scalars['String']['input']>;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  route?: InputMaybe<Scalars['String']['input']>;
  shouldSave?: InputMaybe<Scalars['Boolean']['input']>;
  state?: InputMaybe<Scalars['String']['input']>;
  streetNumber?: InputMaybe<Scalars['String']['input']>;
  zip?: InputMaybe<Scalars['String']['input']>;
};

export type PriceDeliveryInput = {
  dropoff: DeliveryAddressInput;
  instructions?: InputMaybe<Scalars['String']['input']>;
  /**
   * Takes the quote id that DeliveryRestaurantQuery and GetFirstQuoteQuery return.
   * CommitDeliveryInput has no such field, so the quote has to be handed over while pricing; at
   * commit just the address, instructions, tip and notification choice are sent.
   */
  quoteId?: InputMaybe<Scalars['String']['input']>;
  tipCents?: InputMaybe<Scalars['Int']['input']>;
};

export type BillingAddressInput = {
  country?: InputMaybe<Scalars['String']['input']>;
  locality?: InputMaybe<Scalars['String']['input']>;
  postalCode?: InputMaybe<Scalars['String']['input']>;
  region?: InputMaybe<Scalars['String']['input']>;
  streetAddress?: InputMaybe<Scalars['String']['input']>;
  unitNumber?: InputMaybe<Scalars['String']['input']>;
};

/**
 * All parts are strings, which preserves leading zeros: the last four digits 0042 would shrink to
 * 42 as a number, and month 07 to 7.
 */
export type CardMetadataInput = {
  ccBin?: InputMaybe<Scalars['String']['input']>;
  ccExpiryMonth?: InputMaybe<Scalars['String']['input']>;
  ccExpiryYear?: InputMaybe<Scalars['String']['input']>;
  ccLast4?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Token and nonce are optional here and not tied to each other, while CashAppInput and
 * FirstDataCardInput require both. Code that pays with a new card through this type has to make
 * sure itself that the pair is complete; accountIdentifier is the field for an account that exists
 * already.
 */
export type FirstDataPaymentInput = {
  accountIdentifier?: InputMaybe<Scalars['String']['input']>;
  fdAccessToken?: InputMaybe<Scalars['String']['input']>;
  fdNonce?: InputMaybe<Scalars['String']['input']>;
  storePaymentMethod?: InputMaybe<Scalars['Boolean']['input']>;
};

/** A card that was encrypted in the app. */
export type OrbitalCardInput = {
  bin?: InputMaybe<Scalars['String']['input']>;
  cardBrand?: InputMaybe<Scalars['String']['input']>;
  /**
   * The card number and security code travel encrypted, while the expiry, bin and brand are
   * ordinary text fields. The pie fields describe the encryption and are optional to the compiler,
   * but values produced by one encryption belong together: do not combine a cipher text with the
   * key or phase id of another run.
   */
  encryptedCardNum: Scalars['String']['input'];
  encryptedCvv: Scalars['String']['input'];
  expiryMonth: Scalars['String']['input'];
  expiryYear: Scalars['String']['input'];
  pieFormat?: InputMaybe<Scalars['String']['input']>;
  pieIntegrityCheck?: InputMaybe<Scalars['String']['input']>;
  pieKeyID?: InputMaybe<Scalars['String']['input']>;
  pieMode?: InputMaybe<Scalars['String']['input']>;
  piePhaseId?: InputMaybe<Scalars['String']['input']>;
  pieSubscriberId?: InputMaybe<Scalars['String']['input']>;
};

export type OrbitalPaymentInput = {
  accountIdentifier?: InputMaybe<Scalars['String']['input']>;
  encryptedPayload?: InputMaybe<OrbitalCardInput>;
  savePaymentMethod?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * Shared by PayPal and Venmo, so the object does not say which of the two it came from. That is
 * decided by the field it is put in, paypalDetails or venmoDetails.
 */
export type PayerPaymentInput = {
  details?: InputMaybe<Scalars['JSON']['input']>;
  deviceData?: InputMaybe<Scalars['String']['input']>;
  nonce: Scalars['String']['input'];
};

export type CashAppInput = {
  fdAccessToken: Scalars['String']['input'];
  fdNonce: Scalars['String']['input'];
};

/**
 * Holds one optional field for each way to pay, and the compiler does not insist that exactly one
 * is set. When the user switches method, build a fresh object instead of adding to the old one, or
 * details of the earlier choice stay in the request.
 */
export type PaymentInput = {
  applePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  billingAddress?: InputMaybe<BillingAddressInput>;
  cashAppInput?: InputMaybe<CashAppInput>;
  cashPayment?: InputMaybe<Scalars['Boolean']['input']>;
  ccMetadata?: InputMaybe<CardMetadataInput>;
  firstDataInput?: InputMaybe<FirstDataPaymentInput>;
  fullName?: InputMaybe<Scalars['String']['input']>;
  googlePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  orbitalInput?: InputMaybe<OrbitalPaymentInput>;
  paypalDetails?: InputMaybe<PayerPaymentInput>;
  venmoDetails?: InputMaybe<PayerPaymentInput>;
};

/** In cents. A reward for one of several saves its share of their price, which may be a fraction. */
export type CheckoutDataInput = {
  /**
   * For example, if three items together cost 500 cents, a reward for one of them saves 166.67.
   * The savings fields are Float for that reason, while subtotal, tax and total are Int: a total
   * computed as 500 - 166.67 = 333.33 has to be rounded to 333 before it is sent.
   */
  rewardsSaving?: InputMaybe<Scalars['Float']['input']>;
  savings?: InputMaybe<Scalars['Float']['input']>;
  subtotal?: InputMaybe<Scalars['Int']['input']>;
  tax?: InputMaybe<Scalars['Int']['input']>;
  total?: InputMaybe<Scalars['Int']['input']>;
};

/**
 * The order id is the sole required field. Payment details can be given in the nested payment
 * object, and a number of them also directly on this type, such as billingAddress, applePayDetails
 * and paypalDetails. Keep to one place for a given request, since nothing in the type makes the
 * two agree.
 */
export type CommitOrderInput = {
  applePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  billingAddress?: InputMaybe<BillingAddressInput>;
  cashAppInput?: InputMaybe<CashAppInput>;
  ccBin?: InputMaybe<Scalars['String']['input']>;
  ccExpiryMonth?: InputMaybe<Scalars['String']['input']>;
  ccExpiryYear?: InputMaybe<Scalars['String']['input']>;
  ccLast4?: InputMaybe<Scalars['String']['input']>;
  checkoutData?: InputMaybe<CheckoutDataInput>;
  creditType?: InputMaybe<Scalars['String']['input']>;
  distanceToStore?: InputMaybe<Scalars['Float']['input']>;
  fdAccessToken?: InputMaybe<Scalars['String']['input']>;
  fdAccountId?: InputMaybe<Scalars['String']['input']>;
  fdNonce?: InputMaybe<Scalars['String']['input']>;
  fireOrderIn?: InputMaybe<Scalars['Int']['input']>;
  fullName?: InputMaybe<Scalars['String']['input']>;
  googlePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  payment?: InputMaybe<PaymentInput>;
  paypalDetails?: InputMaybe<PayerPaymentInput>;
  tovarOrderId: Scalars['ID']['input'];
  vehicleDescription?: InputMaybe<Scalars['String']['input']>;
  venmoDetails?: InputMaybe<PayerPaymentInput>;
};

/**
 * The drop-off address is required again although pricing had it already. Pass the same address as
 * in PriceDeliveryInput, because the fees were worked out for that one.
 */
export type CommitDeliveryInput = {
  dropoff: DeliveryAddressInput;
  instructions?: InputMaybe<Scalars['String']['input']>;
  pushNotification?: InputMaybe<Scalars['Boolean']['input']>;
  tipCents?: InputMaybe<Scalars['Int']['input']>;
};

/**
 * Changes when the order is fired and nothing else; fireOrderIn is a whole number and has to be
 * given. The result returns the value, so the screen can show what was accepted in place of what
 * was asked for.
 */
export type UpdateOrderInput = {
  fireOrderIn: Scalars['Int']['input'];
  tovarOrderId: Scalars['ID']['input'];
};

/**
 * In Apple Pay on the web the browser hands this address over in its merchant validation event. It
 * belongs to that one payment sheet, so take it from the event each time and do not store it.
 */
export type ValidateApplePayInput = {
  validationUrl: Scalars['String']['input'];
};

export type AddPaymentMethodInput = {
  encryptedCard: Scalars['String']['input'];
  fullName?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Card number and PIN are strings for the sake of leading zeros. The PIN may be absent, so a form
 * should pass null or leave it out when the user typed nothing, and keep an empty string from
 * standing in for it.
 */
export type MergePrepaidInput = {
  sourceCardNumber: Scalars['String']['input'];
  sourcePin?: InputMaybe<Scalars['String']['input']>;
};

export type DeletePaymentMethodInput = {
  storedPaymentMethodId: Scalars['ID']['input'];
};

export type ReloadPrepaidInput = {
  amount: Scalars['Int']['input'];
  storedPaymentMethodId: Scalars['ID']['input'];
};

export type UpdateDefaultPaymentMethodInput = {
  storedPaymentMethodId: Scalars['ID']['input'];
};

export type FirstDataCardInput = {
  ccBin?: InputMaybe<Scalars['String']['input']>;
  fdAccessToken: Scalars['String']['input'];
  fdNonce: Scalars['String']['input'];
};

/**
 * Offers one slot for First Data and one for Orbital. UserAccountsQuery reports a
 * paymentProcessor, which tells the caller which of the two applies. Neither slot is required by
 * the type, so an object with just a name compiles.
 */
export type AddCreditAccountInput = {
  billingAddress?: InputMaybe<BillingAddressInput>;
  firstDataInput?: InputMaybe<FirstDataCardInput>;
  fullName?: InputMaybe<Scalars['String']['input']>;
  orbitalInput?: InputMaybe<OrbitalCardInput>;
};

/**
 * Contains two account ids, fdAccountId and prepaidFdAccountId. Both are plain strings to the
 * compiler, so swapping them goes unnoticed until the request runs. Name the variables fully at
 * the call.
 */
export type PrepaidsReloadInput = {
  applePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  countryCode: CountryCode;
  fdAccountId: Scalars['ID']['input'];
  fundValue: Scalars['Int']['input'];
  googlePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  prepaidFdAccountId: Scalars['ID']['input'];
};

export type CoordinatesInput = {
  /** Metres, in searches for pickup. */
  searchRadius?: InputMaybe<Scalars['Float']['input']>;
  /**
   * The position fields are called userLat and userLng here but latitude and longitude in
   * PositionInput and in the address types, so a position object cannot be passed through as it
   * is.
   */
  userLat: Scalars['Float']['input'];
  userLng: Scalars['Float']['input'];
};

export type RestaurantsInput = {
  coordinates?: InputMaybe<CoordinatesInput>;
  filter?: InputMaybe<FilterRestaurantType>;
  first?: InputMaybe<Scalars['Int']['input']>;
  status?: InputMaybe<OperationalStatus>;
};

/**
 * Follows the usual cursor scheme: first goes with after to move forward, last goes with before to
 * move back. The type allows all four together, so the caller has to keep to one direction. A
 * cursor belongs to the search that produced it; start again without one when the position or the
 * filter changes.
 */
export type PaginationInput = {
  after?: InputMaybe<Scalars['String']['input']>;
  before?: InputMaybe<Scalars['String']['input']>;
  first?: InputMaybe<Scalars['Int']['input']>;
  last?: InputMaybe<Scalars['Int']['input']>;
};

/**
 * Used for both the nearby and the delivery search. Coordinates are required here, whereas
 * RestaurantsInput makes them optional. Leaving out serviceModes sends no restriction; an empty
 * list is a different value and should not be used to mean the same.
 */
export type NearbyRestaurantsInput = {
  coordinates: CoordinatesInput;
  pagination?: InputMaybe<PaginationInput>;
  radiusStrictMode?: InputMaybe<Scalars['Boolean']['input']>;
  serviceModes?: InputMaybe<Array<ServiceMode>>;
};

/**
 * Has the same fields as DeliveryAddressInput, but street line and city are optional too. A
 * delivery address can therefore be used for a quote as it stands, while the reverse needs those
 * two checked before the order is priced.
 */
export type DeliveryWaypointInput = {
  addressLine1?: InputMaybe<Scalars['String']['input']>;
  addressLine2?: InputMaybe<Scalars['String']['input']>;
  alias?: InputMaybe<Scalars['String']['input']>;
  city?: InputMaybe<Scalars['String']['input']>;
  country?: InputMaybe<Scalars['String']['input']>;
  defaultInstruction?: InputMaybe<Scalars['String']['input']>;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  route?: InputMaybe<Scalars['String']['input']>;
  shouldSave?: InputMaybe<Scalars['Boolean']['input']>;
  state?: InputMaybe<Scalars['String']['input']>;
  streetNumber?: InputMaybe<Scalars['String']['input']>;
  zip?: InputMaybe<Scalars['String']['input']>;
};

export type PositionInput = {
  latitude: Scalars['Float']['input'];
  longitude: Scalars['Float']['input'];
};

export type PhysicalAddressInput = {
  address1?: InputMaybe<Scalars['String']['input']>;
  address2?: InputMaybe<Scalars['String']['input']>;
  city?: InputMaybe<Scalars['String']['input']>;
  country?: InputMaybe<Scalars['String']['input']>;
  postalCode?: InputMaybe<Scalars['String']['input']>;
  stateProvince?: InputMaybe<Scalars['String']['input']>;
  stateProvinceShort?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Position and store id are required and the postal address may be absent. GetFirstQuoteQuery
 * takes a list of these and answers with one storeId, which the caller uses to find the matching
 * restaurant again, so the ids must be those of its own list.
 */
export type StoreLocationInput = {
  coordinates: PositionInput;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  physicalAddress?: InputMaybe<PhysicalAddressInput>;
  storeId: Scalars['ID']['input'];
};

/**
 * Result fields are both optional and nullable, so reading a nested list needs a fallback, as in
 * details.deliveryAddresses ?? []. The addresses carry no id; a list that renders them needs a key
 * built from their content. Communication preferences hold their value as text, so the string
 * 'false' counts as true in a plain condition.
 */
export type UserDetailsFragment = { __typename?: 'UserDetails', adsPersonalizationOptOut?: boolean | null, name?: string | null, dob?: string | null, phoneNumber?: string | null, phoneVerified?: boolean | null, email?: string | null, emailVerified?: boolean | null, promotionalEmails?: boolean | null, isoCountryCode?: IsoCountryCode | null, zipcode?: string | null, defaultAccountIdentifier?: string | null, defaultFdAccountId?: string | null, defaultPaymentAccountId?: string | null, defaultReloadAmt?: number | null, autoReloadEnabled?: boolean | null, autoReloadThreshold?: number | null, loyaltyTier?: string | null, deliveryAddresses?: Array<{ __typename?: 'DeliveryAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, country?: string | null, defaultInstruction?: string | null, phoneNumber?: string | null, route?: string | null, state?: string | null, streetNumber?: string | null, zip?: string | null, latitude?: number | null, longitude?: number | null, alias?: string | null }> | null, communicationPreferences?: Array<{ __typename?: 'CommunicationPreference', id?: string | null, value?: string | null }> | null, favoriteStores?: Array<{ __typename?: 'FavoriteStore', storeId?: string | null, storeNumber?: string | null }> | null };

export type UserGeoFragment = { __typename?: 'UserGeo', city?: string | null, state?: string | null, country?: string | null };

/**
 * An operation without variables. With never as the value type, the empty object fits and { id:
 * '1' } does not. The other operations without variables below use the same form.
 */
export type GetMeQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Intersecting the details with the fragment type makes all of its fields directly readable.
 * cognitoId is guaranteed whenever me is there, but loyaltyId is not: a user may exist without
 * one, so queries that require a loyalty id have to wait until it is known to be non-null.
 */
export type GetMeQuery = { __typename?: 'Query', me?: { __typename?: 'User', kxLegacyCognitoId?: string | null, cognitoId: string, loyaltyId?: string | null, details?: (
      { __typename?: 'UserDetails' }
      & UserDetailsFragment
    ) | null } | null };

export type UpdateMeMutationVariables = Exact<{
  input: UpdateUserDetailsInput;
}>;


/**
 * Returns the details without cognitoId or loyaltyId. Merge them into the stored user; replacing
 * the whole object with this result would lose both ids.
 */
export type UpdateMeMutation = { __typename?: 'Mutation', updateMe?: { __typename?: 'User', details?: (
      { __typename?: 'UserDetails' }
      & UserDetailsFragment
    ) | null } | null };

export type DeleteMeMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * The field can be null as well as true or false. Compare with true before signing the user out
 * locally, because null does not confirm that the account is gone.
 */
export type DeleteMeMutation = { __typename?: 'Mutation', deleteMe?: boolean | null };

export type UserGeoQueryVariables = Exact<{ [key: string]: never; }>;


export type UserGeoQuery = { __typename?: 'Query', userGeo?: (
    { __typename?: 'UserGeo' }
    & UserGeoFragment
  ) | null };

export type UserPhoneFromBrazeQueryVariables = Exact<{
  brazeId: Scalars['String']['input'];
}>;


export type UserPhoneFromBrazeQuery = { __typename?: 'Query', userPhoneFromBraze?: { __typename?: 'UserPhone', phone?: string | null } | null };

export type CreateLoyaltyUserMutationVariables = Exact<{
  cognitoId: Scalars['String']['input'];
}>;


/**
 * Links the two identities: the request takes a cognitoId and the answer holds the new loyaltyId,
 * which may be null. A null here means there is still no id to use for the loyalty queries.
 */
export type CreateLoyaltyUserMutation = { __typename?: 'Mutation', createLoyaltyUser?: { __typename?: 'CreatedLoyaltyUser', loyaltyId?: string | null } | null };

export type CreateLoginForVendorMutationVariables = Exact<{
  vendor: Scalars['String']['input'];
}>;


export type CreateLoginForVendorMutation = { __typename?: 'Mutation', createLoginForVendor?: string | null };

export type SyncUserCommunicationPreferencesMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * Takes no variables and returns the three marketing consents, each nullable. Null is not the same
 * as refused, so a switch should not store it as false.
 */
export type SyncUserCommunicationPreferencesMutation = { __typename?: 'Mutation', syncUserCommunicationPreferences?: { __typename?: 'MarketingConsents', marketingEmail?: boolean | null, marketingPush?: boolean | null, marketingSms?: boolean | null } | null };

export type UpdateUserCommunicationPreferencesMutationVariables = Exact<{
  input: UpdateUserCommunicationPreferencesInput;
}>;


export type UpdateUserCommunicationPreferencesMutation = { __typename?: 'Mutation', updateUserCommunicationPreferences?: { __typename?: 'MarketingConsents', marketingEmail?: boolean | null, marketingPush?: boolean | null, marketingSms?: boolean | null } | null };

export type VerifyPhoneNumberMutationVariables = Exact<{
  input: VerifyPhoneNumberInput;
}>;


export type VerifyPhoneNumberMutation = { __typename?: 'Mutation', verifyPhoneNumber?: boolean | null };

export type SendPhoneVerificationMutationVariables = Exact<{
  input: ResendPhoneVerificationInput;
}>;


export type SendPhoneVerificationMutation = { __typename?: 'Mutation', sendPhoneVerification?: boolean | null };

export type SaveDeliveryAddressMutationVariables = Exact<{
  input: SaveDeliveryAddressInput;
}>;


/**
 * Answers with the address list, but each address has just alias, street line, city and phone
 * number, against thirteen fields in UserDetailsFragment. Use it to confirm the change and fetch
 * the user again for the rest; writing this list over the stored one would drop postcode and
 * coordinates. Editing and removing return the same short form.
 */
export type SaveDeliveryAddressMutation = { __typename?: 'Mutation', saveDeliveryAddress?: { __typename?: 'UserDetails', deliveryAddresses?: Array<{ __typename?: 'DeliveryAddress', alias?: string | null, addressLine1?: string | null, city?: string | null, phoneNumber?: string | null }> | null } | null };

export type EditDeliveryAddressMutationVariables = Exact<{
  input: EditDeliveryAddressInput;
}>;


export type EditDeliveryAddressMutation = { __typename?: 'Mutation', editDeliveryAddress?: { __typename?: 'UserDetails', deliveryAddresses?: Array<{ __typename?: 'DeliveryAddress', alias?: string | null, addressLine1?: string | null, city?: string | null, phoneNumber?: string | null }> | null } | null };

export type RemoveDeliveryAddressMutationVariables = Exact<{
  input: RemoveDeliveryAddressInput;
}>;


export type RemoveDeliveryAddressMutation = { __typename?: 'Mutation', removeDeliveryAddress?: { __typename?: 'UserDetails', deliveryAddresses?: Array<{ __typename?: 'DeliveryAddress', alias?: string | null, addressLine1?: string | null, city?: string | null, phoneNumber?: string | null }> | null } | null };

/**
 * Reads a single line without its children; the nesting is added by CartEntryWithChildrenFragment.
 * Price and quantity are nullable, so a sum over lines needs a rule for both. Fields such as
 * productHierarchy, discountType and posIdsConfiguration are not selected here and cannot be
 * restored from this type.
 */
export type CartEntryFragment = { __typename?: 'CartEntries', lineId: string, image?: string | null, isDonation?: boolean | null, isDummyItem?: boolean | null, isExtra?: boolean | null, name?: string | null, pickerSelections?: string | null, price?: number | null, quantity?: number | null, sanityId?: string | null, type?: CartEntryType | null, url?: string | null, redeemable?: boolean | null, _id: string, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null };

/**
 * Six entries deep in all: the line itself and five levels of children. The innermost one has no
 * children field, so a recursive function over this type needs its own parameter type in which
 * children is optional. Adding a level means changing the query document, and the stored cart is
 * cut off below the last one.
 */
export type CartEntryWithChildrenFragment = (
  { __typename?: 'CartEntries', children?: Array<(
    { __typename?: 'CartEntries', children?: Array<(
      { __typename?: 'CartEntries', children?: Array<(
        { __typename?: 'CartEntries', children?: Array<(
          { __typename?: 'CartEntries', children?: Array<(
            { __typename?: 'CartEntries' }
            & CartEntryFragment
          )> | null }
          & CartEntryFragment
        )> | null }
        & CartEntryFragment
      )> | null }
      & CartEntryFragment
    )> | null }
    & CartEntryFragment
  )> | null }
  & CartEntryFragment
);

/**
 * Made for filling a cart and selects what the till needs, among it discountType and
 * posIdsConfiguration. It has no price, image or url, so code that shows the hydrated lines has to
 * take those from the menu.
 */
export type HydratedCartEntryFragment = { __typename?: 'CartEntries', lineId: string, name?: string | null, sanityId?: string | null, discountType?: string | null, type?: CartEntryType | null, quantity?: number | null, isDonation?: boolean | null, posIdsConfiguration?: { __typename?: 'PosIdsConfiguration', injectionMode?: string | null, injectionType?: string | null, combo?: (
      { __typename?: 'VendorConfig' }
      & VcFragment
    ) | null, container?: (
      { __typename?: 'VendorConfig' }
      & VcFragment
    ) | null, deliveryPlu?: (
      { __typename?: 'VendorConfig' }
      & VcFragment
    ) | null, plu?: (
      { __typename?: 'VendorConfig' }
      & VcFragment
    ) | null } | null, vendorConfigs?: (
    { __typename?: 'VendorConfigs' }
    & PlusFragment
  ) | null };

export type HydrateCartMutationVariables = Exact<{
  channel: Platform;
  input: HydrateCartInput;
}>;


/**
 * One level shallower than CartEntryWithChildrenFragment: a line with four levels under it. An
 * absent hydrateCart, an absent list and an empty list are three different outcomes, and just the
 * last one says that hydration ran and left no lines.
 */
export type HydrateCartMutation = { __typename?: 'Mutation', hydrateCart?: { __typename?: 'HydratedCart', cartEntries?: Array<(
      { __typename?: 'CartEntries', children?: Array<(
        { __typename?: 'CartEntries', children?: Array<(
          { __typename?: 'CartEntries', children?: Array<(
            { __typename?: 'CartEntries', children?: Array<(
              { __typename?: 'CartEntries' }
              & HydratedCartEntryFragment
            )> | null }
            & HydratedCartEntryFragment
          )> | null }
          & HydratedCartEntryFragment
        )> | null }
        & HydratedCartEntryFragment
      )> | null }
      & HydratedCartEntryFragment
    )> | null } | null };

/**
 * The store id appears twice, here and inside the input, where it is required too. Both should
 * name the restaurant the cart is moving to. The input is the full PriceOrderInput, so the fields
 * it requires must be present even though this call is about rebuilding the lines.
 */
export type RehydrateCartMutationVariables = Exact<{
  storeId: Scalars['String']['input'];
  input: PriceOrderInput;
}>;


export type RehydrateCartMutation = { __typename?: 'Mutation', rehydrateCart?: { __typename?: 'HydratedCart', cartEntries?: Array<(
      { __typename?: 'CartEntries' }
      & CartEntryWithChildrenFragment
    )> | null } | null };

export type FavoriteFragment = { __typename?: 'Favorite', favoriteId: string, name?: string | null, ref?: string | null, createdAt?: string | null, updatedAt?: string | null, _id: string, entries?: Array<(
    { __typename?: 'CartEntries' }
    & CartEntryWithChildrenFragment
  )> | null };

export type GetUserFavoritesRefsQueryVariables = Exact<{
  limit?: InputMaybe<Scalars['Int']['input']>;
  resumeAfter?: InputMaybe<Scalars['String']['input']>;
}>;


/**
 * The light version of the favourites query: a ref and an _id for each, without the entries. It is
 * enough to decide whether a product is marked as a favourite, and it spares loading the nested
 * lines. Since ref may be null, skip those entries when building a lookup, or they all fall under
 * one key.
 */
export type GetUserFavoritesRefsQuery = { __typename?: 'Query', userFavorites?: { __typename?: 'UserFavorites', count?: number | null, resumeAfter?: string | null, favorites?: Array<{ __typename?: 'Favorite', ref?: string | null, _id: string }> | null } | null };

export type GetUserFavoriteQueryVariables = Exact<{
  favoriteId: Scalars['String']['input'];
}>;


export type GetUserFavoriteQuery = { __typename?: 'Query', userFavorite?: (
    { __typename?: 'Favorite' }
    & FavoriteFragment
  ) | null };

/**
 * The resumeAfter in the result has the same type as the variable, so it can be passed straight
 * into the next request to continue the list. Leave it out for the first page.
 */
export type GetUserFavoritesQueryVariables = Exact<{
  limit?: InputMaybe<Scalars['Int']['input']>;
  resumeAfter?: InputMaybe<Scalars['String']['input']>;
}>;


export type GetUserFavoritesQuery = { __typename?: 'Query', userFavorites?: { __typename?: 'UserFavorites', count?: number | null, resumeAfter?: string | null, favorites?: Array<(
      { __typename?: 'Favorite' }
      & FavoriteFragment
    )> | null } | null };

export type GetUserReorderFavoritesQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Asks for the same field as GetUserFavoritesQuery but takes no variables and does not select
 * resumeAfter, so it cannot be continued from its own result. Compare count with the number of
 * favourites received if completeness matters.
 */
export type GetUserReorderFavoritesQuery = { __typename?: 'Query', userFavorites?: { __typename?: 'UserFavorites', count?: number | null, favorites?: Array<(
      { __typename?: 'Favorite' }
      & FavoriteFragment
    )> | null } | null };

export type CreateFavoriteMutationVariables = Exact<{
  input: FavoriteInput;
}>;


export type CreateFavoriteMutation = { __typename?: 'Mutation', createFavorite?: (
    { __typename?: 'Favorite' }
    & FavoriteFragment
  ) | null };

export type UpdateFavoriteMutationVariables = Exact<{
  favoriteId: Scalars['String']['input'];
  input: FavoriteInput;
}>;


export type UpdateFavoriteMutation = { __typename?: 'Mutation', updateFavorite?: (
    { __typename?: 'Favorite' }
    & FavoriteFragment
  ) | null };

export type DeleteFavoriteMutationVariables = Exact<{
  favoriteId: Scalars['String']['input'];
}>;


/**
 * Returns the favourite that was deleted, with its entries, so a caller can remove it from a local
 * list by _id or offer to create it again.
 */
export type DeleteFavoriteMutation = { __typename?: 'Mutation', deleteFavorite?: (
    { __typename?: 'Favorite' }
    & FavoriteFragment
  ) | null };

/**
 * The union of a list and a single item mirrors GraphQL, where a lone value given for a list is
 * read as a list of one. Passing item and [item] therefore means the same to the server. Code that
 * receives these variables and loops over them must first check with Array.isArray.
 */
export type CreateOrderSelectionByMultipleTypeMutationVariables = Exact<{
  ostTypes: Array<LoyaltyOstType> | LoyaltyOstType;
  inRestaurantOrder: Array<LoyaltyInRestaurantOrderLineItem> | LoyaltyInRestaurantOrderLineItem;
  loyaltyId: Scalars['LoyaltyID']['input'];
  restaurantId?: InputMaybe<Scalars['LoyaltyID']['input']>;
}>;


/**
 * Each entry names its ostType, so match keys to types by that field and not by position. The keys
 * expire; keep expirationTime beside them and create new ones after it has passed.
 */
export type CreateOrderSelectionByMultipleTypeMutation = { __typename?: 'Mutation', loyaltyCreateOrderSelectionByMultipleType?: Array<{ __typename?: 'OrderSelectionKey', ostType: LoyaltyOstType, expirationTime: string, key: string }> | null };

export type CreateOrderSelectionByTypeMutationVariables = Exact<{
  ostType: LoyaltyOstType;
  inRestaurantOrder: Array<LoyaltyInRestaurantOrderLineItem> | LoyaltyInRestaurantOrderLineItem;
  loyaltyId: Scalars['LoyaltyID']['input'];
  restaurantId?: InputMaybe<Scalars['LoyaltyID']['input']>;
}>;


export type CreateOrderSelectionByTypeMutation = { __typename?: 'Mutation', loyaltyCreateOrderSelectionByType?: { __typename?: 'OrderSelectionKey', expirationTime: string, key: string } | null };

export type LoyaltyGenerateOtpMutationVariables = Exact<{
  inRestaurantOrder: Array<LoyaltyInRestaurantOrderLineItem> | LoyaltyInRestaurantOrderLineItem;
  loyaltyId: Scalars['LoyaltyID']['input'];
  restaurantId?: InputMaybe<Scalars['LoyaltyID']['input']>;
}>;


/**
 * Returns a password in place of a typed key, and OrderSelectionQuery looks a selection up by otp
 * where the typed queries ask for key and ostType. Store which way was used along with the value.
 */
export type LoyaltyGenerateOtpMutation = { __typename?: 'Mutation', loyaltyGenerateOtp?: { __typename?: 'LoyaltyOneTimePassword', password: string, expirationTime: string } | null };

export type OrderSelectionByMultipleTypeQueryVariables = Exact<{
  input: Array<LoyaltyGetOrderSelectionByMultipleType> | LoyaltyGetOrderSelectionByMultipleType;
}>;


/**
 * The entries hold a status, an expiry and an _id, but no field called key or ostType. A caller
 * that asked about several types at once has to work out from these which answer belongs to which
 * request.
 */
export type OrderSelectionByMultipleTypeQuery = { __typename?: 'Query', loyaltyOrderSelectionByMultipleType?: Array<{ __typename?: 'OrderSelection', status: OrderSelectionStatus, expiry?: string | null, _id: string }> | null };

export type OrderSelectionByTypeQueryVariables = Exact<{
  key: Scalars['String']['input'];
  ostType: LoyaltyOstType;
}>;


export type OrderSelectionByTypeQuery = { __typename?: 'Query', loyaltyOrderSelectionByType?: { __typename?: 'OrderSelection', status: OrderSelectionStatus, expiry?: string | null, _id: string } | null };

export type OrderSelectionQueryVariables = Exact<{
  otp: Scalars['String']['input'];
}>;


export type OrderSelectionQuery = { __typename?: 'Query', loyaltyOrderSelection?: { __typename?: 'OrderSelection', status: OrderSelectionStatus, expiry?: string | null, _id: string } | null };

export type ProcessSmgCodeMutationVariables = Exact<{
  loyaltyId: Scalars['LoyaltyID']['input'];
  smgCode: Scalars['String']['input'];
  transactionDate?: InputMaybe<Scalars['String']['input']>;
}>;


/**
 * The status is always given when there is a result, while the points may be null. Decide by the
 * status, and do not read missing points as zero earned.
 */
export type ProcessSmgCodeMutation = { __typename?: 'Mutation', loyaltyProcessSmgCode?: { __typename?: 'SurveyCodeResult', pointsEarned?: number | null, status: LoyaltySmgCodeStatus } | null };

export type CreateOrderlessTransactionMutationVariables = Exact<{
  input: LoyaltyOrderlessTransactionInput;
}>;


export type CreateOrderlessTransactionMutation = { __typename?: 'Mutation', loyaltyCreateOrderlessTransaction?: { __typename?: 'OrderlessTransaction', id: string } | null };

export type GetLoyaltyQuestsQueryVariables = Exact<{
  loyaltyId: Scalars['LoyaltyID']['input'];
  where?: InputMaybe<LoyaltyQuestsInput>;
}>;


/**
 * An absent user and a user without quests look different here: loyaltyUserV2 is null in the first
 * case and quests is null or empty in the second. Collapsing both into an empty list hides that
 * the user was not found.
 */
export type GetLoyaltyQuestsQuery = { __typename?: 'Query', loyaltyUserV2?: { __typename?: 'LoyaltyUser', id: string, quests?: Array<(
      { __typename?: 'LoyaltyQuest' }
      & QuestFragment
    )> | null } | null };

export type ActivateQuestMutationVariables = Exact<{
  questId: Scalars['LoyaltyID']['input'];
  loyaltyId: Scalars['LoyaltyID']['input'];
}>;


export type ActivateQuestMutation = { __typename?: 'Mutation', loyaltyActivateQuest?: (
    { __typename?: 'LoyaltyQuest' }
    & QuestFragment
  ) | null };

export type LoyaltyUserPromotionsQueryVariables = Exact<{
  loyaltyId: Scalars['LoyaltyID']['input'];
  where?: InputMaybe<LoyaltyPromotionsInput>;
}>;


export type LoyaltyUserPromotionsQuery = { __typename?: 'Query', loyaltyUserV2?: { __typename?: 'LoyaltyUser', promotions?: Array<(
      { __typename?: 'LoyaltySystemWidePromotion' }
      & PromotionFragment
    )> | null } | null };

export type LoyaltyValidatePromotionCodeMutationVariables = Exact<{
  input: LoyaltyValidatePromotionCodeInput;
}>;


export type LoyaltyValidatePromotionCodeMutation = { __typename?: 'Mutation', loyaltyValidatePromotionCode?: { __typename?: 'LoyaltyCouponResponse', code?: string | null, isValid?: boolean | null, message?: string | null, reason?: string | null, isRedeemed?: boolean | null, shouldRedeem?: boolean | null, personalizedOfferId?: string | null, configId?: string | null } | null };

export type LoyaltyRedeemPromotionCodeMutationVariables = Exact<{
  input: LoyaltyRedeemPromotionCodeInput;
}>;


export type LoyaltyRedeemPromotionCodeMutation = { __typename?: 'Mutation', loyaltyRedeemPromotionCode?: { __typename?: 'PromotionRedemption', code?: string | null, isRedeemed?: boolean | null, configId?: string | null, message?: string | null, reason?: string | null } | null };

/**
 * The operation is called redeem, yet it runs the field loyaltyValidatePromoCode, and its input is
 * optional. Whether redemption is asked for depends on shouldRedeem inside the input, so a caller
 * that wants the code used has to set it to true, and then check isRedeemed in the answer.
 */
export type LoyaltyRedeemPromoCodeMutationVariables = Exact<{
  input?: InputMaybe<LoyaltyValidatePromoCodeInput>;
}>;


export type LoyaltyRedeemPromoCodeMutation = { __typename?: 'Mutation', loyaltyValidatePromoCode?: (
    { __typename?: 'LoyaltyCouponResponse' }
    & LoyaltyCouponFragment
  ) | null };

export type LoyaltyUpdateIdAndPayMutationVariables = Exact<{
  idAndPayInput: LoyaltyIdAndPayInput;
  loyaltyId: Scalars['LoyaltyID']['input'];
}>;


/**
 * Returns just the enabled flag. The stored payment method that was sent along is not confirmed
 * here and has to be read from idPay in LoyaltyUserFragment.
 */
export type LoyaltyUpdateIdAndPayMutation = { __typename?: 'Mutation', loyaltyUpdateIdAndPay?: { __typename?: 'LoyaltyIdAndPay', enabled?: boolean | null } | null };

export type LoyaltyMarquellEligibilityQueryVariables = Exact<{
  input: LoyaltyMarquellEligibilityInput;
}>;


export type LoyaltyMarquellEligibilityQuery = { __typename?: 'Query', loyaltyGetMarquellEligibility?: { __typename?: 'PartnerEligibility', firstName?: string | null, lastName?: string | null, email?: string | null, virtualCustomerId?: string | null, eligible?: boolean | null, accessToken?: string | null, refreshToken?: string | null, notEligibleReason?: string | null, isExistingUser?: boolean | null, linkedAccountEmail?: string | null } | null };

export type LoyaltyGetMarquellPartnerCodeByLoyaltyIdQueryVariables = Exact<{
  loyaltyId: Scalars['String']['input'];
}>;


/**
 * __typename is required in this result because the query selects it by name, while elsewhere it
 * is optional. The loyaltyId is a String here and a LoyaltyID in other places; both are strings to
 * TypeScript, so no conversion is needed.
 */
export type LoyaltyGetMarquellPartnerCodeByLoyaltyIdQuery = { __typename?: 'Query', loyaltyGetMarquellPartnerCodeByLoyaltyId?: { __typename: 'PartnerCode', code?: string | null, loyaltyId?: string | null } | null };

export type LoyaltyLinkMarquellAccountMutationVariables = Exact<{
  input: LoyaltyMarquellLinkInput;
}>;


/**
 * A failed link arrives as ordinary data with success and failureReason, so a request that
 * resolves without an error has not necessarily linked the account. Check success for true, as it
 * may also be null.
 */
export type LoyaltyLinkMarquellAccountMutation = { __typename?: 'Mutation', loyaltyLinkMarquellAccount?: { __typename?: 'PartnerLink', loyaltyId?: string | null, virtualCustomerId?: string | null, success?: boolean | null, failureReason?: string | null } | null };

export type LoyaltyBadgesQueryVariables = Exact<{
  loyaltyId: Scalars['LoyaltyID']['input'];
  where?: InputMaybe<LoyaltyBadgesWhereInput>;
}>;


/**
 * Texts come in two forms: name, ctaText and ctaLink have en and fr fields, while description and
 * shortDescription are unknown. The unknown ones have to be narrowed with a type check before use.
 * Image and text for a language can be null, so plan a fallback to the other language.
 */
export type LoyaltyBadgesQuery = { __typename?: 'Query', loyaltyUserV2?: { __typename?: 'LoyaltyUser', badges?: Array<{ __typename?: 'LoyaltyBadge', id: string, description?: unknown | null, earnedAt?: string | null, shortDescription?: unknown | null, lottie?: string | null, name?: { __typename?: 'LocalizedText', en?: string | null, fr?: string | null } | null, ctaText?: { __typename?: 'LocalizedText', en?: string | null, fr?: string | null } | null, ctaLink?: { __typename?: 'LocalizedText', en?: string | null, fr?: string | null } | null, image?: { __typename?: 'LoyaltyBadgeImage', fr?: { __typename?: 'LoyaltyBadgePicture', imageUrl?: string | null, imageAlt?: string | null } | null, en?: { __typename?: 'LoyaltyBadgePicture', imageUrl?: string | null, imageAlt?: string | null } | null } | null }> | null } | null };

export type LoyaltyUserNotificationsQueryVariables = Exact<{
  loyaltyId: Scalars['LoyaltyID']['input'];
  where?: InputMaybe<LoyaltyNotificationWhereInput>;
}>;


export type LoyaltyUserNotificationsQuery = { __typename?: 'Query', loyaltyUserV2?: { __typename?: 'LoyaltyUser', id: string, notifications?: Array<{ __typename?: 'LoyaltyNotification', id: string, notificationType?: string | null, entityId?: string | null, incentiveType?: LoyaltyNotificationIncentiveType | null, readAt?: string | null, wasRead?: boolean | null, metadata?: unknown | null }> | null } | null };

export type MarkLoyaltyNotificationsAsReadMutationVariables = Exact<{
  input: LoyaltyUpdateNotificationInput;
}>;


export type MarkLoyaltyNotificationsAsReadMutation = { __typename?: 'Mutation', loyaltyMarkNotificationsAsRead?: boolean | null };

export type TransactionFragment = { __typename?: 'LoyaltyTransactionV2', channel?: string | null, pointsEarned?: number | null, bonusPointsEarned?: number | null, pointsUsed?: number | null, pointsDeducted?: number | null, hasRewards?: boolean | null, createdAt?: string | null, transactionDetails?: { __typename?: 'LoyaltyTransactionDetails', payments?: Array<{ __typename?: 'LoyaltyPayment', amount?: number | null } | null> | null } | null, additionalReferenceIds?: Array<{ __typename?: 'LoyaltyReferenceId', id?: string | null, type?: string | null } | null> | null };

/**
 * The errors explain why a reward cannot be used, and their current and target values are unknown,
 * since a rule may compare amounts, dates or anything else. Check the type before calculating with
 * them. An empty list and null both leave nothing to explain.
 */
export type RewardFragment = { __typename?: 'LoyaltyReward', id: string, rewardBenefitId?: string | null, name?: string | null, pointCost?: number | null, sanityId?: string | null, locked?: boolean | null, redemptionPercentage?: number | null, limitPerOrder?: number | null, remainingPointsNeededForRedemption?: number | null, type?: LoyaltyRewardType | null, errors?: Array<{ __typename?: 'LoyaltyRuleError', code: string, currentValue?: unknown | null, message?: string | null, ruleId?: string | null, targetValue?: unknown | null }> | null };

export type LoyaltyUserFragment = { __typename?: 'LoyaltyUser', id: string, name?: string | null, points?: number | null, pointsExpiryDateKey?: string | null, metadata?: Array<{ __typename?: 'KeyValue', key?: string | null, value?: string | null }> | null, bestPromotion?: { __typename?: 'LoyaltySystemWidePromotion', sanityId?: string | null } | null, offerRedemptionAvailability?: { __typename?: 'LoyaltyRedemptionAvailability', availableAfter?: string | null, isCooldownActive?: boolean | null } | null, rewardRedemptionAvailability?: { __typename?: 'LoyaltyRedemptionAvailability', availableAfter?: string | null, isCooldownActive?: boolean | null } | null, secondaryIdentifiers?: Array<{ __typename?: 'LoyaltySecondaryIdentifier', identifier?: string | null, identifierType?: LoyaltySecondaryIdentifierType | null }> | null, expirationBuckets?: Array<{ __typename?: 'LoyaltyExpirationBucket', expirationDate?: string | null, pointsToExpire?: number | null }> | null, idPay?: { __typename?: 'LoyaltyIdAndPay', enabled?: boolean | null, storedPaymentMethodId?: string | null } | null, partnerUserData?: Array<{ __typename?: 'LoyaltyPartnerUser', createdAt?: string | null, updatedAt?: string | null, id?: string | null, name?: string | null, partner?: string | null, partnerUserId?: string | null, status?: LoyaltyPartnerStatus | null, partnerData?: { __typename?: 'LoyaltyPartnerData', status?: string | null, userState?: LoyaltyMarquellPartnerUserState | null } | null }> | null };

export type OffersFragment = { __typename?: 'LoyaltyOffer', configId?: string | null, id: string, isStackable?: boolean | null, loyaltyId?: string | null, redemptionType?: LoyaltyOfferRedemptionType | null, sanityId?: string | null, serviceModes?: Array<LoyaltyServiceMode> | null, templateId?: string | null, type?: LoyaltyOfferType | null, endDate?: string | null, benefits?: Array<{ __typename?: 'LoyaltyBenefitReference', type?: LoyaltyBenefitType | null, reference?: string | null }> | null, errors?: Array<{ __typename?: 'LoyaltyRuleError', code: string, currentValue?: unknown | null, message?: string | null, ruleId?: string | null, targetValue?: unknown | null }> | null, metadata?: Array<{ __typename?: 'KeyValue', key?: string | null, value?: string | null }> | null };

/**
 * Wraps offers that belong together, each read through OffersFragment. When canOnlyChooseOne is
 * true, choosing an offer has to clear any other from the same group, which a flat list of offers
 * cannot express. It is nullable, so compare with true.
 */
export type OfferGroupFragment = { __typename?: 'LoyaltyOfferGroup', id: string, cmsId?: string | null, canOnlyChooseOne?: boolean | null, offers?: Array<(
    { __typename?: 'LoyaltyOffer' }
    & OffersFragment
  )> | null };

export type InvalidIncentiveFragment = { __typename?: 'LoyaltyInvalidIncentives', id: string, errors?: Array<{ __typename?: 'LoyaltyRuleError', code: string, currentValue?: unknown | null, message?: string | null, ruleId?: string | null, targetValue?: unknown | null }> | null };

export type PromotionFragment = { __typename?: 'LoyaltySystemWidePromotion', id: string };

export type LoyaltyCouponFragment = { __typename?: 'LoyaltyCouponResponse', code?: string | null, isValid?: boolean | null, message?: string | null, reason?: string | null, isRedeemed?: boolean | null, shouldRedeem?: boolean | null, personalizedOfferId?: string | null, configId?: string | null };

/**
 * The cart requirements of a step are a list of lists, so finding a product id takes two loops, or
 * flat() where the grouping does not matter. Quest and steps each have their own status and
 * bonusPoints; do not take one for the other.
 */
export type QuestFragment = { __typename?: 'LoyaltyQuest', id: string, type?: LoyaltyQuestType | null, bonusPoints?: number | null, startDate?: string | null, endDate?: string | null, sanityId?: string | null, incentiveType?: LoyaltyQuestIncentiveType | null, status?: LoyaltyQuestStatus | null, cmsType?: LoyaltyCmsType | null, moreInfo?: string | null, externalIdentifiers?: Array<{ __typename?: 'LoyaltyExternalIdentifier', type?: string | null, value?: string | null }> | null, lastCompletion?: { __typename?: 'LoyaltyQuestCompletion', benefitId?: string | null, completedAt?: string | null, redeemed?: boolean | null } | null, steps?: Array<{ __typename?: 'LoyaltyQuestStep', id: string, status?: LoyaltyQuestStepStatus | null, field?: string | null, bonusPoints?: number | null, cartRequirements?: Array<Array<{ __typename?: 'LoyaltyCartRequirement', id: string, quantity?: number | null }>> | null }> | null };

export type LoyaltyUserQueryVariables = Exact<{
  loyaltyId: Scalars['LoyaltyID']['input'];
}>;


export type LoyaltyUserQuery = { __typename?: 'Query', loyaltyUserV2?: (
    { __typename?: 'LoyaltyUser' }
    & LoyaltyUserFragment
  ) | null };

export type LoyaltyUserTransactionsQueryVariables = Exact<{
  loyaltyId: Scalars['LoyaltyID']['input'];
}>;


export type LoyaltyUserTransactionsQuery = { __typename?: 'Query', loyaltyUserV2?: { __typename?: 'LoyaltyUser', id: string, transactions?: Array<(
      { __typename?: 'LoyaltyTransactionV2' }
      & TransactionFragment
    )> | null } | null };

export type LoyaltyUserRewardsQueryVariables = Exact<{
  loyaltyId: Scalars['LoyaltyID']['input'];
  where?: InputMaybe<LoyaltyRewardsInput>;
}>;


export type LoyaltyUserRewardsQuery = { __typename?: 'Query', loyaltyUserV2?: { __typename?: 'LoyaltyUser', id: string, rewardRedemptionAvailability?: { __typename?: 'LoyaltyRedemptionAvailability', availableAfter?: string | null, isCooldownActive?: boolean | null } | null, rewards?: Array<(
      { __typename?: 'LoyaltyReward' }
      & RewardFragment
    )> | null } | null };

export type LoyaltyUnauthenticatedRewardsQueryVariables = Exact<{
  where?: InputMaybe<LoyaltyRewardsInput>;
}>;


export type LoyaltyUnauthenticatedRewardsQuery = { __typename?: 'Query', loyaltyRewardsV2?: Array<(
    { __typename?: 'LoyaltyReward' }
    & RewardFragment
  )> | null };

export type LoyaltyEngineRewardsQueryVariables = Exact<{
  loyaltyId: Scalars['LoyaltyID']['input'];
}>;


/**
 * Has the same result type as LoyaltyUnauthenticatedRewardsQuery and reads the same field. The
 * difference lies in the variables: this one passes a loyaltyId and no filter, the other a filter
 * and no loyaltyId.
 */
export type LoyaltyEngineRewardsQuery = { __typename?: 'Query', loyaltyRewardsV2?: Array<(
    { __typename?: 'LoyaltyReward' }
    & RewardFragment
  )> | null };

export type GetLoyaltyOffersQueryVariables = Exact<{
  loyaltyId?: InputMaybe<Scalars['LoyaltyID']['input']>;
  where?: InputMaybe<LoyaltyOffersInput>;
}>;


export type GetLoyaltyOffersQuery = { __typename?: 'Query', loyaltyOffersV2?: Array<(
    { __typename?: 'LoyaltyOffer' }
    & OffersFragment
  )> | null };

export type LoyaltyUserOffersQueryVariables = Exact<{
  loyaltyId: Scalars['LoyaltyID']['input'];
  where?: InputMaybe<LoyaltyOffersInput>;
}>;


export type LoyaltyUserOffersQuery = { __typename?: 'Query', loyaltyUserV2?: { __typename?: 'LoyaltyUser', id: string, offerRedemptionAvailability?: { __typename?: 'LoyaltyRedemptionAvailability', availableAfter?: string | null, isCooldownActive?: boolean | null } | null, offers?: Array<(
      { __typename?: 'LoyaltyOffer' }
      & OffersFragment
    )> | null } | null };

export type LoyaltyUserOfferItemsQueryVariables = Exact<{
  loyaltyId: Scalars['LoyaltyID']['input'];
  where?: InputMaybe<LoyaltyOffersInput>;
}>;


/**
 * A list that mixes single offers and groups. __typename is optional here, so testing for
 * 'LoyaltyOfferGroup' narrows the matching branch, but in the else branch the compiler still
 * considers a group whose __typename is absent. Test for each of the two names, or use 'offers' in
 * item.
 */
export type LoyaltyUserOfferItemsQuery = { __typename?: 'Query', loyaltyUserV2?: { __typename?: 'LoyaltyUser', id: string, offerRedemptionAvailability?: { __typename?: 'LoyaltyRedemptionAvailability', availableAfter?: string | null } | null, offerItems?: Array<(
      { __typename?: 'LoyaltyOffer' }
      & OffersFragment
    ) | (
      { __typename?: 'LoyaltyOfferGroup' }
      & OfferGroupFragment
    )> | null } | null };

export type LoyaltyOffersQueryVariables = Exact<{
  ids?: InputMaybe<Array<Scalars['LoyaltyID']['input']> | Scalars['LoyaltyID']['input']>;
  loyaltyId?: InputMaybe<Scalars['LoyaltyID']['input']>;
  omitInvalids?: InputMaybe<Scalars['Boolean']['input']>;
  redemptionTypes?: InputMaybe<Array<LoyaltyOfferRedemptionType> | LoyaltyOfferRedemptionType>;
  serviceMode?: InputMaybe<LoyaltyServiceMode>;
  storeId?: InputMaybe<Scalars['String']['input']>;
  subtotalAmount?: InputMaybe<Scalars['Int']['input']>;
}>;


export type LoyaltyOffersQuery = { __typename?: 'Query', loyaltyOffersV2?: Array<(
    { __typename?: 'LoyaltyOffer' }
    & OffersFragment
  )> | null };

export type LoyaltyOfferItemsQueryVariables = Exact<{
  loyaltyId?: InputMaybe<Scalars['LoyaltyID']['input']>;
  where?: InputMaybe<LoyaltyOffersInput>;
}>;


/**
 * The same mix of offers and groups as in LoyaltyUserOfferItemsQuery, but with __typename
 * required. One comparison is enough to tell the members apart in both branches, and a switch over
 * it can be checked for completeness.
 */
export type LoyaltyOfferItemsQuery = { __typename?: 'Query', loyaltyOfferItems?: Array<(
    { __typename: 'LoyaltyOffer' }
    & OffersFragment
  ) | (
    { __typename: 'LoyaltyOfferGroup' }
    & OfferGroupFragment
  )> | null };

export type LoyaltyNotificationsRedeemableQueryVariables = Exact<{
  loyaltyId: Scalars['LoyaltyID']['input'];
  rewardsInput?: InputMaybe<LoyaltyRewardsInput>;
  offersInput?: InputMaybe<LoyaltyOffersInput>;
}>;


/**
 * Fetches just the ids of rewards, promotions and offers, to test whether what a notification
 * points to can still be redeemed. Put the ids into a Set for each kind, because an id is known to
 * be meaningful only within its own list.
 */
export type LoyaltyNotificationsRedeemableQuery = { __typename?: 'Query', loyaltyUserV2?: { __typename?: 'LoyaltyUser', id: string, rewards?: Array<{ __typename?: 'LoyaltyReward', id: string }> | null, promotions?: Array<{ __typename?: 'LoyaltySystemWidePromotion', id: string }> | null, offers?: Array<{ __typename?: 'LoyaltyOffer', id: string }> | null } | null };

/**
 * Amounts ending in Cents are whole numbers of cents, so 1299 stands for 12.99. Lists such as
 * discounts, fees and donations may contain null entries, whereas cartEntries is present and has
 * none. The delivery part is absent for orders without one, so its fees need a default when a sum
 * is shown.
 */
export type UserOrderFragment = { __typename?: 'Order', tovarOrderId: string, createdAt: string, updatedAt: string, fireOrderIn?: number | null, status: TovarOrderStatus, orderNumberFormatted?: string | null, _id: string, delivery?: { __typename?: 'Delivery', feeCents?: number | null, tipCents?: number | null, feeDiscountCents?: number | null, status?: DeliveryStatus | null, serviceFeeCents?: number | null, smallCartFeeCents?: number | null, geographicalFeeCents?: number | null, dropoff?: { __typename?: 'Dropoff', state?: string | null } | null } | null, cart: { __typename?: 'Cart', ticketNumber?: string | null, storeId?: string | null, vatNumber?: string | null, serviceMode?: ServiceMode | null, posVendor?: PosVendor | null, subTotalCents?: number | null, taxCents?: number | null, totalCents?: number | null, wasLoyaltyEarned?: boolean | null, discounts?: Array<{ __typename?: 'Amount', name?: string | null, value?: number | null } | null> | null, fees?: Array<{ __typename?: 'Fee', name?: string | null, priceCents?: number | null, quantity?: number | null, totalCents?: number | null } | null> | null, donations?: Array<{ __typename?: 'Donation', id?: string | null, name?: string | null, totalCents?: number | null } | null> | null, storeAddress?: { __typename?: 'StoreAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zip?: string | null } | null, cartEntries: Array<(
      { __typename?: 'CartEntries' }
      & CartEntryWithChildrenFragment
    )>, unavailableCartEntries?: Array<{ __typename?: 'UnavailableCartEntry', lineId?: string | null, sanityId?: string | null } | null> | null }, fulfillmentDetails?: { __typename?: 'FulfillmentDetails', pickupType?: FulfillmentPickupType | null, pickupReady?: boolean | null } | null };

export type GetUserOrdersQueryVariables = Exact<{
  userId?: InputMaybe<Scalars['ID']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
  resumeAfter?: InputMaybe<Scalars['String']['input']>;
  orderStatuses?: InputMaybe<Array<TovarOrderStatus> | TovarOrderStatus>;
  createdAfter?: InputMaybe<Scalars['String']['input']>;
  shouldFilterByRegion?: InputMaybe<Scalars['Boolean']['input']>;
}>;


export type GetUserOrdersQuery = { __typename?: 'Query', userOrders?: { __typename?: 'UserOrders', count?: number | null, resumeAfter?: string | null, orders?: Array<(
      { __typename?: 'Order' }
      & UserOrderFragment
    )> | null } | null };

export type GetUserOrderQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetUserOrderQuery = { __typename?: 'Query', order?: (
    { __typename?: 'Order' }
    & UserOrderFragment
  ) | null };

/**
 * The full form of an order for the detail view. Compared with UserOrderFragment it adds payment,
 * offer feedback, applied rewards, loyalty points, driver data and injection errors. Those
 * injection errors are flags in the data, so an order that could not reach the till is still a
 * successful query result and has to be recognised by them.
 */
export type OrderFragment = { __typename?: 'Order', createdAt: string, updatedAt: string, posOrderId?: string | null, tovarOrderId: string, status: TovarOrderStatus, fireOrderIn?: number | null, orderNumberFormatted?: string | null, _id: string, cart: { __typename?: 'Cart', customerName?: string | null, posVendor?: PosVendor | null, serviceMode?: ServiceMode | null, subTotalCents?: number | null, taxCents?: number | null, ticketNumber?: string | null, totalCents?: number | null, wasLoyaltyEarned?: boolean | null, vatNumber?: string | null, cartEntries: Array<(
      { __typename?: 'CartEntries' }
      & CartEntryWithChildrenFragment
    )>, discounts?: Array<{ __typename?: 'Amount', name?: string | null, value?: number | null } | null> | null, donations?: Array<{ __typename?: 'Donation', id?: string | null, name?: string | null, totalCents?: number | null } | null> | null, fees?: Array<{ __typename?: 'Fee', name?: string | null, priceCents?: number | null, quantity?: number | null, totalCents?: number | null } | null> | null, offersFeedback?: Array<{ __typename?: 'CouponUserOffersFeedbackEntry', couponId?: string | null, cartEntry?: { __typename?: 'CartEntries', lineId: string } | null, redemptionEligibility?: { __typename?: 'RedemptionEligibility', isRedeemable?: boolean | null, isValid?: boolean | null, evaluationFeedback?: Array<{ __typename?: 'OfferEvaluationFeedback', code?: string | null, condition?: string | null, message?: string | null, redeemableForSeconds?: number | null, redeemableInSeconds?: number | null, ruleSetType?: string | null } | null> | null } | null } | null> | null, payment?: { __typename?: 'CartPayment', cardType?: CartPaymentCardType | null, ccLast4?: string | null, panToken?: string | null, paymentType?: CartPaymentType | null } | null, rewardsApplied?: Array<{ __typename?: 'AppliedReward', cartId?: string | null, rewardId?: string | null, timesApplied?: number | null } | null> | null, storeAddress?: { __typename?: 'StoreAddress', addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zip?: string | null } | null, storeDetails?: { __typename?: 'StoreDetails', latitude?: number | null, longitude?: number | null, storeNumber?: string | null } | null, unavailableCartEntries?: Array<{ __typename?: 'UnavailableCartEntry', lineId?: string | null, sanityId?: string | null } | null> | null }, delivery?: { __typename?: 'Delivery', feeCents?: number | null, feeDiscountCents?: number | null, instructions?: string | null, status?: DeliveryStatus | null, shareUuid?: string | null, tipCents?: number | null, serviceFeeCents?: number | null, smallCartFeeCents?: number | null, geographicalFeeCents?: number | null, quotedFeeCents?: number | null, baseDeliveryFeeCents?: number | null, deliverySurchargeFeeCents?: number | null, pickup?: { __typename?: 'Waypoint', latitude?: number | null, longitude?: number | null } | null, dropoff?: { __typename?: 'Dropoff', arrivalTime?: string | null, beforeTime?: string | null, addressLine1?: string | null, addressLine2?: string | null, city?: string | null, state?: string | null, zip?: string | null, latitude?: number | null, longitude?: number | null, phoneNumber?: string | null } | null, driver?: { __typename?: 'Driver', name?: string | null, profileImageUrl?: string | null, phoneNumber?: string | null } | null, task?: { __typename?: 'DeliveryTask', uuid?: string | null } | null } | null, loyaltyTransaction?: { __typename?: 'OrderLoyaltyTransaction', id?: string | null, pointsEarned?: number | null, bonusPointsEarned?: number | null, pointsUsed?: number | null, pointsBalance?: number | null, rewardsUsed?: number | null } | null, orderErrors?: { __typename?: 'OrderErrors', orderInjectionErrors?: { __typename?: 'OrderInjectionErrors', isConfigurationError?: boolean | null, isMenuError?: boolean | null, isStoreAvailabilityError?: boolean | null, isTimeoutError?: boolean | null, isUnknownError?: boolean | null } | null } | null };

/**
 * The short form for following a delivery: status, times, driver and task, without the cart. It
 * suits repeated requests, since the nested cart lines are not loaded each time.
 */
export type DeliveryOrderFragment = { __typename?: 'Order', tovarOrderId: string, _id: string, delivery?: { __typename?: 'Delivery', status?: DeliveryStatus | null, shareUuid?: string | null, dropoff?: { __typename?: 'Dropoff', arrivalTime?: string | null, beforeTime?: string | null, addressLine1?: string | null } | null, driver?: { __typename?: 'Driver', name?: string | null, phoneNumber?: string | null, profileImageUrl?: string | null } | null, task?: { __typename?: 'DeliveryTask', uuid?: string | null } | null } | null };

export type PriceOrderMutationVariables = Exact<{
  input: PriceOrderInput;
  delivery?: InputMaybe<PriceDeliveryInput>;
}>;


/**
 * Returns an id and a status but no totals. The amounts have to be read with GetOrderQuery using
 * this id, and the status tells whether pricing has got far enough for them to be used.
 */
export type PriceOrderMutation = { __typename?: 'Mutation', priceOrder?: { __typename?: 'Order', tovarOrderId: string, status: TovarOrderStatus } | null };

export type GetOrderQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type GetOrderQuery = { __typename?: 'Query', order?: (
    { __typename?: 'Order' }
    & OrderFragment
  ) | null };

export type CommitOrderMutationVariables = Exact<{
  input: CommitOrderInput;
  delivery?: InputMaybe<CommitDeliveryInput>;
  skipCoolingPeriod?: InputMaybe<Scalars['Boolean']['input']>;
}>;


/**
 * The same short answer as pricing gives. A result here says that the request was taken; whether
 * the order went through is read from the status, which may have to be asked for again through
 * GetOrderQuery.
 */
export type CommitOrderMutation = { __typename?: 'Mutation', commitOrder?: { __typename?: 'Order', tovarOrderId: string, status: TovarOrderStatus } | null };

export type UpdateOrderMutationVariables = Exact<{
  input: UpdateOrderInput;
}>;


export type UpdateOrderMutation = { __typename?: 'Mutation', updateOrder?: { __typename?: 'Order', tovarOrderId: string, fireOrderIn?: number | null } | null };

export type DeliveryOrderStatusQueryVariables = Exact<{
  id: Scalars['ID']['input'];
}>;


export type DeliveryOrderStatusQuery = { __typename?: 'Query', order?: (
    { __typename?: 'Order' }
    & DeliveryOrderFragment
  ) | null };

export type CheckRefundEligibilityQueryVariables = Exact<{
  tovarOrderId: Scalars['ID']['input'];
}>;


export type CheckRefundEligibilityQuery = { __typename?: 'Query', checkRefundEligibility?: { __typename?: 'RefundEligibility', eligible: boolean, ineligibilityReason?: RefundIneligibilityReason | null } | null };

export type SchemeStoredPaymentMethodsFragment = { __typename?: 'SchemeStoredPaymentMethod', id: string, brand?: CardBrand | null, expiryYear?: string | null, expiryMonth?: string | null, last4?: string | null, panToken?: string | null, type?: PaymentMethodType | null };

export type PrepaidStoredPaymentMethodsFragment = { __typename?: 'PrepaidStoredPaymentMethod', id: string, balance?: number | null, currency?: string | null, last4?: string | null, shuffledCardNumber?: string | null, type?: PaymentMethodType | null };

export type PaymentPreferencesFragment = { __typename?: 'PaymentPreferences', storedPaymentMethodId?: string | null, reloadAmount?: number | null, autoReload?: boolean | null, autoReloadThreshold?: number | null };

export type PaymentConfigFragment = { __typename?: 'PaymentConfig', allowedPaymentMethods?: Array<PaymentMethodType> | null, frontendIntegration?: FrontendIntegration | null, applePay?: { __typename?: 'WalletMerchants', schemeMerchantId?: string | null, prepaidMerchantId?: string | null } | null, googlePay?: { __typename?: 'WalletMerchants', schemeMerchantId?: string | null, prepaidMerchantId?: string | null } | null };

export type SchemeStoredPaymentMethodResponseFragment = { __typename?: 'SchemeStoredPaymentMethod', id: string, type?: PaymentMethodType | null, brand?: CardBrand | null, expiryYear?: string | null, expiryMonth?: string | null, last4?: string | null, panToken?: string | null };

export type AddPaymentMethodSuccessFragment = { __typename?: 'AddPaymentMethodSuccess', storedPaymentMethod?: (
    { __typename?: 'SchemeStoredPaymentMethod' }
    & SchemeStoredPaymentMethodResponseFragment
  ) | null };

export type PaymentConfigQueryVariables = Exact<{ [key: string]: never; }>;


export type PaymentConfigQuery = { __typename?: 'Query', paymentConfig?: (
    { __typename?: 'PaymentConfig' }
    & PaymentConfigFragment
  ) | null };

export type StoredPaymentMethodsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Cards and prepaid cards share one list. The balance and currency exist just on the prepaid
 * member and brand and expiry just on the other, so narrow by __typename or by 'balance' in method
 * before reading them. Both have last4, which can be shown without narrowing.
 */
export type StoredPaymentMethodsQuery = { __typename?: 'Query', storedPaymentMethods?: Array<(
    { __typename?: 'SchemeStoredPaymentMethod' }
    & SchemeStoredPaymentMethodsFragment
  ) | (
    { __typename?: 'PrepaidStoredPaymentMethod' }
    & PrepaidStoredPaymentMethodsFragment
  )> | null };

export type PaymentPreferencesQueryVariables = Exact<{ [key: string]: never; }>;


export type PaymentPreferencesQuery = { __typename?: 'Query', paymentPreferences?: (
    { __typename?: 'PaymentPreferences' }
    & PaymentPreferencesFragment
  ) | null };

export type UserPaymentInformationQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Loads configuration, preferences and stored methods in one request, with the same fragments as
 * the three separate queries. Any of the three may be null on its own, so treat them one at a
 * time. The default is found by comparing storedPaymentMethodId in the preferences with the id of
 * each method.
 */
export type UserPaymentInformationQuery = { __typename?: 'Query', paymentConfig?: (
    { __typename?: 'PaymentConfig' }
    & PaymentConfigFragment
  ) | null, paymentPreferences?: (
    { __typename?: 'PaymentPreferences' }
    & PaymentPreferencesFragment
  ) | null, storedPaymentMethods?: Array<(
    { __typename?: 'SchemeStoredPaymentMethod' }
    & SchemeStoredPaymentMethodsFragment
  ) | (
    { __typename?: 'PrepaidStoredPaymentMethod' }
    & PrepaidStoredPaymentMethodsFragment
  )> | null };

export type ApplePayValidationQueryVariables = Exact<{
  input: ValidateApplePayInput;
}>;


/**
 * This is the merchant session that Apple Pay on the web expects back to complete validation. Pass
 * on the fields of the session as received; it carries a signature, so altered values would no
 * longer match it. It also expires, so fetch a new one for each payment sheet.
 */
export type ApplePayValidationQuery = { __typename?: 'Query', validateApplePay?: { __typename?: 'ApplePaySession', displayName?: string | null, domainName?: string | null, epochTimestamp?: number | null, expiresAt?: number | null, merchantIdentifier?: string | null, merchantSessionIdentifier?: string | null, nonce?: string | null, operationalAnalyticsIdentifier?: string | null, pspId?: string | null, retries?: number | null, signature?: string | null } | null };

export type AddPaymentMethodMutationVariables = Exact<{
  input: AddPaymentMethodInput;
}>;


/**
 * A refused card is a normal result of type AddPaymentMethodRefused and carries no reason. Code
 * that merely waits for the request to succeed would treat it as added. Check for the success
 * member, and then for a non-null storedPaymentMethod.
 */
export type AddPaymentMethodMutation = { __typename?: 'Mutation', addPaymentMethod?: (
    { __typename?: 'AddPaymentMethodSuccess' }
    & AddPaymentMethodSuccessFragment
  ) | { __typename?: 'AddPaymentMethodRefused' } | null };

export type MergePrepaidMutationVariables = Exact<{
  input: MergePrepaidInput;
}>;


export type MergePrepaidMutation = { __typename?: 'Mutation', mergePrepaid?: { __typename?: 'MergedPrepaid', storedPaymentMethodId?: string | null, prepaidDetails?: { __typename?: 'PrepaidDetails', last4?: string | null, cardNumber?: string | null, expiryMonth?: string | null, expiryYear?: string | null, balance?: number | null, currency?: string | null } | null } | null };

export type DeletePaymentMethodMutationVariables = Exact<{
  input: DeletePaymentMethodInput;
}>;


export type DeletePaymentMethodMutation = { __typename?: 'Mutation', deletePaymentMethod?: { __typename?: 'DeletedPaymentMethod', success?: boolean | null } | null };

export type ReloadPrepaidMutationVariables = Exact<{
  input: ReloadPrepaidInput;
}>;


/**
 * Success and refusal are two members of a union. prepaidDetails with the new balance exists just
 * on the authorised one and the refusal code just on the other, so branch on __typename before
 * showing a balance.
 */
export type ReloadPrepaidMutation = { __typename?: 'Mutation', reloadPrepaid?: { __typename?: 'ReloadPrepaidAuthorized', prepaidDetails?: { __typename?: 'PrepaidDetails', last4?: string | null, cardNumber?: string | null, expiryMonth?: string | null, expiryYear?: string | null, balance?: number | null, currency?: string | null } | null } | { __typename?: 'ReloadPrepaidRefused', code?: PurchasePrepaidRefusalCode | null } | null };

export type UpdateDefaultPaymentMethodMutationVariables = Exact<{
  input: UpdateDefaultPaymentMethodInput;
}>;


export type UpdateDefaultPaymentMethodMutation = { __typename?: 'Mutation', updateDefaultPaymentMethod?: { __typename?: 'DefaultPaymentMethod', defaultPaymentMethodId?: string | null } | null };

export type LatestPaymentTransactionQueryVariables = Exact<{
  feCountryCode?: InputMaybe<IsoCountryCode>;
}>;


export type LatestPaymentTransactionQuery = { __typename?: 'Query', latestPaymentTransaction?: { __typename?: 'PaymentTransaction', amount?: number | null, client?: string | null, createdAt?: string | null, currency?: string | null, orderId?: string | null, paymentId?: string | null, paymentMethodType?: PaymentMethodType | null, schemeType?: CardBrand | null, pspReference?: string | null, reason?: string | null, region?: string | null, status?: OperationStatus | null, storeId?: string | null, type?: PaymentTransactionType | null } | null };

export type UserAccountsQueryVariables = Exact<{
  feCountryCode: IsoCountryCode;
}>;


/**
 * Each account has slots for credit, prepaid and paypal, and which one is filled tells its kind.
 * The list may hold null entries. Balances come twice, as currentBalance and
 * feFormattedCurrentBalance; both are numbers, so the second still needs a currency format before
 * it is displayed.
 */
export type UserAccountsQuery = { __typename?: 'Query', userAccounts?: { __typename?: 'UserAccounts', count?: number | null, paymentProcessor?: PaymentProcessor | null, accounts?: Array<{ __typename?: 'PaymentAccount', accountIdentifier?: string | null, fdAccountId?: string | null, orbitalIdentifier?: string | null, paypal?: boolean | null, credit?: { __typename?: 'CreditAccount', alias?: string | null, cardType?: string | null, expiryYear?: string | null, expiryMonth?: string | null, panToken?: string | null } | null, prepaid?: { __typename?: 'PrepaidAccount', alias?: string | null, currentBalance?: number | null, cardNumber?: string | null, expiryMonth?: string | null, expiryYear?: string | null, feFormattedCurrentBalance?: number | null, shuffledCardNumber?: string | null } | null } | null> | null } | null };

export type GetEncryptionDetailsMutationVariables = Exact<{ [key: string]: never; }>;


/**
 * Supplies the key, algorithm and access token for encrypting a card in the app. The key comes
 * with a lifetime in seconds, so encrypt soon after the call and ask again when it has run out.
 * When the whole object is null no card can be encrypted.
 */
export type GetEncryptionDetailsMutation = { __typename?: 'Mutation', encryptionDetails?: { __typename?: 'EncryptionDetails', fdPublicKey: string, fdAccessToken: string, fdPublicKeyExpiresInSeconds?: number | null, fdApiKey: string, algorithm: string, fdCustomerId: string } | null };

export type AddCreditAccountMutationVariables = Exact<{
  input: AddCreditAccountInput;
}>;


export type AddCreditAccountMutation = { __typename?: 'Mutation', addCreditAccount?: { __typename?: 'PaymentAccount', accountIdentifier?: string | null, fdAccountId?: string | null, orbitalIdentifier?: string | null, credit?: { __typename?: 'CreditAccount', alias?: string | null, cardType?: string | null, expiryMonth?: string | null, expiryYear?: string | null, panToken?: string | null, billingAddress?: { __typename?: 'BillingAddress', locality?: string | null, postalCode?: string | null, region?: string | null, streetAddress?: string | null, unitNumber?: string | null } | null } | null } | null };

export type PrepaidsReloadMutationVariables = Exact<{
  input: PrepaidsReloadInput;
}>;


export type PrepaidsReloadMutation = { __typename?: 'Mutation', prepaidsReload?: { __typename?: 'PrepaidReload', currentBalance?: number | null, fdAccountId?: string | null, fdCorrelationId?: string | null, transactionId?: string | null } | null };

export type PrepaidByNumberQueryVariables = Exact<{
  cardNumber: Scalars['String']['input'];
}>;


export type PrepaidByNumberQuery = { __typename?: 'Query', prepaidByNumber?: { __typename?: 'PrepaidDetails', last4?: string | null, cardNumber?: string | null, expiryMonth?: string | null, expiryYear?: string | null, balance?: number | null, currency?: string | null } | null };

/**
 * Identifies the user by cognitoId where the loyalty mutations for codes use a loyaltyId. Both are
 * strings, so passing the wrong one compiles. The offers are required, though a single id is
 * accepted in place of a list.
 */
export type PromotionValidatePromoCodeMutationVariables = Exact<{
  code: Scalars['String']['input'];
  cognitoId: Scalars['String']['input'];
  shouldRedeem?: InputMaybe<Scalars['Boolean']['input']>;
  offers: Array<Scalars['String']['input']> | Scalars['String']['input'];
}>;


export type PromotionValidatePromoCodeMutation = { __typename?: 'Mutation', validatePromoCode?: { __typename?: 'PromoCodeResult', code?: string | null, reason?: string | null, message?: string | null, isValid?: boolean | null, isRedeemed?: boolean | null, offerId?: string | null } | null };

export type PromotionRedeemPromoCodeMutationVariables = Exact<{
  code: Scalars['String']['input'];
  cognitoId: Scalars['String']['input'];
}>;


export type PromotionRedeemPromoCodeMutation = { __typename?: 'Mutation', redeemPromoCode?: { __typename?: 'PromoCodeResult', code?: string | null, reason?: string | null, message?: string | null, isRedeemed?: boolean | null, offerId?: string | null } | null };

/**
 * Opening and closing times by weekday, with thr as the prefix for Thursday. All are nullable
 * strings, so a day without times must be handled before parsing. Where a closing time is earlier
 * in the day than the opening one, for example 10:00 to 02:00, a plain comparison would call the
 * restaurant shut all evening.
 */
export type OperatingHoursFragment = { __typename?: 'OperatingHours', friClose?: string | null, friOpen?: string | null, monClose?: string | null, monOpen?: string | null, satClose?: string | null, satOpen?: string | null, sunClose?: string | null, sunOpen?: string | null, thrClose?: string | null, thrOpen?: string | null, tueClose?: string | null, tueOpen?: string | null, wedClose?: string | null, wedOpen?: string | null };

export type ServiceModeHoursFragment = { __typename?: 'ServiceModeHours', serviceMode: ServiceMode, open?: string | null, close?: string | null, nextOpen?: string | null, nextClose?: string | null, isOpen24Hours?: boolean | null };

export type DayPartHoursFragment = { __typename?: 'DayPartHours', dayPart: string, open?: string | null, close?: string | null };

/**
 * The restaurant as it appears in search lists. It carries several identifiers, _id, id, storeId,
 * number and posRestaurantId, all strings and not interchangeable: take storeId where an input
 * asks for a store id. Local time and the hours by service mode are not part of this fragment;
 * queries that need them select them beside it.
 */
export type RestaurantNodeFragment = { __typename?: 'RestaurantNode', _id: string, accessInstructions?: string | null, isNonTraditional?: boolean | null, storeId: string, isAvailable?: boolean | null, posVendor?: PosVendor | null, chaseMerchantId?: string | null, distanceInMiles?: number | null, drinkStationType?: string | null, driveThruLaneType?: string | null, email?: Array<string | null> | null, environment?: string | null, fastestServiceMode?: ServiceMode | null, franchiseGroupId?: number | null, franchiseGroupName?: string | null, frontCounterClosed?: boolean | null, hasBreakfast?: boolean | null, hasVizirasForBreakfast?: boolean | null, hasDelivery?: boolean | null, hasDineIn?: boolean | null, hasDriveThru?: boolean | null, hasMobileOrderDriveThru?: boolean | null, hasMobileOrdering?: boolean | null, hasParking?: boolean | null, hasPlayground?: boolean | null, hasTakeOut?: boolean | null, hasWifi?: boolean | null, hasLoyalty?: boolean | null, id: string, isDarkKitchen?: boolean | null, isFavorite?: boolean | null, isHalal?: boolean | null, isOrderEtaEnabled?: boolean | null, isRecent?: boolean | null, latitude?: number | null, longitude?: number | null, mobileOrderingStatus?: OrderingStatus | null, name?: string | null, number: string, orderEtaValue?: number | null, parkingType?: string | null, phoneNumber?: string | null, playgroundType?: string | null, posRestaurantId?: string | null, status?: string | null, timezone?: string | null, vatNumber?: string | null, deliveryHours?: (
    { __typename?: 'OperatingHours' }
    & OperatingHoursFragment
  ) | null, diningRoomHours?: (
    { __typename?: 'OperatingHours' }
    & OperatingHoursFragment
  ) | null, driveThruHours?: (
    { __typename?: 'OperatingHours' }
    & OperatingHoursFragment
  ) | null, mobileOrderDriveThruHours?: (
    { __typename?: 'OperatingHours' }
    & OperatingHoursFragment
  ) | null, physicalAddress?: { __typename?: 'PhysicalAddress', address1?: string | null, address2?: string | null, city?: string | null, country?: string | null, postalCode?: string | null, stateProvince?: string | null, stateProvinceShort?: string | null } | null, pos?: { __typename?: 'Pos', vendor?: PosVendor | null } | null, restaurantImage?: { __typename?: 'RestaurantImage', asset?: { __typename?: 'ImageAsset', _id?: string | null, metadata?: { __typename?: 'ImageMetadata', lqip?: string | null } | null } | null } | null };

/**
 * Either identifier can be used, and the type allows neither. Skip the request until one of them
 * is known, since an empty object compiles.
 */
export type GetRestaurantQueryVariables = Exact<{
  storeId?: InputMaybe<Scalars['String']['input']>;
  storeNumber?: InputMaybe<Scalars['String']['input']>;
}>;


/**
 * Calls the flag available, whereas RestaurantNodeFragment has isAvailable. Code that accepts a
 * restaurant from either source has to read both names. Service mode and day part lists can
 * contain null entries, so filter them before looking for a mode.
 */
export type GetRestaurantQuery = { __typename?: 'Query', restaurant?: { __typename?: 'Restaurant', available?: boolean | null, fastestServiceMode?: ServiceMode | null, isNonTraditional?: boolean | null, localTime?: string | null, isOneMenu?: boolean | null, isOrderEtaEnabled?: boolean | null, accessInstructions?: string | null, orderEtaValue?: number | null, timezone?: string | null, deliveryHours?: (
      { __typename?: 'OperatingHours' }
      & OperatingHoursFragment
    ) | null, diningRoomHours?: (
      { __typename?: 'OperatingHours' }
      & OperatingHoursFragment
    ) | null, driveThruHours?: (
      { __typename?: 'OperatingHours' }
      & OperatingHoursFragment
    ) | null, mobileOrderDriveThruHours?: (
      { __typename?: 'OperatingHours' }
      & OperatingHoursFragment
    ) | null, serviceModeHours?: Array<(
      { __typename?: 'ServiceModeHours' }
      & ServiceModeHoursFragment
    ) | null> | null, dayPartHours?: Array<(
      { __typename?: 'DayPartHours' }
      & DayPartHoursFragment
    ) | null> | null, futureServiceHours?: Array<{ __typename?: 'FutureServiceHours', serviceMode?: ServiceMode | null, timeSlots?: Array<{ __typename?: 'TimeSlot', closes?: string | null, date?: string | null, isClosed?: boolean | null, opens?: string | null } | null> | null } | null> | null } | null };

export type GetRestaurantsQueryVariables = Exact<{
  input?: InputMaybe<RestaurantsInput>;
}>;


export type GetRestaurantsQuery = { __typename?: 'Query', restaurants?: { __typename?: 'Restaurants', totalCount?: number | null, pageInfo?: { __typename?: 'PageInfo', hasNextPage: boolean, endCursor?: string | null } | null, nodes?: Array<(
      { __typename?: 'RestaurantNode', localTime?: string | null, isOneMenu?: boolean | null, serviceModeHours?: Array<(
        { __typename?: 'ServiceModeHours' }
        & ServiceModeHoursFragment
      ) | null> | null, dayPartHours?: Array<(
        { __typename?: 'DayPartHours' }
        & DayPartHoursFragment
      ) | null> | null }
      & RestaurantNodeFragment
    )> | null } | null };

export type GetNearbyRestaurantsQueryVariables = Exact<{
  input: NearbyRestaurantsInput;
}>;


/**
 * The nodes sit two levels down, under restaurantsV2.nearby, while GetRestaurantsQuery and
 * GetDeliveryRestaurantsQuery have them directly in their field. The nodes themselves have the
 * same shape in all three, so one function can handle them once the list is unwrapped.
 */
export type GetNearbyRestaurantsQuery = { __typename?: 'Query', restaurantsV2?: { __typename?: 'RestaurantSearch', nearby?: { __typename?: 'Restaurants', nodes?: Array<(
        { __typename?: 'RestaurantNode', localTime?: string | null, isOneMenu?: boolean | null, serviceModeHours?: Array<(
          { __typename?: 'ServiceModeHours' }
          & ServiceModeHoursFragment
        ) | null> | null, dayPartHours?: Array<(
          { __typename?: 'DayPartHours' }
          & DayPartHoursFragment
        ) | null> | null }
        & RestaurantNodeFragment
      )> | null } | null } | null };

export type DeliveryRestaurantQueryVariables = Exact<{
  dropoff: DeliveryWaypointInput;
  searchRadius: Scalars['Float']['input'];
  platform: Platform;
}>;


/**
 * Besides the restaurant this reports the store status and the quote as separate values, so a
 * restaurant can be returned although no delivery is possible at the moment. Check both before
 * offering it, and keep quoteId for pricing. localTime and serviceModeHours are not selected here,
 * unlike in the list queries.
 */
export type DeliveryRestaurantQuery = { __typename?: 'Query', deliveryRestaurant?: { __typename?: 'DeliveryRestaurant', storeStatus?: DeliveryStoreStatus | null, quote?: QuoteStatus | null, nextEarliestOpen?: string | null, deliverySurchargeFeeCents?: number | null, quoteId?: string | null, restaurant?: (
      { __typename?: 'RestaurantNode' }
      & RestaurantNodeFragment
    ) | null } | null };

export type GetDeliveryRestaurantsQueryVariables = Exact<{
  input: NearbyRestaurantsInput;
}>;


export type GetDeliveryRestaurantsQuery = { __typename?: 'Query', deliveryRestaurants?: { __typename?: 'Restaurants', nodes?: Array<(
      { __typename?: 'RestaurantNode', localTime?: string | null, isOneMenu?: boolean | null, serviceModeHours?: Array<(
        { __typename?: 'ServiceModeHours' }
        & ServiceModeHoursFragment
      ) | null> | null, dayPartHours?: Array<(
        { __typename?: 'DayPartHours' }
        & DayPartHoursFragment
      ) | null> | null }
      & RestaurantNodeFragment
    )> | null } | null };

export type GetFirstQuoteQueryVariables = Exact<{
  dropoff: DeliveryWaypointInput;
  storeAddresses: Array<StoreLocationInput> | StoreLocationInput;
  platform?: InputMaybe<Platform>;
}>;


/**
 * Answers with one quote for the whole list of stores. storeId names the restaurant it belongs to
 * and may be null, as may quoteId, so a missing quote has to be handled before the id goes into
 * PriceDeliveryInput.
 */
export type GetFirstQuoteQuery = { __typename?: 'Query', firstQuote?: { __typename?: 'FirstQuote', quoteId?: string | null, storeId?: string | null, quote?: QuoteStatus | null, deliverySurchargeFeeCents?: number | null } | null };

export type SignUpMutationVariables = Exact<{
  input: SignUpUserInput;
}>;


export type SignUpMutation = { __typename?: 'Mutation', signUp?: string | null };

export type SignUpCompleteQueryVariables = Exact<{
  jwt: Scalars['String']['input'];
}>;


export type SignUpCompleteQuery = { __typename?: 'Query', signUpComplete?: boolean | null };

export type ResendVerificationEmailMutationVariables = Exact<{
  input: ResendVerificationEmailInput;
}>;


export type ResendVerificationEmailMutation = { __typename?: 'Mutation', resendVerificationEmail?: boolean | null };

export type ResendCurrentLoginOtpMutationVariables = Exact<{
  input: ResendOtpInput;
}>;


/**
 * Gives the number of attempts and a time to live but no session id. The exchange step requires
 * one, so keep the one used when the code was first created.
 */
export type ResendCurrentLoginOtpMutation = { __typename?: 'Mutation', resendCurrentLoginOTP?: { __typename?: 'OneTimeCode', maxValidateAttempts?: number | null, ttl?: number | null } | null };

export type SignInJwtMutationVariables = Exact<{
  input: SignInUserInput;
}>;


export type SignInJwtMutation = { __typename?: 'Mutation', signInJWT?: boolean | null };

export type ValidateAuthJwtMutationVariables = Exact<{
  input: ValidateAuthJwtInput;
}>;


export type ValidateAuthJwtMutation = { __typename?: 'Mutation', validateAuthJwt?: { __typename?: 'AuthChallenge', challengeCode?: string | null, sessionId?: string | null } | null };

export type ValidateOtpMutationVariables = Exact<{
  input: ExchangeOtpCodeForCredentialsInput;
}>;


/**
 * Holds a challenge code and a session id rather than finished credentials; both are nullable and
 * both are needed to go on with signing in. The email is included as well, which helps when the
 * user entered a phone number.
 */
export type ValidateOtpMutation = { __typename?: 'Mutation', exchangeOTPCodeForCognitoCredentials?: { __typename?: 'AuthChallenge', challengeCode?: string | null, sessionId?: string | null, email?: string | null } | null };

export type CreateOtpMutationVariables = Exact<{
  input: CreateOtpInput;
}>;


export type CreateOtpMutation = { __typename?: 'Mutation', createOTP?: { __typename?: 'OneTimeCode', maxValidateAttempts?: number | null, ttl?: number | null } | null };

export type CreateOtpIfUserExistsMutationVariables = Exact<{
  input: CreateOtpInput;
}>;


/**
 * Wraps the result in a required success flag, with the code details in a nullable otp beside it.
 * Unlike CreateOtpMutation, it can report in its data that nothing was created, so look at success
 * before showing the field for the code.
 */
export type CreateOtpIfUserExistsMutation = { __typename?: 'Mutation', createOTPIfUserExists?: { __typename?: 'OneTimeCodeIfUserExists', success: boolean, otp?: { __typename?: 'OneTimeCode', maxValidateAttempts?: number | null, ttl?: number | null } | null } | null };

export type SocialLoginMutationVariables = Exact<{
  input: SocialLoginInput;
}>;


export type SocialLoginMutation = { __typename?: 'Mutation', socialLogin?: { __typename?: 'AuthChallenge', sessionId?: string | null, challengeCode?: string | null, email?: string | null } | null };

/**
 * Reads back what VendorConfigInput sends, apart from discountPlu. The lists allow null entries on
 * both sides, so those fit without conversion, but __typename has to be removed from the config
 * and from the objects inside it before it is used as input.
 */
export type VcFragment = { __typename?: 'VendorConfig', pluType: string, parentSanityId?: string | null, constantPlu?: string | null, quantityBasedPlu?: Array<{ __typename?: 'PluQuantity', quantity?: number | null, plu?: string | null, qualifier?: string | null } | null> | null, multiConstantPlus?: Array<{ __typename?: 'PluQuantity', quantity?: number | null, plu?: string | null, qualifier?: string | null } | null> | null, parentChildPlu?: { __typename?: 'ParentChildPlu', plu?: string | null, childPlu?: string | null } | null, sizeBasedPlu?: { __typename?: 'SizeBasedPlu', comboPlu?: string | null, comboSize?: string | null } | null };

export type PlusFragment = { __typename?: 'VendorConfigs', brink?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, brinkDelivery?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, halvern?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, halvernDelivery?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, ncr?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, ncrDelivery?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, qdi?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, qdiDelivery?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, sicom?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null, sicomDelivery?: (
    { __typename?: 'VendorConfig' }
    & VcFragment
  ) | null };

/**
 * Prices have a default with a minimum and maximum, and overrides give a different price for a
 * key. Look for an override first and fall back to the default. Both the price object and
 * isAvailable may be null; a missing price must not be shown as 0.
 */
export type PricingAndAvailabilityFragment = { __typename?: 'Entity', id: string, isAvailable?: boolean | null, price?: { __typename?: 'EntityPrice', default?: number | null, max?: number | null, min?: number | null, overrides?: Array<{ __typename?: 'PriceOverride', key: string, price: number }> | null } | null };

export type CaloriesFragment = { __typename?: 'Entity', calories?: { __typename?: 'CalorieRange', default?: number | null, min?: number | null, max?: number | null } | null };

/**
 * Two levels share the name options: the outer list holds groups and the inner one the choices
 * with their own price and availability. Keep the id of both, because a choice is found through
 * its group.
 */
export type OptionsFragment = { __typename?: 'Entity', options?: Array<{ __typename?: 'EntityOptions', id: string, options?: Array<{ __typename?: 'EntityOption', id: string, isAvailable?: boolean | null, price?: number | null }> | null }> | null };

export type DayPartsOperatingHoursFragment = { __typename?: 'DayParts', id: string, displayName?: string | null, sunClose?: string | null, sunOpen?: string | null, monClose?: string | null, monOpen?: string | null, tueClose?: string | null, tueOpen?: string | null, wedClose?: string | null, wedOpen?: string | null, thrClose?: string | null, thrOpen?: string | null, friClose?: string | null, friOpen?: string | null, satClose?: string | null, satOpen?: string | null };

export type PlusDataV2QueryVariables = Exact<{
  storeId: Scalars['ID']['input'];
  serviceMode?: InputMaybe<PosDataServiceMode>;
}>;


export type PlusDataV2Query = { __typename?: 'Query', plusV2?: Array<{ __typename?: 'PluRow', t: 'PluRow', k: string, v: number }> | null };

export type PlusDataV3QueryVariables = Exact<{
  storeId: Scalars['ID']['input'];
  serviceMode?: InputMaybe<PosDataServiceMode>;
}>;


/**
 * One map from till code to price for the whole store. The values may be numbers, strings or null,
 * so convert before calculating: '250' + 100 gives '250100' in JavaScript, while Number('250') +
 * 100 gives 350. Rule out null first, as Number(null) is 0. A code that is not in the map gives
 * undefined, even if the compiler does not say so.
 */
export type PlusDataV3Query = { __typename?: 'Query', plusV3?: Record<string, number | string | null> | null };

export type StoreMenuQueryVariables = Exact<{
  region: Scalars['String']['input'];
  channel: Channel;
  storeId: Scalars['ID']['input'];
  serviceMode?: InputMaybe<PosDataServiceMode>;
  variantName?: InputMaybe<Scalars['String']['input']>;
}>;


/**
 * Each entity is the intersection of three fragments, so availability, calories and options can be
 * read from the same object. Day parts come as a separate list with their own opening times and
 * are not attached to the entities.
 */
export type StoreMenuQuery = { __typename?: 'Query', storeMenuWithDayParts?: { __typename?: 'StoreMenu', entities?: Array<(
      { __typename?: 'Entity' }
      & PricingAndAvailabilityFragment
      & CaloriesFragment
      & OptionsFragment
    )> | null, dayParts?: Array<(
      { __typename?: 'DayParts' }
      & DayPartsOperatingHoursFragment
    )> | null } | null };

export type OneStoreMenuQueryVariables = Exact<{
  storeId: Scalars['String']['input'];
  variantName?: InputMaybe<Scalars['String']['input']>;
}>;


/**
 * The menu is flat: entries refer to one another by entryId, and rootMenuEntryId names where to
 * begin. Index the entries by id once, then follow the references, allowing for an id that is not
 * found. Prices, availability and quantities on a reference belong to that use of the entry, and
 * the entry has its own. Prices and availability are split into pickup and delivery, so choose by
 * service mode before comparing.
 */
export type OneStoreMenuQuery = { __typename?: 'Query', OneStoreMenu?: { __typename?: 'OneStoreMenu', rootMenuEntryId?: string | null, dayParts?: Array<{ __typename?: 'OneMenuDayPart', id: string, schedule?: { __typename?: 'OperatingHours', friClose?: string | null, friOpen?: string | null, monClose?: string | null, monOpen?: string | null, satClose?: string | null, satOpen?: string | null, sunClose?: string | null, sunOpen?: string | null, thrClose?: string | null, thrOpen?: string | null, tueClose?: string | null, tueOpen?: string | null, wedClose?: string | null, wedOpen?: string | null } | null }> | null, entries?: Array<{ __typename?: 'OneMenuEntry', dayParts?: Array<string> | null, id: string, productType?: Array<ProductTypeDto> | null, type: EntryTypeEnum, image?: { __typename?: 'OneMenuImage', resource?: string | null, altText?: { __typename?: 'LocalizedText', locale?: string | null } | null } | null, nutrition?: { __typename?: 'Nutrition', allergens?: { __typename?: 'Allergens', celery?: AllergenContainsEnum | null, eggs?: AllergenContainsEnum | null, fish?: AllergenContainsEnum | null, gluten?: AllergenContainsEnum | null, lupin?: AllergenContainsEnum | null, milk?: AllergenContainsEnum | null, mustard?: AllergenContainsEnum | null, peanuts?: AllergenContainsEnum | null, sesame?: AllergenContainsEnum | null, shellfish?: AllergenContainsEnum | null, soy?: AllergenContainsEnum | null, sulphurDioxide?: AllergenContainsEnum | null, treeNuts?: AllergenContainsEnum | null, wheat?: AllergenContainsEnum | null } | null, calories?: { __typename?: 'Bounds', def?: number | null, min?: number | null, max?: number | null } | null, nutrients?: { __typename?: 'Nutrients', carbohydrates?: number | null, cholesterol?: number | null, energyKJ?: number | null, fat?: number | null, fiber?: number | null, proteins?: number | null, salt?: number | null, saturatedFat?: number | null, sodium?: number | null, sugar?: number | null, transFat?: number | null, weight?: number | null } | null } | null, options?: { __typename?: 'OneMenuOptions', defaults?: Array<string> | null, entries?: Array<{ __typename?: 'OneMenuReference', entryId: string, availability?: { __typename?: 'ModeAvailability', delivery?: boolean | null, pickup?: boolean | null } | null, price?: { __typename?: 'ModePrice', delivery?: number | null, pickup?: number | null } | null, quantity?: { __typename?: 'Bounds', def?: number | null, max?: number | null, min?: number | null } | null }> | null } | null, quantity?: { __typename?: 'Bounds', def?: number | null, max?: number | null, min?: number | null } | null, availability?: { __typename?: 'ModeAvailability', delivery?: boolean | null, pickup?: boolean | null } | null, description?: { __typename?: 'LocalizedText', locale?: string | null } | null, name?: { __typename?: 'LocalizedText', en?: string | null, locale?: string | null } | null, price?: { __typename?: 'ModePrice', delivery?: number | null, pickup?: number | null } | null, ingredients?: Array<{ __typename?: 'IngredientReference', entryId: string }> | null }> | null, meta?: { __typename?: 'OneMenuMeta', currency?: string | null, imageBaseUrl?: string | null } | null, configOffers?: Array<{ __typename?: 'OneMenuIncentive', discountType?: string | null, discountValue?: number | null, id: string, loyaltyEngineId?: string | null, loyaltyPoints?: number | null, type: OfferEntryTypeEnum, availability?: { __typename?: 'ModeAvailability', delivery?: boolean | null, pickup?: boolean | null } | null, description?: { __typename?: 'LocalizedText', locale?: string | null } | null, image?: { __typename?: 'OneMenuImage', resource?: string | null, altText?: { __typename?: 'LocalizedText', locale?: string | null } | null } | null, name?: { __typename?: 'LocalizedText', locale?: string | null } | null, options?: Array<{ __typename?: 'IncentiveOption', entryId: string, isMainItem?: boolean | null, type?: OfferEntryTypeEnum | null }> | null, price?: { __typename?: 'ModePrice', delivery?: number | null, pickup?: number | null } | null, quantity?: { __typename?: 'Bounds', def?: number | null, max?: number | null, min?: number | null } | null }> | null, rewards?: Array<{ __typename?: 'OneMenuIncentive', discountType?: string | null, discountValue?: number | null, id: string, loyaltyEngineId?: string | null, loyaltyPoints?: number | null, type: OfferEntryTypeEnum, options?: Array<{ __typename?: 'IncentiveOption', entryId: string, isMainItem?: boolean | null, type?: OfferEntryTypeEnum | null }> | null, availability?: { __typename?: 'ModeAvailability', delivery?: boolean | null, pickup?: boolean | null } | null, description?: { __typename?: 'LocalizedText', locale?: string | null } | null, name?: { __typename?: 'LocalizedText', locale?: string | null } | null, price?: { __typename?: 'ModePrice', delivery?: number | null, pickup?: number | null } | null, quantity?: { __typename?: 'Bounds', def?: number | null, max?: number | null, min?: number | null } | null }> | null, systemWideOffers?: Array<{ __typename?: 'OneMenuIncentive', discountType?: string | null, discountValue?: number | null, id: string, loyaltyEngineId?: string | null, loyaltyPoints?: number | null, type: OfferEntryTypeEnum, image?: { __typename?: 'OneMenuImage', resource?: string | null, altText?: { __typename?: 'LocalizedText', locale?: string | null } | null } | null, options?: Array<{ __typename?: 'IncentiveOption', entryId: string, isMainItem?: boolean | null, type?: OfferEntryTypeEnum | null, defaults?: Array<string> | null, entries?: Array<{ __typename?: 'OneMenuReference', entryId: string, availability?: { __typename?: 'ModeAvailability', delivery?: boolean | null, pickup?: boolean | null } | null, price?: { __typename?: 'ModePrice', delivery?: number | null, pickup?: number | null } | null }> | null }> | null, availability?: { __typename?: 'ModeAvailability', delivery?: boolean | null, pickup?: boolean | null } | null, description?: { __typename?: 'LocalizedText', locale?: string | null } | null, name?: { __typename?: 'LocalizedText', locale?: string | null } | null, price?: { __typename?: 'ModePrice', delivery?: number | null, pickup?: number | null } | null, quantity?: { __typename?: 'Bounds', def?: number | null, max?: number | null, min?: number | null } | null }> | null, ingredients?: Array<{ __typename?: 'Ingredient', id: string, components?: { __typename?: 'LocalizedText', en?: string | null, fr?: string | null } | null, name?: { __typename?: 'LocalizedText', en?: string | null, fr?: string | null } | null }> | null } | null };

export type CreateSupportCaseMutationVariables = Exact<{
  caseInfo: SupportCaseInput;
}>;


/**
 * The case id is nullable, so show a reference to the user just when one came back. A result
 * without it does not prove that the case was recorded.
 */
export type CreateSupportCaseMutation = { __typename?: 'Mutation', createSupportCase?: { __typename?: 'SupportCase', caseId?: string | null } | null };
