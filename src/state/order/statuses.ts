import { TovarOrderStatus } from '@/generated/graphql-gateway/enums';

export const OrderStatus = TovarOrderStatus;
export type OrderStatus = TovarOrderStatus;

/** How this app lets a guest pay. */
export enum CartPaymentType {
  APPLE_PAY = 'APPLE_PAY',
  CREDIT_ANONYMOUS = 'CREDIT_ANONYMOUS',
  GOOGLE_PAY = 'GOOGLE_PAY',
  VAULTED_ACCOUNT = 'VAULTED_ACCOUNT',
  CASH = 'CASH',
  PAYPAL = 'PAYPAL',
  VENMO = 'VENMO',
}

export const DeliveryStatus = {
  DRIVER_ASSIGNED: 'DRIVER_ASSIGNED',
  DRIVER_UNASSIGNED: 'DRIVER_UNASSIGNED',
  DRIVER_AT_CUSTOMER: 'DRIVER_AT_CUSTOMER',
  DRIVER_AT_STORE: 'DRIVER_AT_STORE',
  DRIVER_STARTING: 'DRIVER_STARTING',
  ORDER_ABANDONED: 'ORDER_ABANDONED',
  ORDER_CANCELLED: 'ORDER_CANCELLED',
  ORDER_CREATED: 'ORDER_CREATED',
  ORDER_DROPPED_OFF: 'ORDER_DROPPED_OFF',
  ORDER_ERROR: 'ORDER_ERROR',
  ORDER_PICKED_UP: 'ORDER_PICKED_UP',
  ORDER_TIMEOUT: 'ORDER_TIMEOUT',
  QUOTE_ERROR: 'QUOTE_ERROR',
  QUOTE_REQUESTED: 'QUOTE_REQUESTED',
  QUOTE_SUCCESSFUL: 'QUOTE_SUCCESSFUL',
  QUOTE_UNAVAILABLE: 'QUOTE_UNAVAILABLE',
} as const;
export type DeliveryStatus = (typeof DeliveryStatus)[keyof typeof DeliveryStatus];

interface StatusGroup {
  /** Of the restaurant's till. */
  pos: readonly OrderStatus[];
  delivery: readonly DeliveryStatus[];
}

/** What an order's status means for whoever waits for it. */
export const OrderSuccessFailureStatuses: {
  success: StatusGroup;
  inProgress: Pick<StatusGroup, 'pos'>;
  failures: StatusGroup;
} = {
  success: {
    pos: [OrderStatus.INSERT_SUCCESSFUL, OrderStatus.UPDATE_SUCCESSFUL],
    delivery: [
      DeliveryStatus.ORDER_CREATED,
      DeliveryStatus.DRIVER_ASSIGNED,
      DeliveryStatus.DRIVER_STARTING,
    ],
  },
  inProgress: {
    pos: [
      OrderStatus.PRICE_REQUESTED,
      OrderStatus.PAYMENT_REQUESTED,
      OrderStatus.INSERT_REQUESTED,
      OrderStatus.UPDATE_REQUESTED,
      OrderStatus.PAYMENT_SUCCESSFUL,
    ],
  },
  failures: {
    pos: [OrderStatus.INSERT_ERROR, OrderStatus.PAYMENT_ERROR, OrderStatus.VALIDATION_ERROR],
    delivery: [
      DeliveryStatus.QUOTE_ERROR,
      DeliveryStatus.ORDER_ERROR,
      DeliveryStatus.ORDER_TIMEOUT,
    ],
  },
};
