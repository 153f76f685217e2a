import { VStack } from '@/ruv/components/box';
import { Span, Text } from '@/ruv/components/text';
import { useFormatMoney } from '@/state/ui/money';

const Line = Text.withConfig({ variant: 'copyTwo', textAlign: 'center' });

/** A line breaks between the price and the calories, not within them. */
const keepTogether = (text: string) => text.replaceAll(' ', '\u00A0');

interface Props {
  /** Cents; may be less than nothing. */
  price?: number;
  /** Ready to be read: one value, or a range with a hyphen. */
  calories?: string;
  /** The price comes on top of the product's own. */
  showPriceUpcharge?: boolean;
}

export function PriceAndCalories({ price, calories = '', showPriceUpcharge = true }: Props) {
  const { formatCurrencyForLocale } = useFormatMoney();
  const sign = price && price > 0 && showPriceUpcharge ? '+' : '';
  const priceText = price ? keepTogether(`${sign}${formatCurrencyForLocale(price)}`) : '';
  if (!priceText && !calories) return null;
  if (calories.includes('-')) {
    return (
      <VStack alignItems="center">
        {priceText ? <Line bold>{priceText}</Line> : null}
        <Line>{calories}</Line>
      </VStack>
    );
  }
  return (
    <Line>
      {priceText ? <Span bold>{priceText}</Span> : null}
      {priceText && calories ? ' | ' : null}
      {keepTogether(calories)}
    </Line>
  );
}
