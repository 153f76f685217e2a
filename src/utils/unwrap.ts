/** For a value that must be there: says what is wrong when it isn't. */
export function unwrap<T>(value: T | null | undefined, message: string): T {
  if (value === null || value === undefined) throw new Error(message);
  return value;
}
