import { getAssetByID } from '@react-native/assets-registry/registry';
import type { ImageSourcePropType } from 'react-native';

interface Size {
  width?: number;
  height?: number;
}

export function resolveAssetSource(source: ImageSourcePropType): Size {
  const first = Array.isArray(source) ? source[0] : source;
  if (typeof first === 'number') return (getAssetByID(first) as Size | undefined) ?? {};
  return (first as Size | undefined) ?? {};
}
