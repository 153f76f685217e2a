/*
 * Draws one square of the map as SVG text, 256 units to a side. `drawTile` works out which share
 * of the world the square covers; land, lakes, borders and towns are projected from fixed lists,
 * while roads, streets and parks are invented from a hash of their position. Nothing is stored
 * between calls: what crosses an edge carries on next door because both squares compute it from
 * the same world-wide numbers. The layers are then stacked in a fixed order, with roads and town
 * grounds clipped to the land.
 */
import { toWorld } from '../../../src/platform/map/projection';

import { BORDERS, LAKES, LANDS, TOWNS, type Outline } from './lands';

const SIZE = 256;
const COLORS = {
  water: '#BCD7E3',
  land: '#F5F0E7',
  town: '#EEE7DB',
  park: '#D3E3C2',
  street: '#FFFFFF',
  edge: '#E4DACA',
  motorway: '#F8E0B0',
  border: '#B9AC9A',
  label: '#7D6C5C',
};

/** How far apart roads are, as shares of the world, which halves with each zoom. */
const MOTORWAYS = 2 ** -10;
/**
 * A square's side is 2 ** -zoom, so at zoom 11, the first with main roads, eight of them fit
 * across, 32 units apart.
 */
const MAIN_ROADS = 2 ** -14;
const STREETS = 2 ** -17;

type Point = readonly [x: number, y: number];

interface Tile {
  zoom: number;
  /** The corner, and the length of a side, as shares of the world. */
  x: number;
  y: number;
  side: number;
}

