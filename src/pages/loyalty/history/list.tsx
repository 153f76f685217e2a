import { LoadingAnimation } from '@/components/loaders/loading-animation';
import { Center } from '@/ruv/components/box';
import type { useLoyaltyHistory } from '@/state/loyalty/history/use-loyalty-history';

import { Table } from './table';

interface Props {
  months: NonNullable<ReturnType<typeof useLoyaltyHistory>['months']>;
  /** How many months are shown. */
  visibleTransactions: number;
  loadingMore: boolean;
}

export const HistoryLazyTableList = ({ months, visibleTransactions, loadingMore }: Props) => (
  <>
    {months.slice(0, visibleTransactions).map(([month, rows]) => (
      <Table key={month} rows={rows} />
    ))}
    {loadingMore ? (
      <Center py="$4">
        <LoadingAnimation />
      </Center>
    ) : null}
  </>
);
