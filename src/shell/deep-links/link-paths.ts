import { setUTMParams, setUTMParamsFromUrl } from '@/state/amplitude/identity';
import { appUriScheme, getConfigValue } from '@/utils/environment';
import { emitEvent, EventName } from '@/utils/performance/event-bus';
import { parseQueryString } from '@/utils/query-string';
import { dropRouterParams } from '@/utils/routing/router-params';

/** What the deep-link service reports of one of its links. */
export type LinkData = Record<string, unknown>;

const SERVICE_MARKS: readonly string[] = [
  'branch',
  ...getConfigValue({ key: 'branchDomains', defaultValue: [] }),
];

function readAddress(url: string): URL | undefined {
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
}

/** A provider's sign-in page calls the app back under it; the sign-in form reads the answer. */
export const SIGN_IN_ANSWER = /^\/signin(?:[?#]|$)/;

/**
 * Whether a link belongs to the deep-link service, which then tells what it stands for. It tells a
 * plain link's path as well, so one that only looks like its own gets there too.
 */
export function isBranchLink(url: string): boolean {
  // That answer holds a token, and the name of a guest who may be called so.
  if (!/^https?:/.test(url) && SIGN_IN_ANSWER.test(getPathFromUrl(url))) return false;
  return SERVICE_MARKS.some((mark) => url.includes(mark));
}

/**
 * A link leads to a path of this app or nowhere: with two slashes or a backslash in front, the
 * router would read the first name as another host.
 */
function toAppPath(path: string): string {
  return path === '' ? '' : dropRouterParams(`/${path.replace(/^[\s/\\]+/, '')}`);
}

function getPathFromWebsiteUrl(url: string): string {
  const address = readAddress(url);
  return address ? toAppPath(address.pathname + address.search) : '';
}

function getPathFromUrl(url: string): string {
  const scheme = appUriScheme();
  if (!scheme || !url.includes(scheme)) return getPathFromWebsiteUrl(url);
  const [, afterScheme = ''] = url.split(scheme);
  return toAppPath(`/${afterScheme}`);
}

const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');

function setUTMParameters(path: string, params: LinkData) {
  const query = parseQueryString(path);
  setUTMParams({
    utm_campaign: textOf(params['~campaign']) || query.utm_campaign,
    utm_medium: textOf(params['~feature']) || query.utm_medium,
    utm_source: textOf(params['~channel']) || query.utm_source,
    utm_content: query.utm_content,
    utm_term: query.utm_term,
  });
}

function readPath(params: LinkData): string | null {
  const plainLink = params['+non_branch_link'];
  if (typeof plainLink === 'string') {
    setUTMParamsFromUrl(plainLink);
    return getPathFromUrl(plainLink);
  }
  const deepLinkPath = params.$deeplink_path;
  if (typeof deepLinkPath === 'string') {
    setUTMParameters(deepLinkPath, params);
    return toAppPath(`/${deepLinkPath}`);
  }
  const canonicalUrl = params.$canonical_url;
  if (typeof canonicalUrl === 'string') {
    setUTMParamsFromUrl(canonicalUrl);
    return getPathFromWebsiteUrl(canonicalUrl);
  }
  return null;
}

/** The app path that link data names, or null; notes the link's campaign on the way. */
export function getPath(params: LinkData): string | null {
  const path = readPath(params);
  if (path?.includes('service-mode=')) emitEvent(EventName.SERVICE_MODE_LINKED);
  return path;
}
