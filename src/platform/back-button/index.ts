/** A phone's back button closes the layer on top by itself. */
export const useBackToClose = (_onClose: () => void): void => undefined;
