import { getConfigValue } from '@/utils/environment/get-config-value';

import { isExternalLink } from './is-external-link';

const OPENED_BY_SYSTEM = ['https:', 'http:', 'mailto:', 'tel:'];

const isBrandHost = (host: string): boolean =>
  host === getConfigValue({ key: 'androidIntentFilterUltimateHost' }) ||
  getConfigValue({ key: 'associatedDomains', defaultValue: [] as string[] }).includes(host);

/** The brand's web site. What links of content leave out is meant to follow it. */
export const getSiteAddress = (): string =>
  `https://${getConfigValue({ key: 'androidIntentFilterUltimateHost' })}/`;

function readAddress(address: string): URL | undefined {
  try {
    return new URL(address.startsWith('//') ? `https:${address}` : address);
  } catch {
    return undefined;
  }
}

/** With two slashes or a backslash in front, the router would read the first name as a host. */
const toPath = (text: string): string => `/${text.replace(/^[\s/\\]+/, '')}`;

/**
 * Where an address in content leads: to a path of the app, or to an address for the system. Editors
 * also write the addresses of the brand's web site, whose pages are the app's. A script or anything
 * else leads nowhere.
 */
export function toContentLink(address: string | null | undefined): string | undefined {
  const text = address?.trim();
  if (!text) return undefined;
  if (!isExternalLink(text)) return toPath(text);
  const url = readAddress(text);
  if (!url) return undefined;
  if (/^https?:$/.test(url.protocol) && isBrandHost(url.host)) {
    return toPath(url.pathname + url.search + url.hash);
  }
  return OPENED_BY_SYSTEM.includes(url.protocol) ? url.href : undefined;
}

/** An address whose page may be shown within one of the app's. */
export const toFramedAddress = (address: string | null | undefined): string | undefined => {
  const url = readAddress(address?.trim() ?? '');
  return url?.protocol === 'https:' ? url.href : undefined;
};
