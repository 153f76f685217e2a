import { memo } from 'react';
import { ImageBackground, type ImageSourcePropType } from 'react-native';

import { behindFlag } from '@/components/debug-tools/behind-flag';
import { FavoriteEntryButton } from '@/components/favorites/favorite-entry-button';
import { Box } from '@/ruv/components/box';
import { Image } from '@/ruv/components/image';
import { useAppTakeover, useAppTakeoverCart } from '@/state/app-takeover';
import type { CartEntry } from '@/state/cart/cart-entry';
import { isHydratedReward } from '@/state/cart/minimal/map-hydrated-cart';
import { useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag } from '@/state/launchdarkly';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';

import { useIsCartBusyBeside } from '../use-is-cart-busy';
import { isCartEntryCombo, isCartEntryItem } from './entry-guards';
import { LineControls } from './line-controls';
import { LineDescription } from './line-description';
import { CartItemOffer } from './offers/cart-item-offer';
import { CartItemHeaderText, CartItemNameHeaderContainer, Item } from './pieces';
import { useComposeCartItemUIData } from './use-compose-cart-item-ui-data';

const CartDebugMenu = behindFlag(
  LaunchDarklyFlag.ENABLE_DEBUG_TOOL,
  (tools) => tools.CartDebugMenu,
);

/** How a seasonal campaign dresses the line of its product. */
function useTakeoverProduct({ url }: CartEntry) {
  const products = useAppTakeover().pdp?.targetMenuItemIds ?? {};
  const id = Object.keys(products).find((key) => url?.includes(key));
  return id ? products[id] : undefined;
}

function LineHeader({ item }: { item: CartEntry }) {
  const { fontFamily } = useAppTakeoverCart();
  const { cartItemImage, cartItemBackgroundImage } = useTakeoverProduct(item) ?? {};
  const header = (
    <CartItemNameHeaderContainer>
      {cartItemImage ? (
        <Image source={cartItemImage as ImageSourcePropType} alt="" width="50px" height="50px" />
      ) : null}
      <CartItemHeaderText
        testID="cart-item-label"
        flexShrink={1}
        style={fontFamily ? { fontFamily } : undefined}
      >
        {item.name}
      </CartItemHeaderText>
    </CartItemNameHeaderContainer>
  );
  return cartItemBackgroundImage ? (
    <ImageBackground source={cartItemBackgroundImage as ImageSourcePropType}>
      {header}
    </ImageBackground>
  ) : (
    header
  );
}

/** Lies over the line, which isn't drawn anew when the heart is. */
function LineHeart({ item }: { item: CartEntry }) {
  const isBusy = useIsCartBusyBeside();
  return (
    <Box position="absolute" top="$1" right="$1" zIndex={1}>
      <FavoriteEntryButton cartEntry={item} disabled={isBusy} />
    </Box>
  );
}

interface Props {
  item: CartEntry;
  readOnly?: boolean;
  rewardApplied?: boolean;
}

/** One unit of something in the cart. It is drawn anew only when it has changed itself. */
export const CartItem = memo(function CartItem({
  item,
  readOnly = false,
  rewardApplied = false,
}: Props) {
  const isUnified = useEnableUnifiedMenu();
  const appliedOffer = useAppSelector(({ loyalty }) =>
    loyalty.offers.appliedOffers.find(({ cartId }) => cartId === item.cartId),
  );
  const hasTakeover = Boolean(useTakeoverProduct(item)?.cartItemImage);
  const shown = useComposeCartItemUIData(item);
  const isSingleItem = isCartEntryItem(item) || (isUnified && isHydratedReward(item));
  const hasParts = shown.children.length > 0;

  return (
    <Item testID={`cart-item-${item.cartId || item._id}`}>
      {appliedOffer ? <CartItemOffer offer={appliedOffer} /> : null}
      {!appliedOffer && (!isSingleItem || hasTakeover) ? <LineHeader item={item} /> : null}
      <CartDebugMenu cartEntry={item} />
      {(hasParts ? shown.children : [shown]).map((part, at) => (
        <LineDescription key={`${at} ${part.id}`} part={part} isSingleItem={!hasParts} />
      ))}
      {appliedOffer || item.isExtra ? null : <LineHeart item={item} />}
      {readOnly ? null : (
        <LineControls
          item={item}
          rewardApplied={rewardApplied}
          hasOffer={Boolean(appliedOffer)}
          isRewardCombo={isUnified && rewardApplied && isCartEntryCombo(item)}
        />
      )}
    </Item>
  );
});
