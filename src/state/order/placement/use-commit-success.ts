import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';

import {
  GetUserOrdersDocument,
  LoyaltyUserTransactionsDocument,
  type OrderFragment,
} from '@/generated/graphql-gateway';
import { logPurchase, type PurchasedOrder, type PurchaseExtra } from '@/state/amplitude/commerce';
import { useAuthContext } from '@/state/auth';
import { actions, store as appState } from '@/state/global-state';
import { useLoyaltyContext } from '@/state/loyalty';
import { usePaymentContext } from '@/state/payment';
import { isDelivery } from '@/state/service-mode/modes';
import { useStoreContext } from '@/state/store';
import { getCountryAndCurrencyCodes } from '@/utils/geolocation/countries';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

import { forgetStoredOrderId } from '../stored-order-id';

import { getPressedOrder } from './placement';
import { takeOutOrdered } from './take-out-ordered';
import { useKeepAddress } from './use-keep-address';

/** What the delivery cost, part by part, in cents. */
export function getDeliveryFees(delivery: OrderFragment['delivery']): PurchaseExtra {
  const cents = (value: number | null | undefined) => value ?? 0;
  const fee = cents(delivery?.feeCents);
  const discount = cents(delivery?.feeDiscountCents);
  const service = cents(delivery?.serviceFeeCents);
  const smallCart = cents(delivery?.smallCartFeeCents);
  const geographical = cents(delivery?.geographicalFeeCents);
  const base = cents(delivery?.baseDeliveryFeeCents);
  const surcharge = cents(delivery?.deliverySurchargeFeeCents);
  return {
    quotedFeeCents: cents(delivery?.quotedFeeCents),
    baseDeliveryFeeCents: base,
    deliverySurchargeFeeCents: surcharge,
    deliveryFeeDiscountCents: discount,
    deliveryGeographicalFeeCents: geographical,
    deliveryServiceFeeCents: service,
    deliverySmallCartFeeCents: smallCart,
    totalDeliveryOrderFeesCents: base + surcharge + service + smallCart + geographical - discount,
    deliveryFeeCents: fee - discount - geographical - service - smallCart,
  };
}

/** An order is placed: its lines leave the cart, and what the purchase changed is fetched. */
export function useCommitSuccess() {
  const client = useApolloClient();
  const { user, refetchCurrentUser } = useAuthContext();
  const { store } = useStoreContext();
  const { loyaltyUserId, refetchLoyaltyUser } = useLoyaltyContext();
  const { refreshPaymentMethods } = usePaymentContext();
  const keepAddress = useKeepAddress();
  const lastOrderId = useRef<string | null>(null);

  const refetch = () => {
    const requests: Promise<unknown>[] = [
      client.query({ query: GetUserOrdersDocument, fetchPolicy: 'network-only' }),
      refreshPaymentMethods(),
      refetchCurrentUser(),
    ];
    if (loyaltyUserId) {
      const variables = { loyaltyId: loyaltyUserId };
      const query = LoyaltyUserTransactionsDocument;
      requests.push(
        refetchLoyaltyUser(),
        client.query({ query, variables, fetchPolicy: 'network-only' }),
      );
    }
    return Promise.all(requests);
  };

  return useStableCallback(async (order: OrderFragment): Promise<void> => {
    if (order.tovarOrderId === lastOrderId.current) return;
    lastOrderId.current = order.tovarOrderId;
    const handover = getPressedOrder()?.handover;
    if (handover && isDelivery(order.cart.serviceMode)) void keepAddress(handover);
    const cartEntries = takeOutOrdered(order);
    forgetStoredOrderId();
    appState.dispatch(
      actions.orderDetails.setOrderDetails({ serverOrder: order, pickupDate: null }),
    );
    appState.dispatch(actions.loyalty.setShouldRefetchRewards(true));
    appState.dispatch(actions.loyalty.setShouldRefetchOffers(true));
    // Whatever fails from here on, the order is placed.
    try {
      const { currencyCode } = getCountryAndCurrencyCodes(user?.details?.isoCountryCode);
      const extra = { ...getDeliveryFees(order.delivery), currencyCode };
      const restaurant = handover?.store ?? store;
      const serviceMode = order.cart.serviceMode ?? null;
      logPurchase(cartEntries, restaurant, serviceMode, order as PurchasedOrder, extra);
      await refetch();
    } catch (error) {
      logger.error({ error, message: 'Error after commit success' });
    }
  });
}
