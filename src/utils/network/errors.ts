/** Failures of server calls, by what was asked for. The underlying error is kept for the log. */
export class BaseNetworkError extends Error {
  readonly originalError?: unknown;

  constructor(name: string, message: string, originalError?: unknown) {
    super(message);
    this.name = name;
    this.originalError = originalError;
    // Where the call failed tells more than where the failure was wrapped.
    this.stack = (originalError as Error | undefined)?.stack;
  }
}

export class NetworkConnectionError extends BaseNetworkError {
  readonly connectionError = true;

  constructor(originalError?: unknown) {
    super('NetworkError', 'Network connection unavailable', originalError);
  }
}

function networkErrorNamed(name: string) {
  return class extends BaseNetworkError {
    constructor(message: string, originalError?: unknown) {
      super(name, message, originalError);
    }
  };
}

export class CommitOrderError extends networkErrorNamed('CommitOrderError') {}
export class CustomizableContentError extends networkErrorNamed('CustomizableContentError') {}
export class FirstDataError extends networkErrorNamed('FirstDataError') {}
export class LoyaltyError extends networkErrorNamed('LoyaltyError') {}
export class MenuDataError extends networkErrorNamed('MenuDataError') {}
export class OfferError extends networkErrorNamed('OfferError') {}
export class OrderError extends networkErrorNamed('OrderError') {}
export class PriceOrderError extends networkErrorNamed('PriceOrderError') {}
export class RestaurantsError extends networkErrorNamed('RestaurantsError') {}
export class StaticPageError extends networkErrorNamed('StaticPageError') {}
export class UserOrdersError extends networkErrorNamed('UserOrdersError') {}

/** A menu object of a kind that this app can't show. */
export class NotFoundMenuItemError extends Error {
  readonly notFoundError = true;

  constructor(readonly type: string) {
    super(`unsupported item type ${type}`);
  }
}
