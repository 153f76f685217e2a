import { useEffect } from 'react';

import { PullToReloadScrollView } from '@/components/loaders/pull-to-reload-scroll-view';
import { ActionButton } from '@/ruv/components/action-button';
import { Box, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logTOVAREvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';

import { DestructuredViziraSvg } from './destructured-vizira';

interface MenuEmptyStateProps {
  logWhenTrue?: boolean;
  logContext: Record<string, unknown>;
  /** The menu didn't load, as opposed to one that has nothing to sell now. */
  hasError: boolean;
  /** Asks for the menu again. */
  onReload: () => unknown;
}

/** In place of a menu with nothing to show. */
export function MenuEmptyState({
  logWhenTrue = false,
  logContext,
  hasError,
  onReload,
}: MenuEmptyStateProps) {
  const formatMessage = useFormatMessage();
  const isMobile = useIsMobileBreakpoint();
  const emptyMessage = isMobile ? 'menuEmptyScreenMessage' : 'menuEmptyScreenDesktopMessage';

  useEffect(() => {
    if (logWhenTrue) {
      logTOVAREvent({ name: CustomEventNames.EMPTY_MENU_SCREEN, type: EventTypes.Other });
    }
  }, [logWhenTrue]);
  useLogUserErrorMessage({
    message: 'Menu data is empty, displaying empty state',
    logWhenTrue,
    severity: LogUserErrorSeverity.Recoverable,
    context: logContext,
  });

  return (
    <PullToReloadScrollView onRefresh={onReload}>
      <MenuEmptyStateContainer role="alert">
        <MenuEmptyStateImageWrapper>
          <DestructuredViziraSvg />
        </MenuEmptyStateImageWrapper>
        <MenuEmptyStateTitle>
          {formatMessage({ id: hasError ? 'menuLoadError' : 'menuEmptyScreenTitle' })}
        </MenuEmptyStateTitle>
        <MenuEmptyStateMessage>
          {formatMessage({ id: hasError ? 'menuLoadErrorMessage' : emptyMessage })}
        </MenuEmptyStateMessage>
        <ActionButton fullWidth onPress={() => void onReload()}>
          {formatMessage({ id: 'retry' })}
        </ActionButton>
      </MenuEmptyStateContainer>
    </PullToReloadScrollView>
  );
}

const MenuEmptyStateContainer = VStack.withConfig({ alignItems: 'center', p: '$6', gap: '$3' });
const MenuEmptyStateImageWrapper = Box.withConfig({ width: 'full', maxWidth: '280px' });
const MenuEmptyStateTitle = Header.withConfig({
  variant: 'headerOne',
  accessibilityLevel: 1,
  textAlign: 'center',
  mb: '$0',
});
const MenuEmptyStateMessage = Text.withConfig({ textAlign: 'center', mb: '$3' });
