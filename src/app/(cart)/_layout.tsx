import { CartLayout } from '@/shell/layouts/cart-layout';

export const unstable_settings = { initialRouteName: 'cart/index' };

export default CartLayout;
