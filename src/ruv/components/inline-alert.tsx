import type { ReactNode } from 'react';

import { useControllableState } from '../hooks/use-controllable-state';
import { addWithConfig } from '../kit/component';
import { uiBridge } from '../ui-bridge';

import { Alert, type AlertProps, type AlertStatus } from './alert';
import { Box, HStack, VStack, type BoxProps } from './box';
import { Icon, type IconProps, type IconVariant } from './icon';
import { IconButton } from './icon-button';
import { Header, Text, type TextProps } from './text';

type InlineAlertStatus = 'info' | 'infoOutline' | 'success' | 'warning' | 'error';

export interface InlineAlertProps extends Omit<AlertProps, 'status' | 'size' | 'children'> {
  status?: InlineAlertStatus;
  title?: ReactNode;
  message?: ReactNode;
  size?: 'sm';
  isDismissable?: boolean;
  isVisible?: boolean;
  onVisibilityChange?: (isVisible: boolean) => void;
  alertContainerStyles?: BoxProps;
  titleStyles?: TextProps;
  messageStyles?: TextProps;
  iconStyles?: IconProps;
}

const LOOKS: Record<
  InlineAlertStatus,
  { icon: IconVariant; bg: AlertProps['bg']; status: AlertStatus }
> = {
  info: { icon: 'infoFill', bg: 'token.background-inline-alert', status: 'info' },
  infoOutline: { icon: 'info', bg: 'token.background-inline-alert', status: 'info' },
  success: { icon: 'checkFill', bg: 'token.background-inline-alert-success', status: 'success' },
  warning: { icon: 'errorFill', bg: 'token.background-inline-alert-warning', status: 'warning' },
  error: { icon: 'warning', bg: 'token.background-inline-alert-error', status: 'error' },
};
const ICON_SIZE = ['$4', '$6'] as unknown as IconProps['size'];

/** A coloured strip that says how something stands. */
function Strip({
  status = 'info',
  title,
  message,
  size,
  isDismissable = false,
  isVisible,
  onVisibilityChange,
  alertContainerStyles,
  titleStyles,
  messageStyles,
  iconStyles,
  ...box
}: InlineAlertProps) {
  const [isShown, setIsShown] = useControllableState({
    defaultValue: true,
    value: isVisible,
    handleValueChange: onVisibilityChange,
  });
  const closeLabel = uiBridge.useCloseLabel();
  if (!isShown) return null;
  const { icon, bg, status: kind } = LOOKS[status];
  const isSmall = size === 'sm';
  return (
    <Alert
      status={kind}
      py={isSmall ? '$2' : ['$3', '$4']}
      px={isSmall ? '$2' : ['6%', '$4']}
      bg={bg}
      alignItems="flex-start"
      borderRadius="none"
      {...(alertContainerStyles as AlertProps)}
      {...box}
    >
      <HStack gap="$2" alignItems="stretch" width="full" {...alertContainerStyles}>
        <Icon variant={icon} size={ICON_SIZE} alignSelf="flex-start" aria-hidden {...iconStyles} />
        <VStack gap="$1" flexShrink={1}>
          {title ? (
            <Header variant="headerThree" mb="0" {...titleStyles}>
              {title}
            </Header>
          ) : null}
          {message ? (
            <Text variant="copyTwo" mb="0" fontSize={isSmall ? 11 : 12} {...messageStyles}>
              {message}
            </Text>
          ) : null}
        </VStack>
        {isDismissable ? (
          <Box ml="auto" alignSelf="flex-start">
            {/* As large as a fingertip, in the room of its icon. */}
            <IconButton
              aria-label={closeLabel}
              variant="ghost"
              icon={<Icon variant="cancel" size={ICON_SIZE} aria-hidden />}
              m="-$4"
              p="$4"
              onPress={() => setIsShown(false)}
            />
          </Box>
        ) : null}
      </HStack>
    </Alert>
  );
}

export const InlineAlert = addWithConfig(Strip);
