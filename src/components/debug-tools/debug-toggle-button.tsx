/*
 * Draws the button that switches the cart's debug mode on and off. The mode itself belongs to the
 * parent, which gets the new value through `onChange` and passes it back as `isOn`.
 */
import { toaster } from '@/components/toaster';
import { Box } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { primitive } from '@/ruv/themes/zu/primitives';

interface Props {
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

/** In the dark header of the cart of waiting lines. */
export function DebugToggleButton({ isOn, onChange }: Props) {
  const color = primitive.zu.$mayoEggWhite;
  // `isOn` still holds the old value here, so true leads to the "disabled" message. Earlier toasts
  // go first, so that quick taps don't leave contradicting messages on screen.
  const toggle = () => {
    onChange(!isOn);
    toaster.hideAll();
    toaster.informative(isOn ? 'Cart Debug mode disabled ❌' : 'Cart Debug mode enabled ✅');
  };
  return (
    <Pressable
      role="button"
      testID="debug-toggle-button"
      aria-label={isOn ? 'Disable debug mode' : 'Enable debug mode'}
      size="$12"
      alignItems="center"
      justifyContent="center"
      onPress={toggle}
    >
      <Icon name="mi:settings" color={color} aria-hidden />
      <Box position="absolute" bottom="4px" right="4px">
        <Icon
          name={isOn ? 'mi:visibility' : 'mi:visibility-off'}
          size="xs"
          color={color}
          aria-hidden
        />
      </Box>
    </Pressable>
  );
}
