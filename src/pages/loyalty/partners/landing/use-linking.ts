/*
 * Leads the guest from the code in the route to linked accounts. A single attempt, tied to its
 * code, holds progress, answer, error and sheet. An effect waits until the session and the loyalty
 * user have settled, then has the code checked. Linking starts from outside or after a sign-in,
 * which only leaves a wish to link that the same effect picks up once the user is there. A failure
 * ends as an error in the attempt, a success leaves the page.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { ModalAuthScreen, ModalAuthTrigger, useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { isActiveMarquellUser } from '@/state/loyalty/marquell/partner-offers';
import { useLoyaltyUserState } from '@/state/loyalty/use-loyalty-user-state';
import { useUIContext } from '@/state/ui';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { routes } from '@/utils/routing/routes';

import { isLoyaltyUserLoading } from '../is-loyalty-user-loading';
import { celebrateOffers } from '../leave';

import {
  findObstacle,
  MarquellEligibilityErrors,
  readAuthorizationCode,
  type Eligibility,
} from './rules';
import { useMarquellGateway } from './use-gateway';

/** What became of one of the partner's codes. The next code starts anew on the same page. */
interface Attempt {
  /**
   * The route's code at the time, by which late answers are recognised and dropped.
   */
  code: string | undefined;
  /**
   * Undefined until the check starts, and only then does the effect start one. A failed link goes
   * back to 'checked' and not to undefined, so the same code isn't checked again.
   */
  progress?: 'checking' | 'checked' | 'linking';
  eligibility?: Eligibility;
  /**
   * One of MarquellEligibilityErrors or another reason that the gateway gave.
   */
  error?: string;
  isSheetOpen?: boolean;
  /** The guest signs in to link. */
  isLinkWanted?: boolean;
}

/** The sign-in form asks for the address that the partner knows, and says so. */
function useSignInNotice() {
  const formatMessage = useFormatMessage();
  const { setAlertMessage } = useAuthContext();
  const { userEmail } = useUIContext();
  const notice = userEmail ? formatMessage({ id: 'useYourMarquellPlusAccount' }) : '';
  // The cleanup empties the message, or it would still stand in the sign-in form after the guest
  // has left this page.
  useEffect(() => {
    setAlertMessage(notice);
    return () => setAlertMessage('');
  }, [notice, setAlertMessage]);
}

/**
 * Existing users go straight to the offers; others see the location page first, which leads there
 * too.
 */
function leave({ isExistingUser }: Eligibility) {
  if (isExistingUser) {
    celebrateOffers();
    return;
  }
  // Clears the screens above the first one, so the location page doesn't end up on top of this
  // one. The guard is for a stack with nothing to dismiss.
  if (router.canDismiss()) router.dismissAll();
  router.navigate(routes.marquellLocation);
}

