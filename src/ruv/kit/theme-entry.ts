/** A map of props, as themes, variants and calls give them. */
export type PropMap = Record<string, unknown>;
export type ThemeStyle = PropMap | ((props: PropMap) => PropMap);

/** How the theme dresses one kind of component. */
export interface ThemeEntry {
  baseStyle?: ThemeStyle;
  defaultProps?: PropMap;
  sizes?: Record<string, ThemeStyle>;
  variants?: Record<string, ThemeStyle>;
}
