/** A phone's app may be heard at any time; a browser's page only once the guest has touched it. */
export const maySound = (): boolean => true;
