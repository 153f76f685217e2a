/*
 * Merges five sets of SVG fragments into one table, keyed by picture name. On request it wraps a
 * fragment in a document of the size pictureSize gives and has Resvg draw it as a PNG. Results
 * stay in memory for the life of the process; an unknown name yields undefined.
 */
import { join } from 'node:path';

import { Resvg } from '@resvg/resvg-js';

import { pictureSize } from '../../../brand/pictures';

import { dishes } from './dishes';
import { foods, shades } from './foods';
import { ingredients } from './ingredients';
import { scenes } from './scenes';
import { storefronts } from './storefronts';

const FONT = join(__dirname, '../../../../src/ruv/themes/zu/fonts/TesselBold.ttf');

/**
 * Later spreads win, so a name used in two sets hides the earlier drawing.
 */
const drawings: Record<string, string> = {
  ...foods,
  ...dishes,
  ...ingredients,
  ...scenes,
  ...storefronts,
};
const rendered = new Map<string, Buffer>();

export const pictureNames = Object.keys(drawings);

const toSvg = (name: string): string => {
  const { width, height } = pictureSize(name);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><defs>${shades}</defs>${drawings[name]}</svg>`;
};

/** The picture as a PNG of that width, which every device can show. */
export function renderPicture(name: string, width: number): Buffer | undefined {
  if (!drawings[name]) return undefined;
  // Width is part of the key, because one picture at 200 and at 400 pixels is two different PNGs.
  const key = `${name}@${width}`;
  let png = rendered.get(key);
  if (!png) {
    png = new Resvg(toSvg(name), {
      fitTo: { mode: 'width', value: width },
      font: { fontFiles: [FONT], loadSystemFonts: false },
    })
      .render()
      .asPng();
    rendered.set(key, png);
  }
  return png;
}
