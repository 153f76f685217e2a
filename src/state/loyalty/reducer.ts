import { combineReducers } from '@reduxjs/toolkit';

import { contentCardsSlice } from './content-cards-slice';
import { loyaltyMarquellSlice } from './marquell-slice';
import { offersSlice } from './offers-slice';
import { rewardsSlice } from './rewards-slice';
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

export const loyaltySelectors = {
  selectAppliedOffers: ({ loyalty }: WithLoyalty) => loyalty.offers.appliedOffers,
  selectSelectedOffer: ({ loyalty }: WithLoyalty) => loyalty.offers.selectedOffer,
  selectAppliedLoyaltyRewards: ({ loyalty }: WithLoyalty) => loyalty.rewards.appliedLoyaltyRewards,
  selectStagedCartPoints: ({ loyalty }: WithLoyalty) => loyalty.rewards.stagedCartPoints,
  selectUser: ({ loyalty }: WithLoyalty) => loyalty.user.user,
  selectLoyaltyLoading: ({ loyalty }: WithLoyalty) => loyalty.user.loading,
  selectLoyaltyMarquellUI: ({ loyalty }: WithLoyalty) => loyalty.marquell.ui,
  selectLoyaltyMarquellUILoading: ({ loyalty }: WithLoyalty) => loyalty.marquell.loading,
  selectContentCards: ({ loyalty }: WithLoyalty) => loyalty.contentCards.contentCards,
  selectNewsFeedContentCards: ({ loyalty }: WithLoyalty) =>
    loyalty.contentCards.newsFeedContentCards,
  selectHomePageFeedContentCards: ({ loyalty }: WithLoyalty) =>
    loyalty.contentCards.homePageFeedContentCards,
  selectWebContentCards: ({ loyalty }: WithLoyalty) => loyalty.contentCards.webContentCards,
  selectUnreadContentCards: ({ loyalty }: WithLoyalty) => loyalty.contentCards.unreadContentCards,
};

export const loyaltyActions = {
  ...offersSlice.actions,
  ...rewardsSlice.actions,
  ...userSlice.actions,
  ...loyaltyMarquellSlice.actions,
  ...contentCardsSlice.actions,
};
