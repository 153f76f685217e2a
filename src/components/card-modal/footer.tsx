import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { primitive } from '@/ruv/themes/zu/primitives';

import { modalStyles as styles } from './styles';

/** The bar that stays in sight below a page's content. */
export function PageFooter({
  children,
  style,
  innerStyle,
}: {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
}) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.footerWrap, { paddingBottom: bottom || primitive.spacing.$4 }, style]}>
      <View style={[styles.footerInner, innerStyle]}>{children}</View>
    </View>
  );
}
