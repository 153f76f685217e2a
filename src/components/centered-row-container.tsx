import { memo, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type FlexStyle,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { primitive } from '@/ruv/themes/zu/primitives';
import { WEB_APP_MAX_WIDTH_DESKTOP_LARGE } from '@/utils/constants';

interface CenteredRowContainerProps extends ViewProps {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  contentFlexDirection?: FlexStyle['flexDirection'];
  standardPadding?: boolean;
  /** Of the content, which has the limited width. */
  style?: StyleProp<ViewStyle>;
}

/** As wide as the window, with content that stays readable on a wide one. */
export const CenteredRowContainer = memo(function CenteredRowContainer({
  children,
  containerStyle,
  contentFlexDirection,
  standardPadding = false,
  style,
  ...rest
}: CenteredRowContainerProps) {
  return (
    <View style={[centeredRowContainerStyles.container, containerStyle]} {...rest}>
      <View
        style={[
          centeredRowContainerStyles.content,
          contentFlexDirection && { flexDirection: contentFlexDirection },
          standardPadding && styles.padded,
          style,
        ]}
      >
        {children}
      </View>
    </View>
  );
});

export const centeredRowContainerStyles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  content: { width: '100%', maxWidth: WEB_APP_MAX_WIDTH_DESKTOP_LARGE },
});

const styles = StyleSheet.create({ padded: { paddingHorizontal: primitive.spacing.$4 } });
