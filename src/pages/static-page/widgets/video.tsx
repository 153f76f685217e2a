import { Video } from '@/platform/video/with-controls';
import { Box } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';

import { Caption } from './caption';
import type { Widget } from './widget';

/** A film of the content service, which the guest starts. */
export function VideoWidget({ video, caption, attributionLink }: Widget<'videoWidget'>) {
  const formatMessage = useFormatMessage();
  const address = video?.locale?.asset?.url;
  if (!address) return null;
  const text = caption?.locale ?? '';
  return (
    <Box width="90%" maxWidth="920px" mx="auto" my="$6">
      <Video address={address} title={text} />
      {text || attributionLink ? (
        <Caption
          text={text}
          source={attributionLink}
          sourceLabel={formatMessage({ id: 'videoSource' })}
          variant="copyTwo"
        />
      ) : null}
    </Box>
  );
}
