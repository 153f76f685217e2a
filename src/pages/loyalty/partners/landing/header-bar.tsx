import { router } from 'expo-router';
import { TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { modalHeaderStyles as styles } from '@/components/card-modal/styles';
import { Logo } from '@/components/logo';
import { Icon } from '@/ruv/components/icon';
import { NAV_HEIGHT } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';
import { routes } from '@/utils/routing/routes';

const HIT_SLOP = { top: 15, right: 15, bottom: 15, left: 15 };

const goHome = () => router.replace(routes.base);

/** The brand's logo in place of a title, and the way out. */
export function MarquellHeader({ disabled = false }: { disabled?: boolean }) {
  const formatMessage = useFormatMessage();
  const { top } = useSafeAreaInsets();
  if (disabled) return null;
  return (
    <View style={{ paddingTop: top }}>
      <View style={[styles.headerContainer, { height: NAV_HEIGHT.MOBILE, paddingVertical: 0 }]}>
        <View style={styles.headerFlexStart} />
        <TouchableOpacity
          role="link"
          accessibilityLabel="Velkaro Logo. Navigate to Home"
          onPress={goHome}
        >
          {/* As wide as the longest of them. */}
          <Logo width={208} height={40} />
        </TouchableOpacity>
        <View style={styles.headerFlexEnd}>
          <TouchableOpacity
            hitSlop={HIT_SLOP}
            testID="modal-back-button"
            role="button"
            accessibilityLabel={formatMessage({ id: 'close' })}
            onPress={goBackOrHome}
          >
            <Icon variant="cancel" aria-hidden />
          </TouchableOpacity>
        </View>
      </View>
    </View>
  );
}
