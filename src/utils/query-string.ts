/** The query parameters of an address or a path, decoded; a text that holds none gives none. */
export function parseQueryString(text: string): Record<string, string> {
  const [beforeHash = ''] = text.split('#');
  const at = beforeHash.indexOf('?');
  if (at < 0) return {};
  return Object.fromEntries(new URLSearchParams(beforeHash.slice(at + 1)));
}
