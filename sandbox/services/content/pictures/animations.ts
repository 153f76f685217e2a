/*
 * Builds Lottie animations as plain objects, ready to be sent as JSON. Small helpers wrap values
 * as still or keyframed, shapes are grouped with a fill, and layers place those groups on a 200 by
 * 200 canvas. Layers listed first are drawn in front. Most animations are built while the module
 * loads, but the hero waits for its getter, because it renders pictures and embeds them.
 */
import { renderPicture } from '.';

/** Short animations in the format that the app's player reads, 60 frames a second. */

type Point = readonly [number, number];

/**
 * The format's form for a property that doesn't change: `a` is 0 and `k` holds the value itself,
 * not a list of keyframes.
 */
const still = (k: unknown) => ({ a: 0, k });

/** Moves evenly through these values, one for each moment. */
const moving = (frames: readonly [frame: number, value: readonly number[]][]) => ({
  a: 1,
  k: frames.map(([t, s]) => ({ t, s, i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } })),
});

/**
 * Channels run from 0 to 1 here, so `#D62300` becomes about 0.84, 0.14 and 0, followed by an alpha
 * of 1. The text needs its `#` and six digits, as the slices start at 1, 3 and 5.
 */
const fill = (hex: string) => ({
  ty: 'fl',
  o: still(100),
  r: 1,
  c: still([...[1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255), 1]),
});

const place = {
  ty: 'tr',
  p: still([0, 0]),
  a: still([0, 0]),
  s: still([100, 100]),
  r: still(0),
  o: still(100),
};

/**
 * The order matters: a fill paints the shapes listed before it, and the group's transform comes
 * last.
 */
const group = (shape: object, color: string) => ({ ty: 'gr', it: [shape, fill(color), place] });
const dot = (size: number) => ({ ty: 'el', p: still([0, 0]), s: still([size, size]) });
/**
 * Each point gets a zero tangent on both sides, which makes the edges straight, and `c` closes the
 * outline. The three lists must stay equally long.
 */
const path = (points: readonly Point[]) => ({
  ty: 'sh',
  ks: still({ c: true, v: points, i: points.map(() => [0, 0]), o: points.map(() => [0, 0]) }),
});

interface Motion {
  position?: object;
  size?: object;
  turn?: object;
  opacity?: object;
}

/**
 * What `motion` leaves out stands still in the middle of the canvas, at full size and opacity. The
 * anchor is the origin, so shapes drawn around 0, 0 grow and turn about their own middle. `end`
 * should match the animation's own end, or the layer vanishes early.
 */
const layer = (at: number, shape: object, color: string, motion: Motion, end: number) => ({
  ddd: 0,
  ind: at + 1,
  ty: 4,
  nm: `part ${at + 1}`,
  sr: 1,
  ip: 0,
  op: end,
  st: 0,
  bm: 0,
  ks: {
    o: motion.opacity ?? still(100),
    r: motion.turn ?? still(0),
    p: motion.position ?? still([100, 100, 0]),
    a: still([0, 0, 0]),
    s: motion.size ?? still([100, 100, 100]),
  },
  shapes: [group(shape, color)],
});

/**
 * `end` counts frames: 72 lasts 1.2 seconds.
 */
const animation = (name: string, end: number, layers: object[]) => ({
  v: '5.7.0',
  nm: name,
  fr: 60,
  ip: 0,
  op: end,
  w: 200,
  h: 200,
  ddd: 0,
  assets: [],
  layers,
});

const RED = '#D62300';
const GOLD = '#FFAA00';
const FLAME: readonly Point[] = [
  [0, -60],
  [26, -18],
  [34, 20],
  [16, 52],
  [0, 58],
  [-16, 52],
  [-34, 20],
  [-22, -8],
];
const TICK: readonly Point[] = [
  [-46, 2],
  [-30, -14],
  [-10, 8],
  [34, -38],
  [50, -22],
  [-10, 40],
];
const HEART: readonly Point[] = [
  [0, 56],
  [-54, 0],
  [-50, -34],
  [-24, -46],
  [0, -24],
  [24, -46],
  [50, -34],
  [54, 0],
];

/** The lower half of a map pin, below its round head. */
const PIN_TIP: readonly Point[] = [
  [-45, 22],
  [45, 22],
  [0, 84],
];

/**
 * Puts the PNG into the JSON as a data address; `e` tells the player that it is embedded and `u`
 * needs no folder. `width` sets the size of the rendering, while `height` is only declared, so it
 * must fit the picture's proportions.
 */
const embedded = (id: string, width: number, height: number) => ({
  id,
  w: width,
  h: height,
  u: '',
  p: `data:image/png;base64,${renderPicture(id, width)!.toString('base64')}`,
  e: 1,
});

/**
 * `refId` must equal the id of an entry in `assets`. `ks` is spread last and has to bring the
 * position `p`, which has no default here. `center` is the point of the picture that lands on that
 * position.
 */
