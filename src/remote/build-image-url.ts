import { region, sanityDataset } from '@/utils/environment';
import { getServiceAddress } from '@/utils/environment/service-addresses';

/** An image as the content service's documents refer to it. */
export interface ImageReference {
  asset?: {
    _id?: string | null;
    url?: string | null;
    metadata?: { blurHash?: string | null } | null;
  } | null;
  crop?: Partial<Record<'top' | 'right' | 'bottom' | 'left', number>> | null;
  hotspot?: Partial<Record<'x' | 'y' | 'width' | 'height', number>> | null;
}

export interface ImageUrlOptions {
  fit?: 'max' | 'crop' | 'clip' | 'fill' | 'min' | 'scale';
  width?: number;
  height?: number;
  quality?: number;
  auto?: 'format';
  format?: string;
  fm?: string;
}

const DEFAULT_ADDRESS = 'https://cdn.content.velkaro.example';
const ASSET_ID = /^image-([^-]+)-(\d+)x(\d+)-(\w+)$/;

const PARAMETER_NAMES: Record<keyof ImageUrlOptions, string> = {
  fit: 'fit',
  width: 'w',
  height: 'h',
  quality: 'q',
  auto: 'auto',
  format: 'fm',
  fm: 'fm',
};

/** The part of the picture that the editors kept, in pixels. */
function cropOf({ crop }: ImageReference, width: number, height: number): string | undefined {
  if (!crop) return undefined;
  const { top = 0, right = 0, bottom = 0, left = 0 } = crop;
  if (!top && !right && !bottom && !left) return undefined;
  const x = Math.round(left * width);
  const y = Math.round(top * height);
  const keptWidth = Math.round(width * (1 - right)) - x;
  const keptHeight = Math.round(height * (1 - bottom)) - y;
  return [x, y, keptWidth, keptHeight].join(',');
}

/** Where the content service keeps what the documents refer to, `images` or `files`. */
export function getAssetsAddress(kind: 'images' | 'files', projectId: string): string {
  const base = getServiceAddress('content') ?? DEFAULT_ADDRESS;
  const dataset = `${sanityDataset()}_${region.toLowerCase()}`;
  return `${base}/${kind}/${projectId}/${dataset}`;
}

/** Where the content service has that image, made to order by the options. */
export function buildImageUrl(
  image: ImageReference | null | undefined,
  projectId: string,
  options: ImageUrlOptions = {},
): string {
  const [, id, width, height, extension] = ASSET_ID.exec(image?.asset?._id ?? '') ?? [];
  if (!image || !id) return '';
  const file = `${id}-${width}x${height}.${extension}`;
  const parameters: string[] = [];
  const crop = cropOf(image, Number(width), Number(height));
  if (crop && extension !== 'svg') parameters.push(`rect=${encodeURIComponent(crop)}`);
  for (const name in options) {
    const value = options[name as keyof ImageUrlOptions];
    if (value !== undefined) {
      parameters.push(`${PARAMETER_NAMES[name as keyof ImageUrlOptions]}=${value}`);
    }
  }
  const query = parameters.length > 0 ? `?${parameters.join('&')}` : '';
  return `${getAssetsAddress('images', projectId)}/${file}${query}`;
}
