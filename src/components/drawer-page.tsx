import type { ReactNode, Ref } from 'react';
import { View, type ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PageFooter } from '@/components/card-modal/footer';
import { CardModalHeader, type CardModalHeaderProps } from '@/components/card-modal/header';
import { modalStyles, WEB_MAX_WIDTH_STYLE } from '@/components/card-modal/styles';
import { KeyboardScrollView } from '@/platform/keyboard/scroll-view';
import { primitive } from '@/ruv/themes/zu/primitives';

interface DrawerPageProps extends Pick<
  CardModalHeaderProps,
  'headerText' | 'helmetTitle' | 'dismissType'
> {
  children?: ReactNode;
  scrollViewRef?: Ref<ScrollView>;
  footer?: ReactNode;
  _headerOverride?: ReactNode;
  disableWebMaxWidth?: boolean;
}

const { $4 } = primitive.spacing;

/** The frame of the pages of the account area. */
export function DrawerPage({
  children,
  scrollViewRef,
  headerText,
  helmetTitle,
  dismissType = 'back',
  footer,
  _headerOverride,
  disableWebMaxWidth = false,
}: DrawerPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={{ flex: 1, paddingTop: Math.max(0, top - $4) }}>
      {_headerOverride ?? (
        <CardModalHeader
          headerText={headerText}
          helmetTitle={helmetTitle}
          dismissType={dismissType}
          isFullScreen
        />
      )}
      <KeyboardScrollView
        ref={scrollViewRef as never}
        keyboardShouldPersistTaps="handled"
        style={modalStyles.scrollStyle}
        // What stands alone on a page stands in its middle.
        contentContainerStyle={[modalStyles.scrollContainer, { flexGrow: 1 }]}
      >
        <View
          style={[
            modalStyles.wrappedChildren,
            { paddingHorizontal: $4, paddingBottom: bottom || undefined },
            !disableWebMaxWidth && WEB_MAX_WIDTH_STYLE,
          ]}
        >
          {children}
        </View>
      </KeyboardScrollView>
      {footer ? <PageFooter innerStyle={WEB_MAX_WIDTH_STYLE}>{footer}</PageFooter> : null}
    </View>
  );
}
export default DrawerPage;
