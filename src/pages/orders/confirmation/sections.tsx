import { HStack, VStack } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';

/** What the pages about one order are made of. */

export const Container = VStack.withConfig({ width: 'full', pb: '$4' });
export const Section = VStack.withConfig({ width: 'full', my: '$3', gap: '$3' });
export const SectionTitle = Header.withConfig({
  variant: 'headerTwo',
  accessibilityLevel: 2,
  mb: '$0',
});
export const SubHeading = HStack.withConfig({ alignItems: 'center', gap: '$2', tabIndex: 0 });
