import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

export type Drawing = ComponentType<SvgProps>;

/** Every drawing that an icon can show, by name. Units register theirs when they load. */
export const svgLibrary: Record<string, Drawing> = {};

export function registerSVG(name: string, drawing: Drawing): void {
  svgLibrary[name] = drawing;
}

/** Drawn as the icon's own content instead of as its child. */
export const svgAsExclusions: readonly string[] = ['custom:Jcb'];

export const getObjectKeys = <T extends object>(map: T): (keyof T)[] =>
  Object.keys(map) as (keyof T)[];
