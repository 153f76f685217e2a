import { useIsFocused } from 'expo-router';
import type { ReactNode, Ref } from 'react';
import { View, type ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ModalToasts } from '@/components/toaster/modal-toasts';
import { KeyboardScrollView } from '@/platform/keyboard/scroll-view';
import { LightStatusBar } from '@/platform/system-bars/light-status-bar';
import { primitive } from '@/ruv/themes/zu/primitives';

import { PageFooter } from './footer';
import { CardModalHeader, type CardModalHeaderProps } from './header';
import { modalStyles as styles, WEB_MAX_WIDTH_STYLE } from './styles';
import { useModalAnalyticsAppearanceEvent } from './use-modal-analytics-appearance-event';

export { CardModalHeader } from './header';
export { useGetModalDismiss } from './use-get-modal-dismiss';

export interface CardModalProps extends Omit<
  CardModalHeaderProps,
  'containerStyle' | 'backgroundColorOverride'
> {
  children?: ReactNode;
  testID?: string;
  alwaysShowHeader?: boolean;
  alwaysHideHeader?: boolean;
  _headerOverride?: ReactNode;
  customHeaderBackgroundColor?: string;
  /** Names the page for analytics. */
  analyticsEvent?: string;
  footer?: ReactNode;
  footerBackgroundColor?: string;
  disableFooterBorder?: boolean;
  scrollView?: boolean;
  scrollViewRef?: Ref<ScrollView>;
  scrollContainerStyle?: StyleProp<ViewStyle>;
  standardPadding?: boolean;
  wrappedChildrenStyle?: StyleProp<ViewStyle>;
  modalContainerStyle?: StyleProp<ViewStyle>;
  noDesktopWebMaxWidth?: boolean;
}

const NO_INSETS = { top: 0, bottom: 0 };

/** The frame of the screens that open as a card over the one beneath. */
export function CardModal({
  children,
  testID,
  alwaysShowHeader = false,
  alwaysHideHeader = false,
  _headerOverride,
  customHeaderBackgroundColor,
  analyticsEvent,
  footer,
  footerBackgroundColor,
  disableFooterBorder = false,
  scrollView = false,
  scrollViewRef,
  scrollContainerStyle,
  standardPadding = false,
  wrappedChildrenStyle,
  modalContainerStyle,
  isFullScreen = false,
  noDesktopWebMaxWidth = false,
  ...header
}: CardModalProps) {
  const insets = useSafeAreaInsets();
  // Without its header it stands in a frame that keeps clear of the system's bars by itself.
  const { top, bottom } = alwaysHideHeader ? NO_INSETS : insets;
  // Not always the card that came last: a link to the checkout lays the cart beneath it afterwards.
  const isOnTop = useIsFocused();
  useModalAnalyticsAppearanceEvent(analyticsEvent);

  const hasHeader = Boolean(header.headerText) || alwaysShowHeader;
  const headerRow =
    _headerOverride ??
    (hasHeader ? (
      <CardModalHeader
        {...header}
        isFullScreen={isFullScreen}
        backgroundColorOverride={customHeaderBackgroundColor}
      />
    ) : null);
  const maxWidthStyle = noDesktopWebMaxWidth ? undefined : WEB_MAX_WIDTH_STYLE;
  const content = (
    <View
      style={[
        styles.wrappedChildren,
        maxWidthStyle,
        standardPadding && styles.padded,
        wrappedChildrenStyle,
      ]}
    >
      {children}
    </View>
  );
  const fullScreenColor = header.invertHeaderColor ? primitive.zu.$dodBrown : 'transparent';

  return (
    <View
      testID={testID}
      style={[styles.backdrop, isFullScreen && { backgroundColor: fullScreenColor }]}
    >
      <View style={[styles.shadowContainer, { marginTop: top }, isFullScreen && styles.square]}>
        {alwaysHideHeader ? null : headerRow}
        <View
          style={[
            styles.modalContainer,
            // The card itself reaches down to the edge.
            !footer && { paddingBottom: bottom || primitive.spacing.$4 },
            modalContainerStyle,
            isFullScreen && styles.square,
          ]}
        >
          {scrollView ? (
            <KeyboardScrollView
              ref={scrollViewRef as never}
              keyboardShouldPersistTaps="handled"
              style={styles.scrollStyle}
              contentContainerStyle={[styles.scrollContainer, scrollContainerStyle]}
            >
              {content}
            </KeyboardScrollView>
          ) : (
            content
          )}
          {footer ? (
            <PageFooter
              innerStyle={maxWidthStyle}
              style={[
                footerBackgroundColor ? { backgroundColor: footerBackgroundColor } : null,
                disableFooterBorder && { borderTopWidth: 0 },
              ]}
            >
              {footer}
            </PageFooter>
          ) : null}
        </View>
        {isOnTop ? <ModalToasts /> : null}
        {isOnTop && isFullScreen && header.invertHeaderColor ? <LightStatusBar /> : null}
      </View>
    </View>
  );
}
export default CardModal;
