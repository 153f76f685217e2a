import { jwtDecode } from 'jwt-decode';

import { randomUUID } from '@/platform/random';

import { getSignInRedirect, openSignInPage } from '.';

export interface OpenIdRequest {
  /** The provider's own page. */
  page: string;
  clientId: string;
  redirectPage: string;
  /** Under which the deployment's redirect page calls the app back. */
  appAddress: string;
  options: Record<string, string>;
}

/** The providers' words for a guest who changed their mind. */
const GAVE_UP = ['access_denied', 'user_cancelled_authorize'];

/** A provider's refusal, under its own code. */
export class OpenIdError extends Error {
  constructor(readonly error: string) {
    super(error);
  }
}

/** Signs in at a provider's page; null when the guest closed it. The answer holds "id_token". */
export async function signInAtPage({
  page,
  clientId,
  redirectPage,
  appAddress,
  options,
}: OpenIdRequest): Promise<URLSearchParams | null> {
  const nonce = randomUUID();
  const query = new URLSearchParams({
    client_id: clientId,
    redirect_uri: getSignInRedirect(redirectPage),
    nonce,
    ...options,
  });
  const end = await openSignInPage(`${page}?${query.toString()}`, appAddress);
  if (!end) return null;
  const answer = new URLSearchParams(end.split(/[?#]/).slice(1).join('&'));
  const error = answer.get('error');
  if (error && GAVE_UP.includes(error)) return null;
  if (error) throw new OpenIdError(error);
  const token = answer.get('id_token') ?? '';
  // A token that was made for another sign-in may have been slipped in.
  if (jwtDecode<{ nonce?: string }>(token).nonce !== nonce) throw new OpenIdError('wrong_nonce');
  return answer;
}
