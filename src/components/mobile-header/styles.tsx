import Svg, { Path, type SvgProps } from 'react-native-svg';

import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { Box, HStack, View } from '@/ruv/components/box';
import { LinkBase } from '@/ruv/components/link-base';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { addWithConfig } from '@/ruv/kit/component';
import { primitive } from '@/ruv/themes/zu/primitives';

export const NO_NETWORK_BACKGROUND_COLOR = '#FBE8E7';

export const Header = HStack.withConfig({
  alignItems: 'center',
  color: 'token.text-reversed',
  height: '56px',
  justifyContent: 'space-between',
  textAlign: 'center',
  width: 'full',
});

export const MenuButtonContainer = Box.withConfig({
  position: 'absolute',
  left: 0,
  zIndex: 1,
  flexShrink: 1,
});

export const StyledCenterSpacer = Box.withConfig({ flexGrow: 1, alignItems: 'flex-end' });

export const StyledRightSpacer = Box.withConfig({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'flex-end',
});

const headerTint = { bg: '__legacyToken.background-icon-header-contrast' } as const;

export const LinkNoDecoration = LinkBase.withConfig({
  zIndex: Styles.zIndex.overlay,
  _pressed: headerTint,
  _focus: headerTint,
  _hover: headerTint,
});

export const StyledLogo = View.withConfig({
  mx: 'auto',
  role: 'link',
  'aria-label': 'Velkaro Logo. Navigate to Home',
});

export const SignUpHeaderContainer = Box.withConfig({ bg: 'token.background-default' });
export const SignUpHeader = Header.withConfig({ bg: 'token.background-default' });
export const BackArrowContainer = Pressable;

function Bell(props: SvgProps) {
  return (
    <Svg width={16} height={20} viewBox="0 0 16 20" fill={primitive.zu.$dodBrown} {...props}>
      <Path d="M8 20a2 2 0 0 0 2-2H6a2 2 0 0 0 2 2Zm6-6V9c0-3.070-1.640-5.640-4.500-6.320V2a1.500 1.500 0 0 0-3 0v.680C3.630 3.360 2 5.920 2 9v5l-2 2v1h16v-1Zm-2 1H4V9c0-2.480 1.510-4.500 4-4.500s4 2.020 4 4.500Z" />
    </Svg>
  );
}
export const BellIcon = addWithConfig(Bell);

export const UnreadNotificationBadge = Box.withConfig({
  alignItems: 'center',
  justifyContent: 'center',
  position: 'absolute',
  left: '-16px',
  top: '-18px',
  minWidth: '$4',
  minHeight: '$4',
  bg: primitive.zu.$fieryRed,
  borderRadius: 'full',
});

export const BadgeText = Text.withConfig({
  color: 'white',
  fontSize: '2xs',
  lineHeight: '2xs',
  px: '$1',
  height: '$2.5',
});

export const StyledNotificationButton = ActionButton.withConfig({
  variant: ActionButtonVariants.TEXT_ONLY,
  size: ActionButtonSizes.SMALL,
  pl: '$4',
  pr: '$0',
});
