import type { ReactNode } from 'react';

import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { Box, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';

const HelpCard = VStack.withConfig({
  width: 'full',
  borderRadius: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  overflow: 'hidden',
});

interface Props {
  /** Runs on the way to support. */
  onLeave?: () => void;
  children?: ReactNode;
}

/** The way to support, with whatever else may help. */
export function OrderIssues({ onLeave, children }: Props) {
  const formatMessage = useFormatMessage();
  return (
    <HelpCard>
      <Box p="$4" bg="token.background-pattern">
        <Header variant="headerThree" mb="$0">
          {formatMessage({ id: 'needHelp' })}
        </Header>
      </Box>
      <VStack p="$4" gap="$3">
        <Text>{formatMessage({ id: 'visitSupportForHelpWithYourOrder' })}</Text>
        <ActionButton
          variant={ActionButtonVariants.OUTLINE}
          to={routes.support}
          onPress={() => onLeave?.()}
        >
          {formatMessage({ id: 'visitSupport' })}
        </ActionButton>
        {children}
      </VStack>
    </HelpCard>
  );
}
