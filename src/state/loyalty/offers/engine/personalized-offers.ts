import type { ConfigOfferFragment, LoyaltyOfferTemplateFragment } from '@/generated/sanity-graphql';
import { logger } from '@/utils/logger';

import {
  transformSmartBlockContent,
  type PlaceholderFieldsMap,
  type PlaceholderFormatters,
} from '../interpolate';
import { buildAppPersonalizedOffer } from '../merge';
import {
  isEnginePersonalizedOffer,
  type AppPersonalizedOffer,
  type EngineOffer,
  type EngineOfferListItem,
} from '../types';

/** The content of offers made out to a guest, by the engine's ids of it. */
export interface PersonalizedOfferData {
  configMap: Record<string, ConfigOfferFragment>;
  templateMap: Record<string, LoyaltyOfferTemplateFragment>;
  placeholderFieldsMap: PlaceholderFieldsMap;
}

/** The offer as its template words it for this guest. Throws when something for it is missing. */
export function mergePersonalizedData(
  engineOffer: EngineOffer,
  { configMap, templateMap, placeholderFieldsMap }: PersonalizedOfferData,
  formatters: PlaceholderFormatters,
): AppPersonalizedOffer {
  const config = configMap[engineOffer.configId ?? ''];
  if (!config) throw new Error(`No config offer ${engineOffer.configId}`);
  const offer = buildAppPersonalizedOffer(config, engineOffer);
  const template = templateMap[engineOffer.templateId ?? ''];
  if (!template) return offer;

  const source = { engineOffer, template, config };
  const fillIn = (field: typeof template.name) =>
    field && transformSmartBlockContent(field, source, placeholderFieldsMap, formatters);
  return {
    ...offer,
    name: fillIn(template.name),
    description: fillIn(template.description),
    localizedImage: template.localizedImage?.locale?.app
      ? template.localizedImage
      : offer.localizedImage,
    backgroundImage: template.backgroundImage ?? offer.backgroundImage,
  };
}

/** An offer that can't be worded is left out, and the others stay. */
export const mergePersonalizedOffers = (
  items: readonly EngineOfferListItem[],
  data: PersonalizedOfferData,
  formatters: PlaceholderFormatters,
): AppPersonalizedOffer[] =>
  items.filter(isEnginePersonalizedOffer).flatMap((engineOffer) => {
    try {
      return [mergePersonalizedData(engineOffer, data, formatters)];
    } catch (error) {
      logger.error(`Failed processing personalized offer: ${engineOffer.id} - ${String(error)}`);
      return [];
    }
  });
