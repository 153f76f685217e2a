import { router } from 'expo-router';

import { Currency } from '@/components/currency';
import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import { Box, HStack } from '@/ruv/components/box';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { getPointsLines, type ParsedTransaction } from '@/state/loyalty/history/transactions';
import { routes } from '@/utils/routing/routes';

import { useTransactionDateFormatters } from './use-transaction-date-formatters';

export const TableCard = Box.withConfig({
  width: 'full',
  mt: '$4',
  bg: 'white',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  borderRadius: 'xl',
  overflow: 'hidden',
});

const HeadCell = Text.withConfig({
  variant: 'copyTwo',
  fontFamily: 'heading',
  flex: 1,
});

const RowFrame = Box.withConfig({
  borderTopWidth: 1,
  borderColor: 'token.border-color-default',
});
const Cells = HStack.withConfig({ px: '$4', py: '$3', gap: '$2', alignItems: 'center' });
const Cell = Box.withConfig({ flex: 1 });

function PointsLine({ points, description }: { points: number; description: string }) {
  return (
    <Box>
      <HStack alignItems="center" gap="$1">
        <LoyaltyPointsIcon width="16px" height="16px" aria-hidden />
        <Text bold>{points > 0 ? `+${points}` : points}</Text>
      </HStack>
      <Text variant="copyTwo" fontSize={12} lineHeight={16}>
        {description}
      </Text>
    </Box>
  );
}

type Formatters = ReturnType<typeof useTransactionDateFormatters>;

function Row({
  row,
  formatTransactionDate,
}: { row: ParsedTransaction } & Pick<Formatters, 'formatTransactionDate'>) {
  const formatMessage = useFormatMessage();
  const { tovarOrderId } = row;
  const { date, time } = formatTransactionDate(row.timeStamp);
  const cells = (
    <Cells>
      <Cell>
        <Text variant="copyTwo">{date}</Text>
        <Text variant="copyTwo" fontSize={12} lineHeight={16}>
          {time}
        </Text>
      </Cell>
      <Cell gap="$2">
        {getPointsLines(row).map(({ points, messageId }, at) => (
          <PointsLine
            key={at}
            points={points}
            description={formatMessage({ id: messageId }, { points: Math.abs(points) })}
          />
        ))}
      </Cell>
      <Cell alignItems="flex-end">
        <Currency amount={row.totalPayment} textProps={{ variant: 'copyTwo' }} />
      </Cell>
    </Cells>
  );
  if (!tovarOrderId) return <RowFrame>{cells}</RowFrame>;
  return (
    <RowFrame>
      <Pressable
        testID="history-order"
        onPress={() => router.push(routes.orderDetails(tovarOrderId))}
      >
        {cells}
      </Pressable>
    </RowFrame>
  );
}

/** A month's transactions; one that belongs to an order leads there. */
export function Table({ rows }: { rows: readonly ParsedTransaction[] }) {
  const formatMessage = useFormatMessage();
  const { getMonth, formatTransactionDate } = useTransactionDateFormatters();
  const [first] = rows;
  return (
    <TableCard testID="history-month">
      <Cells bg="token.background-pattern">
        <HeadCell role="heading" textTransform="capitalize">
          {first ? getMonth(first) : ''}
        </HeadCell>
        <HeadCell>{formatMessage({ id: 'perks' })}</HeadCell>
        <HeadCell textAlign="right">{formatMessage({ id: 'purchaseAmount' })}</HeadCell>
      </Cells>
      {rows.map((row, at) => (
        <Row
          key={`${row.timeStamp}-${at}`}
          row={row}
          formatTransactionDate={formatTransactionDate}
        />
      ))}
    </TableCard>
  );
}
