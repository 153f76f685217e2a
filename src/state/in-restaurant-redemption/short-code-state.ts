/** What became of the code that the guest shows at the counter. */
export enum ShortCodeState {
  None = 'NONE',
  /** It can be used. */
  Pending = 'PENDING',
  Expired = 'EXPIRED',
  RequestError = 'REQUEST_ERROR',
  /** The restaurant has taken it. */
  Claimed = 'CLAIMED',
  /** An attached offer no longer holds, so no code was asked for. */
  OfferValidationError = 'OFFER_VALIDATION_ERROR',
}

export enum ShortCodePollingStatus {
  None = 'None',
  Pending = 'Pending',
  Processing = 'Processing',
  Confirmed = 'Confirmed',
  NotFound = 'NotFound',
}

/** Below 0 once the time has passed, and NaN for a text that is no time. */
export const differenceMsFromNow = (expiry: string): number => Date.parse(expiry) - Date.now();

export const isExpired = (expiry: string): boolean => !(differenceMsFromNow(expiry) > 0);
