import { StaticImage } from '@/components/static-image';
import { StaticImages } from '@/state/content/static-images';

/** Plays while a favourite is saved. */
export function FavoriteLoader() {
  return (
    <StaticImage
      source={StaticImages.FavoriteLoader}
      width="32px"
      height="32px"
      alt="favoriting loader"
    />
  );
}
