import type { ComponentType } from 'react';

import { noop } from '@/utils/noop';

/** Settings of a seasonal campaign that dress the primary button. */
export interface ButtonTakeover {
  primaryActionButton?: Record<string, unknown>;
  primaryActionButtonRadialGradient?: RadialGradientConfig;
}

export interface RadialGradientConfig {
  center?: { x?: number; y?: number };
  radius?: { x?: number; y?: number };
  stops: readonly { color: string; offset: number; opacity?: number }[];
}

export interface ModalAppearance {
  message: string;
  heading?: string;
  body?: string;
  isError: boolean;
}

/**
 * What the design system needs of the app above it: it knows no analytics, campaigns, prompts or
 * content. The shell fills it in once, before anything renders.
 */
export interface UiBridge {
  logEvent: (name: string, type: number | undefined, attributes: Record<string, unknown>) => void;
  logButtonClick: (
    event: { attributes: Record<string, unknown> },
    options: { logDuplicateClickEvent: boolean },
  ) => void;
  logNavigationClick: (name: string) => void;
  logModalAppearance: (appearance: ModalAppearance) => void;
  checkForOSPrompts: (path: string) => void;
  /** A hook; its identity never changes once the app renders. */
  useButtonTakeover: () => ButtonTakeover;
  /** A hook: what close buttons are called in the guest's language. */
  useCloseLabel: () => string;
  /** Dialogs open only behind no splash. */
  splashHidden: Promise<void>;
  /** Shows toasts over the layer that it stands in. */
  LayerToasts: ComponentType | undefined;
  /** Names of loader pictures that the content service manages. */
  StaticImage: ComponentType<{ name: string; size: number }> | undefined;
}

const NO_TAKEOVER: ButtonTakeover = {};

export const uiBridge: UiBridge = {
  logEvent: noop,
  logButtonClick: noop,
  logNavigationClick: noop,
  logModalAppearance: noop,
  checkForOSPrompts: noop,
  useButtonTakeover: () => NO_TAKEOVER,
  useCloseLabel: () => 'Close',
  splashHidden: Promise.resolve(),
  LayerToasts: undefined,
  StaticImage: undefined,
};

export function connectUi(services: Partial<UiBridge>): void {
  Object.assign(uiBridge, services);
}
