import type { ReactNode } from 'react';
import { TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { Helmet } from '@/platform/document-head';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { Skeleton } from '@/ruv/components/skeleton';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';

import { modalHeaderStyles as styles, modalStyles, STANDARD_BACKGROUND } from './styles';
import { useGetModalDismiss } from './use-get-modal-dismiss';

export interface CardModalHeaderProps {
  headerText?: string;
  onDismiss?: () => void;
  dismissType?: 'close' | 'back' | (string & {});
  /** What a browser calls the page, if not as the header does. */
  helmetTitle?: string;
  invertHeaderColor?: boolean;
  customHeaderLeft?: ReactNode;
  customHeaderRight?: ReactNode;
  isLoading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  headerFlexStartStyleOverride?: StyleProp<ViewStyle>;
  headerFlexEndStyleOverride?: StyleProp<ViewStyle>;
  isFullScreen?: boolean;
  backgroundColorOverride?: string;
}

const HIT_SLOP = { top: 15, right: 15, bottom: 15, left: 15 };

interface DismissButtonProps {
  testID: string;
  messageId: 'back' | 'close';
  icon: IconVariant;
  color: string | undefined;
  onPress: () => void;
}

function DismissButton({ testID, messageId, icon, color, onPress }: DismissButtonProps) {
  const formatMessage = useFormatMessage();
  return (
    <TouchableOpacity
      hitSlop={HIT_SLOP}
      testID={testID}
      role="button"
      accessibilityLabel={formatMessage({ id: messageId })}
      onPress={() => onPress()}
    >
      <Icon variant={icon} aria-hidden {...(color ? { color: color as '#fff' } : undefined)} />
    </TouchableOpacity>
  );
}

/** The row above a card's content: the way out and the title. */
export function CardModalHeader({
  headerText,
  onDismiss,
  dismissType = 'close',
  helmetTitle = headerText,
  invertHeaderColor = false,
  customHeaderLeft,
  customHeaderRight,
  isLoading = false,
  containerStyle,
  headerFlexStartStyleOverride,
  headerFlexEndStyleOverride,
  isFullScreen = false,
  backgroundColorOverride,
}: CardModalHeaderProps) {
  const dismiss = useGetModalDismiss();
  const { $dodBrown, $mayoEggWhite } = primitive.zu;
  const color = invertHeaderColor ? $mayoEggWhite : undefined;
  const button = { color, onPress: onDismiss ?? dismiss };
  return (
    <View
      style={[
        styles.headerContainer,
        { backgroundColor: invertHeaderColor ? $dodBrown : STANDARD_BACKGROUND },
        isFullScreen && modalStyles.square,
        containerStyle,
        backgroundColorOverride ? { backgroundColor: backgroundColorOverride } : null,
      ]}
    >
      {helmetTitle ? <Helmet title={helmetTitle} /> : null}
      <View style={[styles.headerFlexStart, headerFlexStartStyleOverride]}>
        {customHeaderLeft ??
          (dismissType === 'back' ? (
            <DismissButton testID="modal-back-button" messageId="back" icon="back" {...button} />
          ) : null)}
      </View>
      {isLoading ? <Skeleton borderRadius="full" width="33%" height="$4" /> : null}
      {headerText && !isLoading ? (
        <Text
          variant="headerTwo"
          style={styles.modalHeader}
          role="heading"
          accessibilityLevel={1}
          aria-label={headerText}
          accessible
          textAlign="center"
          flexShrink={1}
          {...(color ? { color } : undefined)}
        >
          {headerText}
        </Text>
      ) : null}
      <View style={[styles.headerFlexEnd, headerFlexEndStyleOverride]}>
        {customHeaderRight ??
          (dismissType === 'close' ? (
            <DismissButton
              testID="modal-close-button"
              messageId="close"
              icon="cancel"
              {...button}
            />
          ) : null)}
      </View>
    </View>
  );
}
