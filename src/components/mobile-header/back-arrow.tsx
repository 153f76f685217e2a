import type { ReactElement } from 'react';

import { VisuallyHidden } from '@/components/common/visually-hidden';
import { Box } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { hiddenAccessibilityPlatformProps } from '@/ruv/hidden-accessibility-props';
import type { ColorValue } from '@/ruv/kit/types';
import { useFormatMessage } from '@/state/intl/format-message';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';

import { LinkNoDecoration } from './styles';

interface BackArrowProps {
  onPress?: () => void;
  color?: ColorValue;
  icon?: ReactElement;
  accessibilityLabel?: string;
}

export function BackArrow({
  onPress,
  color = '__legacyToken.icon-header-contrast',
  icon = <Icon variant="back" size="5" color={color} {...hiddenAccessibilityPlatformProps} />,
  accessibilityLabel,
}: BackArrowProps) {
  const formatMessage = useFormatMessage();
  const label = accessibilityLabel ?? formatMessage({ id: 'back' });
  return (
    <LinkNoDecoration
      testID="back-arrow-history"
      aria-label={label}
      onPress={() => (onPress ?? goBackOrHome)()}
    >
      <Box>
        {icon}
        <VisuallyHidden accessibilityLabel={label} />
      </Box>
    </LinkNoDecoration>
  );
}
export { BackArrow as BackArrowHistory };
