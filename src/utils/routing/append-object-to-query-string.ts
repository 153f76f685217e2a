/** Puts values behind a path, after what its query holds already; one that is missing is left out. */
export function appendObjectToQueryString(
  path: string,
  values: Readonly<Record<string, string | null | undefined>>,
): string {
  const [page = '', before = ''] = path.split('?');
  const query = new URLSearchParams(before);
  for (const [name, value] of Object.entries(values)) if (value) query.set(name, value);
  const text = query.toString();
  return text ? `${page}?${text}` : page;
}
