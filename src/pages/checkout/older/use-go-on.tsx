import { useRouter } from 'expo-router';
import { useState } from 'react';

import { CheckoutErrorsModal } from '@/components/cart/checkout-errors-modal';
import { useDialogModal } from '@/components/dialog/use-dialog-modal';
import { logCartContinueOrder } from '@/pages/cart/events';
import { useFormatMessage } from '@/state/intl/format-message';
import type { CheckoutError } from '@/state/order/payment-errors';
import { useServiceModeContext } from '@/state/service-mode';
import { getLocalizedServiceMode } from '@/state/service-mode/modes';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import { useStoreContext } from '@/state/store';
import { getStoreLocalTime } from '@/state/store/local-time';
import { useUIContext } from '@/state/ui';
import { routes } from '@/utils/routing/routes';

import { useCheckoutContext } from '../state/context';
import { useCheckoutSubmit } from '../submit/use-checkout-submit';
import { useCheckoutValidation } from '../validation';

import { useSubmitOptions } from './use-submit-options';

/** Checks the order, and places it or has its restaurant confirmed before. */
export function useGoOn() {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const { isDeliveryOrder } = useCheckoutContext();
  const { confirmStoreOnCheckout, shouldConfirmStoreOnCheckout } = useUIContext();
  const { store } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const { isServiceModeAvailable } = useStoreAvailabilityFns();
  const { validate } = useCheckoutValidation();
  const { submitOrder } = useCheckoutSubmit(useSubmitOptions());
  const [problems, setProblems] = useState<readonly CheckoutError[]>([]);
  const [ServiceModeUnavailableErrorDialog, openServiceModeUnavailableErrorDialog] = useDialogModal(
    {
      modalAppearanceEventMessage: 'Error: Service Mode Unavailable',
      isErrorModal: true,
      onConfirm: () => router.navigate(routes.storeLocator),
    },
  );
  /** A courier goes to the guest, whichever restaurant it is. */
  const isConfirmationNext = confirmStoreOnCheckout && !isDeliveryOrder;

  const goOn = () => {
    if (serviceMode && !isServiceModeAvailable(store, serviceMode, getStoreLocalTime())) {
      openServiceModeUnavailableErrorDialog();
      return;
    }
    const errors = validate().flatMap(({ placement, message }): CheckoutError[] =>
      placement === 'errorDialog' ? [{ messageId: '', hasError: true, message }] : [],
    );
    if (errors.length > 0) setProblems(errors);
    else if (isConfirmationNext) {
      logCartContinueOrder();
      router.navigate(routes.cartStoreConfirmation);
    } else {
      submitOrder();
      // It was left out for this order only.
      shouldConfirmStoreOnCheckout(true);
    }
  };

  const dialogs = (
    <>
      {problems.length > 0 ? (
        <CheckoutErrorsModal checkoutErrors={problems} onClose={() => setProblems([])} />
      ) : null}
      <ServiceModeUnavailableErrorDialog
        heading={formatMessage({ id: 'restaurantUnavailableErrorTitle' })}
        body={formatMessage(
          { id: 'currentServiceModeUnavailable' },
          { serviceMode: getLocalizedServiceMode(serviceMode, formatMessage) },
        )}
      />
    </>
  );
  return { goOn, isConfirmationNext, dialogs };
}
