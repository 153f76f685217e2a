import { Skeleton } from '@/ruv/components/skeleton';
import { Text, type TextProps } from '@/ruv/components/text';
import { useFormatMoney } from '@/state/ui/money';
import { centsToDollarString } from '@/utils/intl/format-currency';

interface CurrencyProps {
  /** Whole cents. */
  amount?: number;
  prefix?: string;
  suffix?: string;
  hideCurrencySymbol?: boolean;
  isLoading?: boolean;
  testID?: string;
  textProps?: TextProps;
  isBold?: boolean;
}

/** An amount of money as the guest's language writes it. */
export function Currency({
  amount = 0,
  prefix = '',
  suffix = '',
  hideCurrencySymbol = false,
  isLoading = false,
  testID,
  textProps,
  isBold = false,
}: CurrencyProps) {
  const { formatCurrencyForLocale } = useFormatMoney();
  if (isLoading) return <Skeleton.Text lines={1} width="10" />;

  const money = hideCurrencySymbol ? centsToDollarString(amount) : formatCurrencyForLocale(amount);
  const text = `${prefix}${money}${suffix}`;
  return (
    <Text
      testID={testID}
      accessibilityLabel={text}
      variant="copyOne"
      {...textProps}
      fontWeight={isBold ? 'bold' : 'normal'}
      accessible
    >
      {text}
    </Text>
  );
}

/** What stands for a region in the language selector: its readable name, as it is. */
export const formatCurrencyCodeForRegion = (value: string): string => String(value);
