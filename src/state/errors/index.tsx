import { createStrictContext } from '@/utils/create-strict-context';

export interface ErrorContextValue {
  /** Reports what the top-level boundary caught. */
  handleError: (error: unknown, context?: Record<string, unknown>) => void;
  /** The order in progress, for the next report; empty when there is none. */
  setCurrentOrderId: (id: string) => void;
  /** The content that the screen shows, for the next report; nothing clears it. */
  setSanityDataRef: (data?: Record<string, unknown>) => void;
}

export const [ErrorContext, useErrorContext] =
  createStrictContext<ErrorContextValue>('ErrorContext');
