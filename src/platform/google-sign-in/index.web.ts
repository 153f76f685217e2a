import { jwtDecode } from 'jwt-decode';

import { signInAtPage } from '@/platform/sign-in-page/open-id';

import type { GoogleSignInClient, GoogleSignInOptions } from './index';

let options: GoogleSignInOptions = { webClientId: '', signInPage: '' };

export const googleSignIn: GoogleSignInClient = {
  prepare(given) {
    options = given;
  },
  async signIn() {
    const answer = await signInAtPage({
      page: options.signInPage,
      clientId: options.webClientId,
      redirectPage: '',
      appAddress: '',
      options: {
        response_type: 'id_token',
        scope: 'openid email profile',
        prompt: 'select_account',
      },
    });
    if (!answer) return null;
    const idToken = answer.get('id_token') ?? '';
    const { given_name: givenName = '' } = jwtDecode<{ given_name?: string }>(idToken);
    return { idToken, givenName };
  },
};
