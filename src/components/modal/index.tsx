import { useEffect, type ComponentType, type ReactNode } from 'react';
import {
  ImageBackground,
  StyleSheet,
  type ImageSourcePropType,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardAwareView } from '@/components/common/keyboard-aware-view';
import { modalTheme } from '@/components/common/modal-theme';
import { dressStatusBarForModal } from '@/platform/system-bars/modal-bars';
import { Box, type BoxProps } from '@/ruv/components/box';
import { KitModal } from '@/ruv/components/kit-modal';
import { OverlayTitle } from '@/ruv/components/overlay-part';
import type { TextProps } from '@/ruv/components/text';
import { addWithConfig } from '@/ruv/kit/component';
import { resolveValue } from '@/ruv/kit/resolve-value';
import type { ColorValue, LengthValue } from '@/ruv/kit/types';
import { primitive } from '@/ruv/themes/zu/primitives';
import { isIOS } from '@/utils/environment';
import { noop } from '@/utils/noop';

import { CloseButton, type CloseButtonProps } from './close-button';
import { useModalAppearance, type AmplitudeEventData } from './use-modal-appearance';

export enum ModalSize {
  FULLSCREEN = 'FULLSCREEN',
  REGULAR = 'REGULAR',
  SMALL = 'SMALL',
  LANDSCAPE = 'LANDSCAPE',
}

/** Room for the status bar above headers that don't measure it. */
export const SAFE_AREA_TOP_INSET = 24;
export const SAFE_AREA_Y_VALUE: boolean | number = isIOS() ? true : SAFE_AREA_TOP_INSET;

export const ModalHeader = OverlayTitle.withConfig({
  accessible: true,
  textAlign: 'center',
  lineHeight: '2xs',
  margin: 0,
  mb: 0,
});

export const CloseButtonWrapper = Box.withConfig<{ isDismissButtonAbsolute?: boolean }>(
  ({ isDismissButtonAbsolute }) => ({
    position: isDismissButtonAbsolute ? 'absolute' : 'relative',
    left: '$5',
    zIndex: 1,
    maxWidth: '$12',
    maxHeight: '$12',
    alignItems: 'center',
    justifyContent: 'center',
  }),
);

function Content(props: BoxProps) {
  return <Box px="$4" py="$6" {...props} />;
}
export const ModalContent = addWithConfig(Content);

export const ModalHeading = KitModal.Header.withConfig({
  alignItems: 'center',
  role: 'heading',
  maxWidth: { md: '500px' },
  _text: {
    textAlign: 'center',
    fontFamily: 'heading',
    fontWeight: 400,
    fontSize: '4xl',
    color: primitive.zu.$dodBrown,
    letterSpacing: -0.42,
  },
});

/** Groups what belongs together for those who move by focus; it draws nothing of its own. */
export const FocusableContainer = ({ children }: { children?: ReactNode }) => children;

export interface ModalProps {
  amplitudeEventData: AmplitudeEventData;
  isErrorModal?: boolean;
  skipLoggingHeaderAndMessage?: boolean;
  additionalLoggingContext?: Record<string, unknown>;
  onDismiss?: () => void;
  allowsDismiss?: boolean;
  closeButton?: ComponentType<CloseButtonProps>;
  isDismissButtonAbsolute?: boolean;
  invertedCloseButton?: boolean;
  closeButtonStyle?: ViewStyle;
  header?: ReactNode;
  headerVariant?: TextProps['variant'];
  headerTextIsBelowCloseButton?: boolean;
  headerStyle?: BoxProps;
  body?: ReactNode;
  children?: ReactNode;
  footer?: ReactNode;
  withScroll?: boolean;
  scrollViewBounces?: boolean;
  backgroundColor?: ColorValue;
  backgroundImage?: ImageSourcePropType;
  height?: LengthValue;
  contentStyle?: ViewStyle;
  isFullHeightContent?: boolean;
  hideStatusBar?: boolean;
  /** Stands in the page instead of over it. */
  isInline?: boolean;
  /** For screen readers, where no title stands in it. */
  'aria-label'?: string;
}

