import { combineReducers, createSelector } from '@reduxjs/toolkit';

import { LoyaltySecondaryIdentifierType } from '@/generated/graphql-gateway/enums';

import { contentCardsSlice } from './content-cards-slice';
import {
  incentiveErrorsFilteredList,
  RewardRedemptionMethod,
  type AppliedRewardEntry,
  type IncentiveFeedbackMap,
} from './incentives';
import { loyaltyMarquellSlice } from './marquell-slice';
import { offersSlice } from './offers-slice';
import { isDiscountLoyaltyOffer } from './offers/lookups';
import { isSanityOffer } from './offers/types';
import { getAppliedPointsInCart, getStagedCartPoints, rewardsSlice } from './rewards-slice';
import { countRewards } from './rewards/validate-applied-reward';
import { userSlice } from './user-slice';

export const loyaltyReducer = combineReducers({
  offers: offersSlice.reducer,
  rewards: rewardsSlice.reducer,
  user: userSlice.reducer,
  marquell: loyaltyMarquellSlice.reducer,
  contentCards: contentCardsSlice.reducer,
});

interface WithLoyalty {
  loyalty: ReturnType<typeof loyaltyReducer>;
}

const selectAppliedOffers = ({ loyalty }: WithLoyalty) => loyalty.offers.appliedOffers;
const selectCmsOffers = ({ loyalty }: WithLoyalty) => loyalty.offers.cmsOffers;
const selectOfferFeedbackMap = ({ loyalty }: WithLoyalty) => loyalty.offers.offersFeedbackMap;
const selectAppliedLoyaltyRewards = ({ loyalty }: WithLoyalty) =>
  loyalty.rewards.appliedLoyaltyRewards;
const selectUser = ({ loyalty }: WithLoyalty) => loyalty.user.loyaltyUser;
const selectLoyaltyLoading = ({ loyalty }: WithLoyalty) => loyalty.user.loyaltyLoading;
const selectLoyaltyMarquellUI = ({ loyalty }: WithLoyalty) => loyalty.marquell.loyaltyMarquellUI;
const selectLoyaltyMarquellUILoading = ({ loyalty }: WithLoyalty) =>
  loyalty.marquell.loyaltyMarquellUILoading;

const selectCode = (_state: WithLoyalty, code: string) => code;

const pickFeedback = (feedback: IncentiveFeedbackMap, ids: readonly string[]) =>
  Object.fromEntries(Object.entries(feedback).filter(([id]) => ids.includes(id)));

/** Without what is in the way of offers that the guest has only looked at. */
const selectAppliedOffersFeedback = createSelector(
  [selectOfferFeedbackMap, selectAppliedOffers],
  (feedback, appliedOffers) =>
    pickFeedback(
      feedback,
      appliedOffers.map(({ id }) => id),
    ),
);

/** The content of the applied offers that stand for themselves. */
export const selectAppliedCmsOffers = createSelector(
  [selectCmsOffers, selectAppliedOffers],
  (documents, appliedOffers) => {
    const ids = new Set<unknown>(appliedOffers.map(({ id }) => id));
    return documents
      .filter((document) => isSanityOffer(document))
      .flatMap((offer) => {
        if (ids.has(offer.loyaltyEngineId)) return offer;
        // Offers made out to guests share their content: it may be here under the id of another one.
        const applied = appliedOffers.find(({ cmsId }) => cmsId === offer._id);
        return applied ? { ...offer, loyaltyEngineId: applied.id } : [];
      });
  },
);

const selectAppliedDiscounts = createSelector([selectAppliedCmsOffers], (offers) =>
  offers.filter(isDiscountLoyaltyOffer),
);

/** Without those that wait on My Code: the counter's order is another one. */
const selectRewardsOnOrder = createSelector([selectAppliedLoyaltyRewards], (applied) =>
  Object.fromEntries(
    Object.entries(applied).filter(
      ([, { redemptionMethod }]) => redemptionMethod === RewardRedemptionMethod.MOBILE,
    ),
  ),
);

/** The applied rewards as a price is asked for with them; null when there are none. */
const selectAppliedLoyaltyRewardsArray = createSelector(
  [selectAppliedLoyaltyRewards],
  (applied): AppliedRewardEntry[] | null => {
    const entries = Object.entries(applied)
      .filter(([, { timesApplied }]) => timesApplied)
      .map(([cartId, { rewardId, timesApplied, sanityId, redemptionMethod }]) => ({
        rewardId,
        timesApplied,
        cartId,
        sanityId,
        redemptionMethod,
      }));
    return entries.length > 0 ? entries : null;
  },
);

