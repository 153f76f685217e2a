import { getServiceAddress } from '@/platform/build-settings';
import { getSignInRedirect, openSignInPage } from '@/platform/sign-in-page';

/** Their words for a guest who changed their mind. */
const GAVE_UP = 'access_denied';

/** Wallets have pages only where a build names their address, and none that lead back to a phone. */
export const hasWalletPages = (): boolean =>
  Boolean(getServiceAddress('wallets') && getSignInRedirect(''));

/** Opens a wallet's page over the app and gives what it answers; null when the guest left it. */
export async function openWalletPage(
  wallet: string,
  options: Record<string, string>,
): Promise<URLSearchParams | null> {
  const redirect = getSignInRedirect('');
  const query = new URLSearchParams({ redirect_uri: redirect, ...options });
  const address = `${getServiceAddress('wallets')}/${wallet}?${query.toString()}`;
  const end = await openSignInPage(address, redirect);
  if (!end) return null;
  const answer = new URLSearchParams(end.split('#')[1]);
  const error = answer.get('error');
  if (error === GAVE_UP) return null;
  if (error) throw new Error(`The wallet has failed: ${error}`);
  return answer;
}
