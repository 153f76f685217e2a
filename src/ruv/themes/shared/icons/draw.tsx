import type { ReactNode } from 'react';
import Svg, { G, Path, Rect, Text as SvgText, type SvgProps } from 'react-native-svg';

import { primitive } from '../../zu/primitives';

import type { Drawing } from './registry';

const { zu } = primitive;
export const BROWN = zu.$dodBrown;

export interface Shape {
  d: string;
  /** A colour of its own; without it the shape takes the icon's colour. */
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  evenOdd?: boolean;
}

const shapes = (paths: readonly (string | Shape)[], own: string): ReactNode =>
  paths.map((path, at) => {
    const { d, fill, stroke, strokeWidth, evenOdd } =
      typeof path === 'string' ? ({ d: path } as Shape) : path;
    return (
      <Path
        key={at}
        d={d}
        fill={fill ?? own}
        stroke={stroke}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
        fillRule={evenOdd ? 'evenodd' : undefined}
      />
    );
  });

/** A drawing in one colour, that of `fill` or else of the icon. */
export function draw(viewBox: string, ...paths: readonly (string | Shape)[]): Drawing {
  return function PathDrawing(props: SvgProps) {
    const own = String(props.fill ?? props.color ?? BROWN);
    return (
      <Svg {...props} viewBox={viewBox}>
        {shapes(paths, own)}
      </Svg>
    );
  };
}

/** A drawing of a fixed size, whatever size it is given. */
export function drawAt(
  size: number,
  viewBox: string,
  ...paths: readonly (string | Shape)[]
): Drawing {
  const Inner = draw(viewBox, ...paths);
  return function FixedDrawing(props: SvgProps) {
    return <Inner {...props} width={size} height={size} />;
  };
}

/** A drawing with its own colours and, unless told otherwise, its own size. */
export function picture(viewBox: string, content: ReactNode, size?: number): Drawing {
  return function PictureDrawing(props: SvgProps) {
    return (
      <Svg {...(size ? { width: size, height: size } : undefined)} {...props} viewBox={viewBox}>
        {content}
      </Svg>
    );
  };
}

const CARD = { x: 0.5, y: 4.5, width: 23, height: 15, rx: 2 };

export const cardOutline = (fill: string, border = 'rgba(0,0,0,0.3)'): ReactNode => (
  <Rect {...CARD} fill={fill} stroke={border} />
);

/** A payment card: a coloured card with its network's name or sign. */
export function card({
  fill = '#FFFFFF',
  border = true,
  text,
  textColor = '#FFFFFF',
  textSize = 6,
  italic = false,
  children,
}: {
  fill?: string;
  border?: boolean;
  text?: string;
  textColor?: string;
  textSize?: number;
  italic?: boolean;
  children?: ReactNode;
}): Drawing {
  return picture(
    '0 0 24 24',
    <G>
      {cardOutline(fill, border ? undefined : fill)}
      {children}
      {text ? (
        <SvgText
          x={12}
          y={12 + textSize * 0.36}
          fontSize={textSize}
          fontFamily="Tessel-Bold"
          fontStyle={italic ? 'italic' : 'normal'}
          fill={textColor}
          textAnchor="middle"
        >
          {text}
        </SvgText>
      ) : null}
    </G>,
  );
}
