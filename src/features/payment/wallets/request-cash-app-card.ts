import { onAppStateChange } from '@/platform/app-state';
import { cashApp } from '@/platform/cash-app';
import { CashAppStates, type CashAppVirtualCard } from '@/platform/cash-app/types';
import { getConfigValue, isProduction } from '@/utils/environment';
import { logger } from '@/utils/logger';

/** How long after the guest's return Cash App may still be thinking. */
const RETURN_LIMIT_MS = 6500;
const MOST_TRIES = 3;

/** Both in cents. */
export interface CashAppSums {
  total: number;
  tax: number;
}

/** 'unanswered': the guest is back, and Cash App doesn't say what became of the payment. */
export type CashAppRefusal = 'declined' | 'unanswered';

/** Sends the guest to Cash App. Gives a card that pays that sum once. */
export function requestCashAppCard({
  total,
  tax,
}: CashAppSums): Promise<CashAppVirtualCard | CashAppRefusal> {
  const merchantId = getConfigValue({
    key: 'firstData',
    defaultValue: undefined,
  })?.cashAppMerchantId;
  if (!merchantId) return Promise.reject(new Error('Cash App merchant ID is not configured'));

  return new Promise((resolve, reject) => {
    let state = CashAppStates.LOADING;
    let tries = 0;
    let limit: ReturnType<typeof setTimeout> | undefined;

    const start = () => {
      tries += 1;
      cashApp.initializeCashApp(total, tax, merchantId, isProduction);
    };
    const end = (settle: () => void) => {
      clearTimeout(limit);
      stopListening();
      stopWatching();
      settle();
    };

    const stopWatching = onAppStateChange((appState) => {
      if (appState !== 'active' || state !== CashAppStates.AUTHORIZING) return;
      limit = setTimeout(() => {
        if (state === CashAppStates.AUTHORIZING) end(() => resolve('unanswered'));
      }, RETURN_LIMIT_MS);
    });

    const stopListening = cashApp.addChangeListener(({ name, data }) => {
      const before = state;
      state = name;
      switch (name) {
        case CashAppStates.READY_TO_AUTHORIZE:
          state = CashAppStates.AUTHORIZING;
          return cashApp.authorizeCashApp();
        case CashAppStates.AUTHORIZED:
          return cashApp.payWithCashApp();
        case CashAppStates.PAYMENT_SUCCESSFUL:
          return end(() => resolve(data as CashAppVirtualCard));
        case CashAppStates.DECLINED:
          return end(() => resolve('declined'));
        case CashAppStates.TIMEOUT:
          return end(() => resolve('unanswered'));
        case CashAppStates.ERROR:
          // The data of other states may be the card.
          logger.error({
            message: 'CashAppError',
            cashAppErrorInfo: { nativeError: data, tryNumber: tries },
          });
          // What the guest has agreed to isn't asked for again.
          if (before === CashAppStates.LOADING && tries < MOST_TRIES) {
            state = CashAppStates.LOADING;
            return start();
          }
          return end(() => reject(new Error('Cash App has failed')));
        case CashAppStates.LOADING:
        case CashAppStates.AUTHORIZING:
          return undefined;
      }
    });
    start();
  });
}
