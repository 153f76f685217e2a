import { Box } from '@/ruv/components/box';

/** Around the lists of options that a step offers. */
export const SelectorContainer = Box.withConfig({ width: 'full' });

/** What a step shows, as large as the page. */
export const ProductDetailFlowContent = Box.withConfig({ width: 'full', flex: 1 });

export const productDetailFlowContainerStyles = { flex: 1, width: '100%' } as const;
