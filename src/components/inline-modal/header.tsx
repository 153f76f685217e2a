import type { ReactNode } from 'react';

import { Center } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { hiddenAccessibilityPlatformProps } from '@/ruv/hidden-accessibility-props';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';

const { zu, fontFamily, $white } = primitive;

const COLORS = {
  dark: { text: $white, background: zu.$dodBrown },
  light: { text: zu.$dodBrown, background: zu.$mayoEggWhite },
  transparent: { text: zu.$dodBrown, background: 'transparent' },
} as const;

export interface HeaderRecord {
  title?: string;
  variant?: keyof typeof COLORS;
  closeIconVariant?: IconVariant;
  closeIconPosition?: 'left' | 'right';
}

const Bar = Center.withConfig({ minHeight: '56px', width: 'full' });
const CloseArea = Center.withConfig({ position: 'absolute', top: 0, bottom: 0 });

/** The coloured title bar of an inline modal. */
export function Header({
  title,
  variant = 'dark',
  closeIconVariant = 'cancel',
  closeIconPosition,
  children,
  onCloseIconClick,
}: HeaderRecord & { children?: ReactNode; onCloseIconClick?: () => void }) {
  const formatMessage = useFormatMessage();
  const { text, background } = COLORS[variant] ?? COLORS.dark;
  if (children) return <Bar bg={background}>{children}</Bar>;
  const side =
    closeIconPosition === 'left' ? { left: '12px' as const } : { right: '12px' as const };
  return (
    <Bar bg={background}>
      <Text
        role="heading"
        aria-level={2}
        mx="48px"
        numberOfLines={2}
        textAlign="center"
        color={text}
        fontFamily={fontFamily.$headers}
        fontSize={20}
        lineHeight={24}
        letterSpacing={-0.42}
      >
        {title}
      </Text>
      <CloseArea {...side}>
        <Pressable
          role="button"
          aria-label={formatMessage({ id: 'close' })}
          hitSlop={12}
          onPress={onCloseIconClick}
        >
          <Icon
            variant={closeIconVariant}
            size="5"
            color={text}
            {...hiddenAccessibilityPlatformProps}
          />
        </Pressable>
      </CloseArea>
    </Bar>
  );
}
