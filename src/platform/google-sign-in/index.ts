import { GoogleSignin } from '@react-native-google-signin/google-signin';

export interface GoogleAccount {
  /** Empty when the guest shared none. */
  idToken: string;
  givenName: string;
}

export interface GoogleSignInOptions {
  webClientId: string;
  /** Where the provider's page is, for a device without its client. */
  signInPage: string;
}

export interface GoogleSignInClient {
  /** Forgets the account of an earlier sign-in, so that the guest can choose again. */
  prepare(options: GoogleSignInOptions): void;
  /** Shows the guest's accounts; null when they chose none. */
  signIn(): Promise<GoogleAccount | null>;
}

export const googleSignIn: GoogleSignInClient = {
  prepare({ webClientId }) {
    GoogleSignin.configure({ webClientId });
    if (GoogleSignin.getCurrentUser()) GoogleSignin.signOut().catch(() => undefined);
  },
  async signIn() {
    await GoogleSignin.hasPlayServices();
    const { type, data } = await GoogleSignin.signIn();
    if (type === 'cancelled') return null;
    // Or the next press would take this account unasked, also when it was the wrong one.
    GoogleSignin.signOut().catch(() => undefined);
    return { idToken: data.idToken ?? '', givenName: data.user.givenName ?? '' };
  },
};
