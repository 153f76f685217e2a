import { Box } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';

/** The pieces that the error pages share. */
export const Container = Box.withConfig({
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  alignItems: 'center',
  justifyContent: 'center',
});

export const Inner = Box.withConfig({ alignItems: 'center', padding: '8' });

export const Header = Text.withConfig({
  variant: 'headerTwo',
  textAlign: 'center',
  textTransform: Styles.textTransform.headlines,
  marginY: '5',
  maxWidth: { base: '75%', md: '500px' },
});
