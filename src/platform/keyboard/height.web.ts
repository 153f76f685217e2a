/** A browser moves its page above the keyboard by itself. */
export const useKeyboardHeight = (): number => 0;
