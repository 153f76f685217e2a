import { A11yWrapper } from '@/components/common/a11y-wrapper';
import type { BoxProps } from '@/ruv/components/box';
import { Text, type TextProps } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import { AmountLine } from './amount-line';
import { Total, TotalLabel, TotalsRow } from './rows';

interface Props {
  taxCents: number;
  isLoading?: boolean;
  textProps?: TextProps;
}

export function TaxesRow({ taxCents, isLoading, textProps }: Props) {
  const formatMessage = useFormatMessage();
  return (
    <AmountLine
      label={formatMessage({ id: 'tax' })}
      amount={taxCents}
      testID="totalTax"
      textProps={textProps}
      isLoading={isLoading}
    />
  );
}

/** Stands there for as long as nobody has asked the restaurant for a price. */
export function TaxesAndFeesNextStep({ textProps }: { textProps?: TextProps } & BoxProps) {
  const formatMessage = useFormatMessage();
  return (
    <TotalsRow>
      <A11yWrapper flexShrink={1}>
        <TotalLabel fontSize="sm">{formatMessage({ id: 'taxesAndFees' })}</TotalLabel>
      </A11yWrapper>
      <Total flexShrink={1}>
        <Text testID="totalTax" fontSize="sm" textAlign="right" {...textProps}>
          {formatMessage({ id: 'taxesAndFeesNextStep' })}
        </Text>
      </Total>
    </TotalsRow>
  );
}
