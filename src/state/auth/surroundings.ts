import type { User } from './user';

/** What the session needs of the rooms above it. The shell hands it in. */
export interface SessionSurroundings {
  toaster: { positive: (text: string) => void; negative: (text: string) => void };
  openErrorDialog: (failure: {
    error: unknown;
    message: string;
    modalAppearanceEventMessage: string;
  }) => void;
  /** What is done, in this order, once a guest is known. */
  signInSteps: readonly ((user: User) => void)[];
  /** What is done, in this order, once the guest has left for good: nothing of theirs stays. */
  signOutSteps: readonly (() => void)[];
}
