import { useWindowDimensions } from 'react-native';

import { WebView as Frame } from '@/platform/web-view';
import { SHARE_OF_SCREEN } from '@/platform/web-view/share-of-screen';
import { toFramedAddress } from '@/utils/routing/content-link';

import type { Widget } from './widget';

/** A page from elsewhere, as high as the screen, or nearly so. */
export function WebView({ name, url }: Widget<'webViewWidget'>) {
  const { height } = useWindowDimensions();
  const address = toFramedAddress(url?.locale);
  if (!address) return null;
  return (
    <Frame title={name ?? address} uri={address} style={{ height: height * SHARE_OF_SCREEN }} />
  );
}
