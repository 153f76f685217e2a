import { Image as NativeImage, type ImageProps as NativeImageProps } from 'react-native';

import { createKitComponent, styleOf } from '../kit/component';
import type { KitProps } from '../kit/types';

export type ImageProps = Omit<KitProps<NativeImageProps>, 'source'> & {
  source?: NativeImageProps['source'];
  alt?: string;
};

export const Image = createKitComponent<ImageProps>('Image', (look, { alt = '', ...ordinary }) => (
  <NativeImage
    {...(ordinary as NativeImageProps)}
    alt={String(alt)}
    style={styleOf(look, ordinary) as NativeImageProps['style']}
  />
));
