/** The kitchen's drawings, each on a sheet of 800 by 600 without a ground. */

const shade = (id: string, from: string, to: string, isAcross = false) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${isAcross ? 1 : 0}" y2="${isAcross ? 0 : 1}"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/**
 * Gradients that the drawings name as `url(#bun)` and so on. This text has to be in the same SVG
 * as the drawing, or those fills find nothing. They run from top to bottom, or from left to right
 * where the last argument is true, and stretch over the box of the shape they fill, so one
 * gradient suits shapes of different sizes and places.
 */
export const shades = [
  shade('bun', '#F7C06A', '#C8762A'),
  shade('bun-low', '#E9A54E', '#B7651F'),
  shade('beef', '#7A4526', '#3C1E10'),
  shade('veggie', '#A8612F', '#6A351A'),
  shade('crisp', '#F3B24C', '#C0701B'),
  shade('cheese', '#FFD25A', '#F6A81C'),
  shade('leaf', '#A6D65B', '#5E9E2E'),
  shade('tomato', '#EE5A3B', '#C22A19'),
  shade('red', '#E8341C', '#B51B08', true),
  shade('white', '#FFFFFF', '#E4DCCF', true),
  shade('fry', '#FFDD7A', '#EDA92B', true),
  shade('cola', '#5A2A14', '#2A1008', true),
  shade('lemon', '#FFF0A0', '#F4CF45', true),
  shade('cream', '#FFFDF6', '#EBDDC2'),
  shade('caramel', '#D98A2C', '#A65812'),
  shade('paper', '#D9B382', '#B98A52', true),
  shade('gold', '#FFC94D', '#EE9A12'),
  shade('chocolate', '#8A5230', '#4E2714', true),
  shade('pink', '#FFD3DA', '#F39AAB', true),
  shade('frost', '#FFFBE0', '#F3D96A'),
  shade('ice', '#F4FBFF', '#BFE0F0'),
  shade('green', '#8CC04A', '#4B7F22', true),
  shade('bacon', '#D9583A', '#9E2A17', true),
].join('');

/**
 * `width` is the radius, not the full breadth: 130 gives an ellipse 260 across and 23.4 high, as
 * the other radius is 9 percent of it.
 */
