import { Picture } from '@/components/picture';
import { Box } from '@/ruv/components/box';
import { useFeatureLayout } from '@/state/content/use-feature-layout';
import { useFormatMessage } from '@/state/intl/format-message';

/** Its place is kept until it is known that there is none: the form below mustn't jump. */
export function GiftCardImage() {
  const formatMessage = useFormatMessage();
  const { featureLayout } = useFeatureLayout();
  const image = featureLayout?.giftCardImage?.locale;
  if (featureLayout && !image) return null;
  return (
    <Box height="162px" mb="$8" alignItems="center">
      <Picture
        image={image}
        alt={formatMessage({ id: 'giftCard' })}
        objectFitContain
        width="300px"
        maxWidth="full"
        height="full"
      />
    </Box>
  );
}
