import { Header } from '@/ruv/components/text';

/** Heads the parts of the cart and of the older checkout. */
export const CartSectionHeader = Header.withConfig({
  variant: 'headerTwo',
  color: 'black',
  size: 'xl',
  mb: '$0',
  accessible: true,
});