/** Links the partner's account, of which the route brings a code, with the guest's own. */
export function useLinking() {
  const { user, isSessionLoading, signOut, setModalAuthState } = useAuthContext();
  const { userEmail, setUserEmail } = useUIContext();
  const { loyaltyUser, loading: isUserLoading, refetch } = useLoyaltyUserState();
  const { checkEligibility, linkAccounts } = useMarquellGateway(refetch);
  const { hasCode, code } = readAuthorizationCode(useLocalSearchParams());
  const isLinked = isActiveMarquellUser(loyaltyUser);
  useSignInNotice();

  const [attempt, setAttempt] = useState<Attempt>({ code });
  // Setting state during render makes React render again before anything is shown, so an error of
  // the former code never appears under the new one. The new attempt has the same code, which ends
  // the loop.
  if (attempt.code !== code) setAttempt({ code });
  const { eligibility, progress, isLinkWanted } = attempt;
  /** An answer to a former code changes nothing. */
  const update = (change: Partial<Attempt>) =>
    setAttempt((latest) => (latest.code === code ? { ...latest, ...change } : latest));

  // What follows the sign-in is up to the caller: to link, or to go to the offers when the
  // accounts are linked already.
  const signIn = (onSignInSuccess: () => void) =>
    setModalAuthState({
      screen: ModalAuthScreen.SIGN_IN,
      trigger: ModalAuthTrigger.Global,
      user: { name: eligibility?.firstName ?? '' },
      // An earlier sign-in may have left one.
      navigateOnSuccessRoute: undefined,
      onSignInSuccess,
    });

  const check = useStableCallback(async () => {
    // Reached when the parameter came more than once: there is a code, but none that counts, so
    // the gateway isn't asked.
    if (!code) {
      update({ progress: 'checked', error: MarquellEligibilityErrors.DEFAULT });
      return;
    }
    update({ progress: 'checking' });
    const answer = await checkEligibility(code, user?.loyaltyId ?? undefined);
    const obstacle = findObstacle(answer);
    // Nobody is signed in, yet the partner's account has an owner, who may well be this guest.
    // That opens the sheet with a sign-in instead of showing an error. For a signed-in user the
    // same reason remains an error.
    const isOfAnotherGuest =
      !user && obstacle === MarquellEligibilityErrors.PARTNER_USER_ALREADY_LINKED;
    update({
      progress: 'checked',
      eligibility: answer,
      error: isOfAnotherGuest ? undefined : obstacle,
      isSheetOpen: isOfAnotherGuest,
    });
    // Runs only if linking is possible and a sign-in still has to come; the stored address also
    // brings up the notice in the form.
    if (!obstacle && !user) setUserEmail(answer?.email ?? '');
  });

  const switchAccount = useStableCallback(async () => {
    update({ isSheetOpen: false });
    // The sign-out has to finish before the form opens, so that the wish to link meets the newly
    // chosen user and not the former one.
    if (user) await signOut();
    setUserEmail(eligibility?.email ?? '');
    signIn(() => update({ isLinkWanted: true }));
  });

  const link = useStableCallback(async () => {
    update({ isSheetOpen: false, isLinkWanted: false });
    // Tested again because the caller may press on at any time, even without an answer; that gives
    // DEFAULT.
    const obstacle = findObstacle(eligibility);
    if (!eligibility || obstacle) {
      update({ error: obstacle });
      return;
    }
    // Without a user, switchAccount skips the sign-out and opens the form. Its success sets
    // isLinkWanted, and the effect then comes back here.
    if (!user) {
      await switchAccount();
      return;
    }
    update({ progress: 'linking', error: undefined });
    const error = await linkAccounts(eligibility, user.loyaltyId ?? '');
    // After a success progress stays at 'linking', so the page remains busy while the guest is led
    // away.
    if (error) update({ progress: 'checked', error });
    else leave(eligibility);
  });

  const refuseLinked = () =>
    update({
      progress: 'checked',
      isLinkWanted: false,
      error: MarquellEligibilityErrors.LOYALTY_ID_ALREADY_LINKED,
    });
  // An effect event sees the latest values without being run by them: a change of isLinked alone
  // triggers nothing.
  const goOn = useEffectEvent(() => {
    if (isLoyaltyUserLoading()) return;
    if (hasCode && !progress) {
      if (isLinked) refuseLinked();
      else void check();
    } else if (isLinkWanted && user) {
      // Only after the sign-in is it known that the chosen account may already have a link.
      if (isLinked) refuseLinked();
      else void link();
    }
  });
  const isSettled = !isSessionLoading && !isUserLoading;
  useEffect(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- the guest's account decides what is asked
    if (isSettled) goOn();
  }, [isSettled, hasCode, code, progress, isLinkWanted, user]);

  return {
    hasCode,
    isLinked,
    isLoading: !isSettled || progress === 'checking',
    isLinking: progress === 'linking',
    eligibility,
    error: attempt.error,
    clearError: () => update({ error: undefined }),
    isSheetOpen: Boolean(attempt.isSheetOpen),
    setIsSheetOpen: (isSheetOpen: boolean) => update({ isSheetOpen }),
    accountEmail: user?.details?.email ?? userEmail ?? '',
    // Unlike switchAccount, this neither signs anyone out nor changes the stored address.
    signInToLink: () => signIn(() => update({ isLinkWanted: true })),
    /** The partner's account belongs to another of the brand's: the guest goes on with that one. */
    signInToLinkedAccount: () => {
      setUserEmail(eligibility?.linkedAccountEmail ?? '');
      update({ isSheetOpen: false });
      // These accounts are linked already, so no wish to link is left behind.
      signIn(celebrateOffers);
    },
    switchAccount,
    link,
  };
}
