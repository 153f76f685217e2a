import { marketing } from '@/platform/braze';
import { signOutEvent } from '@/state/amplitude/auth-events';
import {
  loginCRM,
  updateAmplitudeUserAttributes,
  updateAmplitudeUserId,
} from '@/state/amplitude/identity';
import type { SessionSurroundings } from '@/state/auth/surroundings';
import { logoutBranch, setBranchIdentity } from '@/state/branch';
import { useBrazeContext } from '@/state/braze';
import { actions, useAppDispatch } from '@/state/global-state';
import { syncWithStorage } from '@/state/global-state/global-actions';
import { useLDContext } from '@/state/launchdarkly';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { WebSessionStorage } from '@/utils/session-storage';

/** Choices made with this device, not with an account. */
const KEPT_AT_SIGN_OUT = [
  StorageKeys.LANGUAGE,
  StorageKeys.LAST_TIME_COOKIES_ACCEPTED,
  StorageKeys.COMPLETED_USER_JOURNEY_FIELDS,
  StorageKeys.COMPLETED_USER_JOURNEY_SEEN,
  StorageKeys.LAST_SEEN_LOYALTY_POINTS,
  StorageKeys.LOYALTY_ONBOARDING_SEEN,
];

/** What a guest has chosen so far, and where. */
const ORDER_IN_PROGRESS = [
  StorageKeys.STORE,
  StorageKeys.SERVICE_MODE,
  StorageKeys.CART,
  StorageKeys.MINIMAL_CART,
  StorageKeys.ORDER,
  StorageKeys.ORDER_ID,
  StorageKeys.ORDER_LAST_UPDATE,
  StorageKeys.OPEN_ORDER,
  StorageKeys.APPLIED_LOYALTY_OFFERS,
  StorageKeys.APPLIED_LOYALTY_REWARDS,
  StorageKeys.SELECTED_LOYALTY_OFFER,
];

/** What the app does when a guest comes and when a guest leaves, in this order. */
export function useSessionSteps(): Pick<
  SessionSurroundings,
  'signInSteps' | 'signOutSteps' | 'clearDevice'
> {
  const flags = useLDContext();
  const { setUserId } = useBrazeContext();
  const dispatch = useAppDispatch();

  return {
    signInSteps: [
      (user) => flags.login(user),
      ({ cognitoId, details }) =>
        loginCRM({ customerid: cognitoId, tovarCognitoId: cognitoId, ...details }),
      // Accounts from the former identity service keep their id at the marketing service.
      ({ cognitoId, kxLegacyCognitoId }) =>
        setUserId(kxLegacyCognitoId ? `us-east-1:${kxLegacyCognitoId}` : cognitoId),
      ({ cognitoId }) => setBranchIdentity(cognitoId),
      ({ details }) => updateAmplitudeUserAttributes({ ...details }),
      ({ details }) => {
        if (details?.email) marketing.setEmail(details.email);
      },
    ],
    signOutSteps: [
      () => dispatch(actions.loyalty.setUser(null)),
      () => signOutEvent(true),
      () => flags.logout(),
      () => updateAmplitudeUserId(null),
      () => setUserId(null),
      logoutBranch,
      () => WebSessionStorage.clearAll(),
    ],
    clearDevice: ({ isComingBack = false } = {}) => {
      WebLocalStorage.clear({
        excludeKeys: isComingBack ? [...KEPT_AT_SIGN_OUT, ...ORDER_IN_PROGRESS] : KEPT_AT_SIGN_OUT,
      });
      // The cart and its like follow what is stored, or the next guest would find them.
      dispatch(syncWithStorage());
    },
  };
}
