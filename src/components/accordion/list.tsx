import { Box, ScrollView } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';

export const List = ScrollView.withConfig({ mb: '$4' });

export const ListItem = Box.withConfig<{ isFirstChild?: boolean; activeHighlight?: boolean }>(
  ({ isFirstChild, activeHighlight }) => ({
    width: 'full',
    borderBottomWidth: 1,
    borderTopWidth: isFirstChild ? 1 : 0,
    borderColor: 'token.border-color-default',
    bg: activeHighlight ? 'token.background-pattern' : undefined,
  }),
);

export const ListItemContent = Box.withConfig({ p: '$4' });

export const ListItemTitle = Header.withConfig({
  variant: 'headerThree',
  fontWeight: 'bold',
  width: 'full',
  mb: '$0',
});

export const ListItemSubtext = Text.withConfig({ variant: 'copyTwo' });
