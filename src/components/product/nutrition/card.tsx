import type { ReactNode } from 'react';

import { Picture } from '@/components/picture';
import type { ImageReference } from '@/remote/build-image-url';
import { Box } from '@/ruv/components/box';
import { Pressable } from '@/ruv/components/pressable';

interface Props {
  image?: ImageReference | null;
  /** Below the picture. */
  children: ReactNode;
  imageHeightWidthRatio?: number;
  onPress: () => void;
  /** The card's width. */
  size?: number;
}

/** A product that opens to what is in it. */
export const Card = ({ image, children, imageHeightWidthRatio = 0.75, onPress, size }: Props) => (
  <Pressable
    bg="token.background-pattern"
    borderRadius={8}
    shadow={1}
    width={size === undefined ? 'full' : `${size}px`}
    onPress={onPress}
  >
    {image ? (
      <Box width="full" aspectRatio={1 / imageHeightWidthRatio}>
        <Picture image={image} alt="" objectFitContain width="full" height="full" />
      </Box>
    ) : null}
    {children}
  </Pressable>
);
