import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { StaticImage } from '@/components/static-image';
import { IconButton } from '@/ruv/components/icon-button';
import { Text } from '@/ruv/components/text';
import { useIsDesktopBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { primitive } from '@/ruv/themes/zu/primitives';
import { StaticImages } from '@/state/content/static-images';
import { useFormatMessage } from '@/state/intl/format-message';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';

const ABOVE_ALL = 9999;
const BANDS = [primitive.zu.$mayoEggWhite, '#FF8732', '#BD0A00'];

/** Bands of the brand's colours, from below the status bar down to the foot. */
export function Background({ desktop }: { desktop: boolean }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[StyleSheet.absoluteFill, { paddingTop: top, backgroundColor: BANDS[0] }]}>
      {BANDS.map((backgroundColor) => (
        <View key={backgroundColor} style={{ flex: desktop ? 2 : 4, backgroundColor }} />
      ))}
      <View style={{ flex: desktop ? 94 : 88, backgroundColor: primitive.zu.$dodBrown }} />
    </View>
  );
}

export function Animation() {
  const { width } = useWindowDimensions();
  return (
    <StaticImage
      source={StaticImages.ViziraBounceLoader}
      alt="Velkaro logo bouncing loader"
      width={`${Math.round(width * 0.68)}px`}
      height={`${Math.round(width * 0.68)}px`}
    />
  );
}

interface Props {
  /** Lies above everything until then; afterwards what is drawn later covers it. */
  loading: boolean;
  copy: string;
}

/** Covers the screen while a web page behind it starts. */
export function Loader({ loading, copy }: Props) {
  const formatMessage = useFormatMessage();
  const isDesktop = useIsDesktopBreakpoint();
  const { top } = useSafeAreaInsets();
  return (
    <View
      style={[StyleSheet.absoluteFill, styles.layer, { zIndex: loading ? ABOVE_ALL : undefined }]}
    >
      <Background desktop={isDesktop} />
      <View style={[styles.close, { top: top + primitive.spacing.$4 }]}>
        <IconButton
          testID="modal-close-button"
          accessibilityLabel={formatMessage({ id: 'close' })}
          iconName="cancel"
          hitSlop={15}
          onPress={goBackOrHome}
        />
      </View>
      <Animation />
      <Text variant="copyOne" color="white" textAlign="center" mt="$4" px="$4">
        {copy}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center' },
  close: {
    position: 'absolute',
    right: primitive.spacing.$4,
    zIndex: ABOVE_ALL * 10,
  },
});
