import { useWindowDimensions } from 'react-native';

import type { IncentiveUIData } from '@/components/loyalty/incentive-data';
import { Picture } from '@/components/picture';
import { Center } from '@/ruv/components/box';
import { primitive } from '@/ruv/themes/zu/primitives';

import { BackgroundPicture } from '../background-picture';

const MIN_HEIGHT = 200;

/** The food, as large as leaves room for what it costs and how to get it. */
export function IncentivePicture({
  image,
  imageDescription,
  backgroundImage,
}: Pick<IncentiveUIData, 'image' | 'imageDescription' | 'backgroundImage'>) {
  const { height } = useWindowDimensions();
  const side = `${Math.max(Math.round(height / 4), MIN_HEIGHT)}px` as const;
  return (
    <Center
      width="full"
      height={side}
      borderRadius="xl"
      overflow="hidden"
      bg={primitive.zu.$meltyYellowOpacity20}
    >
      <BackgroundPicture image={backgroundImage} />
      {image ? (
        <Picture image={image} alt={imageDescription} width={side} height={side} objectFitContain />
      ) : null}
    </Center>
  );
}
