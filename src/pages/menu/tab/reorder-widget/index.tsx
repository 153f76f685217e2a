import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { ActionsheetContent, ActionsheetWrapper } from '@/components/action-sheet';
import { CenteredRowContainer } from '@/components/centered-row-container';
import { Box } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';

import { MenuReorderCard, REORDER_CARD_HEIGHT } from './menu-reorder-card';
import { MenuReorderItemsListItem } from './menu-reorder-items-list-item';
import { useLastOrderAvailableToReorder, type OrderEntry } from './use-last-order';

function LastOrder() {
  const formatMessage = useFormatMessage();
  const order = useLastOrderAvailableToReorder();
  const [showDrawer, setShowDrawer] = useState(false);
  if (!order) return null;
  const toggle = () => setShowDrawer(!showDrawer);
  return (
    <CenteredRowContainer>
      <Box p="$4">
        {order === 'loading' ? (
          <Skeleton height={REORDER_CARD_HEIGHT} borderRadius="xl" />
        ) : (
          <MenuReorderCard order={order} drawerIsOpen={false} toggleDetailsDrawer={toggle} />
        )}
      </Box>
      {order === 'loading' ? null : (
        <ActionsheetWrapper
          isOpen={showDrawer}
          onClose={() => setShowDrawer(false)}
          onOpenEventMessage="Last Order Details"
          aria-label={formatMessage({ id: 'orderDetailsHeading' })}
        >
          <ActionsheetContent p="$4" pt="$6">
            <MenuReorderCard order={order} drawerIsOpen toggleDetailsDrawer={toggle} />
            <FlatList
              style={styles.list}
              data={order.orderEntries}
              renderItem={renderEntry}
              keyExtractor={getId}
            />
          </ActionsheetContent>
        </ActionsheetWrapper>
      )}
    </CenteredRowContainer>
  );
}

/** Offers the guest's last order above the menu, where the restaurant can make it again now. */
export function MenuReorderWidget() {
  const { isAuthenticated } = useAuthContext();
  // The menu stays open when the next guest signs in; what it holds of the last one must not.
  return isAuthenticated ? <LastOrder /> : null;
}

const renderEntry = ({ item }: { item: OrderEntry }) => <MenuReorderItemsListItem item={item} />;
const getId = ({ cartId }: OrderEntry) => cartId;

const styles = StyleSheet.create({ list: { width: '100%', flexShrink: 1 } });
