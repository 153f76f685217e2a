/*
 * Composes further dishes as SVG fragments from the drawings in `foods.ts`. Each helper returns
 * text, and joining texts stacks them: what comes later lies in front. Drawings share a sheet of
 * 800 by 600, so whole dishes can be shrunk and moved with `scaled` to form meals. Fills such as
 * `url(#red)` name gradients that the final SVG must also contain. All of it is put together once,
 * while the module loads.
 */
import {
  brandMark,
  burger,
  cherry,
  cup,
  foods,
  lid,
  piece,
  scaled,
  shadow,
  slice,
  stick,
  straw,
  swirl,
} from './foods';
import { ingredients } from './ingredients';

/** A main, with what comes beside it standing behind. */
const meal = (side: string, drink: string, main: string, size = 1) =>
  `${scaled(side, 400 - 396 * size, 40 - 30 * (size - 1), 0.74 * size)}${scaled(drink, 296, 20, 0.78 * size)}${scaled(main, 84, 150, 0.78)}`;

/**
 * Stretches sideways about the middle line. At 1.24 the shift is -96, so x 400 stays at 400 × 1.24
 * - 96 = 400, while heights don't change.
 */
const wide = (drawing: string, width: number) =>
  `<g transform="translate(${400 * (1 - width)} 0) scale(${width} 1)">${drawing}</g>`;
/**
 * Two stripes that narrow downwards with the cup: the upper goes from 200 to 192 wide, the lower
 * from 156 to 148. The space between them, from y 306 to 466, leaves room for the mark at 380.
 */
const band = (color: string) =>
  `<path d="M300 262h200l-4 44H304z" fill="${color}"/><path d="M322 466h156l-4 40H326z" fill="${color}"/>`;

/**
 * The straw comes first so that the lid covers its lower end. Stretching the joined drawing keeps
 * cup, stripes and lid fitted to one another.
 */
const largeSoda = wide(`${straw}${cup('url(#red)')}${band('#FFAA00')}${lid}`, 1.24);

/**
 * `body` and `mark` are paints, while `top` and `more` are pieces of SVG. `more` goes over the cup
 * but under the mark, and `top` comes last so that it rests on the cream.
 */
const shakeOf = (body: string, mark: string, top = cherry, more = '') =>
  `${shadow(400, 534, 110)}<path d="M296 190h208l-30 324c-1 12-8 20-20 20H346c-12 0-19-8-20-20z" fill="${body}"/><path d="M312 210l26 296" stroke="#fff" stroke-width="16" stroke-linecap="round" opacity=".5"/>${more}${brandMark(400, 380, 1.5, mark)}${swirl}${top}`;

/**
 * Each flake turns about its own centre: the first starts at 340, 150 and measures 34 by 10, hence
 * 357, 155.
 */
const flakes = `<g fill="#4E2714"><rect x="340" y="150" width="34" height="10" rx="5" transform="rotate(24 357 155)"/><rect x="420" y="140" width="34" height="10" rx="5" transform="rotate(-30 437 145)"/><rect x="384" y="178" width="34" height="10" rx="5"/><rect x="450" y="172" width="30" height="10" rx="5" transform="rotate(30 465 177)"/></g>`;
/**
 * Drawn around 0, 0, so `x` and `y` place the berry wherever it is needed and `size` doesn't shift
 * it.
 */
