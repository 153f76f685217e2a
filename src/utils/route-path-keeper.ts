/**
 * Where the guest is, readable outside screens. The shell's router listener keeps it up to date.
 */
let current = { pathname: '/', search: '', referrer: '' };
let lookAgain = (): void => {};

export function setStaticPath(pathname: string, search = ''): void {
  const referrer = pathname === current.pathname ? current.referrer : current.pathname;
  current = { pathname, search, referrer };
}

/** The shell looks at the router once more whenever somebody asks. */
export function setLookAgain(look: () => void): void {
  lookAgain = look;
}

function look(): typeof current {
  lookAgain();
  return current;
}

export const getStaticPathname = (): string => look().pathname;
export const getStaticReferrerPathname = (): string => look().referrer;
export function getStaticPathAndSearch(): string {
  const { pathname, search } = look();
  return pathname + search;
}
