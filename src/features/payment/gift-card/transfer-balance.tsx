import { VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { usePaymentContext } from '@/state/payment';
import { useFormatMoney } from '@/state/ui/money';

import { formatGiftCardNumber } from './add-gift-card-input';

const Card = VStack.withConfig({ bg: 'white', borderRadius: 'xl', p: '$4', gap: '$2' });

interface Props {
  /** What is on the other card, in cents. */
  cardBalance: number;
  giftCardNumber: string;
}

/** What happens when another card's money moves onto the guest's own. */
export function TransferBalanceContainer({ cardBalance, giftCardNumber }: Props) {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForUser } = useFormatMoney();
  const { getPrepaidPaymentMethod, getBalanceFromPaymentMethods } = usePaymentContext();
  if (cardBalance <= 0) return null;

  const current = getBalanceFromPaymentMethods(getPrepaidPaymentMethod());
  const amount = formatCurrencyForUser(cardBalance);
  const balance = formatCurrencyForUser(current);
  const newBalance = formatCurrencyForUser(current + cardBalance);
  const cardNumber = formatGiftCardNumber(giftCardNumber);
  return (
    <Card>
      <Header variant="headerThree" mb="$0">
        {formatMessage({ id: 'transferGiftCardQuestion' }, { amount })}
      </Header>
      <Text variant="copyOne">
        {formatMessage({ id: 'transferGiftCardYourCurrentGift' }, { balance })}
      </Text>
      <Text variant="copyOne">
        {formatMessage({ id: 'transferGiftCardHasABalance' }, { cardNumber, amount })}
      </Text>
      <Text variant="copyOne">
        {formatMessage({ id: 'transferGiftCardWouldYouLikeTo' }, { amount, newBalance })}
      </Text>
    </Card>
  );
}
