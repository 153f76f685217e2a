import { checkForOSPrompts } from '@/state/os-prompts';

import { getPath, isBranchLink } from './link-paths';

/** A provider's sign-in page calls the app back under it; the sign-in form reads the answer. */
const SIGN_IN_ANSWER = /^\/signin(?:[?#]|$)/;

/**
 * Where the router goes for a link from outside; null leaves the guest on the current screen,
 * because the deep-link service will tell the path, or because a prompt of the system opens.
 */
export function redirectSystemPath({
  path,
}: {
  path: string;
  initial: boolean;
}): Promise<string | null> {
  if (isBranchLink(path)) return Promise.resolve(null);
  const appPath = getPath({ '+non_branch_link': path });
  if (appPath && SIGN_IN_ANSWER.test(appPath)) return Promise.resolve(null);
  if (!appPath?.startsWith('/OS/')) return Promise.resolve(appPath);
  // What may follow names the link's campaign, not the prompt.
  checkForOSPrompts(appPath.replace(/[?#].*$/, ''));
  return Promise.resolve(null);
}
