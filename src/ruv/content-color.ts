import type { ColorValue } from './kit/types';

const COLOR = /^(#[\da-f]{3,8}|rgba?\([\d\s.,%/]+\))$/i;

/** A colour that comes from content, as a prop takes it; nothing for a text that names none. */
export const contentColor = (text: string | null | undefined): ColorValue | undefined =>
  text && COLOR.test(text.trim()) ? (text.trim() as ColorValue) : undefined;
