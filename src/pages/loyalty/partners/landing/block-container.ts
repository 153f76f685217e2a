import { VStack } from '@/ruv/components/box';

export const BlockContainer = VStack.withConfig({
  width: 'full',
  maxWidth: '912px',
  alignSelf: 'center',
  alignItems: 'center',
});
