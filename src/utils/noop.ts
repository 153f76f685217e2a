/** Does nothing: the default of context functions outside their provider. */
export const noop = (): void => {};
