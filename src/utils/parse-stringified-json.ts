/** The parsed value of a JSON text, or the default when there is none or it can't be parsed. */
export function parseStringifiedJSON<T>(input: { value: unknown; defaultValue: T }): T;
export function parseStringifiedJSON<T>(input: { value: unknown }): T | undefined;
export function parseStringifiedJSON<T>({
  value,
  defaultValue,
}: {
  value: unknown;
  defaultValue?: T;
}) {
  if (value === null || value === undefined) return defaultValue;
  if (typeof value !== 'string') return value as T;
  try {
    return JSON.parse(value) as T;
  } catch {
    return defaultValue;
  }
}
