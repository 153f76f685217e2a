import type { ReactNode } from 'react';

import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';

interface EmptyStateProps {
  header: string;
  subheader: string;
  buttonText: string;
  /** Where there is something to fill the page with. */
  to: string;
}

export const EmptyState = ({ header, subheader, buttonText, to }: EmptyStateProps) => (
  <VStack alignItems="center" gap="$3" py="$8">
    <Header variant="headerOne" textAlign="center" mb="$0">
      {header}
    </Header>
    <Text textAlign="center">{subheader}</Text>
    <ActionButton to={to}>{buttonText}</ActionButton>
  </VStack>
);

/** Stands in for orders that are still to come. */
export function OrdersEmpty({ children }: { children?: ReactNode }) {
  const formatMessage = useFormatMessage();
  return (
    <VStack>
      <EmptyState
        header={formatMessage({ id: 'noOrdersItemsYet' })}
        subheader={formatMessage({ id: 'recentOrdersEmptySubHeader' })}
        buttonText={formatMessage({ id: 'startOrder' })}
        to={routes.menu}
      />
      {children}
    </VStack>
  );
}

interface RefreshProps {
  label: string;
  isLoading: boolean;
  onPress: () => void;
}

export const RefreshButton = ({ label, isLoading, onPress }: RefreshProps) => (
  <ActionButton
    variant={ActionButtonVariants.OUTLINE}
    alignSelf="center"
    isLoading={isLoading}
    startIcon={<Icon variant="refresh" aria-hidden />}
    onPress={onPress}
  >
    {label}
  </ActionButton>
);
