import type { ErrorDialogData } from '@/components/error-modal';
import type { DeliveryAddressInput } from '@/generated/graphql-gateway/types';

/** How far an attempt to have something delivered has come. */
export enum ActionStatus {
  IDLE = 'IDLE',
  PENDING = 'PENDING',
  SUCCESS = 'SUCCESS',
  ERROR = 'ERROR',
  /** Nobody delivers there. */
  QUOTE_UNAVAILABLE = 'QUOTE_UNAVAILABLE',
}

/** What the list and the form hand over. */
export interface AddressRecord {
  address: DeliveryAddressInput;
  /** Whom the driver calls. */
  phoneNumber: string;
  coordinates?: { lat: number; lng: number };
  placeId?: string;
  deliveryInstructions?: string;
}

export interface AttemptState {
  status: ActionStatus;
  /** Of the attempt under way, or the last one. */
  address: AddressRecord | null;
  error: ErrorDialogData | null;
}

export type AttemptAction =
  | { type: ActionStatus.IDLE | ActionStatus.SUCCESS | ActionStatus.QUOTE_UNAVAILABLE }
  | { type: ActionStatus.PENDING; address: AddressRecord }
  | { type: ActionStatus.ERROR; error: ErrorDialogData };

export const NO_ATTEMPT: AttemptState = { status: ActionStatus.IDLE, address: null, error: null };

export function addressReducer(state: AttemptState, action: AttemptAction): AttemptState {
  switch (action.type) {
    case ActionStatus.IDLE:
      return NO_ATTEMPT;
    case ActionStatus.PENDING:
      return { status: action.type, address: action.address, error: null };
    case ActionStatus.ERROR:
      return { ...state, status: action.type, error: action.error };
    case ActionStatus.SUCCESS:
    case ActionStatus.QUOTE_UNAVAILABLE:
      return { ...state, status: action.type, error: null };
    default:
      throw new Error('Unrecognized state transition');
  }
}
