import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Modal } from '@/components/modal';
import type { FullScreenVideoProps } from '@/platform/video';
import { LoopingVideo } from '@/platform/video/looping';
import { Box, Center } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';
import { contentColor } from '@/ruv/content-color';
import { useIsDesktopWebBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { useAppTakeoverCart } from '@/state/app-takeover';
import { useFormatMessage } from '@/state/intl/format-message';
import { isCA } from '@/utils/environment';

/** After that long a wait the guest may go back to the page beneath. */
const DISMISS_AFTER_MS = 15_000;

const APPEARANCE = { modalAppearanceEventMessage: 'Processing Order Modal' };

const MessageCard = Center.withConfig({
  width: '140px',
  p: '$3',
  bg: 'white',
  borderRadius: 'xl',
});
const Message = Header.withConfig({
  variant: 'headerTwo',
  textAlign: 'center',
  mb: '$0',
  accessibilityLiveRegion: 'polite',
});

interface Props {
  /** The order is placed. */
  commitOrderSuccess?: boolean;
  /** Left out where the checkout leaves by itself. */
  navigateToOrderConfirmation?: () => void;
}

/** A campaign's film while the restaurant takes the order. The confirmation waits for its end. */
export function PaymentProcessLoading({
  commitOrderSuccess = false,
  navigateToOrderConfirmation,
}: Props) {
  const formatMessage = useFormatMessage();
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const isDesktop = useIsDesktopWebBreakpoint();
  const { paymentProcessingVideo, paymentProcessingBackgroundColor } = useAppTakeoverCart();
  const [isSeen, setIsSeen] = useState(false);
  const [mayDismiss, setMayDismiss] = useState(false);
  const [isDismissed, setIsDismissed] = useState(false);
  const hasLeft = useRef(false);

  useEffect(() => {
    const timer = setTimeout(() => setMayDismiss(true), DISMISS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  const leave = useEffectEvent(() => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    navigateToOrderConfirmation?.();
  });
  const mayLeave = commitOrderSuccess && (isSeen || isDismissed);
  useEffect(() => {
    if (mayLeave) leave();
  }, [mayLeave]);

  if (isDismissed) return null;
  const message = <Message>{formatMessage({ id: 'cartCardLoadingMessage' })}</Message>;
  return (
    <Modal
      aria-label={formatMessage({ id: 'cartCardLoadingMessage' })}
      amplitudeEventData={APPEARANCE}
      allowsDismiss={mayDismiss}
      onDismiss={() => mayDismiss && setIsDismissed(true)}
      invertedCloseButton
      backgroundColor={contentColor(paymentProcessingBackgroundColor)}
      // The way out lies over the film.
      headerStyle={{ position: 'absolute', top: `${top}px`, minHeight: '0px' }}
      height="100%"
      hideStatusBar
      isFullHeightContent
      withScroll={false}
    >
      <Box
        style={{ width, height, backgroundColor: paymentProcessingBackgroundColor }}
        testID="payment-process-loading"
      >
        <Box style={{ height: isDesktop ? height * 0.8 : height }}>
          <LoopingVideo
            video={paymentProcessingVideo as FullScreenVideoProps['video']}
            isMuted={isCA}
            onFirstEnd={() => setIsSeen(true)}
          />
        </Box>
        {isDesktop ? message : null}
      </Box>
      {isDesktop ? null : (
        <Center style={[styles.message, { top }]}>
          <MessageCard>{message}</MessageCard>
        </Center>
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({
  message: { position: 'absolute', left: 0, right: 0 },
});
