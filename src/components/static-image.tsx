import { Picture, type PictureProps } from '@/components/picture';
import { useStaticImage, type StaticImages } from '@/state/content/static-images';

type StaticImageProps = Omit<PictureProps, 'image' | 'lottie'> & { source: StaticImages };

/** A named loader or celebration. Until the content service has answered, there is nothing. */
export function StaticImage({ source, ...picture }: StaticImageProps) {
  const { lottie, image } = useStaticImage(source) ?? {};
  if (lottie) return <Picture {...picture} lottie={lottie} />;
  return image ? <Picture {...picture} image={image} /> : null;
}
