import { useState, type ComponentType, type ReactNode } from 'react';

import { useFormatMessage } from '@/state/intl/format-message';
import { useLiveComponent } from '@/utils/hooks/use-live-component';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { noop } from '@/utils/noop';
import { nativeSplashScreenHiddenDeferred } from '@/utils/splash-screen';

import { ConfirmDialog } from './confirm-dialog';
import { Dialog, type DialogProps } from '.';

interface CustomDialogProps {
  heading: ReactNode;
  body: ReactNode;
  modalAppearanceEventMessage?: string;
  onConfirm: () => void;
  onDismiss: () => void;
}

export interface DialogModalOptions<Data> {
  /** Shown instead of the standard dialogs. */
  Component?: ComponentType<CustomDialogProps & Record<string, unknown>>;
  onConfirm?: (data: Data | null) => void;
  onCancel?: (data: Data | null) => void;
  onDismiss?: (data: Data | null) => void;
  onOpen?: (data?: Data) => void;
  showCancel?: boolean;
  init?: boolean;
  allowDismiss?: boolean;
  allowClose?: boolean;
  modalAppearanceEventMessage?: string;
  isErrorModal?: boolean;
}

export interface DialogModalProps extends Omit<DialogProps, 'showDialog' | 'onDismiss'> {
  buttonLabel?: string;
  [name: string]: unknown;
}

type DialogModal<Data> = [
  DialogComponent: ComponentType<DialogModalProps>,
  open: (data?: Data) => void,
  pendingData: Data | null,
  dismiss: () => void,
];

const memberText = (data: unknown, name: 'title' | 'message'): string | undefined => {
  if (typeof data !== 'object' || data === null || !(name in data)) return undefined;
  return ((data as Record<string, unknown>)[name] as string) || undefined;
};

/**
 * One dialog for a screen: the screen renders the component, the function opens it, with data that
 * the answer's callback gets back. It never opens behind the splash.
 */
export function useDialogModal<Data = unknown>(
  options: DialogModalOptions<Data> = {},
): DialogModal<Data> {
  const { Component, init = false, allowDismiss = true, allowClose = true } = options;
  const formatMessage = useFormatMessage();
  const [isOpen, setIsOpen] = useState(init);
  const [pending, setPending] = useState<Data | null>(null);

  const finish = (how: 'onConfirm' | 'onCancel' | 'onDismiss') => {
    const callback = options[how] ?? (how === 'onDismiss' ? options.onCancel : undefined) ?? noop;
    callback(pending);
    setPending(null);
    if (allowClose && (how !== 'onDismiss' || allowDismiss)) setIsOpen(false);
  };
  const onConfirm = () => finish('onConfirm');
  const dismiss = useStableCallback(() => finish('onDismiss'));
  const open = useStableCallback((data?: Data) => {
    void nativeSplashScreenHiddenDeferred.promise.then(() => {
      options.onOpen?.(data);
      setPending(data ?? null);
      setIsOpen(true);
    });
  });

  const DialogComponent = useLiveComponent<DialogModalProps>(
    ({
      heading = formatMessage({ id: 'somethingWrong' }),
      body = formatMessage({ id: 'errorProcessingRequest' }),
      buttonLabel = formatMessage({ id: 'okay' }),
      modalAppearanceEventMessage = options.modalAppearanceEventMessage,
      ...further
    }) => {
      if (!isOpen) return null;
      const shared = {
        heading: memberText(pending, 'title') ?? heading,
        body: memberText(pending, 'message') ?? body,
        modalAppearanceEventMessage,
        onDismiss: dismiss,
      };
      if (Component) return <Component {...shared} onConfirm={onConfirm} {...further} />;
      const frame = { ...shared, showDialog: true, isErrorModal: options.isErrorModal };
      return options.showCancel ? (
        <ConfirmDialog
          {...frame}
          confirmLabel={buttonLabel}
          onConfirm={onConfirm}
          onCancel={() => finish('onCancel')}
          {...further}
        />
      ) : (
        <Dialog
          {...frame}
          confirmButtonLabel={buttonLabel}
          confirmDialog={onConfirm}
          {...further}
        />
      );
    },
  );

  return [DialogComponent, open, pending, dismiss];
}
