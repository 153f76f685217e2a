import { Dimensions } from 'react-native';

import { analytics } from '@/platform/amplitude';
import { appVersion } from '@/platform/app-info';
import { sharedPrimitives } from '@/ruv/themes/shared/primitives';
import { logBrazeCommerceEvent, logBrazeCustomEvent } from '@/state/braze/events';
import { appStartId, brand, env, region } from '@/utils/environment';
import { logger } from '@/utils/logger';
import { getStaticPathname, getStaticReferrerPathname } from '@/utils/route-path-keeper';
import { preloadedStoreInfo } from '@/utils/store-info';

import type { EventTypes } from './event-names';
import { expandProductAttributes, isExpandableEvent } from './product-attributes';
import { getIsMobileWeb } from './serializers';
import {
  isCommerceEvent,
  normalizeBooleans,
  sanitizeValues,
  toAttributesWithValidLengthValues,
  withoutAbsent,
  type AttributeRecord,
} from './value-rules';

export interface AnalyticsEventRecord {
  name: string;
  /** A category for the reader of the code; no service gets it. */
  type: EventTypes;
  attributes?: AttributeRecord;
  globalAttributes?: AttributeRecord;
  customFlags?: AttributeRecord;
}

export interface LogOptions {
  /** Sends the event to the analytics service only. */
  skipLoggingToBraze?: boolean;
}

let universalAttributes: AttributeRecord = { currentBuild: appVersion };

export const getUniversalAttribute = (name: string): unknown => universalAttributes[name];

/** Sets what every later event carries; an empty value takes a field out. */
export function updateUniversalAttributes(fields: AttributeRecord): void {
  universalAttributes = normalizeBooleans(sanitizeValues({ ...universalAttributes, ...fields }));
}

export function getDeviceTime(now = new Date()): string {
  return [now.getHours(), now.getMinutes(), now.getSeconds()]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}

interface PersistedStore {
  number?: string | null;
  pos?: { vendor?: string | null } | null;
}

function buildUniversalAttributes(): AttributeRecord {
  const { store } = preloadedStoreInfo<PersistedStore>();
  const kept = universalAttributes;
  return {
    brand: brand().toUpperCase(),
    region: region.toUpperCase(),
    env: env(),
    currentScreen: getStaticPathname(),
    previousScreen: getStaticReferrerPathname(),
    deviceTime: getDeviceTime(),
    serviceMode: kept['Service Mode'],
    pickupMode: kept['Pickup Mode'],
    appBuild: kept.currentBuild,
    isMobileWeb: getIsMobileWeb(),
    isSmallScreen: Dimensions.get('window').width < sharedPrimitives.breakpoints.md,
    appStartId,
    'UTM Source': kept['UTM Source'],
    utmSource: kept['UTM Source'],
    'UTM Medium': kept['UTM Medium'],
    utmMedium: kept['UTM Medium'],
    'UTM Campaign': kept['UTM Campaign'],
    utmCampaign: kept['UTM Campaign'],
    'UTM Term': kept['UTM Term'],
    utmTerm: kept['UTM Term'],
    'UTM Content': kept['UTM Content'],
    utmContent: kept['UTM Content'],
    selectedStoreId: store?.number ?? undefined,
    posVendor: store?.pos?.vendor ?? undefined,
  };
}

/** The one door through which events leave: to the marketing service first, then to analytics. */
export function logTOVAREvent(
  { name, attributes, globalAttributes }: AnalyticsEventRecord,
  { skipLoggingToBraze = false }: LogOptions = {},
): void {
  try {
    const record = toAttributesWithValidLengthValues({
      ...withoutAbsent(buildUniversalAttributes()),
      ...withoutAbsent(globalAttributes),
      ...withoutAbsent(attributes),
    });
    const products = (record.products ?? []) as AttributeRecord[];
    if (!skipLoggingToBraze) {
      if (isCommerceEvent(name)) logBrazeCommerceEvent(name, products, record);
      else logBrazeCustomEvent(name, record);
    }
    const expanded = isExpandableEvent(name) ? expandProductAttributes(products) : undefined;
    analytics.track(name, { ...record, ...expanded });
  } catch (error) {
    logger.error({ message: 'Error logging event to Amplitude', error });
  }
}

export const logEvent = (
  name: string,
  type: EventTypes,
  attributes?: AttributeRecord,
  customFlags?: AttributeRecord,
): void => logTOVAREvent({ name, type, attributes, customFlags });
