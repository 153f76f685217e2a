import { router, usePathname } from 'expo-router';

import { HStack, VStack } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { useIsDesktopBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { useServiceModeContext } from '@/state/service-mode';
import { useSmartAlertsContext } from '@/state/smart-alerts';
import { useStoreContext } from '@/state/store';
import { useDistanceText } from '@/state/store/use-distance';
import { routes } from '@/utils/routing/routes';

import { CtaButton } from './cta-button';
import { useTopServiceModeDetails, type ServiceModeDetails } from './use-top-service-mode-details';

const Bar = HStack.withConfig({
  width: 'full',
  minHeight: '48px',
  alignItems: 'center',
  gap: '$2',
});
const Subject = Pressable.withConfig({
  role: 'link',
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: '48px',
  gap: '$2',
});

/** Letters of an address that fit beside the button on a phone. */
const LONGEST = 24;

export function ChooseLocation() {
  const formatMessage = useFormatMessage();
  const text = formatMessage({ id: 'chooseYourLocation' });
  return (
    <HStack
      alignItems="center"
      accessible
      aria-label={text}
      accessibilityHint={formatMessage({ id: 'clickToSelectLocation' })}
    >
      <Text variant="copyTwo">{text}</Text>
      <Icon variant="forward" size="$4" aria-hidden />
    </HStack>
  );
}

function useActions(tovarOrderId: string | undefined) {
  const pathname = usePathname();
  const { serviceMode, isDelivery } = useServiceModeContext();
  const report = (attributes = {}) =>
    logEvent(CustomEventNames.TOP_SERVICE_MODE, EventTypes.Other, {
      'Service Mode': serviceMode,
      ...attributes,
    });

  // A new address would else lead on to the menu.
  const params = pathname === routes.cart ? { redirectUrl: routes.cart } : {};
  const change = () => {
    report();
    if (isDelivery) {
      // Back from the address leads to the restaurants.
      router.navigate({
        pathname: routes.deliveryAddress,
        params: { ...params, isChange: 'true' },
      });
    } else router.navigate({ pathname: routes.storeLocator, params });
  };
  const track = () => {
    report({ 'Order Id': tovarOrderId });
    router.navigate(`${routes.orderConfirmation}/${tovarOrderId}`);
  };
  const follow = (link: string) => router.navigate({ pathname: link, params });
  return { change, track, follow };
}

interface ActionProps {
  tovarOrderId: string | undefined;
  isInCart: boolean;
  change: () => void;
  track: () => void;
}

/** The one thing that the guest is most likely to want here. */
function Action({ tovarOrderId, isInCart, change, track }: ActionProps) {
  const formatMessage = useFormatMessage();
  const { isDelivery } = useServiceModeContext();
  const { store } = useStoreContext();
  const { distanceText, isLoading, canShowDistance } = useDistanceText({ restaurant: store });
  if (tovarOrderId && !isInCart) {
    const text = formatMessage({ id: 'trackOrder' });
    return <CtaButton bold text={text} label={text} hasArrow={false} cta={track} />;
  }
  if (isDelivery) {
    const text = formatMessage({ id: 'change' });
    return <CtaButton text={text} label={text} cta={change} />;
  }
  const label = formatMessage({ id: 'changeStores' });
  if (!canShowDistance) return <CtaButton label={label} cta={change} />;
  return (
    <CtaButton
      bold
      showDistanceText
      text={distanceText}
      label={label}
      isLoading={isLoading || !distanceText}
      cta={change}
    />
  );
}

interface ViewProps extends ServiceModeDetails {
  tovarOrderId?: string;
  isInCart: boolean;
}

export function TopServiceModeView({ heading, details, icon, tovarOrderId, isInCart }: ViewProps) {
  const formatMessage = useFormatMessage();
  const isDesktop = useIsDesktopBreakpoint();
  const { noStoreSelected } = useStoreContext();
  const { tsmSmartAlert } = useSmartAlertsContext();
  const { change, track, follow } = useActions(tovarOrderId);
  const isWhole = isInCart || isDesktop || (details?.length ?? 0) <= LONGEST;
  const { linkUrl } = tsmSmartAlert ?? {};
  return (
    <Bar testID="top-service-mode">
      <VStack flex={1}>
        <Subject onPress={change}>
          <Icon variant={icon as IconVariant} size="$6" aria-hidden />
          <Text variant="copyTwo" bold flexShrink={0} numberOfLines={1}>
            {heading}
          </Text>
          {details ? (
            <Text
              variant="copyTwo"
              flexShrink={1}
              numberOfLines={1}
              aria-label={`${formatMessage({ id: 'address' })}: ${details}`}
            >
              {isWhole ? details : `${details.slice(0, LONGEST)}...`}
            </Text>
          ) : (
            <ChooseLocation />
          )}
        </Subject>
        {tsmSmartAlert ? (
          <Pressable role="link" pb="$2" onPress={() => linkUrl && follow(linkUrl)}>
            <Text variant="copyTwo" bold numberOfLines={1} testID="smart-alert">
              {tsmSmartAlert.message}
            </Text>
          </Pressable>
        ) : null}
      </VStack>
      {noStoreSelected ? null : (
        <Action tovarOrderId={tovarOrderId} isInCart={isInCart} change={change} track={track} />
      )}
    </Bar>
  );
}

/** Tells how and where the guest is ordering, and lets both be changed. */
export function TopServiceMode({ isInCart = false }: { isInCart?: boolean }) {
  const pathname = usePathname();
  const { heading, details, icon, tovarOrderId } = useTopServiceModeDetails();
  if (pathname === routes.account) return null;
  return <TopServiceModeView {...{ heading, details, icon, tovarOrderId, isInCart }} />;
}
