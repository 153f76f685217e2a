import type { CreateService } from '../../core/service';

import { drawTile } from './draw';

const CLOSEST = 20;

/** The squares of which the browser's map is made, drawn when they are asked for. */
export const createMapTilesService: CreateService = () => ({
  handle({ path }) {
    const [, ...numbers] = /^\/(\d+)\/(\d+)\/(\d+)\.svg$/.exec(path) ?? [];
    const [zoom = -1, column = 0, row = 0] = numbers.map(Number);
    const isOnMap = zoom >= 0 && zoom <= CLOSEST && Math.max(column, row) < 2 ** zoom;
    if (!isOnMap) return { status: 404 };
    return {
      headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' },
      body: drawTile(zoom, column, row),
    };
  },
  reset() {},
});
