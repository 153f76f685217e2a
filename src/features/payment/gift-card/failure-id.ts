import { isBadNetworkError } from '@/utils/network/bad-network-error';

/** What a guest reads whose gift card wasn't taken. A bad network says nothing about its number. */
export const getGiftCardFailureId = (error: unknown) =>
  isBadNetworkError(error) ? 'errorProcessingRequest' : 'giftCardAddingError';
