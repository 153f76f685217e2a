import { createContext, useContext, useEffect, type ReactNode } from 'react';

import { createLateProvider } from '@/utils/create-late-provider';
import { createLateCommands } from '@/utils/late-commands';
import { noop } from '@/utils/noop';

import { ShortCodePollingStatus, ShortCodeState } from './short-code-state';
import type { InRestaurantRedemptionValue } from './use-in-restaurant-redemption';
import { useInRestaurantRedemption } from './use-in-restaurant-redemption';

export type { InRestaurantRedemptionValue };

const { later, start } = createLateCommands<InRestaurantRedemptionValue>();

const NOT_LOADED: InRestaurantRedemptionValue = {
  inRestaurantRedemptionEnabled: true,
  inRestaurantLoyaltyEnabledAtRestaurant: false,
  inRestaurantLoyaltyEnabledAtRestaurantLoading: true,
  isInRestaurantRedemptionEnabledAtStore: later('isInRestaurantRedemptionEnabledAtStore'),
  shouldForceRestaurantSelection: true,
  enableOfferRedemption: false,
  enableRewardRedemption: false,
  canRedeemLoyaltyIncentives: false,
  isStaticIdentifierEnabled: false,
  staticIdentifier: undefined,
  inRestaurantRedemptionCart: [],
  isInRestaurantRedemptionCartEmpty: true,
  inRestaurantRedemptionLastModificationDate: null,
  existEntryTypeInRestaurantRedemptionCart: () => false,
  addInRestaurantRedemptionEntry: later('addInRestaurantRedemptionEntry'),
  removeInRestaurantRedemptionEntry: later('removeInRestaurantRedemptionEntry'),
  updateInRestaurantRedemptionEntryQuantity: later('updateInRestaurantRedemptionEntryQuantity'),
  clearInRestaurantRedemptionAllRewards: later('clearInRestaurantRedemptionAllRewards'),
  resetInRestaurantRedemption: later('resetInRestaurantRedemption'),
  isOverrideAsked: false,
  answerOverride: noop,
  pollingShortCodeStatus: ShortCodePollingStatus.None,
  setPollingShortCodeStatus: noop,
  shortCode: undefined,
  issuedCode: null,
  // My Code asks for its first code once this has loaded.
  shortCodeLoading: true,
  shortCodeState: ShortCodeState.None,
  setShortCodeClaimed: noop,
  setShortCodeExpired: noop,
  generateShortCode: later('generateShortCode'),
  isQuickPayEnabled: undefined,
  setIsQuickPayEnabled: noop,
  scanSucceeded: false,
  setScanSuccess: noop,
};

/** What a guest has put on My Code to redeem at the counter, and the code for it. */
export const InRestaurantRedemptionContext = createContext(NOT_LOADED);
export const useInRestaurantRedemptionContext = (): InRestaurantRedemptionValue =>
  useContext(InRestaurantRedemptionContext);

const LateProvider = createLateProvider(InRestaurantRedemptionContext, NOT_LOADED, () =>
  useInRestaurantRedemption(),
);

function StartCommands() {
  const value = useInRestaurantRedemptionContext();
  useEffect(() => {
    if (value !== NOT_LOADED) start(value);
  }, [value]);
  return null;
}

/** Holds My Code for the whole app. */
export const InRestaurantRedemptionProvider = ({ children }: { children: ReactNode }) => (
  <LateProvider>
    <StartCommands />
    {children}
  </LateProvider>
);
