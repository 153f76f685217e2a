import { Picture } from '@/components/picture';
import { Center } from '@/ruv/components/box';
import { useFeatureDisclaimers } from '@/state/content/use-feature-disclaimers';
import { useFormatMessage } from '@/state/intl/format-message';

/** Says who brings the food. */
export function DeliveryLogo() {
  const formatMessage = useFormatMessage();
  const logo = useFeatureDisclaimers().featureDisclaimers?.deliveryLogo?.locale;
  if (!logo) return null;
  return (
    <Center mt="$4">
      <Picture
        image={logo}
        alt={formatMessage({ id: 'deliveryLogoAlt' })}
        width="160px"
        height="40px"
        objectFitContain
      />
    </Center>
  );
}
