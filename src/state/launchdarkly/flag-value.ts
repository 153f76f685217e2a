import type defaultFlagValues from './default-flag-values';
import type {
  DeliveryFeesStripeVariations,
  OrderInjectionFlowVariations,
  OrderLocatorTab,
  StoreCardButtonOptions,
} from './flag-variations';
import type { LaunchDarklyFlag, LaunchDarklyFlagKey } from './flags';

type Flags = typeof LaunchDarklyFlag;
type FeeChannel = 'app' | 'web' | 'kiosk' | 'googleFoodOrdering';

/** Amounts in cents. */
export interface DeliveryFeeTier {
  fee: number;
  discount: number;
  smallCartFee: number;
  serviceFeePercent: number;
}

/** Flags whose default shows only one of the shapes that the service may send. */
type StructuredFlags = Record<Flags['ORDER_LOCATOR_TABS'], Record<number, OrderLocatorTab>> &
  Record<Flags['STORE_CARD_BUTTON_OPTIONS'], Record<number, StoreCardButtonOptions>> &
  Record<Flags['TIMED_FIRE_OPTIONS'], { generateOptions: Record<string, unknown> | null }> &
  /** By the cart's subtotal in cents from which on a tier counts. */
  Record<
    Flags['TIERED_DELIVERY_FEES'],
    Record<number, Partial<Record<FeeChannel, DeliveryFeeTier>>>
  > &
  Record<Flags['ENABLE_MENU_REORDERING_AVAILABILITY_OVERRIDE'], string[]> &
  Record<Flags['ORDER_INJECTION_FLOW'], `${OrderInjectionFlowVariations}`> &
  Record<Flags['DELIVERY_FEES_STRIPE'], `${DeliveryFeesStripeVariations}`>;

/** Widens "none" to any text and true to any switch: the default is one value of several. */
type Widened<T> = T extends boolean
  ? boolean
  : T extends number
    ? number
    : T extends string
      ? string
      : T extends never[]
        ? unknown[]
        : T;

type Served<Key extends LaunchDarklyFlagKey> = Key extends keyof StructuredFlags
  ? StructuredFlags[Key]
  : Widened<(typeof defaultFlagValues)[Key]>;

/** Lists and records may come as null, and their readers bring their own fallback. */
export type FlagValue<Key extends LaunchDarklyFlagKey> =
  Served<Key> extends object ? Served<Key> | null : Served<Key>;
