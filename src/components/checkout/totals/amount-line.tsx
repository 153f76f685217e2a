import type { ReactNode } from 'react';

import { A11yWrapper } from '@/components/common/a11y-wrapper';
import { Currency } from '@/components/currency';
import type { TextProps } from '@/ruv/components/text';

import { CurrencyLineSkeleton, Total, TotalLabel, TotalsRow } from './rows';

export interface AmountLineProps {
  label: ReactNode;
  /** In cents. */
  amount: number;
  prefix?: string;
  /** Of the amount. */
  testID?: string;
  labelTestID?: string;
  color?: TextProps['color'];
  textProps?: TextProps;
  /** The order has no price yet. */
  isLoading?: boolean;
}

/** One line of the bill: what for, and how much. */
export function AmountLine({
  label,
  amount,
  prefix,
  testID,
  labelTestID,
  color,
  textProps,
  isLoading = false,
}: AmountLineProps) {
  if (isLoading) return <CurrencyLineSkeleton />;
  const colored = color ? { color } : undefined;
  return (
    <TotalsRow>
      <A11yWrapper flexShrink={1}>
        <TotalLabel testID={labelTestID} {...colored}>
          {label}
        </TotalLabel>
      </A11yWrapper>
      <Total>
        <Currency
          amount={amount}
          prefix={prefix}
          testID={testID}
          textProps={{ fontSize: 'md', ...colored, ...textProps }}
        />
      </Total>
    </TotalsRow>
  );
}