export const shadow = (x: number, y: number, width: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${width * 0.09}" fill="#3C1E10" opacity=".16"/>`;

/**
 * Each row is x, y and a turn in degrees. The turn names the seed's own centre; without it the
 * seed would swing around the corner of the sheet.
 */
const seeds = [
  [318, 176, -24],
  [366, 148, -10],
  [420, 142, 6],
  [474, 156, 18],
  [340, 206, -14],
  [396, 184, 4],
  [452, 196, 14],
  [510, 196, 28],
]
  .map(
    ([x, y, turn]) =>
      `<ellipse cx="${x}" cy="${y}" rx="11" ry="6" fill="#FFF1CE" transform="rotate(${turn} ${x} ${y})"/>`,
  )
  .join('');

/**
 * Spans y 104 to 286. Fillings start at 280, so the bun overlaps the first by 6 and leaves no gap.
 * `burger` relies on both numbers.
 */
const bunTop = `<path d="M196 262C196 150 290 104 400 104s204 46 204 158c0 16-12 24-30 24H226c-18 0-30-8-30-24z" fill="url(#bun)"/><path d="M232 214c12-52 66-84 130-88" stroke="#FFE3AC" stroke-width="12" stroke-linecap="round" fill="none" opacity=".7"/>${seeds}`;

/**
 * A strip 16 high above `y` with a wavy lower edge. Nine waves of 46 make it 414 wide, from 193 to
 * 607, slightly wider than the bun. Each wave hangs 17 below `y`, half the depth of its control
 * point.
 */
const wave = (y: number, color: string) => {
  const waves = Array.from({ length: 9 }, () => 'q23 34 46 0').join('');
  return `<path d="M193 ${y}${waves}l0 -16H193z" fill="${color}"/>`;
};

/** What lies between the buns, from the top: how high it is and how it is drawn at a height. */
const fillings: Record<string, [height: number, draw: (y: number) => string]> = {
  leaf: [22, (y) => wave(y + 14, 'url(#leaf)')],
  tomato: [
    24,
    (y) =>
      `<rect x="212" y="${y}" width="180" height="24" rx="12" fill="url(#tomato)"/><rect x="408" y="${y}" width="180" height="24" rx="12" fill="url(#tomato)"/>`,
  ],
  cheese: [
    16,
    (y) =>
      `<path d="M204 ${y}h392l-52 16 -40 38 -52 -38H310l-44 26 -34 -26z" fill="url(#cheese)"/>`,
  ],
  beef: [
    54,
    (y) =>
      `<rect x="198" y="${y}" width="404" height="54" rx="27" fill="url(#beef)"/><path d="M230 ${y + 16}h120M390 ${y + 22}h96M520 ${y + 14}h46" stroke="#9A5C36" stroke-width="6" stroke-linecap="round" opacity=".6"/>`,
  ],
  veggie: [
    50,
    (y) =>
      `<rect x="200" y="${y}" width="400" height="50" rx="25" fill="url(#veggie)"/><g fill="#E8B04A"><circle cx="260" cy="${y + 20}" r="6"/><circle cx="350" cy="${y + 30}" r="5"/><circle cx="450" cy="${y + 18}" r="6"/><circle cx="540" cy="${y + 28}" r="5"/></g><g fill="#6FA83A"><circle cx="300" cy="${y + 32}" r="5"/><circle cx="410" cy="${y + 24}" r="6"/><circle cx="500" cy="${y + 34}" r="5"/></g>`,
  ],
  chicken: [
    62,
    (y) =>
      `<path d="M190 ${y + 30}c0-28 30-24 46-30s40 6 62 0 44-4 68 2 46-6 70 0 44-6 66 0 54-4 72 2 36 6 36 28-22 26-40 30-44-6-66 0-50 4-74-2-44 6-66 0-52 6-72 0-102 0-102-30z" fill="url(#crisp)"/><g stroke="#A85B14" stroke-width="5" stroke-linecap="round" opacity=".55"><path d="M240 ${y + 24}l14 8M310 ${y + 40}l16-6M390 ${y + 20}l12 10M470 ${y + 38}l14-8M548 ${y + 22}l12 8"/></g>`,
  ],
  egg: [
    30,
    (y) =>
      `<path d="M176 ${y + 14}c4-22 44-14 74-16s54-6 92 0 70-6 104 2 84-6 116 0 68 0 62 16-40 18-78 14-70 10-112 6-72 8-112 2-62 6-100 2-50-6-46-26z" fill="#FFFDF6"/><ellipse cx="420" cy="${y + 8}" rx="92" ry="20" fill="#FFB81C"/>`,
  ],
  sauce: [
    10,
    (y) =>
      `<path d="M206 ${y}h388c-6 18-24 12-34 8-16-4-20 22-38 16-20-6-26-16-50-14-28 2-36 20-62 12-24-6-40-16-62-10-26 8-40 10-62 2-26-8-70 8-80-14z" fill="#FFF3DC"/>`,
  ],
};

/**
 * Stacks the named fillings from the top down between two bun halves, then fits the result to the
 * sheet. Names must be keys of `fillings`; another name throws when its entry is taken apart. A
 * name may be repeated, as in the double burger.
 */
export function burger(...names: string[]): string {
  // The top of the next filling. It is shared by the steps below: after the loop it marks where
  // the lower bun begins, so the bun and the size can only be worked out then.
  let y = 280;
  const drawn = names.map((name) => {
    const [height, draw] = fillings[name]!;
    const part = draw(y);
    // Moves on by the filling's nominal height, not by all that it draws. Cheese counts as 16 but
    // its corner hangs to 54, over whatever lies beneath.
    y += height;
    return part;
  });
  // The lower bun is 68 high, and that number returns in the size and the shift below. For leaf,
  // tomato, sauce and beef, 22 + 24 + 10 + 54 brings `y` from 280 to 390, so the burger ends at
  // 458.
  const low = `<path d="M202 ${y}h396c6 44-14 68-54 68H256c-40 0-60-24-54-68z" fill="url(#bun-low)"/>`;
  // What lies lower is drawn first, so that cheese and leaves hang over it.
  const size = Math.min(1, 420 / (y + 68 - 104));
  // Scales about the middle line, x 400, and brings the burger's vertical middle to 300. With `y`
  // at 390 the height is 354, which is under 420, so the size stays 1 and the shift is 300 - 281 =
  // 19. Shrinking begins once the fillings add up to more than 176.
  const moved = `translate(${400 * (1 - size)} ${300 - ((104 + y + 68) / 2) * size}) scale(${size})`;
  // `reverse` changes the list in place, which is harmless because nothing reads it afterwards.
  // The top bun comes last and covers the upper edge of the first filling.
  return `<g transform="${moved}">${shadow(400, y + 72, 220)}${low}${drawn.reverse().join('')}${bunTop}</g>`;
}

/**
 * Drawn around 0, 0 and 68 wide at size 1, so 1.5 gives 102. The pale default suits dark or red
 * grounds; pale ones need a colour passed in.
 */
const brandMark = (x: number, y: number, size: number, color = '#FFF7EA') =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M-34 -30h20L0 18 14 -30h20L10 38c-3 8-17 8-20 0z" fill="${color}"/>`;

/**
 * `turn` is in degrees, clockwise. The pivot is at y 400 for every stick, below most of its
 * length, so the tips fan out while the feet stay close together. With top 178 and a turn of 13,
 * the tip moves about 50 to the right.
 */
export const stick = (x: number, top: number, turn: number) =>
  `<rect x="${x}" y="${top}" width="22" height="230" rx="4" fill="url(#fry)" transform="rotate(${turn} ${x + 11} 400)"/>`;

const fries = (() => {
  // Rows are x, top and turn. The last three are shorter and are drawn in front of the others,
  // filling the gaps between them.
  const sticks = [
    [292, 176, -13],
    [320, 138, -8],
    [350, 158, -4],
    [378, 112, -1],
    [406, 140, 2],
    [434, 108, 5],
    [460, 152, 8],
    [486, 178, 13],
    [336, 196, -10],
    [394, 178, 0],
    [446, 192, 9],
  ]
    .map(([x, top, turn]) => stick(x!, top!, turn!))
    .join('');
  // The box has to follow the sticks, because its front hides their feet. The highest stick, with
  // top 108, ends at 338, well below the rim, which dips from 290 to about 316.
  return `${shadow(400, 536, 130)}${sticks}<path d="M268 290c40 34 224 34 264 0l-34 228c-2 12-8 18-20 18H322c-12 0-18-6-20-18z" fill="url(#red)"/><path d="M268 290c40 34 224 34 264 0l-3 20c-44 32-214 32-258 0z" fill="#FFF7EA" opacity=".35"/>${brandMark(400, 420, 1.5)}`;
})();

/**
 * Drawn around 0, 0, turned there and only then moved, so `x` and `y` stay the middle of the piece
 * whatever its turn. It adds no shadow, which lets callers pile up several over one.
 */
export const piece = (x: number, y: number, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><path d="M-84-10c-4-36 30-50 62-46s58-12 82 8 30 62 2 80-52 8-80 14-62-12-66-56z" fill="url(#crisp)"/><g stroke="#A85B14" stroke-width="5" stroke-linecap="round" opacity=".5"><path d="M-46-18l16 8M0-30l12 10M34 0l16-8M-20 18l18-4"/></g></g>`;

/**
 * Three pieces, then two, then one. The pile is listed from the bottom, since later pieces cover
 * earlier ones.
 */
const nuggets = `${shadow(400, 478, 230)}${piece(270, 396, -8)}${piece(420, 412, 6)}${piece(550, 388, 14)}${piece(340, 290, 10)}${piece(490, 288, -14)}${piece(412, 196, 4)}`;

/**
 * Two outlines make the ring: a dark one 52 wide and a golden one 44 wide, lifted by 5. That
 * leaves a dark edge of 9 below and none above, which reads as thickness. Neither is filled, so
 * what lies behind shows through the hole.
 */
const ring = (x: number, y: number, size: number, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})"><ellipse rx="118" ry="62" fill="none" stroke="#A65B14" stroke-width="52"/><ellipse cy="-5" rx="118" ry="62" fill="none" stroke="url(#crisp)" stroke-width="44"/><path d="M-108-30q40-40 108-40" fill="none" stroke="#FFE0A0" stroke-width="8" stroke-linecap="round" opacity=".7"/></g>`;

const rings = `${shadow(400, 490, 230)}${ring(300, 400, 1, -6)}${ring(510, 396, 0.95, 8)}${ring(400, 290, 1, 3)}${ring(404, 188, 0.82, -5)}`;

/**
 * Drawn around 0, 0, from -90 to 80. The second part of the path is a single line with no area, so
 * it shows only as the vein, in the stroke's colour.
 */
export const leaf = (x: number, y: number, turn: number, size = 1) =>
  `<path transform="translate(${x} ${y}) rotate(${turn}) scale(${size})" d="M0 80C-70 40-70-50 0-90 70-50 70 40 0 80zM0 70V-60" fill="url(#leaf)" stroke="#4E8A26" stroke-width="5"/>`;

/**
 * The bowl is drawn last and starts at y 310, cutting off the lower parts of the leaves, tomatoes
 * and onion rings so that they seem to lie inside.
 */
const salad = `${shadow(400, 500, 190)}${leaf(270, 270, -50)}${leaf(350, 220, -18, 1.1)}${leaf(450, 214, 16, 1.1)}${leaf(534, 272, 52)}<circle cx="330" cy="290" r="40" fill="url(#tomato)"/><circle cx="470" cy="284" r="44" fill="url(#tomato)"/><g fill="none" stroke="#C98BB9" stroke-width="9"><circle cx="400" cy="276" r="40"/><circle cx="400" cy="276" r="24"/></g><path d="M190 310h420c0 120-80 186-210 186S190 430 190 310z" fill="url(#white)"/><path d="M190 310h420l-2 24H192z" fill="#D62300"/>`;

/**
 * `body` takes any paint, such as a gradient's address, and `mark` must stand out against it. The
 * shadow is included, so a caller shouldn't add a second one. The mouth runs from x 292 to 508 at
 * y 196, and lid and straw are placed to fit it.
 */
export const cup = (body: string, mark = '#FFF7EA') =>
  `${shadow(400, 534, 120)}<path d="M292 196h216l-26 318c-1 12-8 20-20 20H338c-12 0-19-8-20-20z" fill="${body}"/><path d="M310 210l22 300" stroke="#fff" stroke-width="14" stroke-linecap="round" opacity=".25"/>${brandMark(400, 380, 1.5, mark)}`;
/**
 * Reaches 20 past the cup's mouth on both sides and 6 below its edge, so it has to be drawn after
 * the cup to cover the seam.
 */
export const lid = `<rect x="272" y="164" width="256" height="38" rx="14" fill="url(#white)"/><rect x="296" y="146" width="208" height="24" rx="10" fill="#F4EDE0"/>`;
/**
 * Its lower end is at y 150, inside the upper part of the lid. Drawn before the lid, it seems to
 * come out of it.
 */
export const straw = `<path d="M420 150l26-104 64-12" fill="none" stroke="#D62300" stroke-width="16" stroke-linejoin="round" stroke-linecap="round"/>`;

const soda = `${straw}${cup('url(#red)')}${lid}`;
const coffee = `<g fill="none" stroke="#CDBBA4" stroke-width="9" stroke-linecap="round" opacity=".8"><path d="M360 116c-18-24 18-40 0-66M412 112c-18-24 18-40 0-66M464 116c-18-24 18-40 0-66"/></g>${cup('url(#paper)', '#502314')}${lid}`;

/**
 * The outer circle shows as a rind 8 wide. Three lines through the centre divide the inside into
 * six parts.
 */
export const slice = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><circle r="52" fill="#F0BE2E"/><circle r="44" fill="#FFF6C8"/><g stroke="#F0BE2E" stroke-width="5"><path d="M-42 0h84M-21-36l42 72M21-36l-42 72"/></g></g>`;
/**
 * This glass is half transparent, so the drink is a second, slightly narrower shape inside it. Ice
 * and one slice float in front of the drink, and the last slice sits on the left of the rim, at
 * 300, 168.
 */
const juice = `${straw}${shadow(400, 534, 120)}<path d="M292 170h216l-26 344c-1 12-8 20-20 20H338c-12 0-19-8-20-20z" fill="#fff" opacity=".55"/><path d="M300 226h200l-22 286c-1 8-6 14-16 14H338c-10 0-15-6-16-14z" fill="url(#lemon)"/><rect x="330" y="250" width="58" height="58" rx="10" fill="#fff" opacity=".7" transform="rotate(-12 360 280)"/><rect x="414" y="280" width="58" height="58" rx="10" fill="#fff" opacity=".6" transform="rotate(14 440 310)"/>${slice(400, 410, 1)}${slice(300, 168, 1.1)}`;

/**
 * Its base runs from 296 to 510 at y 196, made for a cup whose mouth is at 190: the overlap of 6
 * hides the cup's edge. A cup of another width or height needs a transform around it.
 */
export const swirl = `<path d="M296 196c-20-40 28-60 44-62 0-34 44-44 62-42 10-34 44-30 46-2 36-4 56 22 44 48 30 4 42 36 18 58z" fill="url(#cream)"/><path d="M326 168c40 18 110 18 152-4M356 128c24 12 66 12 92-2" stroke="#E0CDA9" stroke-width="7" stroke-linecap="round" fill="none"/>`;
/**
 * The lower edge is at y 112 and the cream's peak near 90, so the cherry sinks in a little. It
 * must come after the swirl.
 */
export const cherry = `<path d="M424 78c4-24 18-40 44-46" stroke="#6B3A1E" stroke-width="7" fill="none" stroke-linecap="round"/><circle cx="420" cy="88" r="24" fill="url(#tomato)"/><circle cx="412" cy="80" r="6" fill="#fff" opacity=".7"/>`;
const shake = `${shadow(400, 534, 110)}<path d="M296 190h208l-30 324c-1 12-8 20-20 20H346c-12 0-19-8-20-20z" fill="url(#cream)"/><path d="M312 210l26 296" stroke="#fff" stroke-width="16" stroke-linecap="round"/>${brandMark(400, 380, 1.5, '#D62300')}${swirl}${cherry}`;
/**
 * The swirl is moved by 70 and slightly flattened, which puts its base at 196 × 0.98 + 70, about
 * 262, just below the rim at 250. Both layers of sauce are filled with `url(#caramel)`, and
 * `dishes.ts` replaces that text to get other flavours, so keep the spelling and use it for sauce
 * alone.
 */
const sundae = `${shadow(400, 520, 130)}<path d="M262 250h276l-40 236c-3 20-14 32-34 32H336c-20 0-31-12-34-32z" fill="#fff" opacity=".75"/><path d="M276 290h248l-32 190c-2 14-10 22-24 22H332c-14 0-22-8-24-22z" fill="url(#cream)"/><path d="M274 290c30 60 46 10 66 46s40-14 62 18 40-22 60 4 40-24 64-68z" fill="url(#caramel)"/><g transform="translate(-6 70) scale(1.02 .98)">${swirl}</g><path d="M320 236c20-30 50-10 70-44s50 10 66-10 40 24 38 54c-16 24-30-10-48 6s-32-16-54 4-50-20-72-10z" fill="url(#caramel)"/>`;
/**
 * The seam is a dashed line: dashes of 3 with round ends, 7 wide, come out as dots about 10 long
 * with gaps of 11.
 */
const pie = `${shadow(400, 446, 230)}<path d="M190 250c0-30 22-52 52-52h316c30 0 52 22 52 52v112c0 30-22 52-52 52H242c-30 0-52-22-52-52z" fill="url(#crisp)"/><path d="M222 252c0-14 10-24 24-24h308c14 0 24 10 24 24v108c0 14-10 24-24 24H246c-14 0-24-10-24-24z" fill="none" stroke="#FFE0A0" stroke-width="7" stroke-dasharray="3 18" stroke-linecap="round"/><g stroke="#8E3F12" stroke-width="15" stroke-linecap="round"><path d="M310 270l34 70M384 270l34 70M458 270l34 70"/></g><g fill="none" stroke="#D8C8B0" stroke-width="9" stroke-linecap="round"><path d="M340 168c-18-22 18-38 0-62M400 162c-18-22 18-38 0-62M460 168c-18-22 18-38 0-62"/></g>`;
/**
 * Built from fixed shapes and not through `burger`, so moving one layer doesn't move the rest. The
 * order is lower bun, cheese, egg, upper bun, and the last covers the top of the yolk.
 */
const muffin = `${shadow(400, 478, 200)}<path d="M206 390h388c6 48-20 78-60 78H266c-40 0-66-30-60-78z" fill="url(#bun-low)"/><path d="M198 366h404l-46 22-40 32-50-30H320l-44 28-38-30z" fill="url(#cheese)"/><path d="M186 340c0-28 34-34 70-30s60-12 98-8 70-8 106-2 70-4 98 4 56 10 56 34-30 36-70 32-70 10-108 6-76 8-112 0-138 4-138-36z" fill="#FFFDF6"/><ellipse cx="420" cy="330" rx="96" ry="24" fill="#FFB81C"/><path d="M206 300c-8-90 66-142 194-142s202 52 194 142c-1 12-10 18-24 18H230c-14 0-23-6-24-18z" fill="url(#bun)"/><g fill="#FFF1CE" opacity=".8"><circle cx="300" cy="226" r="5"/><circle cx="352" cy="200" r="4"/><circle cx="430" cy="196" r="5"/><circle cx="500" cy="226" r="4"/><circle cx="400" cy="240" r="5"/><circle cx="460" cy="262" r="4"/></g>`;
const brown = (x: number, y: number, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><rect x="-130" y="-58" width="260" height="116" rx="52" fill="url(#crisp)"/><g stroke="#FFE6AE" stroke-width="7" stroke-linecap="round" opacity=".8"><path d="M-84-20l30 10M-30 12l32-14M20-26l28 14M60 16l30-10M-70 26l24-6"/></g></g>`;
const hash = `${shadow(400, 486, 220)}${brown(340, 400, -8)}${brown(480, 330, 10)}${brown(370, 232, -4)}`;

/**
 * Shrinks towards the sheet's top left corner and then moves, so a point p lands at p × size plus
 * the shift. With 4, 40 and 0.74 the sheet's middle, 400, 300, lands on 300, 262. To keep the
 * middle in place, pass 400 × (1 - size) and 300 × (1 - size).
 */
const scaled = (drawing: string, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${drawing}</g>`;

const classic = burger('leaf', 'tomato', 'sauce', 'beef');
/**
 * Fries and soda come first, so the burger stands in front of both.
 */
const combo = `${scaled(fries, 4, 40, 0.74)}${scaled(soda, 296, 20, 0.78)}${scaled(classic, 84, 150, 0.78)}`;
/**
 * The torn edge is ten strokes of 30, alternately 22 up and 22 down, which add up to the bag's
 * width of 300.
 */
const bag = `${shadow(400, 540, 170)}<path d="M250 170l30-22 30 22 30-22 30 22 30-22 30 22 30-22 30 22 30-22 30 22v346c0 14-8 22-22 22H272c-14 0-22-8-22-22z" fill="url(#paper)"/><path d="M250 230h300" stroke="#A97B45" stroke-width="5" opacity=".5"/>${brandMark(400, 370, 2.4, '#D62300')}`;
const heart = `<path d="M400 506C250 400 196 320 214 236c16-74 118-98 186-12 68-86 170-62 186 12 18 84-36 164-186 270z" fill="url(#red)"/><path d="M262 230c10-26 40-38 66-30" stroke="#FFB9A8" stroke-width="15" stroke-linecap="round" fill="none"/>${brandMark(400, 340, 1.9)}`;

/**
 * Finished drawings by name, built once while the module loads. The type accepts any string as a
 * key, so a misspelt name isn't caught by the compiler and gives undefined; `dishes.ts` reads
 * these with `!` and counts on the names staying as they are.
 */
export const foods: Record<string, string> = {
  burger: classic,
  'double-burger': burger('leaf', 'sauce', 'cheese', 'beef', 'cheese', 'beef'),
  chicken: burger('leaf', 'sauce', 'chicken'),
  veggie: burger('leaf', 'tomato', 'sauce', 'veggie'),
  fries,
  rings,
  nuggets,
  salad,
  soda,
  coffee,
  juice,
  shake,
  sundae,
  pie,
  muffin,
  hash,
  combo,
  bag,
  heart,
};
export { brandMark, scaled };
