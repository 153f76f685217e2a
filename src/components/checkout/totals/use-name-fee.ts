import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import messagesEnUS from '@/state/intl/messages/en-us';
import { getStandardizedName } from '@/state/order/fees';

const isMessageId = (id: string): id is MessageId => id in messagesEnUS;

/** Names the fees of an order, which the gateway groups by a key. Restaurants may add one of their own. */
export function useNameFee(): (group: string) => string {
  const formatMessage = useFormatMessage() as (message: { id: MessageId }) => string;
  return (group) => {
    const id = `${getStandardizedName({ name: group })}Fee`;
    return formatMessage({ id: isMessageId(id) ? id : 'orderFee' });
  };
}
