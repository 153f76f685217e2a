import {
  useLoyaltyOfferConfigsLazyQuery,
  useLoyaltyOfferTemplatesLazyQuery,
  usePlaceholderFieldsLazyQuery,
} from '@/generated/sanity-graphql';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useFormatMoney } from '@/state/ui/money';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { useIncentiveFormatters } from '../../formatters';
import {
  isEnginePersonalizedOffer,
  type AppPersonalizedOffer,
  type EngineOfferListItem,
} from '../types';
import { mergePersonalizedOffers } from './personalized-offers';

const byKey = <T, Key extends keyof T>(documents: readonly T[] | undefined, key: Key) =>
  Object.fromEntries((documents ?? []).map((document) => [String(document[key]), document]));

/** Gives those of the engine's offers that are made out to this guest, with their content. */
export function usePersonalizedOffers() {
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_PERSONALIZED_OFFERS_TEMPLATE);
  const { formatCurrencyForLocale } = useFormatMoney();
  const formatters = { ...useIncentiveFormatters(), formatCurrency: formatCurrencyForLocale };
  const [askConfigs] = useLoyaltyOfferConfigsLazyQuery();
  const [askTemplates] = useLoyaltyOfferTemplatesLazyQuery();
  const [askPlaceholders] = usePlaceholderFieldsLazyQuery();

  return useStableCallback(
    async (items: readonly EngineOfferListItem[]): Promise<AppPersonalizedOffer[]> => {
      const offers = items.filter(isEnginePersonalizedOffer);
      const configIds = offers.flatMap(({ configId }) => configId ?? []);
      if (!isEnabled || configIds.length === 0) return [];
      const templateIds = offers.flatMap(({ templateId }) => templateId ?? []);
      const [configs, templates, placeholders] = await Promise.all([
        askConfigs({ variables: { ids: configIds } }),
        askTemplates({ variables: { ids: templateIds } }),
        askPlaceholders(),
      ]);
      const error = configs.error ?? templates.error ?? placeholders.error;
      if (error) throw error;
      const data = {
        configMap: byKey(configs.data?.allConfigOffers, 'loyaltyEngineId'),
        templateMap: byKey(templates.data?.allOfferTemplates, 'loyaltyEngineId'),
        placeholderFieldsMap: byKey(placeholders.data?.allPlaceholderFields, '_id'),
      };
      return mergePersonalizedOffers(offers, data, formatters);
    },
  );
}
