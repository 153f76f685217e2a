/** Tells the guest when the connection goes. */
export const ErrorNetwork = () => null;