export const loyaltySelectors = {
  selectAppliedOffers,
  selectCmsOffers,
  selectIncentiveErrorsFilteredByCode: createSelector(
    [selectAppliedOffersFeedback, selectCode],
    (feedback, code) => incentiveErrorsFilteredList(feedback, (result) => result.code !== code),
  ),
  selectIncentiveErrorsWithCode: createSelector(
    [selectAppliedOffersFeedback, selectCode],
    (feedback, code) => incentiveErrorsFilteredList(feedback, (result) => result.code === code),
  ),
  selectIncentivesIds: createSelector(
    [({ loyalty }: WithLoyalty) => loyalty.offers.incentivesIds],
    (ids): ReadonlySet<string> => new Set(ids),
  ),
  selectOfferFeedbackMap,
  selectGuestEngineOfferListItems: ({ loyalty }: WithLoyalty) =>
    loyalty.offers.guestEngineOfferListItems,
  selectOffersLoading: ({ loyalty }: WithLoyalty) => loyalty.offers.offersLoading,
  selectIsPaymentBeingJudged: ({ loyalty }: WithLoyalty) => loyalty.offers.openPaymentQuestions > 0,
  selectOfferRedemptionAvailableAfter: ({ loyalty }: WithLoyalty) =>
    loyalty.offers.offerRedemptionAvailableAfter,
  selectAppPersonalizedOffers: ({ loyalty }: WithLoyalty) => loyalty.offers.appPersonalizedOffers,
  selectSelectedOffer: ({ loyalty }: WithLoyalty) => loyalty.offers.selectedOffer,
  selectEngineOfferListItems: ({ loyalty }: WithLoyalty) => loyalty.offers.engineOfferListItem,
  /** Gives the applied offers whose content is in a table by `_id`. */
  selectValidAppliedOffers: createSelector(
    [selectAppliedOffers],
    (appliedOffers) => (byCmsId: Record<string, unknown>) =>
      appliedOffers.filter(({ cmsId }) => byCmsId[cmsId ?? '']),
  ),
  selectAppliedDiscounts,
  selectDiscountAppliedCmsOffer: createSelector([selectAppliedDiscounts], ([first]) => first),
  selectShouldRefetchOffers: ({ loyalty }: WithLoyalty) => loyalty.offers.shouldRefetchOffers,

  selectAppliedLoyaltyRewards,
  selectAppliedLoyaltyRewardsArray,
  selectAppliedPoints: ({ loyalty }: WithLoyalty) => getAppliedPointsInCart(loyalty.rewards),
  selectAvailableLoyaltyRewardsMap: ({ loyalty }: WithLoyalty) =>
    loyalty.rewards.availableLoyaltyRewardsMap,
  selectIsPricingRewardApplication: ({ loyalty }: WithLoyalty) =>
    loyalty.rewards.isPricingRewardApplication,
  selectShouldRefetchRewards: ({ loyalty }: WithLoyalty) => loyalty.rewards.shouldRefetchRewards,
  /** The points that can still be spent on this order. */
  selectStagedCartPoints: ({ loyalty }: WithLoyalty) => getStagedCartPoints(loyalty.rewards),
  selectTotalTimesRewardApplied: createSelector([selectAppliedLoyaltyRewards], countRewards),
  selectAppliedReward: createSelector(
    [selectAppliedLoyaltyRewardsArray],
    (entries) => entries?.[0],
  ),
  selectRewardsOnOrder,
  /** What is in the way of the order's rewards; a reward that has gone is in nobody's way. */
  selectRewardsFeedbackMap: createSelector(
    [({ loyalty }: WithLoyalty) => loyalty.rewards.rewardsFeedbackMap, selectRewardsOnOrder],
    (feedback, applied) =>
      pickFeedback(
        feedback,
        Object.values(applied).map(({ rewardId }) => rewardId),
      ),
  ),

  select12DigitSwipeCard: createSelector([selectUser], (user) =>
    user?.secondaryIdentifiers?.find(
      ({ identifierType }) =>
        identifierType === LoyaltySecondaryIdentifierType.LOYALTY12DIGITSWIPECARD,
    ),
  ),
  selectLoyaltyLoading,
  selectUser,
  selectLoyaltyUser: createSelector([selectUser, selectLoyaltyLoading], (loyaltyUser, loading) => ({
    loyaltyUser,
    loading,
  })),

  selectLoyaltyMarquellUI,
  selectLoyaltyMarquellUILoading,
  selectLoyaltyMarquell: createSelector(
    [selectLoyaltyMarquellUI, selectLoyaltyMarquellUILoading],
    (loyaltyMarquellUI, loyaltyMarquellUILoading) => ({
      loyaltyMarquellUI,
      loyaltyMarquellUILoading,
    }),
  ),

  selectContentCards: ({ loyalty }: WithLoyalty) => loyalty.contentCards.contentCards,
  selectNewsFeedContentCards: ({ loyalty }: WithLoyalty) =>
    loyalty.contentCards.newsFeedContentCards,
  selectHomePageFeedContentCards: ({ loyalty }: WithLoyalty) =>
    loyalty.contentCards.homePageFeedContentCards,
  selectWebContentCards: ({ loyalty }: WithLoyalty) => loyalty.contentCards.webContentCards,
  selectUnreadContentCards: ({ loyalty }: WithLoyalty) => loyalty.contentCards.unreadContentCards,
  /** All of the above in one record. */
  selectBrazeContentCards: ({ loyalty }: WithLoyalty) => loyalty.contentCards,
};

export const loyaltyActions = {
  ...offersSlice.actions,
  ...rewardsSlice.actions,
  ...userSlice.actions,
  ...loyaltyMarquellSlice.actions,
  ...contentCardsSlice.actions,
};
