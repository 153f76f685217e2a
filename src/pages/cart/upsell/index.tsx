import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { VisuallyHidden } from '@/components/common/visually-hidden';
import { HStack, View, VStack } from '@/ruv/components/box';
import { useCountedMove } from '@/ruv/components/open-layers';
import { Skeleton } from '@/ruv/components/skeleton';
import { Header } from '@/ruv/components/text';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logTOVAREvent } from '@/state/amplitude/log-event';
import { useAuthContext } from '@/state/auth';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { useFormatMessage } from '@/state/intl/format-message';
import { convertModActionsToSelections } from '@/state/menu/documents/build-entries/convert-actions';
import { getSelectionsFromMenuData } from '@/state/menu/documents/build-entries/selections';
import { transformMenuObjectToCartItem } from '@/state/menu/documents/build-entries/transform-menu-object';
import type { MenuItem } from '@/state/menu/documents/menu-data';
import { optionToUrl } from '@/state/menu/menu-utils';
import { useCognitoId } from '@/utils/cognito/use-cognito-id';

import { CartSectionHeader } from '../lines/cart-section-header';
import { UPSELL_CARD, UpsellItem } from './upsell-item';
import { useMenuFeatureUpsell } from './use-menu-feature-upsell';

/** The product as it comes, as a line of the cart. */
function createLine(item: MenuItem) {
  const { modifierSelections = [] } = getSelectionsFromMenuData({ data: item });
  const { mainEntry } = transformMenuObjectToCartItem(item, {
    modifierSelections: convertModActionsToSelections(modifierSelections),
    pathname: optionToUrl({ _type: 'item', _id: item._id }),
  });
  return mainEntry && { ...mainEntry, isUpsell: true };
}

const UpsellSkeleton = () => (
  <HStack gap="$3" overflow="hidden" testID="upsell-skeleton-loader">
    <Skeleton {...UPSELL_CARD} borderRadius="xl" />
    <Skeleton {...UPSELL_CARD} borderRadius="xl" />
  </HStack>
);

interface Props {
  /** Headed like the other parts of the cart. */
  isInCart?: boolean;
}

function MenuFeatureUpsell({ isInCart = false }: Props) {
  const formatMessage = useFormatMessage();
  const { addItemToCart } = useCartOperations();
  const { items, loading } = useMenuFeatureUpsell();
  // The next product moves to where one was added.
  useCountedMove(items.length);
  const [announcement, setAnnouncement] = useState('');

  const addToCart = (item: MenuItem) => {
    const line = createLine(item);
    if (!line) return;
    addItemToCart(line);
    logTOVAREvent({
      name: CustomEventNames.UPSELL_ADDED,
      type: EventTypes.Other,
      attributes: {
        name: line.name,
        sanityId: item._id,
        upsellItemPosition: items.indexOf(item) + 1,
      },
    });
    setAnnouncement(
      formatMessage({ id: 'itemAddedToCart' }, { itemName: item.name?.locale ?? '' }),
    );
  };

  const heading = formatMessage({ id: 'addToOrderHeader' });
  return (
    <>
      {items.length > 0 || loading ? (
        <VStack gap="$3" testID="upsell">
          {isInCart ? (
            <CartSectionHeader testID="add-to-order-header">{heading}</CartSectionHeader>
          ) : (
            <Header variant="headerThree" accessible mb="$0">
              {heading}
            </Header>
          )}
          {items.length > 0 ? (
            <ScrollView
              horizontal
              keyboardShouldPersistTaps="handled"
              showsHorizontalScrollIndicator={false}
              style={styles.row}
              contentContainerStyle={styles.cards}
            >
              {items.map((item) => (
                <UpsellItem key={item._id} item={item} addToCart={addToCart} />
              ))}
            </ScrollView>
          ) : (
            <UpsellSkeleton />
          )}
        </VStack>
      ) : null}
      {announcement ? (
        <View role="alert" position="absolute">
          <VisuallyHidden accessibilityLabel={announcement} />
        </View>
      ) : null}
    </>
  );
}

/** What guests like to have with their order; only for those who have signed in. */
export function Upsell(props: Props) {
  const { isAuthenticated, loading } = useAuthContext();
  // While a stored session is taken up again, its place below the lines is already kept.
  const isComingBack = useCognitoId() !== null && loading;
  return isAuthenticated || isComingBack ? <MenuFeatureUpsell {...props} /> : null;
}

const styles = StyleSheet.create({
  // The cards go up to the edge of the screen.
  row: { marginHorizontal: -16, flexGrow: 0 },
  cards: { gap: 12, paddingHorizontal: 16 },
});
