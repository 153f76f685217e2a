import type { ReactElement } from 'react';

import type { ImageReference } from '@/remote/build-image-url';
import type { AlertStatus } from '@/ruv/components/alert';
import { primitive } from '@/ruv/themes/zu/primitives';

import {
  AddToCartToast,
  AvailableOffersToast,
  CelebrationToast,
  RichToast,
  StandardToast,
  type Celebration,
  type RichToastProps,
} from './contents';
import type { ToastHost, ToastOptions } from './host';
import { currentToaster, rootToaster } from './hosts';

export { StandardToast, TextMessage } from './contents';
export { modalToaster, rootToaster } from './hosts';

const SHOW_AFTER_MS = 200;

const standardOptions: ToastOptions = {
  placement: 'top',
  duration: 3000,
  style: { backgroundColor: 'transparent', marginBottom: primitive.spacing.$2, padding: 0 },
};

const root = () => rootToaster.current;

/** The host is chosen when the time has come: by then a modal may have opened or gone. */
function showSoon(
  content: ReactElement,
  getHost: () => ToastHost | null = currentToaster,
  options: ToastOptions = {},
): void {
  setTimeout(() => getHost()?.show(content, { ...standardOptions, ...options }), SHOW_AFTER_MS);
}

const standard = (variant: AlertStatus) => (text: string) =>
  showSoon(<StandardToast text={text} variant={variant} />);

export const addToCartToast = (text: string, image?: ImageReference | null, onRoot = true): void =>
  showSoon(<AddToCartToast text={text} image={image} />, onRoot ? root : currentToaster);

/** Short messages that go away by themselves, from anywhere in the app. */
export const toaster = {
  positive: standard('success'),
  negative: standard('error'),
  neutral: standard('neutral'),
  informative: standard('info'),
  addToCartToast,
  celebrationToast: ({
    onRootToaster = true,
    ...shown
  }: Celebration & { onRootToaster?: boolean }) =>
    showSoon(<CelebrationToast {...shown} />, onRootToaster ? root : currentToaster, {
      style: { backgroundColor: 'transparent', width: '100%' },
    }),
  viewAvailableOffersToast: (text: string, linkText = '', onRoot = true) =>
    showSoon(
      <AvailableOffersToast text={text} linkText={linkText} />,
      onRoot ? root : currentToaster,
      { duration: 5000 },
    ),
  richToast: ({ options, ...shown }: RichToastProps & { options?: ToastOptions }) =>
    showSoon(<RichToast {...shown} />, () => root() ?? currentToaster(), options),
  hideAll: () => currentToaster()?.hideAll(),
};
