import { Box } from '@/ruv/components/box';

/** Around the lists of options that a step offers. */
export const SelectorContainer = Box.withConfig({ width: 'full' });
