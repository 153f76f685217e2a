import { Currency } from '@/components/currency';
import { A11yWrapper } from '@/components/common/a11y-wrapper';
import { useFormatMessage } from '@/state/intl/format-message';

import { CurrencyLineSkeleton, GrandTotalLabel, Total, TotalsRow } from './rows';

/** The last line of a bill. */
export function GrandTotal({ cents, isLoading }: { cents: number; isLoading?: boolean }) {
  const formatMessage = useFormatMessage();
  if (isLoading) return <CurrencyLineSkeleton mt="$4" />;
  return (
    <TotalsRow mt="$4">
      <A11yWrapper flexShrink={1}>
        <GrandTotalLabel>{formatMessage({ id: 'total' })}</GrandTotalLabel>
      </A11yWrapper>
      <Total>
        <Currency
          isBold
          amount={Math.max(cents, 0)}
          testID="grand-total"
          textProps={{ fontSize: 'md', color: 'token.text-default' }}
        />
      </Total>
    </TotalsRow>
  );
}
