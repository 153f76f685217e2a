import { LinkBase } from '@/ruv/components/link-base';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';

/** Leads to where another gift card's money is moved onto the guest's own. */
export function PrepaidTransferBalance() {
  const formatMessage = useFormatMessage();
  return (
    <LinkBase
      to={routes.transferGiftCard}
      testID="prepaid-transfer-balance"
      isUnderlined
      alignSelf="center"
      _text={{ textAlign: 'center' }}
      p="$3"
    >
      {formatMessage(
        { id: 'transferBalanceFromAnotherCard' },
        { cardAlias: formatMessage({ id: 'cardAlias.zu' }) },
      )}
    </LinkBase>
  );
}
