import {
  InMemoryCache,
  type FieldFunctionOptions,
  type FieldPolicy,
  type FieldReadFunction,
  type Reference,
  type TypePolicy,
} from '@apollo/client';

import possibleTypes from '@/generated/sanity-graphql/possible-types';

import { Header, headers } from './headers';

/**
 * The offers with these ids, in their order, when all of them are known already. Otherwise nothing,
 * and the query goes to the server.
 */
export function readCmsOffers(
  toReference: FieldFunctionOptions['toReference'],
  canRead: FieldFunctionOptions['canRead'],
  offerEngineIds: readonly string[] | null | undefined,
  typename: string,
): Reference[] | undefined {
  const references = offerEngineIds?.map((loyaltyEngineId) =>
    toReference({ __typename: typename, loyaltyEngineId }),
  );
  return references?.every((reference) => reference && canRead(reference))
    ? (references as Reference[])
    : undefined;
}

const readOffersOf =
  (typename: string): FieldReadFunction =>
  (_stored, { args, toReference, canRead }) => {
    const where = args?.where as { loyaltyEngineId_in?: string[] } | undefined;
    return readCmsOffers(toReference, canRead, where?.loyaltyEngineId_in, typename);
  };

/**
 * Content is asked for by its English field and answered in the guest's language. Each language has
 * its own place, or a guest who changes it would go on reading the old one.
 */
const inGuestLanguage: FieldPolicy = { keyArgs: () => headers[Header.LANGUAGE] ?? 'en' };
const localizedValue: TypePolicy = {
  fields: {
    en: inGuestLanguage,
    enRaw: inGuestLanguage,
    _LANG_: inGuestLanguage,
    _LANG_Raw: inGuestLanguage,
  },
};

const cache = new InMemoryCache({
  possibleTypes,
  typePolicies: {
    LocaleBlockContent: localizedValue,
    LocaleFile: localizedValue,
    LocaleImage: localizedValue,
    LocaleImages: localizedValue,
    LocaleSlug: localizedValue,
    LocaleString: localizedValue,
    Query: {
      fields: {
        allConfigOffers: { read: readOffersOf('ConfigOffer') },
        allOfferTemplates: { read: readOffersOf('OfferTemplate') },
        loyaltyUserV2: { merge: true },
        userFavorites: { merge: true },
      },
    },
    // Rewards in a cart share one line id, and so do an order and a favourite made from it: each
    // line belongs to its cart alone.
    CartEntries: { keyFields: false },
    Order: { keyFields: ['tovarOrderId'], fields: { cart: { merge: true } } },
    Item: { fields: { name: { merge: true }, description: { merge: true } } },
    /** There is one guest. */
    User: { keyFields: [] },
    VendorConfigs: { keyFields: false, merge: true },
    ConfigOffer: { keyFields: ['loyaltyEngineId'] },
    OfferTemplate: { keyFields: ['loyaltyEngineId'] },
    LoyaltyUser: {
      fields: { notifications: { merge: (_stored, incoming: unknown[] | null) => incoming ?? [] } },
    },
    LoyaltyQuestStep: { keyFields: false },
    // These go by the product's id, but how much of it is each order's and each step's own.
    Donation: { keyFields: false },
    LoyaltyCartRequirement: { keyFields: false },
    CouponUserOffersFeedbackEntry: { keyFields: false },
  },
});

export const getConfiguredCache = (): InMemoryCache => cache;

/** What was read from the cache before is in the language of before. */
export function forgetReadContent(): void {
  cache.gc({ resetResultCache: true });
}
