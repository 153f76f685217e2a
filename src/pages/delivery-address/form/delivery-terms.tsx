import { LinkBase } from '@/ruv/components/link-base';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';

/** What delivery costs, in a sentence, and where to read on. */
export function DeliveryTerms() {
  const formatMessage = useFormatMessage();
  return (
    <Text variant="copyTwo" textAlign="center" lineHeight={20} mx="$4">
      {formatMessage({ id: 'deliveryTermsPrefix' })}
      <LinkBase isInline isUnderlined variant="copyTwo" to={routes.deliveryTerms}>
        {formatMessage({ id: 'clickHereForDetails' })}
      </LinkBase>
    </Text>
  );
}
