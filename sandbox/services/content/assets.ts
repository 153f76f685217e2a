import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { pictureAsset, pictureKey } from '../../brand/pictures';

import { pictureNames, renderPicture } from './pictures';
import { animations } from './pictures/animations';

const MAX_WIDTH = 2000;
/** One colour for the whole frame, until the picture is there: the cream of the app's pages. */
const BLUR_HASH = '00SiKh';

export const imageAsset = (id: string) => ({
  _id: id,
  _type: 'sanityImageAsset',
  metadata: { blurHash: BLUR_HASH },
});

/** The pictures as documents of their own. */
export const imageAssets = pictureNames.map((name) => ({
  ...imageAsset(pictureAsset(name)),
  _type: 'sanity.imageAsset',
}));

const extensionOf = (name: string) => (animations[name] ? 'json' : 'webm');

export function fileAsset(id: string, baseUrl: string) {
  const name = id.replace(/^file-/, '');
  const path = `files/${name}.${extensionOf(name)}`;
  return { assetId: name, path, url: `${baseUrl}/${path}` };
}

const namesByKey = new Map(pictureNames.map((name) => [pictureKey(name), name]));

export interface Asset {
  type: string;
  body: unknown;
}

/** A picture's file, as wide as the address asks. */
export function readImage(file: string, width: string | null): Asset | undefined {
  const [, key = '', ownWidth = ''] = /^([^-]+)-(\d+)x\d+\./.exec(file) ?? [];
  const name = namesByKey.get(key);
  const wanted = Math.min(Number(width ?? ownWidth) || 0, MAX_WIDTH);
  const body = name && wanted > 0 ? renderPicture(name, wanted) : undefined;
  return body && { type: 'image/png', body };
}

export function readFile(file: string): Asset | undefined {
  const name = file.replace(/\.\w+$/, '');
  if (animations[name]) return { type: 'application/json', body: JSON.stringify(animations[name]) };
  if (file !== 'fire.webm') return undefined;
  return { type: 'video/webm', body: readFileSync(join(__dirname, 'pictures', file)) };
}

/** Whether there is something behind that id. */
export const hasAsset = (id: string): boolean =>
  id.startsWith('image-')
    ? namesByKey.has(id.split('-')[1] ?? '')
    : Boolean(readFile(`${id.replace(/^file-/, '')}.${extensionOf(id.replace(/^file-/, ''))}`));
