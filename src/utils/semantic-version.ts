/** The three numbers of a version such as "8.0.1"; undefined when it is none. */
export function parseVersion(version: string): [number, number, number] | undefined {
  const found = /^v?(\d+)\.(\d+)\.(\d+)(?:[-+].*)?$/.exec(version.trim());
  return found ? [Number(found[1]), Number(found[2]), Number(found[3])] : undefined;
}

/** Negative when the first is older, 0 when equal, positive when newer; undefined for no version. */
export function compareVersions(a: string, b: string): number | undefined {
  const one = parseVersion(a);
  const other = parseVersion(b);
  if (!one || !other) return undefined;
  return one[0] - other[0] || one[1] - other[1] || one[2] - other[2];
}
