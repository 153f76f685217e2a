import type { ReactNode } from 'react';

import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';

interface EmptyStateProps {
  header: string;
  /** What the guest can do to fill the page. */
  children?: ReactNode;
}

export const EmptyState = ({ header, children }: EmptyStateProps) => (
  <VStack alignItems="center" gap="$3" py="$8">
    <Header variant="headerOne" textAlign="center" mb="$0">
      {header}
    </Header>
    {children}
  </VStack>
);

/** The guest may have orders: nobody knows. */
export function OrdersFailed({ children }: { children: ReactNode }) {
  const formatMessage = useFormatMessage();
  return <EmptyState header={formatMessage({ id: 'recentItemsFailed' })}>{children}</EmptyState>;
}

/** Stands in for orders that are still to come. */
export function OrdersEmpty({ children }: { children?: ReactNode }) {
  const formatMessage = useFormatMessage();
  return (
    <VStack>
      <EmptyState header={formatMessage({ id: 'noOrdersItemsYet' })}>
        <Text textAlign="center">{formatMessage({ id: 'recentOrdersEmptySubHeader' })}</Text>
        <ActionButton to={routes.menu}>{formatMessage({ id: 'startOrder' })}</ActionButton>
      </EmptyState>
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
