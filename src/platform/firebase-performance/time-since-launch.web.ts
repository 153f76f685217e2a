/** A page's clock begins when the guest opens it. */
export const timeSinceLaunch = (): number | undefined => performance.now();
