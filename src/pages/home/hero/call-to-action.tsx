import { router } from 'expo-router';

import {
  ActionButton,
  ActionButtonVariants,
  type ActionButtonProps,
} from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Icon, type IconProps } from '@/ruv/components/icon';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useAppTakeoverSimpleHomePage } from '@/state/app-takeover';
import { useNumberOfItemsInCart } from '@/state/cart/use-number-of-items-in-cart';
import { useSignInBeforeCart } from '@/state/cart/use-open-cart';
import { useFormatMessage } from '@/state/intl/format-message';
import { useServiceModeContext } from '@/state/service-mode';
import { isDelivery, isPickup } from '@/state/service-mode/modes';
import { useStoreContext } from '@/state/store';
import { useMainContentRef } from '@/state/ui/accessible-main-content';
import { hapticNotification, HapticsNotificationType } from '@/utils/haptics';
import { routes } from '@/utils/routing/routes';

interface Way {
  label: 'orderPickup' | 'orderDelivery';
  icon: 'cart' | 'delivery';
  event: string;
  /** The guest has chosen to order in this way before. */
  isChosen: boolean;
  /** Where it starts for a guest who hasn't. */
  start: string;
}

interface CTAButtonProps extends ActionButtonProps {
  way: Way;
  /** The hero that it stands under. */
  itemId: string;
  iconColor: IconProps['color'];
}

/** Goes on where the guest is: in the cart, at the menu, or at the very start. */
function CTAButton({ way, itemId, iconColor, ...look }: CTAButtonProps) {
  const formatMessage = useFormatMessage();
  const askToSignIn = useSignInBeforeCart();
  const { noStoreSelected } = useStoreContext();
  const numberOfItemsInCart = useNumberOfItemsInCart();

  const goesToCart = way.isChosen && numberOfItemsInCart > 0;
  const menuOrStart = way.isChosen && !noStoreSelected ? routes.menu : way.start;
  const destination = goesToCart ? routes.cart : menuOrStart;
  const label = formatMessage({ id: way.label });

  const handlePress = () => {
    if (goesToCart) {
      hapticNotification({ type: HapticsNotificationType.SUCCESS });
      if (askToSignIn()) return;
    }
    logEvent(way.event, EventTypes.Navigation, { 'Hero URL': destination, 'Hero ID': itemId });
    router.navigate(destination);
  };

  return (
    <ActionButton
      fullWidth
      minHeight="50px"
      keepIconSize
      leftIcon={<Icon variant={way.icon} size="$5" color={iconColor} aria-hidden />}
      aria-label={label}
      onPress={handlePress}
      {...look}
    >
      {goesToCart ? formatMessage({ id: 'continueToCart' }, { numberOfItemsInCart }) : label}
    </ActionButton>
  );
}

/** The two ways to order. */
export function CTAButtons({ itemId = '' }: { itemId?: string }) {
  const { serviceMode } = useServiceModeContext();
  const { isTakeoverActive, deliveryButton } = useAppTakeoverSimpleHomePage(itemId);
  return (
    <VStack ref={useMainContentRef()} tabIndex={-1} gap="$2" width="full">
      <CTAButton
        itemId={itemId}
        iconColor={isTakeoverActive ? 'token.icon-default' : 'white'}
        way={{
          label: 'orderPickup',
          icon: 'cart',
          event: CustomEventNames.HERO_PRIMARY_CTA_CLICK,
          isChosen: isPickup(serviceMode),
          start: serviceMode ? `${routes.storeLocator}?redirectUrl=${routes.menu}` : routes.menu,
        }}
        variant={
          isTakeoverActive ? ActionButtonVariants.PRIMARY_TAKEOVER : ActionButtonVariants.PRIMARY
        }
      />
      <CTAButton
        itemId={itemId}
        iconColor={isTakeoverActive ? 'white' : 'token.icon-default'}
        way={{
          label: 'orderDelivery',
          icon: 'delivery',
          event: CustomEventNames.HERO_COMPLEMENTARY_CTA_CLICK,
          isChosen: isDelivery(serviceMode),
          start: routes.deliveryAddress,
        }}
        variant={ActionButtonVariants.OUTLINE}
        {...(isTakeoverActive ? deliveryButton : undefined)}
      />
    </VStack>
  );
}
