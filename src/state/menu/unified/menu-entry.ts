import {
  EntryTypeEnum,
  type AllergenContainsEnum,
  type ProductTypeDto,
} from '@/generated/graphql-gateway/enums';
import type { OperatingHours } from '@/utils/restaurant/time';

/**
 * The menu of one restaurant, as the gateway sends it: a flat list of entries that name each other
 * by id. Its texts are in the language that it was asked for.
 */

/** The key of every price and availability. */
export type PosServiceMode = 'pickup' | 'delivery';

/** Integer cents. */
export interface PriceDto {
  __typename?: string;
  pickup?: number | null;
  delivery?: number | null;
}

/** Only an explicit false takes something off the menu. */
export type AvailabilityDto = Partial<Record<PosServiceMode, boolean | null>>;

export interface QuantityDto {
  def?: number | null;
  min?: number | null;
  max?: number | null;
}

export interface TextDto {
  locale?: string | null;
}

export interface ImageDto {
  /** Id of the image at the content service. */
  resource?: string | null;
  altText?: TextDto | null;
}

/** An entry at its place within another one, where it may have a price of its own. */
export interface EntryReferenceDto {
  __typename?: string;
  entryId: string;
  price?: PriceDto | null;
  availability?: AvailabilityDto | null;
  quantity?: QuantityDto | null;
}

export interface OptionsDto {
  /** What is chosen unless the guest says otherwise; the first counts. */
  defaults?: string[] | null;
  /** In the order in which they are shown. */
  entries?: EntryReferenceDto[] | null;
}

export type AllergenName =
  | 'celery'
  | 'eggs'
  | 'fish'
  | 'gluten'
  | 'lupin'
  | 'milk'
  | 'mustard'
  | 'peanuts'
  | 'sesame'
  | 'shellfish'
  | 'soy'
  | 'sulphurDioxide'
  | 'treeNuts'
  | 'wheat';

export type NutrientName =
  | 'carbohydrates'
  | 'cholesterol'
  | 'energyKJ'
  | 'fat'
  | 'fiber'
  | 'proteins'
  | 'salt'
  | 'saturatedFat'
  | 'sodium'
  | 'sugar'
  | 'transFat'
  | 'weight';

export interface NutritionDto {
  calories?: QuantityDto | null;
  nutrients?: Partial<Record<NutrientName, number | null>> | null;
  allergens?: Partial<Record<AllergenName, AllergenContainsEnum | null>> | null;
}

export interface MenuEntryDto {
  __typename?: string;
  id: string;
  type: EntryTypeEnum;
  name?: (TextDto & { en?: string | null }) | null;
  description?: TextDto | null;
  image?: ImageDto | null;
  price?: PriceDto | null;
  availability?: AvailabilityDto | null;
  /** When it is sold; without a list, at any time. */
  dayParts?: string[] | null;
  options?: OptionsDto | null;
  quantity?: QuantityDto | null;
  productType?: ProductTypeDto[] | null;
  nutrition?: NutritionDto | null;
  ingredients?: { entryId: string }[] | null;
  /** On the entry of an offer: its id at the loyalty engine. */
  loyaltyEngineIdReference?: string | null;
  /** On the entry of a reward and on what can be had for it. */
  rewardIdReference?: string | null;
}

/** An offer or a reward. */
export interface IncentiveDto {
  id: string;
  type: string;
  loyaltyEngineId?: string | null;
  loyaltyPoints?: number | null;
  /** "PERCENTAGE" or "AMOUNT" when it lowers the price of the whole order. */
  discountType?: string | null;
  discountValue?: number | null;
  name?: TextDto | null;
  description?: TextDto | null;
  image?: ImageDto | null;
  price?: PriceDto | null;
  availability?: AvailabilityDto | null;
  quantity?: QuantityDto | null;
  options?:
    (OptionsDto & { entryId: string; isMainItem?: boolean | null; type?: string | null })[] | null;
}

export interface IngredientDto {
  id: string;
  name?: { en?: string | null; fr?: string | null } | null;
  components?: { en?: string | null; fr?: string | null } | null;
}

export interface UnifiedDayPart {
  id: string;
  schedule?: OperatingHours | null;
}

export interface StoreMenu {
  rootMenuEntryId?: string | null;
  entries?: MenuEntryDto[] | null;
  dayParts?: UnifiedDayPart[] | null;
  meta?: { currency?: string | null; imageBaseUrl?: string | null } | null;
  configOffers?: IncentiveDto[] | null;
  systemWideOffers?: IncentiveDto[] | null;
  rewards?: IncentiveDto[] | null;
  ingredients?: IngredientDto[] | null;
}

/** The gateway's records name their own type, too. */
export const getKeysWithoutTypename = <T extends object>(record: T) =>
  Object.keys(record).filter((key) => key !== '__typename') as Exclude<keyof T, '__typename'>[];

type WithType = Pick<MenuEntryDto, 'type'>;

/** "ComboSlot", "comboSlot" and "COMBO_SLOT" are one kind. */
export const normalizeType = <T extends string | null | undefined>(type: T) =>
  type?.replace(/[\W_]+/g, '').toUpperCase();

const isOfKind = (entry: { type?: string | null } | string, type: EntryTypeEnum): boolean =>
  normalizeType(typeof entry === 'string' ? entry : entry.type) === normalizeType(type);

export const isItem = ({ type }: WithType): boolean => type === EntryTypeEnum.ITEM;
export const isModifier = ({ type }: WithType): boolean => type === EntryTypeEnum.MODIFIER;
export const isPicker = ({ type }: WithType): boolean => type === EntryTypeEnum.PICKER;
export const isPickerAspect = ({ type }: WithType): boolean => type === EntryTypeEnum.PICKER_ASPECT;
export const isAspectOption = ({ type }: WithType): boolean => type === EntryTypeEnum.ASPECT_OPTION;

/** For what a name gives away, such as an amount. Guests read `name.locale`. */
export const getEnglishName = ({ name }: Pick<MenuEntryDto, 'name'>): string =>
  name?.en ?? name?.locale ?? '';

/** An offer has its own price, whichever sides and drinks are chosen in it. */
export const isOfferEntry = ({
  loyaltyEngineIdReference,
}: Pick<MenuEntryDto, 'loyaltyEngineIdReference'>): boolean =>
  loyaltyEngineIdReference !== undefined;

/** These know the lines of the cart, too, which spell their kinds in another way. */
export const isCombo = (entry: { type?: string | null } | string): boolean =>
  isOfKind(entry, EntryTypeEnum.COMBO);
export const isComboSlot = (entry: { type?: string | null } | string): boolean =>
  isOfKind(entry, EntryTypeEnum.COMBO_SLOT);
export const isSlotOption = (entry: { type?: string | null }): boolean =>
  isOfKind(entry, EntryTypeEnum.SLOT_OPTION);
