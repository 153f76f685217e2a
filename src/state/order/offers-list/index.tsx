import { useFocusEffect } from 'expo-router';
import { useEffect } from 'react';

import { selectors, useAppSelector } from '@/state/global-state';
import type {
  AppOffer,
  AppOfferListItem,
  LoyaltyOffer,
  SanityOfferGroup,
} from '@/state/loyalty/offers/types';
import { createLateProvider } from '@/utils/create-late-provider';
import { createStrictContext } from '@/utils/create-strict-context';
import { noop } from '@/utils/noop';
import { useMakeOffersList } from './use-make-offers-list';

export interface OffersList {
  /** What screens show, in its order. */
  offerListItems: readonly AppOfferListItem[];
  /** Those on the order or on My Code. */
  offersInCart: readonly AppOffer[];
  /** Their content, also of what the loyalty engine doesn't list for this guest. */
  sanityOfferListItems: readonly (LoyaltyOffer | SanityOfferGroup)[];
  /** Not everybody has answered yet for this guest and restaurant. Later loads change the list in place. */
  loading: boolean;
  /** The last load brought no answer; the list may lack offers, or all of them. */
  hasFailed: boolean;
  /** Names the guest and the restaurant that the list is for. */
  askedFor: string;
  refreshOffers: () => Promise<void>;
  /** Does nothing when the list is up to date. */
  refreshOutdatedOffers: () => void;
}

const [OffersListContext, useOffersListContext] =
  createStrictContext<OffersList>('OffersListContext');

const NOT_LOADED: OffersList = {
  offerListItems: [],
  offersInCart: [],
  sanityOfferListItems: [],
  loading: true,
  hasFailed: false,
  askedFor: '',
  refreshOffers: async () => {},
  refreshOutdatedOffers: noop,
};

/** Makes one list of the offers for all screens. */
export const OffersListProvider = createLateProvider(OffersListContext, NOT_LOADED, () =>
  useMakeOffersList(),
);

/**
 * The offers, for a screen that shows them. They are loaded again whenever they are out of date, and
 * when the screen is opened with another sum in the cart, which some offers ask for.
 */
export function useOffersList(): OffersList {
  const list = useOffersListContext();
  const { askedFor, refreshOutdatedOffers } = list;
  const isOutdated = useAppSelector(selectors.loyalty.selectShouldRefetchOffers);
  useEffect(() => refreshOutdatedOffers(), [isOutdated, askedFor, refreshOutdatedOffers]);
  useFocusEffect(refreshOutdatedOffers);
  return list;
}
