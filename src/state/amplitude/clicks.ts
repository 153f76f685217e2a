import { logger } from '@/utils/logger';

import { CustomEventNames, EventTypes } from './event-names';
import { logEvent, logTOVAREvent, type LogOptions } from './log-event';
import {
  getLoyaltyDocumentForQuest,
  transformLoyaltyDocument,
  type AnalyticsQuest,
  type AnalyticsQuestCard,
  type LoyaltyDocument,
} from './loyalty-attributes';
import type { AttributeRecord } from './value-rules';

/** Which of the optional fields of a click have something to say. */
const filled = (fields: AttributeRecord): AttributeRecord =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value));

export function logButtonClick(
  { attributes }: { attributes: AttributeRecord },
  { logDuplicateClickEvent = false }: { logDuplicateClickEvent?: boolean } = {},
): void {
  const { text, name, component, componentId, position, headerText, ...rest } = attributes;
  if (logDuplicateClickEvent) {
    logEvent(CustomEventNames.CLICK_EVENT, EventTypes.Other, {
      text: text || name,
      component,
      ...filled({ componentId, position, headerText }),
    });
  }
  logEvent(CustomEventNames.BUTTON_CLICK, EventTypes.Other, { name, component, ...rest });
}

export function logNavigationClick(
  Name: string,
  attributes: AttributeRecord = {},
  customFlags: AttributeRecord = {},
): void {
  logger.debug(`[amplitude][logNavigationClick]: ${Name}`);
  const event = { Name, ...attributes };
  logEvent(CustomEventNames.BUTTON_CLICK, EventTypes.Navigation, event, customFlags);
}

export const logAddPaymentMethodClick = (): void =>
  logNavigationClick(CustomEventNames.BUTTON_CLICK_ADD_PAYMENT_METHOD);

export function logLoyaltyEvent(
  {
    name,
    incentives,
    attributes,
  }: { name: string; incentives: readonly LoyaltyDocument[]; attributes?: AttributeRecord },
  options?: LogOptions,
): void {
  const transformed = incentives.map(transformLoyaltyDocument);
  const about = transformed.length > 1 ? { incentives: transformed } : transformed[0];
  logTOVAREvent({ name, type: EventTypes.Other, attributes: { ...about, ...attributes } }, options);
}

export function logQuestEvent(
  {
    name,
    quest,
    cmsQuestCard,
    attributes,
  }: {
    name: string;
    quest: AnalyticsQuest;
    cmsQuestCard: AnalyticsQuestCard;
    attributes?: AttributeRecord;
  },
  options?: LogOptions,
): void {
  const about = { questId: quest.id, ...getLoyaltyDocumentForQuest(quest, cmsQuestCard) };
  logTOVAREvent({ name, type: EventTypes.Other, attributes: { ...about, ...attributes } }, options);
}
