import type { ToastHost } from './host';

/** Shows toasts over the whole app, while the app shows. */
export const rootToaster: { current: ToastHost | null } = { current: null };

const openModals: ToastHost[] = [];

/** Shows toasts over the modal that is on top, so that they don't appear behind it. */
export const modalToaster = {
  get current(): ToastHost | null {
    return openModals.at(-1) ?? null;
  },
};

/** A modal's host, for its element's ref. Once it goes, the one beneath takes over again. */
export function modalToasterRef(host: ToastHost | null): (() => void) | undefined {
  if (!host) return undefined;
  openModals.push(host);
  return () => {
    const at = openModals.indexOf(host);
    if (at >= 0) openModals.splice(at, 1);
  };
}

export const currentToaster = (): ToastHost | null => modalToaster.current ?? rootToaster.current;
