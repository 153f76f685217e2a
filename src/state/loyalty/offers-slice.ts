import type { PayloadAction } from '@reduxjs/toolkit';

import { createAppSlice } from '@/state/global-state/create-app-slice';
import { SYNC_WITH_STORAGE_ACTION } from '@/state/global-state/global-actions';
import { deepEqual } from '@/utils/equality';
import { isListOf, isRecord, readStored, StorageKeys } from '@/utils/local-storage';

import { DISCOUNT_OFFER_CART_ID, type AppliedOffer, type IncentiveFeedbackMap } from './incentives';
import type {
  AppPersonalizedOffer,
  EngineOfferListItem,
  LoyaltyOffer,
  OfferDocument,
} from './offers/types';
import { userSlice, type LoyaltyUser } from './user-slice';

interface OffersState {
  /** On the mobile cart, in the order in which they came. */
  appliedOffers: AppliedOffer[];
  /** Content of all offers that the app knows, one of each `_id`. */
  cmsOffers: OfferDocument[];
  /** Products that an offer gives: the menu doesn't list them for themselves. */
  incentivesIds: string[];
  /** What the engine lists for whoever isn't signed in. */
  guestEngineOfferListItems: EngineOfferListItem[];
  /** What is in the way of offers, by their ids at the engine. */
  offersFeedbackMap: IncentiveFeedbackMap;
  offersLoading: boolean;
  /** How often the engine still has to say whether they go with a newly chosen payment. */
  openPaymentQuestions: number;
  /** End of the time in which this guest can redeem no offer. */
  offerRedemptionAvailableAfter: string | null;
  appPersonalizedOffers: AppPersonalizedOffer[];
  /** The guest wants to redeem it, and has still to choose the product. */
  selectedOffer: LoyaltyOffer | null;
  /** What the engine lists for this guest, without the personalised offers. */
  engineOfferListItem: EngineOfferListItem[];
  /** The lists are out of date: another guest, or another restaurant. */
  shouldRefetchOffers: boolean;
  /** Whose offers these are. */
  loyaltyUserId?: string;
}

const initialState: OffersState = {
  appliedOffers: [],
  cmsOffers: [],
  incentivesIds: [],
  guestEngineOfferListItems: [],
  offersFeedbackMap: {},
  offersLoading: false,
  openPaymentQuestions: 0,
  offerRedemptionAvailableAfter: null,
  appPersonalizedOffers: [],
  selectedOffer: null,
  engineOfferListItem: [],
  shouldRefetchOffers: true,
};

const isAppliedOffer = (value: unknown): value is AppliedOffer =>
  isRecord(value) && typeof value.id === 'string';

const isOfferOrNull = (value: unknown): value is LoyaltyOffer | null =>
  value === null || (isRecord(value) && typeof value._id === 'string');

