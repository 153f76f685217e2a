import { Picture, type PictureProps } from '@/components/picture';
import { parseAssetID } from '@/components/picture/dimensions';
import { Box, type BoxProps } from '@/ruv/components/box';

interface Props extends Omit<BoxProps, 'children'>, Pick<PictureProps, 'image' | 'alt'> {}

/** A whole picture in some share of the page's width. It has its height before it has loaded. */
export function PagePicture({ image, alt = '', ...frame }: Props) {
  const { aspectRatio } = parseAssetID(image?.asset?._id ?? undefined).dimensions;
  if (!aspectRatio) return null;
  return (
    <Box overflow="hidden" {...frame} style={{ aspectRatio }}>
      <Picture image={image} alt={alt} width="full" height="full" />
    </Box>
  );
}
