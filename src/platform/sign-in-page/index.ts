import { openAuthSessionAsync } from 'expo-web-browser';

/** Where a provider's page ends: the deployment's own page there hands its answer on to the app. */
export const getSignInRedirect = (redirectPage: string): string => redirectPage;

/**
 * Opens a provider's sign-in page over the app. Gives the address at which it ended, or null when
 * the guest closed it.
 */
export async function openSignInPage(url: string, appAddress: string): Promise<string | null> {
  const result = await openAuthSessionAsync(url, appAddress);
  return result.type === 'success' ? result.url : null;
}
