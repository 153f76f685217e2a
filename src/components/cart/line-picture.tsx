import { Picture } from '@/components/picture';
import type { ImageReference } from '@/remote/build-image-url';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { mapImageResourceToSanityImage } from '@/state/menu/unified/images';

interface Props {
  /** Of the product in the menu, which has the picture of what the gateway has built. */
  id: string;
  image?: ImageReference | null;
  name: string;
}

export function LinePicture({ id, image, name }: Props) {
  const { indexedMenu } = useUnifiedMenuContext();
  const inMenu = image ? undefined : indexedMenu.find(id)?.image?.resource;
  return (
    <Picture
      image={inMenu ? mapImageResourceToSanityImage(inMenu) : image}
      alt={name}
      width="72px"
      height="72px"
      borderRadius="md"
    />
  );
}
