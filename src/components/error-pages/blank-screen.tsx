import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { crashReporter } from '@/platform/crash-reporter';
import { ActionButton } from '@/ruv/components/action-button';
import { useFormatMessage } from '@/state/intl/format-message';
import { logger } from '@/utils/logger';
import { logUserErrorMessage, LogUserErrorSeverity } from '@/utils/logger/log-user-error-message';
import { noop } from '@/utils/noop';
import { GUEST_PARAMS } from '@/utils/routing/guest-params';
import { useRoute } from '@/utils/routing/use-route';

import { Icon } from './icon';
import { Container, Header, Inner } from './layout';
import { useReload } from './use-reload';

interface BlankScreenProps {
  /** For the log: mostly a `reason`. */
  context?: Record<string, unknown>;
  /** Tries once more to load what is missing. The button waits for a promise. */
  onReload?: () => unknown;
}

/** Shown by a screen that still lacks its data after loading. */
export function BlankScreen({ context, onReload }: BlankScreenProps) {
  const formatMessage = useFormatMessage();
  const route = useRoute();
  const hasRetried = useRef(false);
  const message = `[BlankScreen] Screen pathname: ${route.pathname}`;

  const report = useEffectEvent(() => {
    const params = Object.fromEntries(
      Object.entries(route.params).filter(([name]) => !GUEST_PARAMS.includes(name)),
    );
    logger.warn({ message, context: { ...context, route: { ...route, params } } });
    logUserErrorMessage({
      message,
      severity: LogUserErrorSeverity.Recoverable,
      context: { moreInfo: 'blank-screen', ...context },
    });
  });
  useEffect(() => report(), []);

  // Without a sign of it, the guest would press again, which ends the app.
  const [isReloading, setIsReloading] = useState(false);
  const reload = useReload(async () => {
    if (onReload && !hasRetried.current) {
      hasRetried.current = true;
      setIsReloading(true);
      await Promise.resolve(onReload()).catch(noop);
      setIsReloading(false);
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
        <ActionButton isLoading={isReloading} onPress={reload}>
          {formatMessage({ id: 'reload' })}
        </ActionButton>
      </Inner>
    </Container>
  );
}