export const offersSlice = createAppSlice({
  name: 'offers',
  initialState,
  reducers: {
    /** The lines of the offers that it displaces are the caller's to remove. */
    applyOffer: (state, { payload }: PayloadAction<AppliedOffer>) => {
      const stays = ({ id, isStackable }: AppliedOffer) =>
        payload.isStackable ? id !== payload.id : isStackable;
      state.appliedOffers = [...state.appliedOffers.filter(stays), payload];
    },
    /** Goes by the offer's own id: discounts have one `cartId`. */
    removeAppliedOffer: (state, { payload }: PayloadAction<Pick<AppliedOffer, 'id'>>) => {
      delete state.offersFeedbackMap[payload.id];
      if (state.selectedOffer?.loyaltyEngineId === payload.id) state.selectedOffer = null;
      state.appliedOffers = state.appliedOffers.filter(({ id }) => id !== payload.id);
    },
    /** The line is gone, so what was said of the applied offers no longer holds. */
    removeAppliedOfferByCartEntry: (state, { payload }: PayloadAction<{ cartId: string }>) => {
      for (const { id, cartId } of state.appliedOffers) {
        delete state.offersFeedbackMap[id];
        if (cartId === payload.cartId && id === state.selectedOffer?.loyaltyEngineId) {
          state.selectedOffer = null;
        }
      }
      state.appliedOffers = state.appliedOffers.filter(({ cartId }) => cartId !== payload.cartId);
    },
    resetAppliedOffers: (state) => {
      state.appliedOffers = [];
    },
    resetAppliedDiscountOffers: (state) => {
      state.appliedOffers = state.appliedOffers.filter(
        ({ cartId }) => cartId !== DISCOUNT_OFFER_CART_ID,
      );
    },
    setAppliedOffers: (state, { payload }: PayloadAction<AppliedOffer[]>) => {
      state.appliedOffers = payload;
    },
    resetOfferFeedbackMap: (state) => {
      state.offersFeedbackMap = {};
    },
    /** What the engine says of the applied offers, which it was asked about for this cart. */
    setOffersFeedbackMap: (state, { payload }: PayloadAction<IncentiveFeedbackMap>) => {
      for (const { id } of state.appliedOffers) delete state.offersFeedbackMap[id];
      Object.assign(state.offersFeedbackMap, payload);
    },
    /** What it says of all others, with its list. */
    setListedOffersFeedback: (state, { payload }: PayloadAction<IncentiveFeedbackMap>) => {
      const feedback = { ...payload };
      for (const { id } of state.appliedOffers) {
        const ofApplied = state.offersFeedbackMap[id];
        if (ofApplied) feedback[id] = ofApplied;
        else delete feedback[id];
      }
      if (!deepEqual(feedback, state.offersFeedbackMap)) state.offersFeedbackMap = feedback;
    },
    /** Adds to what is known. Of two with one `_id` the first of the payload stays. */
    setCmsOffers: (state, { payload }: PayloadAction<readonly OfferDocument[]>) => {
      const byId = new Map<string, OfferDocument>();
      for (const document of [...payload, ...state.cmsOffers]) {
        if (!byId.has(document._id)) byId.set(document._id, document);
      }
      state.cmsOffers = [...byId.values()];
    },
    setIncentivesIds: (state, { payload }: PayloadAction<string[]>) => {
      state.incentivesIds = payload;
    },
    setGuestEngineOfferListItems: (state, { payload }: PayloadAction<EngineOfferListItem[]>) => {
      state.guestEngineOfferListItems = payload;
    },
    setOffersLoading: (state, { payload }: PayloadAction<boolean>) => {
      state.offersLoading = payload;
    },
    countPaymentQuestion: (state, { payload }: PayloadAction<1 | -1>) => {
      state.openPaymentQuestions += payload;
    },
    setOfferRedemptionAvailableAfter: (state, { payload }: PayloadAction<string | null>) => {
      state.offerRedemptionAvailableAfter = payload;
    },
    setAppPersonalizedOffers: (state, { payload }: PayloadAction<AppPersonalizedOffer[]>) => {
      state.appPersonalizedOffers = payload;
    },
    unshiftAppPersonalizedOffer: (state, { payload }: PayloadAction<AppPersonalizedOffer>) => {
      state.appPersonalizedOffers.unshift(payload);
    },
    setSelectedOffer: (state, { payload }: PayloadAction<LoyaltyOffer | null | undefined>) => {
      state.selectedOffer = payload ?? null;
    },
    setEngineOfferListItems: (state, { payload }: PayloadAction<EngineOfferListItem[]>) => {
      state.engineOfferListItem = payload;
    },
    setShouldRefetchOffers: (state, { payload }: PayloadAction<boolean>) => {
      state.shouldRefetchOffers = payload;
    },
  },
  extraReducers: {
    [SYNC_WITH_STORAGE_ACTION]: (state) => {
      const { APPLIED_LOYALTY_OFFERS, SELECTED_LOYALTY_OFFER } = StorageKeys;
      const stored = readStored(APPLIED_LOYALTY_OFFERS, isListOf(isAppliedOffer), []);
      if (!deepEqual(stored, state.appliedOffers)) state.appliedOffers = stored;
      state.selectedOffer = readStored(SELECTED_LOYALTY_OFFER, isOfferOrNull, null);
    },
    [userSlice.actions.setUser.type]: (
      state: OffersState,
      { payload }: PayloadAction<LoyaltyUser | null>,
    ) => {
      if (!payload) {
        state.appPersonalizedOffers = [];
        state.engineOfferListItem = [];
        state.offerRedemptionAvailableAfter = null;
      }
      if (payload?.id !== state.loyaltyUserId) state.shouldRefetchOffers = true;
      state.loyaltyUserId = payload?.id;
    },
  },
});
