export interface SplitName {
  firstName: string;
  lastName: string;
}

/** Splits a full name at its first space: "Ana Maria Ruiz" is Ana, Maria Ruiz. */
export function getName(fullName: string | null | undefined, fallback: SplitName): SplitName {
  const [firstName, ...rest] = (fullName ?? '').trim().split(/\s+/);
  if (!firstName) return fallback;
  return { firstName, lastName: rest.join(' ') };
}