const picture = (at: number, refId: string, center: Point, size: number, ks: object) => ({
  ddd: 0,
  ind: at + 1,
  ty: 2,
  nm: refId,
  refId,
  sr: 1,
  ip: 0,
  op: 90,
  st: 0,
  bm: 0,
  ks: {
    o: still(100),
    r: still(0),
    a: still([...center, 0]),
    s: still([size, size, 100]),
    ...ks,
  },
});

/** A meal that comes together over the fire. */
const heroAnimation = () => {
  // A flight takes 34 frames, and the picture waits at `from` until `start`. Fries start at frame
  // 0, the soda at 8 and the burger at 20, landing at 54. The soda, 848 wide at 106 percent,
  // starts centred at 1300, so its left edge at 876 lies outside the 800 wide canvas.
  const into = (start: number, from: Point, to: Point) =>
    moving([
      [start, [...from, 0]],
      [start + 34, [...to, 0]],
    ]);
  const food: Point = [400, 300];
  // Width, height and assets follow the spread so that they replace the small canvas and the empty
  // asset list.
  return {
    ...animation('hero', 90, [
      picture(0, 'double-burger', food, 148, { p: into(20, [400, -400], [400, 684]) }),
      picture(1, 'soda', food, 106, { p: into(8, [1300, 348], [574, 348]) }),
      picture(2, 'fries', food, 106, { p: into(0, [-500, 378], [234, 378]) }),
      picture(3, 'fire-tall', [400, 600], 100, { p: still([400, 600, 0]) }),
    ]),
    w: 800,
    h: 1200,
    assets: [
      ...['double-burger', 'soda', 'fries'].map((food) => embedded(food, 800, 600)),
      embedded('fire-tall', 800, 1200),
    ],
  };
};

/**
 * Ends at the size it started with, so a repeat shows no jump. A `strong` below 100 shrinks
 * instead: in the flame, gold falls to 66 while red swells to 112.
 */
const beat = (end: number, strong: number) =>
  moving([
    [0, [100, 100, 100]],
    [end / 2, [strong, strong, 100]],
    [end, [100, 100, 100]],
  ]);

/**
 * The y axis points down, so subtracting 24 lifts the part: from 78 to 54 and back.
 */
const hop = (end: number, y: number) =>
  moving([
    [0, [100, y, 0]],
    [end / 2, [100, y - 24, 0]],
    [end, [100, y, 0]],
  ]);

export const animations: Record<string, object> = {
  /** Drawn when it is asked for: it holds pictures. */
  get hero() {
    return heroAnimation();
  },
  dots: animation(
    'dots',
    60,
    [50, 100, 150].map((x, at) =>
      layer(
        at,
        dot(28),
        RED,
        {
          position: moving([
            [0, [x, 110, 0]],
            [10 + at * 10, [x, 78, 0]],
            [26 + at * 10, [x, 110, 0]],
            [60, [x, 110, 0]],
          ]),
        },
        60,
      ),
    ),
  ),
  /** A pin that looks for its place on the map. */
  pin: animation('pin', 72, [
    layer(0, dot(40), '#FFFFFF', { position: hop(72, 78) }, 72),
    layer(1, dot(100), RED, { position: hop(72, 78) }, 72),
    layer(2, path(PIN_TIP), RED, { position: hop(72, 78) }, 72),
    layer(
      3,
      dot(44),
      '#CBBFAE',
      {
        position: still([100, 166, 0]),
        size: moving([
          [0, [100, 34, 100]],
          [36, [56, 20, 100]],
          [72, [100, 34, 100]],
        ]),
      },
      72,
    ),
  ]),
  flame: animation('flame', 48, [
    layer(0, path(FLAME), GOLD, { size: beat(48, 66), position: still([100, 114, 0]) }, 48),
    layer(1, path(FLAME), RED, { size: beat(48, 112) }, 48),
  ]),
  tick: animation('tick', 90, [
    layer(
      0,
      path(TICK),
      '#FFFFFF',
      {
        size: moving([
          [20, [0, 0, 100]],
          [44, [100, 100, 100]],
        ]),
      },
      90,
    ),
    layer(
      1,
      dot(150),
      '#198737',
      {
        size: moving([
          [0, [0, 0, 100]],
          [30, [100, 100, 100]],
        ]),
      },
      90,
    ),
  ]),
  heart: animation('heart', 40, [layer(0, path(HEART), RED, { size: beat(40, 124) }, 40)]),
  confetti: animation(
    'confetti',
    90,
    Array.from({ length: 14 }, (_, at) => {
      // The 14 fries start from 14 to 183 across. The remainders scatter them in the same way each
      // time. The longest delay is 28, so the last fall ends at frame 88, before the animation
      // stops at 90.
      const x = 14 + at * 13;
      const delay = (at * 7) % 30;
      const fry = path([
        [-4, -16],
        [4, -16],
        [4, 16],
        [-4, 16],
      ]);
      return layer(
        at,
        fry,
        at % 3 === 0 ? RED : GOLD,
        {
          position: moving([
            [delay, [x, -20, 0]],
            [delay + 60, [x + ((at * 17) % 30) - 15, 220, 0]],
          ]),
          turn: moving([
            [delay, [0]],
            [delay + 60, [at % 2 ? 320 : -320]],
          ]),
        },
        90,
      );
    }),
  ),
};
