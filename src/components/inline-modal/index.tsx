import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardAwareView } from '@/components/common/keyboard-aware-view';
import { ModalToasts } from '@/components/toaster/modal-toasts';
import { useCountedLayer } from '@/ruv/components/open-layers';
import { OpeningFocus, OpeningShield, touchWatch } from '@/ruv/components/opening-shield';
import { useIsDesktopWebBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { primitive } from '@/ruv/themes/zu/primitives';

import { Footer } from './footer';
import { Header, type HeaderRecord } from './header';

export { Footer, Header };

export interface InlineModalProps {
  isOpen: boolean;
  header?: HeaderRecord | ReactElement;
  children?: ReactNode;
  footer?: ReactNode;
  /** The size on wide windows. */
  webSize?: Pick<ViewStyle, 'height' | 'width' | 'minWidth'>;
  backgroundColor?: string;
  onClose?: () => void;
  modalBodyStyle?: StyleProp<ViewStyle>;
  modalContentStyle?: StyleProp<ViewStyle>;
}

const isRecord = (header: InlineModalProps['header']): header is HeaderRecord =>
  Boolean(header) && !isValidElement(header) && Boolean((header as HeaderRecord).title);

/** An overlay with a title bar, for forms and panels inside a page. */
export function InlineModal({
  isOpen,
  header,
  children,
  footer,
  webSize,
  backgroundColor = Styles.color.white,
  onClose,
  modalBodyStyle,
  modalContentStyle,
}: InlineModalProps) {
  useCountedLayer(isOpen);
  const isDesktopWeb = useIsDesktopWebBreakpoint();
  const { top } = useSafeAreaInsets();
  const variant = isRecord(header) ? (header.variant ?? 'dark') : 'dark';
  const surround = variant === 'dark' ? primitive.zu.$dodBrown : primitive.zu.$mayoEggWhite;
  return (
    <Modal
      transparent
      presentationStyle="overFullScreen"
      statusBarTranslucent
      visible={isOpen}
      animationType={isDesktopWeb ? 'fade' : 'slide'}
      onRequestClose={onClose}
      aria-label={isRecord(header) ? header.title : undefined}
    >
      <View style={{ height: top, backgroundColor: surround }} />
      <View
        style={[styles.container, { backgroundColor: isDesktopWeb ? 'rgba(0,0,0,0.5)' : surround }]}
        {...touchWatch}
      >
        <OpeningFocus />
        <Pressable style={StyleSheet.absoluteFill} onPress={onClose} tabIndex={-1} aria-hidden />
        <View
          style={[
            styles.content,
            { backgroundColor, borderRadius: isDesktopWeb ? primitive.spacing.$3 : 0 },
            modalContentStyle,
            isDesktopWeb && webSize ? { ...webSize, maxHeight: '90%' } : null,
          ]}
        >
          {isRecord(header) ? (
            <Header {...header} onCloseIconClick={onClose} />
          ) : (
            (header as ReactNode)
          )}
          <KeyboardAwareView
            withScroll
            keyboardShouldPersistTaps="handled"
            style={styles.fill}
            // Padding of its own would keep the last lines from being reached on a phone.
            contentContainerStyle={[styles.body, modalBodyStyle]}
          >
            {children}
          </KeyboardAwareView>
          {footer ? <Footer>{footer}</Footer> : null}
        </View>
      </View>
      {isOpen ? <OpeningShield /> : null}
      {isOpen ? <ModalToasts /> : null}
    </Modal>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  content: { width: '100%', height: '100%', overflow: 'hidden' },
  fill: { flex: 1 },
  body: { paddingVertical: primitive.spacing.$3, paddingHorizontal: primitive.spacing.$4 },
});
