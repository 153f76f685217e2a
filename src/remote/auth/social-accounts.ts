import { jwtDecode } from 'jwt-decode';

import { googleSignIn } from '@/platform/google-sign-in';
import { signInAtPage } from '@/platform/sign-in-page/open-id';
import { appUriScheme, getConfigValue } from '@/utils/environment';
import { getServiceAddress } from '@/utils/environment/service-addresses';

/** Who a provider says the guest is. */
export interface SocialIdentity {
  name: string;
  /** Absent when the guest keeps it from the app. */
  email?: string;
  token: string;
}

/** A stand-in of the identity service also plays the providers' pages. */
const pageOf = (provider: 'google' | 'apple', real: string) => {
  const standIn = getServiceAddress('identity');
  return standIn ? `${standIn}/${provider}/authorize` : real;
};

const readEmail = (token: string) =>
  token ? jwtDecode<{ email?: string }>(token).email : undefined;

export const prepareGoogleSignIn = (): void =>
  googleSignIn.prepare({
    webClientId: getConfigValue({ key: 'googleServiceWebClientId', defaultValue: '' }),
    signInPage: pageOf('google', 'https://accounts.google.com/o/oauth2/v2/auth'),
  });

/** Both give null when the guest gave up on the way. */
export async function signInWithGoogle(): Promise<SocialIdentity | null> {
  const account = await googleSignIn.signIn();
  if (!account) return null;
  const { idToken, givenName } = account;
  return { name: givenName, email: readEmail(idToken), token: idToken };
}

export async function signInWithApple(): Promise<SocialIdentity | null> {
  const client = getConfigValue({
    key: 'appleWebClientId',
    defaultValue: { client_id: '', redirect_uri: '' },
  });
  const answer = await signInAtPage({
    page: pageOf('apple', 'https://appleid.apple.com/auth/authorize'),
    clientId: client.client_id,
    redirectPage: client.redirect_uri,
    appAddress: `${appUriScheme()}signin`,
    options: {
      response_type: 'code id_token',
      response_mode: 'form_post',
      scope: 'name email',
    },
  });
  if (!answer) return null;
  const token = answer.get('id_token') ?? '';
  return { name: readAppleName(answer.get('user')), email: readEmail(token), token };
}

/** Apple tells the name only at the guest's first sign-in. */
function readAppleName(user: string | null): string {
  if (!user) return '';
  const { name } = JSON.parse(user) as { name?: { firstName?: string } };
  return name?.firstName ?? '';
}
