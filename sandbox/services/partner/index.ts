import type { CreateService, SandboxRequest, SandboxResponse } from '../../core/service';
import { showPage } from '../wallets/page';

const MEMBERS: readonly [label: string, authz: string][] = [
  ['Sign in as a new customer of Velkaro', 'new-customer'],
  ['Sign in as guest@velkaro.example', 'existing-member'],
  ['Sign in with a membership that can’t be linked', 'wrong-tier'],
  ['Sign in with a membership that is linked already', 'already-linked'],
];

/** The browser tells where the guest comes from; without that, the phone's own app is meant. */
function appOf({ headers }: SandboxRequest): string {
  return headers.referer ? new URL(headers.referer).origin : 'velkaro:/';
}

const showMembership = (request: SandboxRequest): SandboxResponse =>
  showPage(
    'Marquell+',
    'Half price for members of Velkaro Rewards.',
    MEMBERS.map(([label, authz]) => ({
      label,
      address: `${appOf(request)}/marquellplus?authz=${authz}`,
    })),
  );

const UNLINK = `<!doctype html><title>Marquell+</title><h1>Marquell+</h1>
<form method="post" action="/__control/gateway/end-partner-links"><button>Unlink Velkaro Rewards</button></form>`;

/** The retail partner's own pages: its members sign in there and come back to the app with a code. */
export const createPartnerService: CreateService = () => ({
  handle(request) {
    if (request.path === '/plus') return showMembership(request);
    if (request.path !== '/unlink') return { status: 404 };
    return { headers: { 'content-type': 'text/html; charset=utf-8' }, body: UNLINK };
  },
  reset() {
    // Nobody is remembered here.
  },
});
