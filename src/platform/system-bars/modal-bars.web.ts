export const dressStatusBarForModal =
  (_color: string, _isHidden: boolean): (() => void) =>
  () => {};
