import { hasAction, isAvailableAsync, requestReview } from 'expo-store-review';

export const storeReview = {
  isAvailable: (): Promise<boolean> => isAvailableAsync(),
  hasAction: (): Promise<boolean> => hasAction(),
  request: (): Promise<void> => requestReview(),
};
