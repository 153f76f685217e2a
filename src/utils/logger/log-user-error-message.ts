import { useEffect, useRef } from 'react';

import { logger } from '.';

export enum LogUserErrorSeverity {
  Irrecoverable = 'irrecoverable',
  Recoverable = 'recoverable',
  GeneralError = 'general-error',
  Informational = 'informational',
  Unknown = 'unknown',
}

interface UserErrorMessage {
  message: string;
  severity?: LogUserErrorSeverity;
  context?: Record<string, unknown>;
}

/** Records an error text that a guest was shown, and gives the text back. */
export function logUserErrorMessage({
  message,
  severity = LogUserErrorSeverity.Unknown,
  context,
}: UserErrorMessage): string {
  try {
    logger.info({
      message: `User Error Message - ${message}`,
      isUserErrorMessage: true,
      // Only what has a JSON form can be searched for later.
      userErrorMessageContext: JSON.parse(JSON.stringify({ ...context, severity })) as unknown,
    });
  } catch (error) {
    logger.error({ message: 'logUserErrorMessage error', error, originMessage: message });
  }
  return message;
}

/** Records the error text that a screen shows, once for as long as it stays the same. */
export function useLogUserErrorMessage({
  message,
  logWhenTrue = true,
  severity,
  context,
}: Partial<UserErrorMessage> & { logWhenTrue?: boolean }): void {
  'use no memo';
  const lastMessage = useRef<string | undefined>(undefined);
  useEffect(() => {
    if (!logWhenTrue || !message || message === lastMessage.current) return;
    lastMessage.current = message;
    logUserErrorMessage({ message, severity, context });
  });
}

export function useGetAndLogUserErrorMessage({ message, severity, context }: UserErrorMessage) {
  'use no memo';
  const lastMessage = useRef<string | undefined>(undefined);
  return (extraContext?: Record<string, unknown>): string => {
    try {
      if (message === lastMessage.current) return message;
      lastMessage.current = message;
      return logUserErrorMessage({ message, severity, context: { ...context, ...extraContext } });
    } catch (error) {
      logger.error({ message: 'useGetAndLogUserErrorMessage error', error });
      return message;
    }
  };
}
