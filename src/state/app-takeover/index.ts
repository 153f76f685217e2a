import { parseISO } from 'date-fns/parseISO';

import { getDeviceLanguage } from '@/platform/device-locale';
import { LaunchDarklyFlag, staticLDFlags, useLDContext } from '@/state/launchdarkly';
import { isUS } from '@/utils/environment';

import type {
  AppTakeoverConfig,
  AppTakeoverProductSettings,
  AppTakeoverSectionSettings,
} from './config';

/** When which campaign runs, as the flag service has it. */
export interface AppTakeoverFlagEntry {
  name: string;
  startDate: string;
  endDate: string;
}

type Active<T> = T & { isTakeoverActive: true };
interface Inactive {
  isTakeoverActive: false;
}
type MaybeActive<T> = Active<T> | (Inactive & Partial<Record<keyof T, undefined>>);

const INACTIVE: Inactive = Object.freeze({ isTakeoverActive: false });

/** By name. One is only read, with all that it draws, once it runs. */
let campaigns: Record<string, () => AppTakeoverConfig> = {};

/** Hands over the campaigns that ship with the app. */
export function setTakeoverCampaigns(shipped: typeof campaigns): void {
  campaigns = shipped;
}

/** A date alone is midnight UTC; a time without offset is the device's own; else no instant. */
function toInstant(text: unknown): number {
  if (typeof text !== 'string') return Number.NaN;
  const isDateAlone = /^\d{4}-\d{2}-\d{2}$/.test(text);
  return parseISO(isDateAlone ? `${text}T00:00:00Z` : text).getTime();
}

/** The splash reads the flag where no error page catches a fault: nonsense finds nothing. */
export function findActiveCampaign(
  entries: unknown,
  now = Date.now(),
): AppTakeoverFlagEntry | undefined {
  if (!Array.isArray(entries)) return undefined;
  return (
    (entries as (AppTakeoverFlagEntry | null)[]).find(
      (entry) => toInstant(entry?.startDate) <= now && now <= toInstant(entry?.endDate),
    ) ?? undefined
  );
}

function isDeviceFrench(): boolean {
  try {
    return getDeviceLanguage()?.toLowerCase().includes('fr') ?? false;
  } catch {
    return false;
  }
}

/** The seasonal campaign that runs now. Also works outside the providers, for the splash. */
export function useAppTakeover(): MaybeActive<AppTakeoverConfig & { name: string }> {
  // The clock decides too: a remembered answer would outlast its campaign.
  'use no memo';
  const { flags, isInitialized } = useLDContext();
  if (!isUS && isDeviceFrench()) return INACTIVE;
  const source = isInitialized ? flags : staticLDFlags.current;
  const entry = findActiveCampaign(source[LaunchDarklyFlag.APP_TAKEOVER]);
  if (!entry) return INACTIVE;
  // A campaign that this version doesn't know runs without dressing anything.
  return { ...campaigns[entry.name]?.(), name: entry.name, isTakeoverActive: true };
}

export function useAppTakeoverSimpleHomePage(
  id?: string | null,
): MaybeActive<NonNullable<AppTakeoverConfig['homePage']> & { fontFamily?: string }> {
  const { homePage, fontFamily } = useAppTakeover();
  if (!id || !homePage?.targetSimpleHomePageIds?.includes(id)) return INACTIVE;
  return { ...homePage, isTakeoverActive: true, fontFamily };
}

export function useAppTakeoverMenuSection(
  id?: string | null,
): MaybeActive<AppTakeoverSectionSettings> {
  const { menu } = useAppTakeover();
  const settings = id ? menu?.targetSectionIds?.[id] : undefined;
  if (!settings || Object.keys(settings).length === 0) return INACTIVE;
  return { ...settings, isTakeoverActive: true };
}

type PdpTakeover = AppTakeoverProductSettings &
  NonNullable<AppTakeoverConfig['pdp']> & { fontFamily?: string };

export function useAppTakeoverPdp(id?: string | null): MaybeActive<PdpTakeover> {
  const { pdp, fontFamily } = useAppTakeover();
  const settings = id ? pdp?.targetMenuItemIds?.[id] : undefined;
  if (!settings) return INACTIVE;
  return { ...settings, ...pdp, isTakeoverActive: true, fontFamily };
}

type CartTakeover = NonNullable<AppTakeoverConfig['cart']> & {
  hasPaymentProcessingTakeover: boolean;
  fontFamily?: string;
};

export function useAppTakeoverCart(): MaybeActive<CartTakeover> {
  const { cart, fontFamily } = useAppTakeover();
  if (!cart) return INACTIVE;
  const hasPaymentProcessingTakeover = Boolean(cart.paymentProcessingVideo);
  return { ...cart, isTakeoverActive: true, hasPaymentProcessingTakeover, fontFamily };
}
