import { useState, type ComponentProps } from 'react';

import { RotateAnimatedView } from '@/components/common/rotate-animated-view';
import { Button, type ButtonProps } from '@/ruv/components/button';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { useFormatMessage } from '@/state/intl/format-message';

export const StyledButton = Button.withConfig<{ noBackground?: boolean; inverted?: boolean }>(
  ({ noBackground, inverted }) => ({
    bg: noBackground ? 'transparent' : Styles.color[inverted ? 'black' : 'white'],
    borderRadius: 'full',
    height: '$9',
    width: '$9',
    minHeight: 0,
    p: 0,
    px: 0,
  }),
);

export const StyledIcon = Icon.withConfig<{ inverted?: boolean }>(({ inverted }) => ({
  color: inverted ? 'token.text-button-primary' : Styles.color.black,
}));

export interface CloseButtonProps extends Omit<ButtonProps, 'children' | 'variant'> {
  onClick?: () => void;
  inverted?: boolean;
  noBackground?: boolean;
  icon?: IconVariant;
  _svg?: Partial<ComponentProps<typeof StyledIcon>>;
  skipRotateAnimation?: boolean;
}

/** The round way out of a modal; its cross turns under the finger. */
export function CloseButton({
  onClick,
  inverted = false,
  noBackground = true,
  icon = 'cancel',
  _svg,
  skipRotateAnimation = false,
  ...button
}: CloseButtonProps) {
  const formatMessage = useFormatMessage();
  const [isActive, setIsActive] = useState(false);
  const activate = () => setIsActive(true);
  const rest = () => setIsActive(false);
  return (
    <StyledButton
      variant={inverted ? 'ghost-reversed' : 'ghost'}
      onPress={onClick}
      onPressIn={activate}
      onHoverIn={activate}
      onPressOut={rest}
      onHoverOut={rest}
      noBackground={noBackground}
      inverted={inverted}
      testID="close-button"
      aria-label={formatMessage({ id: 'close' })}
      {...button}
      _pressed={{ transform: [{ scale: 0.9 }] }}
    >
      <RotateAnimatedView isRotated={isActive && !skipRotateAnimation} toDeg={90}>
        <StyledIcon variant={icon} inverted={inverted} aria-hidden {..._svg} />
      </RotateAnimatedView>
    </StyledButton>
  );
}
export default CloseButton;
