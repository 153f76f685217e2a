/** A browser gives the focus at once, and leaves the keyboard to the guest. */
export const useFirstField = () => ({ autoFocus: true });
