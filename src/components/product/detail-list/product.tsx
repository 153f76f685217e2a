import { Span, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { useFormatMoney } from '@/state/ui/money';

import { ProductRowContent, type RowProduct } from '../product-row/product-row-content';

interface Selection {
  name?: string | null;
  /** How much of it: the most comes first. */
  multiplier?: number | null;
}

export interface DetailListProduct extends RowProduct {
  /** Cents by which it differs from what usually is there. */
  price?: number;
  selections?: readonly Selection[];
  /** A campaign's font for the name. */
  fontFamily?: string;
}

function PriceDifference({ price }: { price?: number }) {
  const { formatCurrencyForLocale } = useFormatMoney();
  if (!price) return null;
  return (
    <Text variant="copyTwo" bold>
      {`${price > 0 ? '+' : ''}${formatCurrencyForLocale(price)}`}
    </Text>
  );
}

const joinSelections = (selections: readonly Selection[]): string =>
  selections
    .toSorted((one, other) => (other.multiplier ?? 0) - (one.multiplier ?? 0))
    .map(({ name }) => name?.replaceAll(/\s+/g, ' ').trim())
    .filter(Boolean)
    .join(', ');

function SelectionsList({ selections }: { selections: readonly Selection[] }) {
  const formatMessage = useFormatMessage();
  const names = joinSelections(selections);
  if (!names) return null;
  return (
    <Text variant="copyTwo" numberOfLines={1}>
      <Span bold>{formatMessage({ id: 'vorrant' })}</Span> {names}
    </Text>
  );
}

/** A part of a product, what it costs more, and what was chosen on it. */
export const Product = ({ price, selections = [], fontFamily, ...product }: DetailListProduct) => (
  <ProductRowContent
    product={product}
    hasSelections={selections.length > 0}
    nameProps={{ variant: 'headerTwo', style: fontFamily ? { fontFamily } : undefined }}
  >
    <PriceDifference price={price} />
    <SelectionsList selections={selections} />
  </ProductRowContent>
);