/** Fills the screen for as long as it is mounted. */
export function Modal({
  amplitudeEventData,
  isErrorModal,
  skipLoggingHeaderAndMessage,
  additionalLoggingContext,
  onDismiss = noop,
  allowsDismiss = true,
  closeButton: DismissButton = CloseButton,
  isDismissButtonAbsolute = true,
  invertedCloseButton = false,
  closeButtonStyle,
  header,
  headerVariant = 'headerOne',
  headerTextIsBelowCloseButton = false,
  headerStyle,
  body,
  children,
  footer,
  withScroll = true,
  scrollViewBounces = true,
  backgroundColor = modalTheme.modalContentBackground,
  backgroundImage,
  height,
  contentStyle,
  isFullHeightContent = false,
  hideStatusBar = false,
  isInline = false,
  'aria-label': label,
}: ModalProps) {
  const { top, bottom } = useSafeAreaInsets();
  useModalAppearance({
    amplitudeEventData,
    isErrorModal,
    skipLoggingHeaderAndMessage,
    additionalLoggingContext,
  });
  useEffect(
    () => dressStatusBarForModal(String(resolveValue('color', backgroundColor)), hideStatusBar),
    [backgroundColor, hideStatusBar],
  );

  const isBesideButton = allowsDismiss && isDismissButtonAbsolute && !headerTextIsBelowCloseButton;

  const content = (
    <KitModal.Content
      role="alert"
      accessibilityViewIsModal
      width="full"
      maxWidth="full"
      maxHeight="full"
      borderRadius={0}
      bg={backgroundImage ? 'transparent' : backgroundColor}
      flex={1}
      style={[
        isFullHeightContent ? undefined : { paddingTop: top, paddingBottom: bottom },
        contentStyle,
      ]}
    >
      <KitModal.Header
        p={0}
        zIndex={1}
        borderBottomWidth={0}
        minHeight="56px"
        justifyContent="center"
        {...headerStyle}
      >
        {allowsDismiss ? (
          <CloseButtonWrapper isDismissButtonAbsolute={isDismissButtonAbsolute}>
            <DismissButton
              style={closeButtonStyle}
              onClick={onDismiss}
              testID="modal-close-button"
              inverted={invertedCloseButton}
            />
          </CloseButtonWrapper>
        ) : null}
        {typeof header === 'string' ? (
          <ModalHeader
            variant={headerVariant}
            lineHeight="2xl"
            fontSize="lg"
            mt={headerTextIsBelowCloseButton ? '$12' : 0}
            mx={isBesideButton ? '$14' : 0}
            py="$1"
          >
            {header}
          </ModalHeader>
        ) : (
          header
        )}
      </KitModal.Header>
      <KeyboardAwareView
        withScroll={withScroll}
        style={{ padding: 0, flex: 1 }}
        bounces={scrollViewBounces}
      >
        <FocusableContainer>{body || children}</FocusableContainer>
      </KeyboardAwareView>
      {footer ? (
        <KitModal.Footer p={0} bg="transparent">
          {footer}
        </KitModal.Footer>
      ) : null}
    </KitModal.Content>
  );
  const shown = backgroundImage ? (
    <ImageBackground
      source={backgroundImage}
      style={[StyleSheet.absoluteFill, { backgroundColor }]}
    >
      {content}
    </ImageBackground>
  ) : (
    content
  );

  if (isInline) {
    return (
      <Box bg={backgroundColor} height={height} flex={1}>
        {shown}
      </Box>
    );
  }
  return (
    <KitModal
      isOpen
      size="full"
      onClose={onDismiss}
      bg={backgroundColor}
      height={height}
      aria-label={label}
    >
      {shown}
    </KitModal>
  );
}
export default Modal;
