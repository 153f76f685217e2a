import { createContext, useId, type ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';

import { uiBridge } from '../ui-bridge';

import { useCountedLayer } from './open-layers';
import { OpeningFocus, OpeningShield, touchWatch } from './opening-shield';

/**
 * The layer is named after the element that takes this id: its title, or a part with a label of
 * its own.
 */
export const OverlayTitleContext = createContext<string | undefined>(undefined);

export interface OverlayProps {
  isOpen?: boolean;
  /** The back button, the Escape key or a tap beside the content. */
  onClose?: () => void;
  closeOnOverlayClick?: boolean;
  /** Where the content stands. */
  placement?: 'center' | 'bottom' | 'fill';
  backdropColor?: string;
  testID?: string;
  /** For a layer without a title. */
  'aria-label'?: string;
  children?: ReactNode;
}

/** A layer over the whole app. The platform keeps focus and screen readers inside it. */
export function Overlay({
  isOpen = false,
  onClose,
  closeOnOverlayClick = true,
  placement = 'center',
  backdropColor = 'rgba(0,0,0,0.5)',
  testID,
  'aria-label': label,
  children,
}: OverlayProps) {
  const titleId = useId();
  useCountedLayer(isOpen);
  const { LayerToasts } = uiBridge;
  return (
    <Modal
      visible={isOpen}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
      testID={testID}
      aria-label={label}
      aria-labelledby={label ? undefined : titleId}
    >
      <View
        style={[styles.layer, styles[placement], { backgroundColor: backdropColor }]}
        {...touchWatch}
      >
        <OpeningFocus />
        {placement === 'fill' ? null : (
          <Pressable
            style={StyleSheet.absoluteFill}
            onPress={closeOnOverlayClick ? onClose : undefined}
            focusable={false}
            tabIndex={-1}
            aria-hidden
          />
        )}
        <View style={[styles.content, styles[placement], placement === 'center' && styles.full]}>
          <OverlayTitleContext.Provider value={titleId}>{children}</OverlayTitleContext.Provider>
        </View>
        {isOpen ? <OpeningShield /> : null}
        {/* A layer on its way out would take new toasts along. */}
        {isOpen && LayerToasts ? <LayerToasts /> : null}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1 },
  content: { width: '100%', maxHeight: '100%', pointerEvents: 'box-none' },
  center: { justifyContent: 'center', alignItems: 'center' },
  bottom: { justifyContent: 'flex-end', alignItems: 'center' },
  fill: { flex: 1 },
  // A dialog's largest height is a share of the window's.
  full: { height: '100%' },
});
