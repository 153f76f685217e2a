/*
 * Draws the brand's logos as vectors and registers them by name when the module loads. The primary
 * logo is the mark alone; the others set a line of text beside it.
 */
import Svg, { G, Path, Text as SvgText, type SvgProps } from 'react-native-svg';

import { registerSVG, type Drawing } from '../shared/icons/registry';

import { primitive } from './primitives';

const { zu } = primitive;

/** The brand's mark: a V with a flame. */
const mark = (
  <G>
    <Path d="M6 26h18l12 32 12-32h18L44 78q-8 10-16 0Z" fill={zu.$fieryRed} />
    <Path
      d="M36 10c8 8 6 13 3 16 1-5-3-7-4-10-3 5-6 7-4 12-6-5-3-13 5-18Z"
      fill={zu.$meltyYellow}
    />
  </G>
);

/**
 * `width` is in viewBox units and must leave room for the text, which starts at 76; longer wording
 * needs a larger number, as 260 for `velkaro` and 410 for `tamsel rewards`. The height is fixed at
 * 100.
 */
const wordLogo = (text: string, width: number): Drawing =>
  function WordLogo(props: SvgProps) {
    return (
      <Svg {...props} viewBox={`0 0 ${width} 100`}>
        {mark}
        <SvgText x={76} y={66} fontSize={46} fontFamily="Tessel-Bold" fill={zu.$dodBrown}>
          {text}
        </SvgText>
      </Svg>
    );
  };

registerSVG('ZuLogoPrimary', (props: SvgProps) => (
  <Svg {...props} viewBox="0 0 72 92">
    {mark}
  </Svg>
));
registerSVG('ZuLogoSecondary', wordLogo('velkaro', 260));
registerSVG('ZuLogoTamselProg', wordLogo('tamsel rewards', 410));
registerSVG('ZuLogoTamselProgFR', wordLogo('récompenses tamsel', 520));
