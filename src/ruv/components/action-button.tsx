import { router } from 'expo-router';
import { cloneElement, type ReactElement } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { isWeb } from '@/utils/environment';
import { hapticImpact, type HapticsImpactStyle } from '@/utils/haptics';
import { useTraceLoading } from '@/utils/performance/use-trace-loading';

import { addWithConfig } from '../kit/component';
import type { ColorValue, LengthValue } from '../kit/types';
import { uiBridge } from '../ui-bridge';

import { ActionButtonRadialGradient } from './action-button-radial-gradient';
import { Button, type ButtonProps } from './button';
import { getTextFromChildren } from './text-from-children';

export enum ActionButtonVariants {
  PRIMARY,
  /** Dressed by the seasonal campaign while there is one. */
  PRIMARY_TAKEOVER,
  OUTLINE,
  INVERSE,
  BOX_SHADOW_INVERSE,
  BOX_SHADOW_PRIMARY,
  TEXT_ONLY,
  OUTLINE_V2,
}

export enum ActionButtonSizes {
  SMALL = 'small',
  LARGE = 'large',
}

export type ActionButtonProps = Omit<
  ButtonProps,
  'variant' | 'size' | 'color' | 'width' | 'onPress' | 'isDisabled'
> & {
  variant?: ActionButtonVariants;
  size?: ActionButtonSizes;
  disabled?: boolean;
  /** A disabled button that stays focusable and hands its presses to `onNonVisualPress`. */
  perceptible?: boolean;
  onNonVisualPress?: (event?: GestureResponderEvent) => void;
  noLogOnLongLoading?: boolean;
  onPress?: (event?: GestureResponderEvent) => void;
  /** Where the press leads; `linkPath` wins over `to`. */
  to?: string;
  linkPath?: string;
  eventName?: string;
  eventType?: number;
  eventAttributes?: Record<string, unknown>;
  skipLogEvent?: boolean;
  hapticFeedbackStyle?: HapticsImpactStyle;
  color?: ColorValue;
  fullWidth?: boolean;
  width?: LengthValue;
  tabIndex?: number;
  keepIconSize?: boolean;
};

const CLICK = 'Click';
const BUTTON_CLICK = 'Button Click';

function logPress(
  label: string,
  { eventName, eventType, eventAttributes }: Partial<ActionButtonProps>,
) {
  if (eventName && eventName !== BUTTON_CLICK && eventName !== CLICK) {
    uiBridge.logEvent(eventName, eventType, { Name: eventName, ...eventAttributes });
    return;
  }
  uiBridge.logButtonClick(
    { attributes: { ...eventAttributes, component: 'button', Name: label, name: label } },
    { logDuplicateClickEvent: eventName === CLICK },
  );
}

/** The standard button: it reports its press, may give a tick, calls back and then navigates. */
function BaseActionButton({
  children,
  variant = ActionButtonVariants.PRIMARY,
  size = ActionButtonSizes.LARGE,
  disabled = false,
  perceptible = false,
  onNonVisualPress,
  isLoading = false,
  noLogOnLongLoading = false,
  onPress,
  to,
  linkPath,
  eventName,
  eventType,
  eventAttributes,
  skipLogEvent = false,
  hapticFeedbackStyle,
  color,
  fullWidth = false,
  width,
  tabIndex = 0,
  leftIcon,
  rightIcon,
  startIcon,
  endIcon,
  keepIconSize = false,
  _text,
  testID,
  ...passed
}: ActionButtonProps) {
  const takeover = uiBridge.useButtonTakeover();
  const label = getTextFromChildren(children);
  const actionName = eventName || label || testID || '';
  useTraceLoading({ name: actionName, isLoading: isLoading && !noLogOnLongLoading });

  const isSmall = size === ActionButtonSizes.SMALL;
  const iconSize = isSmall ? '3' : '4';
  const resized = (icon: ReactElement | undefined) =>
    icon && !keepIconSize
      ? cloneElement(icon as ReactElement<{ size?: string }>, { size: iconSize })
      : icon;

  const handlePress = (event?: GestureResponderEvent) => {
    if (isLoading || disabled) {
      event?.preventDefault?.();
      if (!isLoading && perceptible) onNonVisualPress?.(event);
      return;
    }
    if (!skipLogEvent) {
      try {
        logPress(label, { eventName, eventType, eventAttributes });
      } catch {
        // A press counts for the guest first.
      }
    }
    if (hapticFeedbackStyle) hapticImpact({ style: hapticFeedbackStyle });
    onPress?.(event);
    const target = linkPath ?? to;
    if (target) router.navigate(target);
  };

  // There is nothing left to lift off the page.
  const shadow = disabled ? undefined : 4;
  const looks: Record<ActionButtonVariants, Partial<ButtonProps>> = {
    [ActionButtonVariants.PRIMARY]: {},
    [ActionButtonVariants.PRIMARY_TAKEOVER]: takeover.primaryActionButton ?? {},
    [ActionButtonVariants.OUTLINE]: { variant: 'outline' },
    [ActionButtonVariants.INVERSE]: { variant: 'solid-reversed' },
    [ActionButtonVariants.BOX_SHADOW_INVERSE]: { variant: 'solid-reversed', shadow },
    [ActionButtonVariants.BOX_SHADOW_PRIMARY]: { shadow },
    [ActionButtonVariants.TEXT_ONLY]: { variant: 'ghost', ...(color ? { color } : undefined) },
    [ActionButtonVariants.OUTLINE_V2]: { variant: 'outline-v2' },
  };
  const gradient =
    variant === ActionButtonVariants.PRIMARY_TAKEOVER && !isWeb && !disabled
      ? takeover.primaryActionButtonRadialGradient
      : undefined;
  const isFocusable = !isLoading && (!disabled || perceptible) && tabIndex !== -1;

  return (
    <Button
      overflow={gradient && 'hidden'}
      underlay={gradient && <ActionButtonRadialGradient config={gradient} />}
      {...passed}
      testID={testID}
      leftIcon={resized(leftIcon)}
      rightIcon={resized(rightIcon)}
      startIcon={resized(startIcon)}
      endIcon={resized(endIcon)}
      _text={color ? { color, ..._text } : _text}
      isDisabled={disabled}
      deliversPressesWhenDisabled={perceptible}
      onPress={handlePress}
      isLoading={isLoading}
      focusable={isFocusable}
      tabIndex={isFocusable ? 0 : -1}
      width={fullWidth ? 'full' : width}
      size={isSmall ? 'sm' : 'lg'}
      {...(looks[variant] ?? {})}
      dd-action-name={actionName}
    >
      {children}
    </Button>
  );
}

export const ActionButton = addWithConfig(BaseActionButton);
