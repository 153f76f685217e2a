import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { getStandardizedName } from '@/state/order/fees';

/** Names the fees of an order, which the gateway groups by a key. */
export function useNameFee(): (group: string) => string {
  const formatMessage = useFormatMessage() as (message: { id: MessageId }) => string;
  return (group) =>
    formatMessage({ id: `${getStandardizedName({ name: group })}Fee` as MessageId });
}
