import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Box, Center, HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

/** How far a small control can be touched beyond its edges. */
export const HIT_SLOP = 12;

const Screen = Box.withConfig({ flex: 1, width: 'full', maxWidth: '500px', alignSelf: 'center' });

/** Lies black over the campaign's page; its bands share the height. */
export function CameraFrame({ title, children }: { title: string; children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Box
      bg="black"
      role="dialog"
      aria-modal
      aria-label={title}
      style={[StyleSheet.absoluteFill, { paddingTop: top, paddingBottom: bottom }]}
    >
      <Screen>{children}</Screen>
    </Box>
  );
}

export const TopBar = HStack.withConfig({
  flex: 5,
  minHeight: '48px',
  px: '$4',
  alignItems: 'center',
  justifyContent: 'space-between',
  bg: 'black',
});

export const CustomButton = Pressable.withConfig({
  bg: 'black',
  px: '$2',
  justifyContent: 'center',
});

export const CameraIcons = Icon.withConfig({ size: '28px', color: 'white', 'aria-hidden': true });

export const PromptTextContainer = Box.withConfig({
  position: 'absolute',
  bottom: 0,
  left: 0,
  right: 0,
  p: '$4',
  style: { backgroundColor: 'rgba(0, 0, 0, 0.2)' },
});

export const PromptText = Text.withConfig({
  color: 'white',
  bold: true,
  fontSize: 20,
  lineHeight: 26,
  textAlign: 'center',
});

const PopupPlace = Center.withConfig({ position: 'absolute', top: '$4', left: 0, right: 0 });

const CameraInstructionPopup = Box.withConfig({
  bg: 'white',
  borderRadius: 'xl',
  maxWidth: '90%',
  px: '$4',
  py: '$3',
});

const CameraInstructionText = Text.withConfig({ bold: true, textAlign: 'center' });

/** A word to the guest, over the live picture. */
export const Instruction = ({ children }: { children: string }) => (
  <PopupPlace pointerEvents="none">
    <CameraInstructionPopup>
      <CameraInstructionText role="status">{children}</CameraInstructionText>
    </CameraInstructionPopup>
  </PopupPlace>
);

export const Title = Text.withConfig({ color: 'white', bold: true, fontSize: 20, lineHeight: 26 });

export const RetakeButton = CustomButton.withConfig({
  height: '30px',
  borderWidth: 2,
  borderColor: 'white',
  borderRadius: 'full',
});

export const RetakeText = Text.withConfig({
  color: 'white',
  bold: true,
  fontSize: 12,
  lineHeight: 16,
});

export function CloseButton({ onPress }: { onPress: () => void }) {
  const formatMessage = useFormatMessage();
  return (
    <CustomButton
      hitSlop={HIT_SLOP}
      aria-label={formatMessage({ id: 'close' })}
      testID="camera-close"
      onPress={onPress}
    >
      <CameraIcons name="mi:close" />
    </CustomButton>
  );
}
