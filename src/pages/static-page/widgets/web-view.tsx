import { useWindowDimensions } from 'react-native';

import { WebView as Frame } from '@/platform/web-view';
import { toFramedAddress } from '@/utils/routing/content-link';

import type { Widget } from './widget';

/** A page from elsewhere, as high as the screen. */
export function WebView({ name, url }: Widget<'webViewWidget'>) {
  const { height } = useWindowDimensions();
  const address = toFramedAddress(url?.locale);
  if (!address) return null;
  return <Frame title={name ?? address} uri={address} style={{ height }} />;
}
