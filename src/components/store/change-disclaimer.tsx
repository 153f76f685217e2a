import { Text, type TextProps } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { DISABLE_STORE_CHANGE_DIALOG } from '@/state/store/record';

/** Says that another restaurant may change the order, where no dialog asks about it. */
export function StoreChangeDisclaimer(props: Omit<TextProps, 'children'>) {
  const formatMessage = useFormatMessage();
  if (!DISABLE_STORE_CHANGE_DIALOG) return null;
  return (
    <Text size="xs" {...props}>
      {formatMessage({ id: 'changingYourStoreDisclaimer' })}
    </Text>
  );
}
