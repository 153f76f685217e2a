/** An address that leaves the app: one with a scheme, or a network path. App paths have neither. */
export function isExternalLink(target: string | null | undefined): boolean {
  return /^([a-z][a-z0-9+.-]*:|\/\/)/i.test((target ?? '').trim());
}
