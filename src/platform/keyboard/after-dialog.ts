/** So long after a dialog has closed, a phone opens its keyboard for a field of the page beneath. */
export const AFTER_DIALOG_MS = 400;
