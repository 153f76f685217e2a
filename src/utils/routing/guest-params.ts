/** With these a link fills in the sign-up. Neither the log nor analytics gets them. */
export const GUEST_PARAMS: readonly string[] = ['email', 'name'];
