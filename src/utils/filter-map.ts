/** Makes a function that maps the elements worth keeping, in their order. */
export const filterMap =
  <T, Result>(keep: (element: T) => boolean, map: (element: T) => Result) =>
  (list: readonly T[]): Result[] =>
    list.filter(keep).map(map);
