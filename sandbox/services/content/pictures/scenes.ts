/*
 * Composes whole pictures, from tiles and upright backgrounds to icons and logos, out of food
 * drawings and shapes made here. The fragments are strings built once at load, so the constants
 * must stand above the ones that use them. Wide pictures are laid out on 800 by 600 and upright
 * ones on 800 by 1200, with no size stated in the fragment itself. Within each string, order is
 * depth: grounds come first, and food or marks are painted over them.
 */
import { dishes } from './dishes';
import { brandMark, foods, scaled } from './foods';

/**
 * The tip is at (0, 0) and the flame hangs about 106 units down from it, so x and y place the tip
 * and a larger size reaches further down.
 */
const flame = (x: number, y: number, size: number, color: string) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0 0c46 46 36 76 18 94 4-30-16-42-24-60-18 30-36 42-24 72-36-30-18-78 30-106z" fill="${color}"/>`;

/**
 * Each row is x, y and size of an orange flame, and a yellow one is put inside it. The first row,
 * 70, 380 and 2.1, gets its yellow flame at (76, 443) with size 1.302: the shift down grows with
 * the size, so the small flame stays within the large one. Each pair is joined at once, so a
 * neighbour further right can overlap it.
 */
const fire = [
  [70, 380, 2.1],
  [190, 330, 2.6],
  [330, 390, 2],
  [470, 340, 2.5],
  [610, 380, 2.1],
  [720, 330, 2.4],
]
  .map(
    ([x, y, size]) =>
      flame(x!, y!, size!, '#FF8A1F') +
      flame(x! + 6, y! + 60 * (size! / 2), size! * 0.62, '#FFD04A'),
  )
  .join('');

/**
 * Fourteen wedges share the point (400, 600), the middle of an upright picture, and are about 25.7
 * degrees apart. Each is about 10 degrees wide, which leaves ground between them, and 1100 long,
 * while a corner is only about 721 away, so their outer ends stay out of sight.
 */
const sunburst = (color: string) =>
  Array.from(
    { length: 14 },
    (_, at) =>
      `<path d="M400 600L300 -500h200z" fill="${color}" transform="rotate(${(at * 360) / 14} 400 600)"/>`,
  ).join('');

/** The food stands in the middle: phones of every shape cut off the edges. */
const tallFire = `<rect width="800" height="1200" fill="url(#red)"/><g opacity=".35">${sunburst('#FF6A2B')}</g><g transform="translate(0 650)">${fire}</g>`;
/**
 * Fries and soda come first so that the burger covers their lower parts. The burger's offset keeps
 * it centred: 400 * 1.48 - 192 is 400. The exclamation marks only satisfy the type checker;
 * nothing tests at run time that foods has these names.
 */
const tallHero = `${tallFire}${scaled(foods.fries!, -190, 60, 1.06)}${scaled(foods.soda!, 150, 30, 1.06)}${scaled(foods['double-burger']!, -192, 240, 1.48)}`;
/**
 * The muffin is painted after the coffee and overlaps it from the left. The hill's path closes at
 * the bottom edge, 1200, so the ground colour can't show beneath it.
 */
const tallMorning = `<rect width="800" height="1200" fill="#FFD98A"/><g opacity=".6">${sunburst('#FFEBBB')}</g><circle cx="400" cy="440" r="330" fill="#FFC34A"/><path d="M0 880q200-80 400-20t400-20v400H0z" fill="#F7B54A"/>${scaled(foods.coffee!, 60, 10, 1.2)}${scaled(foods.muffin!, -232, 270, 1.5)}`;

/** A drawing in the middle of an upright picture. */
const upright = (drawing: string, size = 1) =>
  scaled(drawing, 400 - 400 * size, 600 - 330 * size, size);

/**
 * Runs once at load and gives a finished string: four rows of five marks on a plain ground.
 */
const pattern = (() => {
  const marks = [];
  for (let row = 0; row < 4; row += 1) {
    for (let column = 0; column < 5; column += 1) {
      // Odd rows move right by 80, half a step, like bricks. Even rows run from 80 to 720 and odd
      // ones from 160 to 800, so the last mark of an odd row is centred on the right edge and half
      // of it is cut off.
      const x = 80 + column * 160 + (row % 2) * 80;
      marks.push(brandMark(x, 80 + row * 150, 0.9, '#EADBC4'));
    }
  }
  return `<rect width="800" height="600" fill="#F5EBDC"/>${marks.join('')}`;
})();

/**
 * The beams meet at (400, 330), the same point that upright moves to the middle of the tall
 * picture. They are 730 long, enough to pass the corners both in the wide crown and in the
 * enlarged tall one.
 */
