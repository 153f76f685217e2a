import { Picture } from '@/components/picture';
import { useFeatureLayout } from '@/state/content/use-feature-layout';
import { useFormatMessage } from '@/state/intl/format-message';

export function GiftCardImage() {
  const formatMessage = useFormatMessage();
  const { featureLayout } = useFeatureLayout();
  const image = featureLayout?.giftCardImage?.locale;
  return image ? (
    <Picture
      image={image}
      alt={formatMessage({ id: 'giftCard' })}
      objectFitContain
      width="300px"
      maxWidth="full"
      height="162px"
      alignSelf="center"
      mb="$8"
    />
  ) : null;
}
