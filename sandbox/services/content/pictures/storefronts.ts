/*
 * Draws one street view for each restaurant when the module loads and stores it under a name made
 * from the restaurant's number. The look comes from the restaurant's place in the list through
 * remainders, not from chance, so the same list always gives the same pictures. Reordering the
 * list or inserting an entry changes the fronts of those that move. Region only decides the kind
 * of tree.
 */
import { restaurants, type Restaurant } from '../../../brand/restaurants';

import { brandMark } from './foods';

const SKIES = [
  ['#8FD3F4', '#E8F7FD'],
  ['#FFB88A', '#FFE9CF'],
  ['#5B7FB8', '#C9D9F0'],
  ['#7CC6C3', '#EAF7EE'],
] as const;
const WALLS = ['#FFF7EA', '#E9C9A0', '#C9714E', '#F3DDBB', '#9A5C3E'];
const AWNINGS = ['#D62300', '#198737', '#FFAA00'];

const palm = (x: number, size: number) =>
  `<g transform="translate(${x} 500) scale(${size})"><path d="M-8 0q10-130-6-250h16q18 120 10 250z" fill="#8A5A34"/><g fill="#4B8F3A"><path d="M0-250q-70-70-140-20 70-10 140 20zM0-250q70-70 140-20-70-10-140 20zM0-250q-100-10-120 70 50-60 120-70zM0-250q100-10 120 70-50-60-120-70zM0-250q-20-80 30-110 0 60-30 110z"/></g></g>`;

const maple = (x: number, size: number) =>
  `<g transform="translate(${x} 500) scale(${size})"><rect x="-9" y="-130" width="18" height="130" fill="#6B3A1E"/><path d="M0-330c70 0 60 60 96 84s16 90-30 96-40 30-66 30-20-24-66-30-66-72-30-96 26-84 96-84z" fill="#D9602B"/><g fill="#F08A3C"><circle cx="-34" cy="-240" r="24"/><circle cx="30" cy="-264" r="20"/><circle cx="20" cy="-196" r="26"/></g></g>`;

/**
 * Each roof rests on the wall that starts at y=210 and spans 160 to 640.
 */
const ROOFS = [
  '<path d="M160 210h480v-34H160z" fill="#502314"/>',
  '<path d="M140 214l80-76h360l80 76z" fill="#502314"/>',
  '<path d="M160 214v-60h150v-36h180v36h150v60z" fill="#502314"/>',
  '<path d="M150 214q250-130 500 0z" fill="#502314"/>',
];

/**
 * Twelve stripes of 40 cover the wall's 480 exactly, coloured on even places and cream on odd
 * ones.
 */
const awning = (color: string) =>
  Array.from({ length: 12 }, (_, at) => {
    const x = 160 + at * 40;
    return `<path d="M${x} 300h40v44a20 20 0 0 1-40 0z" fill="${at % 2 ? '#FFFDF6' : color}"/>`;
  }).join('');

const pane = (x: number, width: number) =>
  `<rect x="${x}" y="376" width="${width}" height="104" rx="8" fill="#FFE7A8"/><path d="M${x + 14} 466l50-80h24l-50 80z" fill="#fff" opacity=".6"/>`;

/** A restaurant from across the street, with its name over the door. */
function storefront({ name, region }: Restaurant, at: number): string {
  // For place 5 the remainders pick sky 1, wall 0 and awning 2. The roof adds a quarter of the
  // place, (5 + 1) % 4 = 2; without that it would repeat in step with the sky, as both lists have
  // four entries.
  const [above, below] = SKIES[at % SKIES.length]!;
  const tree = region === 'US' ? palm : maple;
  // Door and window swap sides: an odd place has its door at 210 and the pane from 330 to 600, an
  // even one its pane from 200 to 470 and the door at 500.
  const doorX = at % 2 ? 210 : 500;
  const windows = at % 2 ? pane(330, 270) : pane(200, 270);
  return `<rect width="800" height="600" fill="${below}"/><rect width="800" height="300" fill="${above}" opacity=".8"/><circle cx="${130 + ((at * 97) % 540)}" cy="92" r="46" fill="#FFF3C4"/><path d="M0 500V${330 - ((at * 31) % 70)}h90v50h60v-90h70v120h360v-100h80v60h60v-90h80v220z" fill="${above}"/>${tree(86, 0.9 + (at % 3) * 0.12)}<rect x="160" y="210" width="480" height="290" fill="${WALLS[at % WALLS.length]}"/>${ROOFS[(at + Math.floor(at / 4)) % ROOFS.length]}<rect x="176" y="226" width="448" height="62" rx="12" fill="#502314"/>${brandMark(214, 254, 0.7, '#FFAA00')}<text x="424" y="268" text-anchor="middle" font-family="Fredoka" font-weight="700" font-size="34" fill="#FFF7EA">${name}</text>${awning(AWNINGS[at % AWNINGS.length]!)}${windows}<rect x="${doorX}" y="376" width="94" height="124" rx="8" fill="#502314"/><rect x="${doorX + 12}" y="388" width="70" height="70" rx="6" fill="#FFE7A8"/><path d="M0 500h800v100H0z" fill="#8D8479"/><path d="M0 500h800v18H0z" fill="#D9D0C2"/><path d="M40 560h110M230 560h110M420 560h110M610 560h110" stroke="#FFF7EA" stroke-width="9" stroke-linecap="round"/>${tree(724, 0.8 + (at % 4) * 0.1)}`;
}

/**
 * Other code should get the picture's name from here, so that it keeps matching the keys below.
 */
export const storefrontOf = ({ number }: Pick<Restaurant, 'number'>): string =>
  `restaurant-${number}`;

/**
 * Two restaurants with one number would share a key, and the later one would win.
 */
export const storefronts: Record<string, string> = Object.fromEntries(
  restaurants.map((restaurant, at) => [storefrontOf(restaurant), storefront(restaurant, at)]),
);
