import { marketing } from '@/platform/braze';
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

/** What the app does when a guest comes and when a guest leaves, in this order. */
export function useSessionSteps(): Pick<SessionSurroundings, 'signInSteps' | 'signOutSteps'> {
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
      () => flags.logout(),
      () => updateAmplitudeUserId(null),
      () => setUserId(null),
      logoutBranch,
      () => WebSessionStorage.clearAll(),
      () => WebLocalStorage.clear({ excludeKeys: KEPT_AT_SIGN_OUT }),
      // The cart and its like follow what is stored, or the next guest would find them.
      () => dispatch(syncWithStorage()),
    ],
  };
}
