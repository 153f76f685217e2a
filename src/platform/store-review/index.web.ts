/** A browser has no store to review the app in. */
export const storeReview = {
  isAvailable: (): Promise<boolean> => Promise.resolve(false),
  hasAction: (): Promise<boolean> => Promise.resolve(false),
  request: (): Promise<void> => Promise.resolve(),
};
