import { useDeferredValue, useEffect } from 'react';

import { Picture } from '@/components/picture';
import { useFormatMenuPrice } from '@/components/product/use-format-menu-price';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { logTOVARProductsDetailsEvent } from '@/state/amplitude/commerce';
import { CustomEventNames } from '@/state/amplitude/event-names';
import { centsToDollars } from '@/state/amplitude/value-rules';
import { useFormatMessage } from '@/state/intl/format-message';
import { useFormatCalories } from '@/state/menu/calories/format-calories';
import type { MenuItem } from '@/state/menu/documents/menu-data';
import { MenuObjectTypes } from '@/state/menu/menu-object-types';
import { useMenuPricingContext } from '@/state/menu/pricing/context';
import { hapticImpact, HapticsImpactStyle } from '@/utils/haptics';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { useCartLinesContext } from '../context';

export const UPSELL_CARD = { width: '264px', height: '96px' } as const;

const UpsellItemButton = Pressable.withConfig({
  ...UPSELL_CARD,
  flexDirection: 'row',
  alignItems: 'center',
  gap: '$2',
  px: '$2',
  bg: 'token.background-pattern',
  borderRadius: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
});

interface Props {
  item: MenuItem;
  addToCart: (item: MenuItem) => void;
}

/** Something that goes with the order, added with one tap. */
export function UpsellItem({ item, addToCart }: Props) {
  const formatMessage = useFormatMessage();
  const formatCalories = useFormatCalories();
  const formatPrice = useFormatMenuPrice();
  const { pricingFunction } = useMenuPricingContext();
  // What the guest has tapped shows first.
  const isOrderPriceLoading = useDeferredValue(useCartLinesContext().isOrderPriceLoading);
  const { _id, name, image, nutritionWithModifiers, productHierarchy } = item;
  const itemName = name?.locale ?? '';
  const cents = pricingFunction({ item });
  const price = formatPrice(cents);
  const calories = formatCalories(nutritionWithModifiers?.calories);
  const details = [price, calories].filter(Boolean);

  const reportDisplayed = useStableCallback(() =>
    logTOVARProductsDetailsEvent({
      name: CustomEventNames.UPSELL_DISPLAYED,
      products: [{ _type: MenuObjectTypes.ITEM, _id, name, productHierarchy }],
      price: centsToDollars(cents),
    }),
  );
  useEffect(() => reportDisplayed(), [reportDisplayed]);

  return (
    <UpsellItemButton
      testID="upsell-add-to-order-btn"
      aria-label={`${formatMessage({ id: 'addItemLabel' }, { itemName })} ${details.join('. ')}`}
      isDisabled={isOrderPriceLoading}
      onPress={() => {
        hapticImpact({ style: HapticsImpactStyle.Light });
        addToCart(item);
      }}
    >
      <Picture image={image} alt="" width="72px" height="72px" objectFitContain />
      <VStack flex={1}>
        <Text variant="copyOne" bold numberOfLines={2} testID={`upsell-name-${_id}`}>
          {itemName}
        </Text>
        <HStack gap="$1">
          {price ? (
            <Box testID={`upsell-price-${_id}`}>
              <Text variant="copyTwo" testID={`upsell-price-text-${_id}`}>
                {price}
              </Text>
            </Box>
          ) : null}
          {calories ? (
            <Text
              variant="copyTwo"
              flexShrink={1}
              numberOfLines={1}
              testID={`upsell-calories-${_id}`}
            >
              {price ? `• ${calories}` : calories}
            </Text>
          ) : null}
        </HStack>
      </VStack>
      <Icon
        variant="zuUpsellPlusV2"
        size="30px"
        color={isOrderPriceLoading ? primitive.$blackOpacity50 : primitive.zu.$dodBrown}
        aria-hidden
      />
    </UpsellItemButton>
  );
}