const rays = Array.from(
  { length: 12 },
  (_, at) =>
    `<path d="M400 330L380 -400h40z" fill="#FFE3A0" opacity=".5" transform="rotate(${at * 30} 400 330)"/>`,
).join('');

const crown = `<path d="M206 246l96 78 98-152 98 152 96-78-44 232H250z" fill="url(#gold)" stroke="#C97A08" stroke-width="8" stroke-linejoin="round"/><rect x="246" y="470" width="308" height="44" rx="14" fill="url(#gold)" stroke="#C97A08" stroke-width="8"/><g fill="#D62300"><circle cx="206" cy="236" r="24"/><circle cx="400" cy="158" r="26"/><circle cx="594" cy="236" r="24"/></g>${brandMark(400, 388, 1.5)}`;

/**
 * The comparison is with the exact text #FFFFFF: that colour makes the mark white along with the
 * words, while any other colour, or another spelling of white, leaves the mark red. The small
 * flame on it keeps its own colour in both cases.
 */
const logo = (color: string, words = 'tamsel rewards') =>
  `<g transform="translate(14 8) scale(1.9)"><path d="M6 26h18l12 32 12-32h18L44 78q-8 10-16 0Z" fill="${color === '#FFFFFF' ? color : '#D62300'}"/><path d="M36 10c8 8 6 13 3 16 1-5-3-7-4-10-3 5-6 7-4 12-6-5-3-13 5-18Z" fill="#FFAA00"/></g><text x="158" y="134" font-family="Fredoka" font-weight="700" font-size="88" fill="${color}">${words}</text>`;

/**
 * At 0.27 a drawing 800 wide becomes 216, exactly the width of the screen from 292 to 508. The
 * burger starts at y=150 and the fries at 300, which leaves the button at 468 clear below them.
 */
const phone = `<rect x="276" y="56" width="248" height="490" rx="38" fill="#3C1E10"/><rect x="292" y="76" width="216" height="450" rx="24" fill="#FFFDF6"/><rect x="292" y="76" width="216" height="70" rx="24" fill="#D62300"/>${brandMark(400, 110, 0.7)}${scaled(foods.burger!, 292, 150, 0.27)}${scaled(foods.fries!, 292, 300, 0.27)}<rect x="316" y="468" width="168" height="38" rx="19" fill="#D62300"/>`;

const wheel = (x: number) =>
  `<circle cx="${x}" cy="470" r="52" fill="#3C1E10"/><circle cx="${x}" cy="470" r="24" fill="#E4DCCF"/>`;

/**
 * Its centre is (400, 320), the point about which the gift card picture tilts it; moving the card
 * means changing that point too.
 */
const card = `<rect x="190" y="190" width="420" height="260" rx="30" fill="url(#red)"/>${brandMark(290, 300, 1.7)}<rect x="400" y="350" width="160" height="18" rx="9" fill="#FFF7EA" opacity=".8"/><rect x="440" y="386" width="120" height="14" rx="7" fill="#FFF7EA" opacity=".5"/>`;

/**
 * Rows are 40 apart and the left bars cycle through the widths 130, 108 and 86, so they look like
 * items of different length. Five rows from 214 end at 386, above the total bar at 430. The right
 * column ends at 508, flush with that bar.
 */
const lines = (y: number, count: number) =>
  Array.from(
    { length: count },
    (_, at) =>
      `<rect x="296" y="${y + at * 40}" width="${130 - (at % 3) * 22}" height="12" rx="6" fill="#CBBFAE"/><rect x="466" y="${y + at * 40}" width="42" height="12" rx="6" fill="#CBBFAE"/>`,
  ).join('');

/** Behind a tile's words, which stand at the left: the food keeps to the right. */
const tileScene = (ground: string, food: string) =>
  `<rect width="800" height="600" fill="${ground}"/><circle cx="560" cy="360" r="270" fill="#FFFFFF" opacity=".14"/>${scaled(food, 190, 110, 0.86)}`;

/**
 * The keys become picture names once merged with the other sets, so they must not clash with
 * those. The tall entries made with upright keep the point (400, 330) of a drawing in the middle:
 * for the bag, size 1.4 gives the offsets -160 and 138, and 330 * 1.4 + 138 is 600.
 */
