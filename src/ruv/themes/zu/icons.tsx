/*
 * Draws the brand's icons and puts them into the shared registry under their names. Most are path
 * data handed to `draw`, those with fixed colours of their own go through `picture`, and one is a
 * component written out by hand. Registration runs as a side effect of loading the module, so it
 * must be imported before a screen asks for one of these names.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { POINTS_MARK } from '../shared/icons';
import { draw, picture } from '../shared/icons/draw';
import { registerSVG, type Drawing } from '../shared/icons/registry';

import { primitive } from './primitives';

const { zu } = primitive;

/**
 * The second subpath is the gap under the handle. It stays open because `ZuOrder` asks for the
 * even-odd fill.
 */
const bag = 'M18 7h-2a4 4 0 0 0-8 0H6L5 21h14zm-6-2a2 2 0 0 1 2 2h-4a2 2 0 0 1 2-2';
/**
 * One disc and eight rays, four straight and four diagonal, as closed shapes that don't overlap,
 * so the default fill rule will do.
 */
const sun =
  'M12 7a5 5 0 1 0 0 10 5 5 0 0 0 0-10M11 1h2v3h-2zM11 20h2v3h-2zM1 11h3v2H1zM20 11h3v2h-3zM4 5.4 5.4 4l2.1 2.1-1.4 1.4zM16.5 17.9l1.4-1.4L20 18.6 18.6 20zM4 18.6l2.1-2.1 1.4 1.4L5.4 20zM16.5 6.1 18.6 4 20 5.4l-2.1 2.1z';

/**
 * `fill` is taken out of the props because it colours the strokes here; passed on to the `Svg`, it
 * would no longer be an outline setting.
 */
const UpsellPlusRing: Drawing = ({ fill, ...props }) => {
  // An explicit `fill` wins over `color`, and the brand's brown steps in when neither is given.
  const color = fill ?? props.color ?? zu.$dodBrown;
  // Width and height stand before the spread, so callers can resize the icon; `viewBox` stands
  // after it, so they can't break the geometry. The outline is 1 unit wide and centred on its
  // edge, so a box from 0.5 to 29.5 fills exactly 0 to 30 without clipping.
  return (
    <Svg width={30} height={30} {...props} viewBox="0 0 30 30">
      <Rect x={0.5} y={0.5} width={29} height={29} rx={14.5} fill="none" stroke={color} />
      <Path d="M15 9v12M9 15h12" stroke={color} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
};

/**
 * `satisfies` checks the values yet keeps the exact keys, which `BrandDrawing` needs; a plain
 * `Record<string, Drawing>` annotation would turn that type into `string`.
 */
const drawings = {
  ZuAccount: draw(
    '0 0 24 24',
    'M12 12a4.5 4.5 0 1 0 0-9 4.5 4.5 0 0 0 0 9m0 2c-3.5 0-9 1.7-9 5v2h18v-2c0-3.3-5.5-5-9-5',
  ),
  ZuCode: draw('0 0 24 24', {
    d: 'M3 3h8v8H3zm2 2v4h4V5zm8-2h8v8h-8zm2 2v4h4V5zM3 13h8v8H3zm2 2v4h4v-4zm8-2h3v3h-3zm5 0h3v3h-3zm-5 5h3v3h-3zm5 0h3v3h-3z',
    evenOdd: true,
  }),
  ZuMirel: draw('0 0 32 32', { d: POINTS_MARK, evenOdd: true }),
  ZuMirelPass: picture(
    '0 0 24 24',
    <G>
      <Rect
        x={0.5}
        y={4.5}
        width={23}
        height={15}
        rx={2}
        fill={zu.$fieryRed}
        stroke="rgba(0,0,0,0.1)"
      />
      <Path d="M7 9h10M7 12h10M7 15h6" stroke={zu.$mayoEggWhite} strokeWidth={1.6} />
    </G>,
  ),
  ZuDaytime: draw('0 0 24 24', sun),
  ZuOffers: draw('0 0 24 24', {
    d: 'm21.4 11.6-9-9A2 2 0 0 0 11 2H4a2 2 0 0 0-2 2v7c0 .6.2 1 .6 1.4l9 9a2 2 0 0 0 2.8 0l7-7a2 2 0 0 0 0-2.8M6.5 8a1.5 1.5 0 1 1 0-3 1.5 1.5 0 0 1 0 3',
    evenOdd: true,
  }),
  ZuOrder: draw('0 0 24 24', { d: bag, evenOdd: true }),
  ZuRewards: draw(
    '0 0 24 24',
    'M5 5V3h14v2h3v3a5 5 0 0 1-4.5 5 6 6 0 0 1-4.5 3.9V19h4v2H7v-2h4v-2.1A6 6 0 0 1 6.5 13 5 5 0 0 1 2 8V5zm-1 2v1c0 1.3.8 2.4 2 2.8V7zm16 0h-2v3.8A3 3 0 0 0 20 8z',
  ),
  ZuSaving: draw('0 0 24 24', {
    d: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20m1.4 16v1.7h-2.3V18c-1.5-.3-2.7-1.2-2.8-2.9H10c.1.9.7 1.6 2.2 1.6 1.6 0 2-.8 2-1.3 0-.7-.4-1.3-2.3-1.8-2.2-.5-3.6-1.4-3.6-3.2 0-1.5 1.2-2.5 2.8-2.8V5.9h2.3v1.7c1.6.4 2.4 1.6 2.4 2.9h-1.7c0-.9-.6-1.6-1.9-1.6s-2 .6-2 1.4c0 .7.6 1.2 2.3 1.6 1.8.5 3.6 1.3 3.6 3.4 0 1.5-1.1 2.4-2.7 2.7',
    evenOdd: true,
  }),
  ZuSunrise: draw(
    '0 0 24 24',
    'M6 16a6 6 0 0 1 12 0zM2 18h20v2H2zM11 4h2v4h-2zM3.6 9.4 5 8l2.5 2.5-1.4 1.4zM16.5 10.5 19 8l1.4 1.4-2.5 2.5z',
  ),
  ZuUpsellPlus: picture(
    '0 0 44 44',
    <G>
      <Circle cx={22} cy={22} r={12} fill={zu.$fieryRed} />
      <Path d="M22 17v10M17 22h10" stroke="#FFFFFF" strokeWidth={2} strokeLinecap="round" />
    </G>,
    44,
  ),
  ZuUpsellPlusV2: UpsellPlusRing,
} satisfies Record<string, Drawing>;

export type BrandDrawing = keyof typeof drawings;

// The keys are the registry names, so renaming one also changes what callers must ask for. An
// `import type` of `BrandDrawing` alone is erased and doesn't run this loop.
for (const [name, drawing] of Object.entries(drawings)) registerSVG(name, drawing);
