import { HStack, type BoxProps } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';

import { Trophy } from './trophy';

export const QuestBadgeWrapper = HStack.withConfig({
  alignSelf: 'flex-start',
  alignItems: 'center',
  gap: '$1.5',
  px: '$3',
  py: '$1.5',
  borderRadius: 'full',
  bg: primitive.zu.$mayoEggWhite,
  shadow: 2,
});
export const QuestBadgeText = Text.withConfig({ variant: 'copyTwo', bold: true });

/** How far the guest is with the challenge. */
export const QuestBadge = ({ text, ...box }: BoxProps & { text: string }) =>
  text ? (
    <QuestBadgeWrapper {...box}>
      <Trophy />
      <QuestBadgeText>{text}</QuestBadgeText>
    </QuestBadgeWrapper>
  ) : null;
