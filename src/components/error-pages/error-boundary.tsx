import { useEffect, useEffectEvent } from 'react';

import { ActionButton } from '@/ruv/components/action-button';
import { Text } from '@/ruv/components/text';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { handleFatalErrorReload } from '@/utils/fatal-errors';
import { logUserErrorMessage } from '@/utils/logger/log-user-error-message';

import { Icon } from './icon';
import { Container, Header, Inner } from './layout';
import { useReload } from './use-reload';

/** Stands in place of all screens after an error that none of them could handle. */
export function ErrorBoundary() {
  const formatMessage = useFormatMessage();
  const reload = useReload(handleFatalErrorReload);
  const title = formatMessage({ id: 'errorBoundaryTitle' });

  const report = useEffectEvent(() => {
    logEvent(CustomEventNames.APP_ERROR, EventTypes.Other);
    logUserErrorMessage({ message: title });
  });
  useEffect(() => report(), []);

  return (
    <Container testID="error-boundary" backgroundColor={Styles.color.grey.five}>
      <Inner maxWidth="380px">
        <Icon />
        <Header>{title}</Header>
        <Text textAlign="center" fontSize="sm" marginBottom="$4">
          {formatMessage({ id: 'errorBoundaryBody' })}
        </Text>
        <ActionButton testID="error-boundary-reload-btn" onPress={reload}>
          {formatMessage({ id: 'reload' })}
        </ActionButton>
      </Inner>
    </Container>
  );
}
