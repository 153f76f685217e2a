import { router } from 'expo-router';
import { useState, type ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { openUrl } from '@/platform/open-url';
import { useDebounceOnPressCallback } from '@/utils/hooks/use-debounce-on-press-callback';
import { noop } from '@/utils/noop';
import { isExternalLink } from '@/utils/routing/is-external-link';

import { addWithConfig } from '../kit/component';
import { uiBridge } from '../ui-bridge';

import { Pressable, type PressableProps } from './pressable';
import { Text, type TextProps } from './text';
import { getTextFromChildren } from './text-from-children';
import { wrapText } from './wrap-text';

type Params = Record<string, string | number | undefined>;

export type LinkBaseProps = Omit<PressableProps, 'children' | 'variant' | 'opacity' | 'onPress'> & {
  to?: string;
  linkPath?: string;
  /** An address outside of the app, whatever it looks like. */
  href?: string;
  isExternal?: boolean;
  onPress?: (event?: GestureResponderEvent) => void;
  children?: ReactNode;
  /** Replaces the current screen instead of adding one. */
  replace?: boolean;
  /** Route parameters passed with `to`. */
  state?: Params;
  isUnderlined?: boolean;
  /** Inside a text, as part of it. */
  isInline?: boolean;
  isSelected?: boolean;
  eventName?: string;
  isDisabled?: boolean;
  touchableOpacityEffect?: boolean;
  opacity?: number;
  variant?: TextProps['variant'];
};

export const openExternalLink = (url: string): void => void openUrl(url).catch(noop);

/** A text link: within the app, or out of it by the system. */
function BaseLink({
  to,
  linkPath,
  href: address,
  isExternal: _isExternal,
  onPress,
  children,
  replace = false,
  state,
  isUnderlined = false,
  isInline = false,
  isSelected = false,
  eventName,
  isDisabled = false,
  touchableOpacityEffect = false,
  opacity = 1,
  onPressIn,
  onPressOut,
  color,
  variant = 'copyOne',
  testID,
  'dd-action-name': actionName,
  _text,
  ...passed
}: LinkBaseProps) {
  const [isHeld, setIsHeld] = useState(false);

  const handlePress = useDebounceOnPressCallback((event?: GestureResponderEvent) => {
    event?.preventDefault?.();
    if (isDisabled) return;
    if (eventName) uiBridge.logNavigationClick(eventName);
    onPress?.(event);
    if (linkPath) {
      if (isExternalLink(linkPath)) openExternalLink(linkPath);
      else router.navigate(linkPath);
    } else if (to && isExternalLink(to)) {
      openExternalLink(to);
    } else if (to) {
      const href = { pathname: to, params: { ...state } };
      const target = state ? href : to;
      if (replace) router.replace(target);
      else router.navigate(target);
    } else if (address) {
      openExternalLink(address);
    }
  });

  const textColor = color ?? (isSelected ? Styles.color.tertiary : Styles.color.black);
  const textProps: TextProps = {
    variant,
    color: textColor,
    textDecorationLine: isUnderlined ? 'underline' : 'none',
    ...(_text as TextProps),
  };
  const shared = {
    testID,
    role: isDisabled ? ('none' as const) : ('link' as const),
    accessible: !isDisabled,
    'dd-action-name': actionName ?? eventName ?? testID ?? getTextFromChildren(children),
  };

  if (isInline) {
    return (
      <Text {...(passed as TextProps)} {...shared} {...textProps} onPress={() => handlePress()}>
        {children}
      </Text>
    );
  }
  const hold = (held: boolean, handler: PressableProps['onPressIn']) =>
    isDisabled
      ? undefined
      : (event: GestureResponderEvent) => {
          if (touchableOpacityEffect) setIsHeld(held);
          handler?.(event);
        };
  return (
    <Pressable
      {...shared}
      {...passed}
      isDisabled={isDisabled}
      opacity={isHeld ? 0.3 : opacity}
      onPress={handlePress}
      onPressIn={hold(true, onPressIn)}
      onPressOut={hold(false, onPressOut)}
    >
      {wrapText(children, textProps)}
    </Pressable>
  );
}

export const LinkBase = addWithConfig(BaseLink);
export default LinkBase;
