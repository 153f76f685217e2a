import {
  useCallback,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentType,
  type ReactNode,
} from 'react';

import { useFormatMessage } from '@/state/intl/format-message';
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

interface Shown<Data> {
  options: DialogModalOptions<Data>;
  isOpen: boolean;
  pending: Data | null;
  finish: (how: 'onConfirm' | 'onCancel' | 'onDismiss') => void;
}

/** Draws what the hook holds; kept apart so that its identity never changes. */
function ShownDialog<Data>({ shown, props }: { shown: Shown<Data>; props: DialogModalProps }) {
  const formatMessage = useFormatMessage();
  const { options, isOpen, pending, finish } = shown;
  if (!isOpen) return null;
  const {
    heading = formatMessage({ id: 'somethingWrong' }),
    body = formatMessage({ id: 'errorProcessingRequest' }),
    buttonLabel = formatMessage({ id: 'okay' }),
    modalAppearanceEventMessage,
    image,
    showCloseButton,
    ...further
  } = props;
  const texts = {
    heading: memberText(pending, 'title') ?? heading,
    body: memberText(pending, 'message') ?? body,
  };
  const { Component } = options;
  const onDismiss = () => finish('onDismiss');
  const onConfirm = () => finish('onConfirm');

  if (Component) {
    return (
      <Component
        onDismiss={onDismiss}
        onConfirm={onConfirm}
        modalAppearanceEventMessage={modalAppearanceEventMessage}
        {...texts}
        {...further}
      />
    );
  }
  const shared = {
    ...texts,
    image,
    onDismiss,
    showDialog: true,
    isErrorModal: options.isErrorModal,
    modalAppearanceEventMessage: modalAppearanceEventMessage ?? options.modalAppearanceEventMessage,
  };
  if (options.showCancel) {
    return (
      <ConfirmDialog
        {...shared}
        confirmLabel={buttonLabel}
        onConfirm={onConfirm}
        onCancel={() => finish('onCancel')}
        {...further}
      />
    );
  }
  return (
    <Dialog
      {...shared}
      showCloseButton={showCloseButton}
      confirmButtonLabel={buttonLabel}
      confirmDialog={onConfirm}
      {...further}
    />
  );
}

/**
 * One dialog for a screen: the screen renders the component, the function opens it, with data that
 * the answer's callback gets back. It never opens behind the splash.
 */
export function useDialogModal<Data = unknown>(
  options: DialogModalOptions<Data> = {},
): DialogModal<Data> {
  'use no memo';
  const { init = false, allowDismiss = true, allowClose = true } = options;
  const [isOpen, setIsOpen] = useState(init);
  const [pending, setPending] = useState<Data | null>(null);

  const finish = (how: 'onConfirm' | 'onCancel' | 'onDismiss') => {
    const callback = options[how] ?? (how === 'onDismiss' ? options.onCancel : undefined) ?? noop;
    callback(pending);
    setPending(null);
    if (allowClose && (how !== 'onDismiss' || allowDismiss)) setIsOpen(false);
  };

  const shown = useRef<Shown<Data>>({ options, isOpen, pending, finish });
  // The screen may keep its element between renders, so the dialog hears of changes from here.
  const rerender = useRef(new Set<() => void>());
  useLayoutEffect(() => {
    const isSeen = isOpen || shown.current.isOpen;
    shown.current = { options, isOpen, pending, finish };
    if (isSeen) rerender.current.forEach((render) => render());
  });

  const open = useCallback((data?: Data) => {
    void nativeSplashScreenHiddenDeferred.promise.then(() => {
      shown.current.options.onOpen?.(data);
      setPending(data ?? null);
      setIsOpen(true);
    });
  }, []);
  const dismiss = useCallback(() => shown.current.finish('onDismiss'), []);

  const [DialogComponent] = useState(
    () =>
      function DialogComponent(props: DialogModalProps) {
        'use no memo';
        const [, setVersion] = useState(0);
        useEffect(() => {
          const render = () => setVersion((version) => version + 1);
          const subscribers = rerender.current;
          subscribers.add(render);
          return () => void subscribers.delete(render);
        }, []);
        return <ShownDialog shown={shown.current} props={props} />;
      },
  );

  return [DialogComponent, open, pending, dismiss];
}
