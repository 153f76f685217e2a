import { Box } from '@/ruv/components/box';

/** Makes a label one stop for those who move by focus. */
export const A11yWrapper = Box.withConfig({ tabIndex: 0, flexGrow: 1 });