/** The same number for the same place, from 0 to 1. */
function chance(a: number, b: number, salt: number): number {
  let hash =
    (Math.imul(a | 0, 374761393) + Math.imul(b | 0, 668265263)) ^ Math.imul(salt, 2246822519);
  hash = Math.imul(hash ^ (hash >>> 13), 1274126177);
  // `>>> 0` makes the hash unsigned, so the result can be 0 but stays below 1; a `Math.floor` of
  // it times `most` therefore never reaches `most`.
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

const round = (value: number) => Math.round(value * 10) / 10;

const toTile =
  ({ x, y, side }: Tile) =>
  (worldX: number, worldY: number): Point => [
    round(((worldX - x) / side) * SIZE),
    round(((worldY - y) / side) * SIZE),
  ];

const project = (tile: Tile, outline: Outline): Point[] => {
  const place = toTile(tile);
  return outline.map(([lng, lat]) => {
    const { x, y } = toWorld({ lat, lng });
    return place(x, y);
  });
};

/** A street corner in Miami is a million points away from Alaska; only what is near is drawn. */
const MARGIN = 8;
const SIDES = [
  { axis: 0, limit: -MARGIN, sign: 1 },
  { axis: 0, limit: SIZE + MARGIN, sign: -1 },
  { axis: 1, limit: -MARGIN, sign: 1 },
  { axis: 1, limit: SIZE + MARGIN, sign: -1 },
] as const;

/**
 * Cuts a closed outline against the four sides in turn, each pass working on the ring the last one
 * left. `at(-1)` makes the last point the neighbour of the first.
 */
function cutToTile(points: readonly Point[]): readonly Point[] {
  return SIDES.reduce<readonly Point[]>((ring, { axis, limit, sign }) => {
    const isIn = (point: Point) => (point[axis] - limit) * sign >= 0;
    return ring.flatMap((point, at) => {
      const before = ring.at(at - 1) ?? point;
      if (isIn(before) === isIn(point)) return isIn(point) ? [point] : [];
      // From x -28 to x 12 with the limit at -8, the share is 20 / 40 = 0.5, halfway along the
      // edge. One point is in and the other out, so the divisor can't be 0.
      const share = (limit - before[axis]) / (point[axis] - before[axis]);
      const crossing: Point = [
        round(before[0] + (point[0] - before[0]) * share),
        round(before[1] + (point[1] - before[1]) * share),
      ];
      return isIn(point) ? [crossing, point] : [crossing];
    });
  }, points);
}

/**
 * Fewer than three points enclose nothing; the empty string lets `drawTile` see that a square has
 * no land.
 */
const ringPath = (points: readonly Point[]) =>
  points.length > 2 ? `M${points.map((point) => point.join(' ')).join('L')}Z` : '';

const shapes = (tile: Tile, outlines: readonly Outline[]) =>
  outlines.map((outline) => ringPath(cutToTile(project(tile, outline)))).join('');

/** The numbers of all lines so far apart that cross the tile, and one on each side. */
function linesAcross(start: number, side: number, spacing: number): number[] {
  // For a start of 0.5, a side of 0.25 and a spacing of 0.125 this gives the numbers 3 to 7. They
  // count from the world's edge, so neighbouring squares give a line the same number.
  const first = Math.floor(start / spacing) - 1;
  const last = Math.ceil((start + side) / spacing) + 1;
  return Array.from({ length: last - first + 1 }, (_, at) => first + at);
}

/** Roads that wind a little, in both directions. */
function windingRoads(tile: Tile, spacing: number, salt: number): string {
  const place = toTile(tile);
  const steps = Array.from({ length: 9 }, (_, at) => (at / 8) * 1.1 - 0.05);
  const road = (number: number, isUpright: boolean) => {
    const start = isUpright ? tile.y : tile.x;
    const phase = chance(number, isUpright ? 1 : 2, salt) * 2 * Math.PI;
    const points = steps.map((step) => {
      const along = start + step * tile.side;
      // The wave depends on the place in the world, not in the square, so a road carries on in the
      // next one. It sways by at most 0.22 of the spacing, which keeps neighbouring roads from
      // crossing.
      const across = (number + 0.22 * Math.sin((along / spacing) * 1.3 + phase)) * spacing;
      return isUpright ? place(across, along) : place(along, across);
    });
    return `M${points.map((point) => point.join(' ')).join('L')}`;
  };
  return [
    ...linesAcross(tile.x, tile.side, spacing).map((number) => road(number, true)),
    ...linesAcross(tile.y, tile.side, spacing).map((number) => road(number, false)),
  ].join('');
}

/** No street runs along the edge of a square, where each of two would draw half of it. */
const streetAt = (number: number) => (number + 0.4) * STREETS;

/** Straight streets, some of which end at the next corner. */
function streets(tile: Tile): string {
  const place = toTile(tile);
  const BLOCKS = 3;
  const parts: string[] = [];
  for (const isUpright of [true, false]) {
    const [across, along] = isUpright ? [tile.x, tile.y] : [tile.y, tile.x];
    for (const number of linesAcross(across, tile.side, STREETS)) {
      for (const stretch of linesAcross(along, tile.side, STREETS * BLOCKS)) {
        if (chance(number, stretch, isUpright ? 3 : 4) < 0.2) continue;
        const street = streetAt(number);
        // Stretch 2 runs from street 6 to street 9; both ends go through `streetAt`, so it stops
        // in line with a cross street.
        const [start, end] = [stretch * BLOCKS, (stretch + 1) * BLOCKS]
          .map(streetAt)
          .map((at) => (isUpright ? place(street, at) : place(at, street)));
        parts.push(`M${start?.join(' ')}L${end?.join(' ')}`);
      }
    }
  }
  return parts.join('');
}

/** Parks take some blocks between streets. */
function parks(tile: Tile): string {
  const place = toTile(tile);
  const cell = STREETS * 8;
  return linesAcross(tile.x, tile.side, cell)
    .flatMap((column) =>
      linesAcross(tile.y, tile.side, cell).map((row) => {
        if (chance(column, row, 5) > 0.3) return '';
        const blocks = (salt: number, most: number) => Math.floor(chance(column, row, salt) * most);
        // A park starts 0 to 4 blocks into its cell of 8 and is 1 to 3 blocks long, so it ends at
        // 7 at most and stays clear of the next cell.
        const [left, top] = [column * 8 + blocks(6, 5), row * 8 + blocks(7, 5)];
        const [x, y] = place(streetAt(left), streetAt(top));
        const [right, bottom] = place(
          streetAt(left + 1 + blocks(8, 3)),
          streetAt(top + 1 + blocks(9, 3)),
        );
        return `M${x} ${y}H${right}V${bottom}H${x}Z`;
      }),
    )
    .join('');
}

const line = (path: string, color: string, width: number, more = '') =>
  path ? `<path d="${path}" stroke="${color}" stroke-width="${width}" ${more}/>` : '';

function roads(tile: Tile): string {
  const { zoom } = tile;
  const wide = 1.5 ** Math.max(0, zoom - 13);
  const small = zoom >= 14 ? streets(tile) : '';
  const main = zoom >= 11 ? windingRoads(tile, MAIN_ROADS, 10) : '';
  const motorways = zoom >= 8 ? windingRoads(tile, MOTORWAYS, 11) : '';
  // Later paths cover earlier ones: each edge line lies under a narrower line of the road's own
  // colour, leaving a rim, and parks hide the streets beneath them but not the larger roads.
  return [
    line(small, COLORS.edge, round(1.5 * wide + 1.5)),
    line(small, COLORS.street, round(1.5 * wide)),
    zoom >= 11 ? `<path d="${parks(tile)}" fill="${COLORS.park}" stroke="none"/>` : '',
    line(main, COLORS.edge, round(2.2 * wide + 2)),
    line(main, COLORS.street, round(2.2 * wide)),
    line(motorways, COLORS.edge, round(2.5 * wide + 2)),
    line(motorways, COLORS.motorway, round(2.5 * wide)),
  ].join('');
}

function towns(tile: Tile): { ground: string; names: string } {
  const place = toTile(tile);
  const seen = TOWNS.filter(([, , , size]) => tile.zoom <= 12 && tile.zoom >= size * 2 + 1);
  const spots = seen.map(([name, lng, lat, size]) => {
    const world = toWorld({ lat, lng });
    const [x, y] = place(world.x, world.y);
    return { name, size, x, y, radius: round((0.0011 / size / tile.side) * SIZE) };
  });
  // Names get a margin of 100 units because a name centred just beyond the edge still reaches into
  // this square.
  const near = (margin: number) =>
    spots.filter(
      ({ x, y }) => x > -margin && x < SIZE + margin && y > -margin && y < SIZE + margin,
    );
  return {
    ground: near(SIZE)
      .map(
        ({ x, y, radius }) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${COLORS.town}"/>`,
      )
      .join(''),
    names: near(100)
      .map(
        ({ name, x, y, size }) =>
          `<text x="${x}" y="${y}" font-size="${14 - size}" text-anchor="middle">${name}</text>`,
      )
      .join(''),
  };
}

/** One square of the map. The same square always looks the same, so that squares fit together. */
export function drawTile(zoom: number, column: number, row: number): string {
  const side = 2 ** -zoom;
  const tile: Tile = { zoom, x: column * side, y: row * side, side };
  const land = shapes(tile, LANDS);
  const { ground, names } = towns(tile);
  // Borders are open lines, so they don't go through `cutToTile`, which would join the last point
  // to the first.
  const borders =
    zoom < 9
      ? BORDERS.map(
          (border) =>
            `M${project(tile, border)
              .map((point) => point.join(' '))
              .join('L')}`,
        ).join('')
      : '';
  // Without land only the water and the names are drawn. Lakes come after the roads to cover them,
  // and borders after the lakes.
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">`,
    `<rect width="${SIZE}" height="${SIZE}" fill="${COLORS.water}"/>`,
    land &&
      [
        `<clipPath id="land"><path d="${land}"/></clipPath>`,
        `<path d="${land}" fill="${COLORS.land}"/>`,
        `<g clip-path="url(#land)" fill="none" stroke-linecap="round">${ground}${roads(tile)}</g>`,
        `<path d="${shapes(tile, LAKES)}" fill="${COLORS.water}"/>`,
        line(borders, COLORS.border, 1, 'fill="none" stroke-dasharray="4 3"'),
      ].join(''),
    `<g fill="${COLORS.label}" stroke="#fff" stroke-width="3" paint-order="stroke" font-family="sans-serif" font-weight="600">${names}</g>`,
    '</svg>',
  ].join('');
}
