/*
 * Builds an HTML page of links, one for each fixed account and one that fails, each leading back
 * to the address in the request's `redirect_uri`. The pool signs a token for every account while
 * the page is made, so choosing one needs no further request here. The answer travels in the
 * link's fragment.
 */
import type { SandboxRequest, SandboxResponse } from '../../core/service';

import type { SocialClaims, SocialProvider, UserPool } from './user-pool';

type Account = Pick<SocialClaims, 'sub' | 'email' | 'email_verified' | 'given_name'> & {
  label: string;
};

/**
 * The first address belongs to a seed user of the pool and the second to none of them.
 */
const ACCOUNTS: readonly Account[] = [
  {
    label: 'Robin, who has an account',
    sub: 'social-1',
    email: 'guest@velkaro.example',
    email_verified: true,
    given_name: 'Robin',
  },
  {
    label: 'Noor, who is new',
    sub: 'social-2',
    email: 'noor@velkaro.example',
    email_verified: true,
    given_name: 'Noor',
  },
  {
    label: 'Sam, whose address is not verified',
    sub: 'social-3',
    email: 'sam@velkaro.example',
    email_verified: false,
    given_name: 'Sam',
  },
  { label: 'Kit, who shares no address', sub: 'social-4', given_name: 'Kit' },
];

/** The page on which a guest picks a Google or Apple account, as the providers show one. */
export function showSocialPage(pool: UserPool, { path, query }: SandboxRequest): SandboxResponse {
  const iss: SocialProvider = path.startsWith('/google') ? 'GOOGLE' : 'APPLE';
  const nonce = query.get('nonce') ?? undefined;
  const link = (label: string, answer: Record<string, string>) => {
    const address = `${query.get('redirect_uri') ?? ''}#${new URLSearchParams(answer).toString()}`;
    // `&` has to be replaced first, or the `&` of each `&quot;` would be escaped again.
    return `<p><a href="${address.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}">${label}</a></p>`;
  };
  // The label is taken off here so that it doesn't end up among the token's claims.
  const links = ACCOUNTS.map(({ label, ...account }) => {
    const answer: Record<string, string> = {
      id_token: pool.issueSocialToken({ iss, nonce, ...account }),
    };
    if (iss === 'APPLE') {
      answer.user = JSON.stringify({ name: { firstName: account.given_name } });
    }
    return link(label, answer);
  });
  const page = `<!doctype html><title>${iss}</title><h1>Choose an account</h1>${links.join('')}${link('Fail', { error: 'server_error' })}`;
  return { headers: { 'content-type': 'text/html; charset=utf-8' }, body: page };
}
