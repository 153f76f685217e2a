import { HStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFormatMoney } from '@/state/ui/money';

interface Props {
  /** Cents by which the line gets dearer or cheaper. */
  price?: number | null;
  calories?: string;
}

/** The row's calories, then what it costs. */
export function PriceAndCalories({ price, calories }: Props) {
  const { formatCurrencyForLocale } = useFormatMoney();
  const priceText = price ? `${price > 0 ? '+' : ''}${formatCurrencyForLocale(price)}` : '';
  if (!priceText && !calories) return null;
  return (
    <HStack gap="$2">
      <Text variant="copyTwo" accessibilityLabel={`${priceText} ${calories ?? ''}`.trim()}>
        {calories}
      </Text>
      {priceText ? (
        <Text variant="copyTwo" bold>
          {priceText}
        </Text>
      ) : null}
    </HStack>
  );
}
