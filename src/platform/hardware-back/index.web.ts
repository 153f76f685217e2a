export const hasBackButton = false;

/** A browser's "back" belongs to its history. */
export const useHardwareBack = (_onBack: () => void): void => undefined;
