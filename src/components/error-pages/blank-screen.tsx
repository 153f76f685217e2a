import { useEffect, useEffectEvent, useRef } from 'react';

import { crashReporter } from '@/platform/crash-reporter';
import { ActionButton } from '@/ruv/components/action-button';
import { useFormatMessage } from '@/state/intl/format-message';
import { logger } from '@/utils/logger';
import { logUserErrorMessage, LogUserErrorSeverity } from '@/utils/logger/log-user-error-message';
import { useRoute } from '@/utils/routing/use-route';

import { Icon } from './icon';
import { Container, Header, Inner } from './layout';
import { useReload } from './use-reload';

interface BlankScreenProps {
  /** For the log: mostly a `reason`. */
  context?: Record<string, unknown>;
  /** Tries once more to load what is missing. */
  onReload?: () => void;
}

/** Shown by a screen that still lacks its data after loading. */
export function BlankScreen({ context, onReload }: BlankScreenProps) {
  const formatMessage = useFormatMessage();
  const route = useRoute();
  const hasRetried = useRef(false);
  const message = `[BlankScreen] Screen pathname: ${route.pathname}`;

  const report = useEffectEvent(() => {
    logger.warn({ message, context: { ...context, route } });
    logUserErrorMessage({
      message,
      severity: LogUserErrorSeverity.Recoverable,
      context: { moreInfo: 'blank-screen', ...context },
    });
  });
  useEffect(() => report(), []);

  const reload = useReload(() => {
    if (onReload && !hasRetried.current) {
      hasRetried.current = true;
      onReload();
      return;
    }
    crashReporter.log(message);
    crashReporter.crash();
  });

  return (
    <Container>
      <Inner>
        <Icon />
        <Header>
          {`${formatMessage({ id: 'loyaltyUnavailableInRegionOops' })} ${formatMessage({ id: 'somethingWrong' })}`}
        </Header>
        <ActionButton onPress={reload}>{formatMessage({ id: 'reload' })}</ActionButton>
      </Inner>
    </Container>
  );
}