export const scenes: Record<string, string> = {
  'fire-tile': tileScene('#B51B08', foods['double-burger']!),
  'morning-tile': tileScene('#FFC34A', foods.muffin!),
  'sweet-tile': tileScene('#7A2E4D', dishes['strawberry-shake']!),
  'fire-tall': tallFire,
  'hero-tall': tallHero,
  'morning-tall': tallMorning,
  'bag-tall': upright(foods.bag!, 1.4),
  'burger-tall': upright(foods.burger!),
  'crown-tall': upright(`${rays}${crown}`, 1.25),
  'phone-tall': upright(phone, 1.75),
  hero: `<rect width="800" height="600" fill="#C92004"/><rect width="800" height="600" fill="url(#red)"/>${fire}<g transform="translate(96 -24) scale(.98)">${foods['double-burger']}</g>`,
  morning: `<rect width="800" height="600" fill="#FFDF9E"/><circle cx="620" cy="170" r="120" fill="#FFC34A"/><path d="M0 480q200-90 400-20t400-30v170H0z" fill="#F7B54A"/>${scaled(foods.muffin!, -40, 60, 0.86)}${scaled(foods.coffee!, 380, 90, 0.76)}`,
  pattern,
  crown: `${rays}${crown}`,
  clock: `<circle cx="400" cy="310" r="190" fill="url(#red)"/><circle cx="400" cy="310" r="154" fill="#FFFDF6"/><g stroke="#502314" stroke-linecap="round"><path d="M400 310V206" stroke-width="20"/><path d="M400 310l74 44" stroke-width="20"/><path d="M400 178v18M400 424v18M268 310h18M514 310h18" stroke-width="10"/></g><circle cx="400" cy="310" r="16" fill="#D62300"/>`,
  place: `<path d="M120 420l180-60 200 60 180-60v130l-180 60-200-60-180 60z" fill="#DCEBC8"/><path d="M300 360v130M500 420v130" stroke="#B9D19B" stroke-width="8"/><path d="M150 470q120-60 240 0t260-30" stroke="#F6B441" stroke-width="14" stroke-dasharray="4 26" stroke-linecap="round" fill="none"/><path d="M400 446c-90-110-136-170-136-236a136 136 0 0 1 272 0c0 66-46 126-136 236z" fill="url(#red)"/><circle cx="400" cy="206" r="74" fill="#FFF7EA"/>${brandMark(400, 202, 1.3, '#D62300')}`,
  phone,
  'gift-card': `<g transform="rotate(-6 400 320)">${card}</g><path d="M560 120c-50-60-110-10-60 40M560 120c50-60 110-10 60 40" stroke="#FFAA00" stroke-width="18" fill="none" stroke-linecap="round"/>`,
  scooter: `${wheel(250)}${wheel(560)}<path d="M250 470c0-70 60-90 110-90h60l60-150h70l-14 34h-34l-24 70c60 16 82 70 82 136h-60c0-40-24-62-60-62s-62 22-62 62z" fill="url(#red)"/><rect x="196" y="230" width="170" height="130" rx="18" fill="url(#paper)"/>${brandMark(281, 292, 1.1, '#D62300')}<path d="M90 300h70M70 360h80M100 420h60" stroke="#E8B04A" stroke-width="14" stroke-linecap="round"/>`,
  receipt: `<path d="M260 70h280v470l-28-22-28 22-28-22-28 22-28-22-28 22-28-22-28 22-28-22-28 22z" fill="#FFFDF6" stroke="#E4DCCF" stroke-width="6"/>${brandMark(400, 140, 1.1, '#D62300')}${lines(214, 5)}<rect x="296" y="430" width="212" height="20" rx="10" fill="#502314"/>`,
  empty: `<ellipse cx="400" cy="360" rx="230" ry="96" fill="#E4DCCF"/><ellipse cx="400" cy="346" rx="230" ry="96" fill="#FFFDF6"/><ellipse cx="400" cy="346" rx="150" ry="58" fill="#F4EDE0"/><g fill="#F0C874"><circle cx="366" cy="340" r="10"/><circle cx="420" cy="358" r="7"/><circle cx="446" cy="332" r="9"/><circle cx="392" cy="324" r="5"/></g>`,
  partner: `<rect x="150" y="190" width="500" height="220" rx="110" fill="#1F5E4B"/><circle cx="262" cy="300" r="72" fill="#FFFDF6"/><path d="M262 252l14 32 34 4-26 22 8 34-30-18-30 18 8-34-26-22 34-4z" fill="#1F5E4B"/><path d="M384 270h200M384 330h130" stroke="#FFFDF6" stroke-width="26" stroke-linecap="round"/>`,
  logo: logo('#502314'),
  'logo-inverted': logo('#FFFFFF'),
  'logo-fr': logo('#502314', 'récompenses tamsel'),
  'logo-inverted-fr': logo('#FFFFFF', 'récompenses tamsel'),
};
