import { useRouter } from 'expo-router';
import { useEffect } from 'react';

import { A11yWrapper } from '@/components/common/a11y-wrapper';
import { VisuallyHidden } from '@/components/common/visually-hidden';
import { DonationContainer } from '@/components/checkout/donations';
import { Totals } from '@/components/checkout/totals';
import { behindFlag } from '@/components/debug-tools/behind-flag';
import { MenuAcceleratorPromotionBanner } from '@/components/loyalty/accelerator/menu-accelerator-promotion-banner';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { HStack, View, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useServiceModeContext } from '@/state/service-mode';
import { AccessibleMainContent } from '@/state/ui/accessible-main-content';
import { routes } from '@/utils/routing/routes';

import { useCartContext } from '../context';
import { FoodwareContainer } from '../extras/foodware';
import { Upsell } from '../upsell';
import { CartSectionHeader } from './cart-section-header';
import { Lines } from './lines';
import { useEvaluatePricedCart } from './use-evaluate-priced-cart';
import { useRemoveExpiredOfferFromCart } from './use-remove-expired-offer-from-cart';

const PriceMismatchInternalOnly = behindFlag(
  LaunchDarklyFlag.ENABLE_PRICE_MISMATCH_INTERNAL_ONLY,
  (tools) => tools.PriceMismatchInternalOnly,
);

export function YourCartHeading() {
  const formatMessage = useFormatMessage();
  return (
    <AccessibleMainContent>
      <A11yWrapper>
        <CartSectionHeader testID="cart-section-heading-label">
          {formatMessage({ id: 'yourCart' })}
        </CartSectionHeader>
      </A11yWrapper>
    </AccessibleMainContent>
  );
}

/** Says aloud what has become of a line. */
function Announcer() {
  const { a11yMessage } = useCartContext();
  return (
    <View
      testID="cart-accessibility-message-announcer"
      position="absolute"
      accessibilityLiveRegion="polite"
      aria-live="polite"
    >
      {a11yMessage ? <VisuallyHidden accessibilityLabel={a11yMessage} /> : null}
    </View>
  );
}

const AddButton = ActionButton.withConfig({
  variant: ActionButtonVariants.OUTLINE,
  flex: 1,
  // "Add Condiments" fits beside the icon also on a narrow phone.
  px: '$1',
  startIcon: <Icon variant="add" aria-hidden />,
});

interface Props {
  readOnly?: boolean;
  showAddItemsBtn?: boolean;
  showAddExtrasBtn?: boolean;
}

function AddButtons({ showAddItemsBtn, showAddExtrasBtn }: Omit<Props, 'readOnly'>) {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const areExtrasOn = useFlag(LaunchDarklyFlag.ENABLE_ADD_EXTRAS);
  return (
    <HStack gap="$3">
      {showAddExtrasBtn && areExtrasOn ? (
        <AddButton to={routes.cartAddExtras}>{formatMessage({ id: 'addCondiments' })}</AddButton>
      ) : null}
      {showAddItemsBtn ? (
        <AddButton
          eventAttributes={{ Name: formatMessage({ id: 'addItemsLowerCase' }) }}
          onPress={() => router.navigate(routes.menu)}
        >
          {formatMessage({ id: 'addItems' })}
        </AddButton>
      ) : null}
    </HStack>
  );
}

/** What the guest has ordered, what goes with it, and the bill. */
export function YourCart({
  readOnly = false,
  showAddItemsBtn = true,
  showAddExtrasBtn = true,
}: Props) {
  const formatMessage = useFormatMessage();
  const dispatch = useAppDispatch();
  const { serviceMode } = useServiceModeContext();
  const cart = useCartContext();
  const { pricedAndAvailable, serverOrder, shouldSkipPriceOrder, isOrderPriceLoading } = cart;
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const areDonationsOn = useFlag(LaunchDarklyFlag.ENABLE_FOUNDATION_DONATIONS);
  // While it is worked out anew it keeps its place.
  const hasBill = pricedAndAvailable || isOrderPriceLoading || shouldSkipPriceOrder;
  useEvaluatePricedCart();
  useRemoveExpiredOfferFromCart();
  useEffect(() => void dispatch(actions.loyalty.resetOfferFeedbackMap()), [dispatch]);

  return (
    <VStack gap="$4" pt="$4">
      <YourCartHeading />
      <MenuAcceleratorPromotionBanner entries={cartEntries.map(({ _id }) => _id)} isFromCart />
      <VStack gap="$4" aria-label={formatMessage({ id: 'yourCart' })}>
        <Announcer />
        <Lines readOnly={readOnly} />
        <AddButtons showAddItemsBtn={showAddItemsBtn} showAddExtrasBtn={showAddExtrasBtn} />
        <Upsell isInCart />
        <FoodwareContainer />
        {areDonationsOn ? <DonationContainer isLoading={isOrderPriceLoading} /> : null}
        <PriceMismatchInternalOnly {...cart} />
        {hasBill ? (
          <Totals
            serverOrder={serverOrder}
            serviceMode={serviceMode}
            shouldSkipPriceOrder={shouldSkipPriceOrder}
            isLoading={isOrderPriceLoading}
          />
        ) : null}
      </VStack>
    </VStack>
  );
}
