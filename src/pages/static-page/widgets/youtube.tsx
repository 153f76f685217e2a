import { useWindowDimensions } from 'react-native';

import { WebView } from '@/platform/web-view';
import { Box } from '@/ruv/components/box';
import { getSiteAddress } from '@/utils/routing/content-link';

import type { Widget } from './widget';

const MAX_WIDTH_PX = 920;

/** A film of the video site, in that site's own player, which stops at the end. */
export function VideoWidget({ videoId, videoAutoplay }: Widget<'youtubeWidget'>) {
  const { width } = useWindowDimensions();
  if (!videoId) return null;
  const start = videoAutoplay ? '&autoplay=1&mute=1' : '';
  return (
    <Box width="full" maxWidth={`${MAX_WIDTH_PX}px`} mx="auto" my="$6">
      <WebView
        title="YouTube"
        uri={`https://www.youtube.com/embed/${encodeURIComponent(videoId)}?playsinline=1&rel=0${start}`}
        referrer={getSiteAddress()}
        isScrollable={false}
        style={{ height: (Math.min(width, MAX_WIDTH_PX) * 9) / 16 }}
      />
    </Box>
  );
}