const berry = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path d="M0 44C-46 14-42-30 0-26 42-30 46 14 0 44z" fill="url(#tomato)"/><path d="M-26-26L0-18l26-8-14-16h-24z" fill="url(#leaf)"/><g fill="#FFE7A8"><circle cx="-14" cy="-4" r="4"/><circle cx="10" cy="-6" r="4"/><circle cx="0" cy="12" r="4"/><circle cx="-8" cy="24" r="3"/><circle cx="14" cy="12" r="3"/></g></g>`;

const chocolateShake = shakeOf('url(#chocolate)', '#FFF7EA', flakes);
const strawberryShake = shakeOf('url(#pink)', '#D62300', berry(412, 84, 0.9));

const largeFries = (() => {
  // Seventeen sticks, 20 apart, from x 226 to 546. The remainder makes their tops uneven yet the
  // same each time: 96, 133, 100 and so on. The ninth stands upright and the outer ones lean 13.6
  // degrees away from it.
  const sticks = Array.from({ length: 17 }, (_, at) =>
    stick(226 + at * 20, 96 + ((at * 37) % 70), (at - 8) * 1.7),
  ).join('');
  // The box is drawn after the sticks and hides their lower ends, which reach at least y 326,
  // below the deepest point of its curved rim at 310.
  return `${shadow(400, 544, 170)}${sticks}<path d="M206 280c60 40 328 40 388 0l-46 240c-2 14-10 22-24 22H276c-14 0-22-8-24-22z" fill="url(#red)"/><path d="M206 280c60 40 328 40 388 0l-4 22c-64 38-316 38-380 0z" fill="#FFAA00"/>${brandMark(400, 424, 1.8)}`;
})();

/**
 * Rows of four, three, two and one, listed from the bottom so that upper pieces overlap lower
 * ones. Each piece is drawn at 0, 0 and moved by `scaled`; with its place given to `piece`
 * instead, the factor 0.8 would shrink the distances too, and 190 would become 152.
 */
const tenBites = `${shadow(400, 510, 270)}${[
  [190, 430, -8],
  [336, 446, 6],
  [478, 440, -4],
  [618, 424, 14],
  [262, 334, 10],
  [406, 342, -10],
  [548, 330, 6],
  [330, 236, -6],
  [474, 232, 12],
  [402, 144, 2],
]
  .map(([x, y, turn]) => scaled(piece(0, 0, turn!), x!, y!, 0.8))
  .join('')}`;

/**
 * `more` is drawn last, so it shows on the front of the box. Anything meant to be behind has to
 * come before the call.
 */
const box = (more: string) =>
  `${shadow(400, 536, 200)}<path d="M210 250h380l-20 266c-1 12-8 20-20 20H250c-12 0-19-8-20-20z" fill="url(#red)"/><path d="M210 250h380l-4 44H214z" fill="#FFAA00"/>${more}`;

/**
 * The red band covers the foot of the gold points, and its dots sit lowest in the middle, at 466
 * against 452 outside, to follow the band's curve.
 */
const paperCrown = `<path d="M196 460l-30-240 104 100 66-150 64 140 64-140 66 150 104-100-30 240z" fill="url(#gold)" stroke="#C97A08" stroke-width="8" stroke-linejoin="round"/><path d="M192 420h416l-6 56q-202 44-404 0z" fill="url(#red)"/>${brandMark(400, 366, 1.3, '#D62300')}<g fill="#FFF7EA"><circle cx="260" cy="452" r="11"/><circle cx="330" cy="462" r="11"/><circle cx="400" cy="466" r="11"/><circle cx="470" cy="462" r="11"/><circle cx="540" cy="452" r="11"/></g>`;

/**
 * Three faces meet at the front corner 400, 430, with the left side darkest; moving one corner
 * means changing it in each face that shares it. `more` lies on top.
 */
const brownie = (more = '') =>
  `${shadow(400, 490, 220)}<path d="M196 350l210-70 198 70-204 80z" fill="#6B3A1E"/><path d="M196 350l204 80v66L196 412z" fill="#3C1E10"/><path d="M400 430l204-80v62l-204 84z" fill="#502A16"/><g fill="#8E5A34"><circle cx="300" cy="348" r="9"/><circle cx="500" cy="350" r="10"/><circle cx="420" cy="396" r="8"/></g>${more}`;

/**
 * Already placed for the brownie: its foot, near y 320, falls on the top face, so it goes in
 * without a transform.
 */
const scoop = `<path d="M296 320c-6-88 40-140 106-140s112 52 106 140c-26 26-50 2-72 18s-48-10-72 4-46 2-68-22z" fill="url(#cream)"/><path d="M330 240c10-24 30-38 54-42" stroke="#fff" stroke-width="12" stroke-linecap="round" fill="none"/><path d="M330 210c20-34 124-40 146 4-14 26-30 4-46 22s-30-8-50 6-40-4-50-32z" fill="url(#caramel)"/>`;

/**
 * Reaches about 150 to each side of its centre, so size 0.9 at x 400 covers 265 to 535. It brings
 * no shadow; the caller adds one where it is wanted.
 */
const cookie = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path d="M-150 6c-4-90 64-146 150-146S154-88 150 4 84 146 0 146-148 92-150 6z" fill="url(#crisp)"/><g fill="#4E2714"><circle cx="-66" cy="-56" r="20"/><circle cx="30" cy="-84" r="17"/><circle cx="84" cy="-14" r="21"/><circle cx="-6" cy="6" r="19"/><circle cx="-86" cy="36" r="17"/><circle cx="44" cy="74" r="20"/><circle cx="-32" cy="92" r="15"/></g><path d="M-118-44c20-40 50-62 88-70" stroke="#FFE6AE" stroke-width="11" stroke-linecap="round" fill="none" opacity=".8"/></g>`;

