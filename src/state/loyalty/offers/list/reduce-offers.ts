import type { FormatMessage } from '@/state/intl/format-message';

import {
  IncentiveEvaluationErrorCodes,
  type AppliedOffer,
  type IncentiveFeedbackMap,
} from '../../incentives';
import { incentiveIsOfferBenefit } from '../lookups';
import { appOfferToLoyaltyOffer, buildAppOfferGroup, buildAppSystemwideOffer } from '../merge';
import { buildServiceModeUnavailableMessageGenerator, OffersServiceMode } from '../service-mode';
import {
  isAppPersonalizedOffer,
  isEngineOfferGroup,
  isEngineSystemwideOffer,
  isSanityOfferGroup,
  isSanitySystemwideOffer,
  type AppOffer,
  type AppOfferListItem,
  type AppPersonalizedOffer,
  type AppSystemwideOffer,
  type EngineOffer,
  type EngineOfferListItem,
  type LoyaltyOffer,
  type SanityOfferGroup,
  type SystemwideOffersFragment,
} from '../types';
import { isOfferGroupVisible } from './offer-group-visibility';

export interface OffersInput {
  /** In the editors' order, with tier groups replaced by their offers. */
  sanityOfferListItems: readonly (LoyaltyOffer | SanityOfferGroup)[];
  appPersonalizedOffers: readonly AppPersonalizedOffer[];
  engineOfferListItems: readonly EngineOfferListItem[];
  appliedOffers: readonly Pick<AppliedOffer, 'id'>[];
  /** `_id` of the content of what My Code holds. */
  inRestaurantCmsIds: ReadonlySet<string>;
  /** Whether the restaurant can serve an offer. */
  checkLoyaltyOfferAvailability: (offer: LoyaltyOffer) => boolean;
  /** Why an offer can't be redeemed now. */
  getIncentiveUnavailableMessage: (offer: AppOffer) => string | undefined;
  /** Offers for another way of getting the order go to the end. */
  enableSortOffersForServiceMode: boolean;
  appliedFilters?: { pickUpOnly?: boolean; deliveryOnly?: boolean; inStoreEnabled?: boolean };
  selectedServiceMode?: string | null;
  formatMessage: FormatMessage;
  enableOfferGroups: boolean;
}

type Place = 'TOP' | 'CENTER' | 'BOTTOM' | 'CART';

interface EvaluatedOffer {
  appOffer: AppOffer;
  place: Place;
}

/** The lists are built again at every change; an offer is merged once for each pair of records. */
const merged = new WeakMap<object, { engineOffer: EngineOffer; appOffer: AppSystemwideOffer }>();

function mergeOnce(content: SystemwideOffersFragment, engineOffer: EngineOffer) {
  const known = merged.get(content);
  if (known?.engineOffer === engineOffer) return known.appOffer;
  const appOffer = buildAppSystemwideOffer(content, engineOffer);
  merged.set(content, { engineOffer, appOffer });
  return appOffer;
}

function indexEngineItems(items: readonly EngineOfferListItem[]): Map<string, EngineOfferListItem> {
  const byId = new Map<string, EngineOfferListItem>();
  for (const item of items) {
    byId.set(item.id, item);
    if (isEngineOfferGroup(item)) for (const offer of item.offers ?? []) byId.set(offer.id, offer);
  }
  return byId;
}

const passesFilters = (
  { offerServiceMode, mobileOrderOnly }: AppOffer,
  { pickUpOnly, deliveryOnly, inStoreEnabled }: NonNullable<OffersInput['appliedFilters']>,
): boolean => {
  const isModeWanted =
    (pickUpOnly && offerServiceMode === OffersServiceMode.PICKUP_ONLY) ||
    (deliveryOnly && offerServiceMode === OffersServiceMode.DELIVERY_ONLY) ||
    (!pickUpOnly && !deliveryOnly);
  return Boolean(isModeWanted) && !(inStoreEnabled && mobileOrderOnly);
};

