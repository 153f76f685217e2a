/*
 * Builds SVG fragments for toppings, sauces and sides as plain strings, once, when the module
 * loads. Small helpers draw a single piece, either around its own origin or around x=400, and the
 * table at the end places them on the canvas. SVG paints in document order, so each entry begins
 * with a shadow and later pieces cover earlier ones. Fills such as url(#tomato) only work inside a
 * document that defines those ids.
 */
import { brandMark, leaf, scaled, shadow } from './foods';

/**
 * The disc has radius 100 before scaling, so whatever is passed as more is drawn in units from
 * -100 to 100 around the centre and grows with it. A size of 1.25 gives a radius of 125 on the
 * canvas.
 */
const round = (x: number, y: number, size: number, color: string, more = '') =>
  `<g transform="translate(${x} ${y}) scale(${size})"><circle r="100" fill="${color}"/>${more}</g>`;

/**
 * Repeats one drawing in equal turns about the origin: a count of 6 gives 0, 60, 120 and so on up
 * to 300 degrees. The drawing must sit off the centre, here by a negative cy, or the copies would
 * land on top of each other.
 */
const around = (count: number, draw: string) =>
  Array.from(
    { length: count },
    (_, at) => `<g transform="rotate(${(at * 360) / count})">${draw}</g>`,
  ).join('');

const tomatoSlice = (x: number, y: number, size: number) =>
  round(
    x,
    y,
    size,
    'url(#tomato)',
    `<circle r="82" fill="#F58A6B"/>${around(6, '<ellipse cy="-46" rx="20" ry="28" fill="#D83A22"/><ellipse cx="-5" cy="-48" rx="4" ry="7" fill="#FFE7A8"/><ellipse cx="7" cy="-40" rx="4" ry="7" fill="#FFE7A8"/>')}`,
  );

const pickle = (x: number, y: number, size: number) =>
  round(
    x,
    y,
    size,
    'url(#green)',
    `<circle r="84" fill="#C6DE8C"/>${around(8, '<ellipse cy="-40" rx="6" ry="14" fill="#EAF3C6"/>')}<circle r="14" fill="#A9CB63"/>`,
  );

/**
 * A stroke straddles its radius, so the two outer circles cover 85 to 99 and 63 to 85 and meet
 * without a gap. The group's fill="none" is inherited by the circles and leaves the middle open,
 * so whatever lies behind shows through.
 */
const onionRing = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})" fill="none"><circle r="92" stroke="#A8578F" stroke-width="14"/><circle r="74" stroke="#F6E4F0" stroke-width="22"/><circle r="52" stroke="#C98BB9" stroke-width="8"/><circle r="36" stroke="#F6E4F0" stroke-width="20"/></g>`;

const hotRing = (x: number, y: number, size: number) =>
  round(
    x,
    y,
    size,
    'url(#green)',
    `<circle r="72" fill="#DDEBB0"/>${around(3, '<ellipse cy="-34" rx="20" ry="26" fill="#A9CB63"/><circle cx="-4" cy="-36" r="7" fill="#FFF6D8"/>')}`,
  );

/**
 * The bowl is drawn around x=400, and scaling happens before the shift, about the canvas corner. A
 * smaller bowl therefore needs an offset to stay in place: with 60, -60 and 0.72 the centre of its
 * rim moves from (400, 300) to (348, 156).
 */
