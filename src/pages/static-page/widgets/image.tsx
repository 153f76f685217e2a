import { Box } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';

import { Caption } from './caption';
import { PagePicture } from './page-picture';
import type { Widget } from './widget';

const FIVE_SIXTHS = '83.33%';

export function ImageWidget({ image, caption, attributionLink }: Widget<'imageWidget'>) {
  const formatMessage = useFormatMessage();
  const text = caption?.locale;
  return (
    <Box width="full" alignItems="center" my="$6">
      <PagePicture
        image={image?.locale}
        alt={text ?? ''}
        width={FIVE_SIXTHS}
        borderRadius={Styles.borderRadius as `${number}px`}
      />
      {text ? (
        <Caption
          width={FIVE_SIXTHS}
          text={text}
          source={attributionLink}
          sourceLabel={formatMessage({ id: 'imageSource' })}
        />
      ) : null}
    </Box>
  );
}
