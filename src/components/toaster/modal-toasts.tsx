import { ToastContainer } from './host';
import { modalToasterRef } from './hosts';

/** Belongs into every layer that lies over the app, which would hide the app's own toasts. */
export const ModalToasts = () => <ToastContainer ref={modalToasterRef} />;
