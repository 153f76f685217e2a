/** A map of props, as themes, variants and calls give them. */
export type PropMap = Record<string, unknown>;
export type ThemeStyle = PropMap | ((props: PropMap) => PropMap);

/** How the theme dresses one kind of component. */
export interface ThemeEntry {
  baseStyle?: ThemeStyle;
  defaultProps?: PropMap;
  sizes?: Record<string, ThemeStyle>;
  /** A size given by the caller says nothing: fields are all of one height. */
  hasOneSize?: boolean;
  variants?: Record<string, ThemeStyle>;
}
