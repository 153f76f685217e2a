import qrcode from 'qrcode-generator';
import Svg, { Path } from 'react-native-svg';

import { Center, type BoxProps } from '@/ruv/components/box';
import { addWithConfig } from '@/ruv/kit/component';

export interface QRCodeProps extends BoxProps {
  /** The text to encode. */
  barcode: string;
  options?: { width?: number; color?: { light?: string; dark?: string } } & Record<string, unknown>;
}

/** Scanners need some light around the code. */
const QUIET_ZONE = 2;

function encode(text: string) {
  const code = qrcode(0, 'M');
  code.addData(text);
  code.make();
  const count = code.getModuleCount();
  let path = '';
  for (let row = 0; row < count; row += 1) {
    for (let column = 0; column < count; column += 1) {
      if (code.isDark(row, column)) path += `M${column} ${row}h1v1h-1z`;
    }
  }
  return { path, count };
}

function Code({ barcode, options = {}, ...frame }: QRCodeProps) {
  const { width = 150, color = {} } = options;
  const { light = '#fff', dark = '#000' } = color;
  const { path, count } = encode(barcode);
  const side = count + 2 * QUIET_ZONE;
  return (
    <Center bg={light as '#fff'} {...frame}>
      <Svg width={width} height={width} viewBox={`${-QUIET_ZONE} ${-QUIET_ZONE} ${side} ${side}`}>
        <Path d={path} fill={dark} />
      </Svg>
    </Center>
  );
}

/** A square code for the restaurant's scanner. */
export const QRCode = addWithConfig(Code);
export default QRCode;