const classic = foods.burger!;
const sunrise = burger('egg', 'cheese', 'beef');
/**
 * Other flavours come from replacing `url(#caramel)` in this text, which recolours both layers of
 * sauce and leaves the cream alone. They depend on that exact spelling in the original drawing.
 */
const sundae = foods.sundae!;

/** Meals, sizes and flavours, put together from the kitchen's drawings. */
export const dishes: Record<string, string> = {
  'large-soda': largeSoda,
  'large-fries': largeFries,
  'ten-nuggets': tenBites,
  'shared-nuggets': `${scaled(foods.nuggets!, -61, -1, 0.88)}${scaled(ingredients.dips!, 409, 277, 0.45)}`,
  'chocolate-shake': chocolateShake,
  'strawberry-shake': strawberryShake,
  'large-shake': wide(shakeOf('url(#cream)', '#D62300', cherry, band('#FFAA00')), 1.26),
  'large-chocolate-shake': wide(
    shakeOf('url(#chocolate)', '#FFF7EA', flakes, band('#FFAA00')),
    1.26,
  ),
  shakes: `${scaled(chocolateShake, -64, 44, 0.82)}${scaled(strawberryShake, 212, 44, 0.82)}${scaled(foods.shake!, 52, 60, 0.88)}`,
  'frozen-lemonade': `${straw}${shadow(400, 534, 120)}<path d="M292 190h216l-26 324c-1 12-8 20-20 20H338c-12 0-19-8-20-20z" fill="url(#frost)"/><path d="M276 200c-10-60 40-96 124-96s134 36 124 96c-24 22-44-2-62 12s-40-8-62 4-42-6-62 4-42-2-62-20z" fill="#FFF8CF"/><g fill="#fff"><circle cx="340" cy="152" r="11"/><circle cx="400" cy="134" r="9"/><circle cx="456" cy="160" r="12"/><circle cx="352" cy="280" r="9"/><circle cx="446" cy="320" r="11"/><circle cx="366" cy="470" r="9"/></g>${slice(400, 400, 1)}`,
  'strawberry-sundae': `${sundae.replaceAll('url(#caramel)', 'url(#tomato)')}${berry(410, 132, 1.1)}`,
  'little-sundae': `${scaled(sundae.replaceAll('url(#caramel)', 'url(#chocolate)'), 116, 130, 0.72)}`,
  brownie: brownie(scoop),
  'little-brownie': scaled(brownie(berry(404, 300, 1.2)), 100, 60, 0.76),
  'little-pie': scaled(foods.pie!, 100, 80, 0.74),
  'little-cookie': `${shadow(400, 470, 150)}${cookie(400, 340, 0.9)}`,
  'little-treats': `${scaled(foods.pie!, -30, 20, 0.74)}${cookie(590, 420, 0.86)}`,
  treats: `${scaled(sundae, -60, 30, 0.86)}${scaled(brownie(), 330, 220, 0.66)}`,
  cookie: `${shadow(400, 500, 220)}${cookie(300, 340, 1)}${cookie(500, 300, 1.15)}`,
  sunrise,
  'double-meal': meal(foods.fries!, foods.soda!, foods['double-burger']!),
  'chicken-meal': meal(foods.fries!, foods.juice!, foods.chicken!),
  'large-meal': meal(largeFries, largeSoda, classic, 1.04),
  'muffin-meal': meal(foods.hash!, foods.coffee!, foods.muffin!),
  meals: `${scaled(meal(largeFries, largeSoda, classic), 231, 30, 0.65)}${scaled(foods.combo!, -3, 201, 0.59)}`,
  duo: `${scaled(foods.fries!, 250, 10, 0.88)}${scaled(classic, -20, 130, 0.8)}`,
  'little-box': `${scaled(paperCrown, 240, 0, 0.4)}${box(`${scaled(foods.nuggets!, 220, 240, 0.45)}`)}`,
  'paper-crown': paperCrown,
  'big-heart': `${scaled(foods.heart!, -30, 150, 0.6)}${scaled(foods.heart!, 350, 150, 0.6)}${scaled(foods.heart!, 120, 0, 0.7)}`,
};