const bowl = (sauce: string, x = 0, y = 0, size = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${shadow(400, 452, 190)}<path d="M214 300h372c0 96-60 146-186 146S214 396 214 300z" fill="url(#white)"/><ellipse cx="400" cy="300" rx="186" ry="62" fill="#FFFDF6"/><ellipse cx="400" cy="304" rx="160" ry="46" fill="${sauce}"/><path d="M300 298c40-26 110-26 160-8" stroke="#fff" stroke-width="9" stroke-linecap="round" fill="none" opacity=".6"/></g>`;

/**
 * Only the starting point depends on y; the rest of the outline is relative. Each t mirrors the
 * previous curve, which gives four waves of 125 from x=150 to 650. The way back starts with the
 * opposite bend, so the lower edge runs parallel to the upper one, 64 below it.
 */
const rasher = (y: number) =>
  `<path d="M150 ${y}q62-46 125 0t125 0 125 0 125 0v64q-62 46-125 0t-125 0-125 0-125 0z" fill="url(#bacon)"/><path d="M150 ${y + 30}q62-46 125 0t125 0 125 0 125 0" stroke="#FFD9BF" stroke-width="15" fill="none"/>`;

/**
 * The square is centred on the origin and turned before it is moved, so it spins about its own
 * middle and x, y stay its centre.
 */
const cube = (x: number, y: number, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><rect x="-84" y="-84" width="168" height="168" rx="34" fill="url(#ice)" stroke="#A8D0E4" stroke-width="7"/><path d="M-50 30v-52q0-28 28-28h40" stroke="#fff" stroke-width="15" stroke-linecap="round" fill="none"/></g>`;

/**
 * Gives the bare bottle, centred on x=400. Callers append the label after it, since anything
 * placed earlier would be covered by the body.
 */
const bottle = (body: string, top: string) =>
  `${shadow(400, 540, 100)}<path d="M372 70h56l10 80h-76z" fill="${top}"/><path d="M350 148h100c0 40 42 60 42 120v240c0 20-12 32-32 32H340c-20 0-32-12-32-32V268c0-60 42-80 42-120z" fill="${body}"/><path d="M336 270v220" stroke="#fff" stroke-width="14" stroke-linecap="round" opacity=".3"/>`;

/**
 * The pale flesh lies over the red shape and is smaller, 122 against 140 to each side, and ends at
 * 76 instead of 106. What remains visible of the red is the skin along the curve.
 */
const appleSlice = (x: number, y: number, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><path d="M-140-40h280c0 90-62 146-140 146S-140 50-140-40z" fill="url(#red)"/><path d="M-122-46h244c0 76-54 122-122 122S-122 30-122-46z" fill="#FFF8DC"/><path d="M-46-46h92q-12 44-46 44t-46-44z" fill="#F1E3B4"/><g fill="#6B3A1E"><ellipse cx="-14" cy="-28" rx="6" ry="11" transform="rotate(14 -14 -28)"/><ellipse cx="14" cy="-28" rx="6" ry="11" transform="rotate(-14 14 -28)"/></g></g>`;

/** What goes on and into the food. */
export const ingredients: Record<string, string> = {
  lettuce: `${shadow(400, 500, 200)}${leaf(300, 320, -34, 1.7)}${leaf(510, 320, 32, 1.7)}${leaf(404, 290, -2, 2)}`,
  tomato: `${shadow(400, 500, 220)}${tomatoSlice(286, 350, 1.25)}${tomatoSlice(512, 360, 1.25)}${tomatoSlice(404, 220, 1.3)}`,
  pickles: `${shadow(400, 490, 220)}${pickle(280, 350, 1.05)}${pickle(516, 356, 1.05)}${pickle(398, 226, 1.1)}${pickle(400, 416, 0.8)}`,
  onion: `${shadow(400, 490, 210)}${onionRing(290, 350, 1.3)}${onionRing(510, 356, 1.2)}${onionRing(404, 220, 1.2)}`,
  jalapeno: `${shadow(400, 490, 210)}${hotRing(290, 356, 1)}${hotRing(506, 366, 1.05)}${hotRing(400, 230, 1.1)}`,
  cheese: `${shadow(400, 470, 230)}<path d="M200 220l220-70 190 110-220 84z" fill="#FFE07A"/><path d="M200 220l190 124v130L200 340z" fill="url(#cheese)"/><path d="M390 344l220-84v122l-220 92z" fill="#F6A81C"/><g fill="#E2900E"><ellipse cx="470" cy="384" rx="24" ry="20"/><ellipse cx="552" cy="330" rx="17" ry="14"/><ellipse cx="284" cy="330" rx="20" ry="17"/></g><ellipse cx="400" cy="222" rx="40" ry="15" fill="#F6BE3A"/>`,
  bacon: `${shadow(400, 500, 240)}${rasher(180)}${rasher(290)}${rasher(400)}`,
  patty: `${shadow(400, 446, 240)}<path d="M170 300h460v36c0 60-90 96-230 96s-230-36-230-96z" fill="#3C1E10"/><ellipse cx="400" cy="292" rx="230" ry="98" fill="url(#beef)"/><g stroke="#2A1208" stroke-width="15" stroke-linecap="round" opacity=".7"><path d="M250 262l150 90M320 230l180 108M400 214l140 84"/></g>`,
  sauce: bowl('#F0A45A'),
  ice: `${shadow(400, 496, 220)}${cube(300, 380, -10)}${cube(500, 384, 12)}${cube(404, 216, 4)}`,
  dressing: `${bottle('#F4EFC8', '#4E8A26')}<rect x="326" y="330" width="148" height="130" rx="14" fill="#6FA83A"/>${scaled(leaf(0, 0, 0), 400, 396, 0.5)}`,
  ketchup: `${bottle('url(#tomato)', '#FFF7EA')}<rect x="326" y="330" width="148" height="130" rx="14" fill="#FFF7EA"/>${brandMark(400, 392, 1.3, '#D62300')}`,
  barbecue: bowl('#7A2E12'),
  'honey-mustard': bowl('#F2BE3C'),
  dips: `${bowl('#7A2E12', 60, -60, 0.72)}${bowl('#F2BE3C', -40, 130, 0.78)}${bowl('#FBF3DF', 210, 136, 0.78)}`,
  apple: `${shadow(400, 490, 230)}${appleSlice(290, 372, -14)}${appleSlice(514, 372, 12)}${appleSlice(400, 240, 2)}`,
};