/** Gives what an offer's place in the list is; nothing for one that must not be shown. */
function buildOfferEvaluator(
  input: OffersInput,
  engineItems: ReadonlyMap<string, EngineOfferListItem>,
) {
  const appliedIds = new Set(input.appliedOffers.map(({ id }) => id));
  const getServiceModeMessage = buildServiceModeUnavailableMessageGenerator(
    input.selectedServiceMode,
    input.formatMessage,
  );

  const toAppOffer = (offer: LoyaltyOffer): AppOffer | undefined => {
    if (isAppPersonalizedOffer(offer)) return offer;
    const engineOffer = engineItems.get(offer.loyaltyEngineId ?? '');
    return isSanitySystemwideOffer(offer) && isEngineSystemwideOffer(engineOffer)
      ? mergeOnce(offer as SystemwideOffersFragment, engineOffer)
      : undefined;
  };

  const getPlace = (offer: AppOffer): Place => {
    const isInCart =
      appliedIds.has(offer.loyaltyEngineId) || input.inRestaurantCmsIds.has(offer.cmsId);
    if (isInCart) return 'CART';
    if (isAppPersonalizedOffer(offer)) return 'TOP';
    const isForOtherMode = offer.errors?.some(
      ({ code }) => code === IncentiveEvaluationErrorCodes.INVALID_SERVICE_MODE,
    );
    return input.enableSortOffersForServiceMode && isForOtherMode ? 'BOTTOM' : 'CENTER';
  };

  return (offer: LoyaltyOffer): EvaluatedOffer | undefined => {
    const appOffer = toAppOffer(offer);
    if (!appOffer || !incentiveIsOfferBenefit(offer)) return undefined;
    const content = isAppPersonalizedOffer(offer) ? appOfferToLoyaltyOffer(offer) : offer;
    if (!input.checkLoyaltyOfferAvailability(content)) return undefined;
    if (!passesFilters(appOffer, input.appliedFilters ?? {})) return undefined;
    const inlineAlertMessage =
      getServiceModeMessage(appOffer.offerServiceMode) ??
      input.getIncentiveUnavailableMessage(appOffer);
    return {
      appOffer: inlineAlertMessage ? { ...appOffer, inlineAlertMessage } : appOffer,
      place: getPlace(appOffer),
    };
  };
}

/** Of several with one id at the engine the first stays. */
function withoutRepeated<T extends { loyaltyEngineId?: string | null }>(items: readonly T[]): T[] {
  const seen = new Set<string>();
  return items.filter(({ loyaltyEngineId }) => {
    if (!loyaltyEngineId) return true;
    const isNew = !seen.has(loyaltyEngineId);
    seen.add(loyaltyEngineId);
    return isNew;
  });
}

export interface ReducedOffers {
  offers: AppOfferListItem[];
  offersInCart: AppOffer[];
  /** What the engine has against the listed offers: for `setListedOffersFeedback`. */
  feedback: IncentiveFeedbackMap;
}

/** What the screens of offers show, from what the content service and the loyalty engine say. */
export function reduceOffers(input: OffersInput): ReducedOffers {
  const engineItems = indexEngineItems(input.engineOfferListItems);
  const evaluateOffer = buildOfferEvaluator(input, engineItems);
  const places: Record<Place, AppOfferListItem[]> = { TOP: [], CENTER: [], BOTTOM: [], CART: [] };
  const feedback: IncentiveFeedbackMap = {};

  const evaluate = (offer: LoyaltyOffer): EvaluatedOffer[] => {
    const evaluated = evaluateOffer(offer);
    if (!evaluated) return [];
    const { loyaltyEngineId, errors } = evaluated.appOffer;
    if (evaluated.place !== 'CART' && errors?.length) feedback[loyaltyEngineId] = errors;
    return [evaluated];
  };

  const addGroup = (group: SanityOfferGroup) => {
    const isListed = isEngineOfferGroup(engineItems.get(group.loyaltyEngineId ?? ''));
    if (!input.enableOfferGroups || !isListed) return;
    const evaluated = (group.offers ?? []).flatMap((offer) => (offer ? evaluate(offer) : []));
    const offers = evaluated.map(({ appOffer }) => appOffer);
    const hasOfferInCart = evaluated.some(({ place }) => place === 'CART');
    if (isOfferGroupVisible({ group, offers, hasOfferInCart })) {
      places.CENTER.push(buildAppOfferGroup(group, offers));
    }
  };

  // A personalised offer that is used up, or a former guest's, is still among the content.
  const content = input.sanityOfferListItems.filter((item) => !isAppPersonalizedOffer(item));
  for (const item of withoutRepeated([...input.appPersonalizedOffers, ...content])) {
    if (isSanityOfferGroup(item)) addGroup(item);
    else for (const { place, appOffer } of evaluate(item)) places[place].push(appOffer);
  }
  return {
    offers: [...places.TOP, ...places.CENTER, ...places.BOTTOM],
    offersInCart: places.CART as AppOffer[],
    feedback,
  };
}
