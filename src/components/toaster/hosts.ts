import type { ToastHost } from './host';

/** Shows toasts over the whole app, while the app shows. */
export const rootToaster: { current: ToastHost | null } = { current: null };

/** Shows toasts over the modal that is open, so that they don't appear behind it. */
export const modalToaster: { current: ToastHost | null } = { current: null };
