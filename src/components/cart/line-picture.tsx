import { Picture } from '@/components/picture';
import type { ImageReference } from '@/remote/build-image-url';
import { Box } from '@/ruv/components/box';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { mapImageResourceToSanityImage } from '@/state/menu/unified/images';

interface Props {
  /** Of the product in the menu, which has the picture of what the gateway has built. */
  id: string;
  image?: ImageReference | null;
  name: string;
}

/** Keeps its place while the menu, which may have the picture, is still loading. */
export function LinePicture({ id, image, name }: Props) {
  const { indexedMenu } = useUnifiedMenuContext();
  const inMenu = image ? undefined : indexedMenu.find(id)?.image?.resource;
  return (
    <Box width="72px" height="72px">
      <Picture
        image={inMenu ? mapImageResourceToSanityImage(inMenu) : image}
        alt={name}
        width="72px"
        height="72px"
        borderRadius="md"
      />
    </Box>
  );
}
