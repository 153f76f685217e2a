import { Component, useState, type ErrorInfo, type ReactNode } from 'react';

import { ErrorBoundary } from '@/components/error-pages/error-boundary';
import { crashReporter } from '@/platform/crash-reporter';
import { ErrorContext, type ErrorContextValue } from '@/state/errors';
import { prefixMessage } from '@/utils/fatal-errors';
import { logger, LogLevel } from '@/utils/logger';
import { getStaticPathname } from '@/utils/route-path-keeper';

interface BoundaryProps {
  onError: ErrorContextValue['handleError'];
  children: ReactNode;
}

/** From the first error while rendering until the app reloads, the error page stands here. */
export class TopLevelErrorBoundary extends Component<BoundaryProps, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    this.props.onError(error, { info: componentStack, level: LogLevel.fatal });
  }

  override render() {
    return this.state.hasError ? <ErrorBoundary /> : this.props.children;
  }
}

/** What the order and the screens say of themselves waits here for the next report. */
function createReporter(): ErrorContextValue {
  let orderId = '';
  let sanityData: Record<string, unknown> | undefined;
  return {
    handleError(thrown, context = {}) {
      const error = thrown instanceof Error ? thrown : new Error(String(thrown));
      logger.fatal({
        ...context,
        message: prefixMessage(error, 'Error Boundary: '),
        error,
        'Transaction TOVAR Cloud Order ID': orderId,
        'Source Page': getStaticPathname(),
        errorBoundary: true,
        containsSanityData: Boolean(sanityData),
        ...(sanityData ? { sanityData } : undefined),
      });
      crashReporter.recordError(error);
      crashReporter.sendUnsentReports();
      sanityData = undefined;
    },
    setCurrentOrderId: (id) => void (orderId = id),
    setSanityDataRef: (data) => void (sanityData = data),
  };
}

export function ErrorsProvider({ children }: { children: ReactNode }) {
  const [value] = useState(createReporter);
  return (
    <ErrorContext.Provider value={value}>
      <TopLevelErrorBoundary onError={value.handleError}>{children}</TopLevelErrorBoundary>
    </ErrorContext.Provider>
  );
}
