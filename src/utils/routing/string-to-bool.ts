/** The two forms of a boolean in a route's parameters. */
export enum BooleanAsString {
  True = 'true',
  False = 'false',
}

/** Reads a boolean parameter; anything but "true" in some letter case is false. */
export function stringToBool(value: unknown): boolean {
  if (typeof value === 'boolean') return value;
  return typeof value === 'string' && value.toLowerCase() === BooleanAsString.True;
}

export { stringToBool as parseBool, stringToBool as cBool };
