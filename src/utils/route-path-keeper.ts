/**
 * Where the guest is, readable outside screens. The shell's router listener keeps it up to date.
 */
let current = { pathname: '/', search: '' };
let referrer = '';

export function setStaticPath(pathname: string, search = ''): void {
  if (pathname !== current.pathname) referrer = current.pathname;
  current = { pathname, search };
}

export const getStaticPathname = (): string => current.pathname;
export const getStaticReferrerPathname = (): string => referrer;
export const getStaticPathAndSearch = (): string => current.pathname + current.search;
