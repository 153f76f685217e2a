import type { ImageReference } from '@/remote/build-image-url';

/** The short messages that the state's own work tells the guest. */
interface StateToaster {
  positive: (text: string) => void;
  negative: (text: string) => void;
  neutral: (text: string) => void;
  addToCartToast: (text: string, image?: ImageReference | null) => void;
  viewAvailableOffersToast: (text: string, linkText?: string) => void;
}

let getShown: () => StateToaster | undefined = () => undefined;

/** The shell names what shows them. It is read with the first message, not when the app starts. */
export const connectToaster = (getToaster: () => StateToaster): void => {
  getShown = getToaster;
};

export const toaster: StateToaster = {
  positive: (text) => getShown()?.positive(text),
  negative: (text) => getShown()?.negative(text),
  neutral: (text) => getShown()?.neutral(text),
  addToCartToast: (...message) => getShown()?.addToCartToast(...message),
  viewAvailableOffersToast: (...message) => getShown()?.viewAvailableOffersToast(...message),
};
