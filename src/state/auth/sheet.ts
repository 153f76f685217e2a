import type { ProviderType } from '@/generated/graphql-gateway';
import { deepEqual } from '@/utils/equality';

/** Which screen the sign-in sheet shows. */
export enum ModalAuthScreen {
  SIGN_IN = 'sign-in',
  SIGN_UP = 'sign-up',
  OTP = 'otp',
  CLOSED = 'closed',
}

/** Who shows the sign-in sheet. */
export enum ModalAuthTrigger {
  Global = 'global',
  Modal = 'modal',
  Campaign = 'campaign',
}

export interface ModalAuthState {
  screen: ModalAuthScreen;
  trigger: ModalAuthTrigger;
  shouldDisplaySignInSuccessMessage: boolean;
  shouldDisableHeadlineLinks: boolean;
  /** A success then only runs `onSignInSuccess`; the sheet stays. */
  shouldSkipDefaultSignInCallback: boolean;
  /** A campaign page fetches a login for its vendor after the sign-in. */
  shouldWaitLoginForVendor: boolean;
  loginForVendorIsLoading: boolean;
  /** The signed-in guest confirms a change: the address is given. */
  disableEmailInput: boolean;
  /** Nobody but the guest with this address may sign in. */
  guestEmail?: string;
  /** Where a successful sign-in leads. */
  navigateOnSuccessRoute?: string;
  onClose?: () => void;
  /** Awaited before a sign-in starts. */
  onPreSignIn?: () => Promise<void>;
  onSignInSuccess?: () => void;
  /** What is known of someone who is about to sign up. */
  user: { name?: string | null; email?: string | null };
  providerType?: ProviderType;
  errorMessage: string;
  heading: string;
}

/** The return route is missing on purpose: it outlives a closed sheet. */
export const initialModalAuthState: ModalAuthState = {
  screen: ModalAuthScreen.CLOSED,
  trigger: ModalAuthTrigger.Global,
  shouldDisplaySignInSuccessMessage: true,
  shouldDisableHeadlineLinks: false,
  shouldSkipDefaultSignInCallback: false,
  shouldWaitLoginForVendor: false,
  loginForVendorIsLoading: false,
  disableEmailInput: false,
  guestEmail: undefined,
  onClose: undefined,
  onPreSignIn: undefined,
  onSignInSuccess: undefined,
  user: { name: undefined, email: undefined },
  providerType: undefined,
  errorMessage: '',
  heading: '',
};

const dataOf = (state: ModalAuthState) =>
  Object.fromEntries(
    Object.entries(state).filter(([, value]) => value !== undefined && typeof value !== 'function'),
  );

/**
 * Gives the same record when no data changes. A name or address once known is never erased. A later
 * screen doesn't open a sheet that the guest has closed while its answer was on the way.
 */
export function mergeModalAuthState(
  state: ModalAuthState,
  patch: Partial<ModalAuthState>,
): ModalAuthState {
  const isLaterScreen =
    patch.screen === ModalAuthScreen.OTP || patch.screen === ModalAuthScreen.SIGN_UP;
  if (isLaterScreen && state.screen === ModalAuthScreen.CLOSED) return state;
  const user = {
    name: patch.user?.name ?? state.user.name,
    email: patch.user?.email ?? state.user.email,
  };
  const merged = { ...state, ...patch, user };
  return deepEqual(dataOf(merged), dataOf(state)) ? state : merged;
}
