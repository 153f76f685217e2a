import { useEffect } from 'react';

import { useErrorContext } from '@/state/errors';
import { useAppSelector } from '@/state/global-state';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { addLoggingContext } from '@/utils/logger';

/** Reports of errors, and all records, say which order they are about. */
export function useOrderReports(): void {
  const tovarOrderId = useAppSelector(({ orderDetails }) => orderDetails.serverOrder?.tovarOrderId);
  const { setCurrentOrderId } = useErrorContext();
  const { serviceMode } = useServiceModeContext();
  const { store } = useStoreContext();
  const storePosVendor = store.pos?.vendor?.toLowerCase();

  useEffect(() => setCurrentOrderId(tovarOrderId ?? ''), [tovarOrderId, setCurrentOrderId]);
  useEffect(
    () => addLoggingContext({ serviceMode, storePosVendor, tovarOrderId }),
    [serviceMode, storePosVendor, tovarOrderId],
  );
}
