/*
 * Draws the foot of the cart for testers: the subtotal as a bare number, a row of buttons, and the
 * sheets and dialogs these lead to. A single `panel` value names the overlay that is open, so at
 * most one is open at a time and one `close` serves them all. The cart entries come from the
 * minimal cart hook and feed the subtotal, the raw views and the subtotal dialog, so they all show
 * the same state. The raw views are printed as JSON.
 */
import { router } from 'expo-router';
import { useState } from 'react';

import { EnvItem } from '@/components/diagnostics/env-item';
import { Footer, InlineModal } from '@/components/inline-modal';
import { Actionsheet } from '@/ruv/components/actionsheet';
import { HStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { calculateCartSubTotal } from '@/state/cart/minimal/prices';
import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { routes } from '@/utils/routing/routes';

import { CartDebugActionButton } from './cart-debug-action-button';
import { CartDebugManageDonationsModal, CartDebugManageUtensilsModal } from './cart-debug-dialogs';
import { CartDebugSubtotalModal } from './cart-debug-subtotal-modal';
import { toDebugCartLine, usePriceOrderV2Input } from './use-price-order-v2-input';

/** A view opens once the sheet beneath has gone: two overlays don't change places at once. */
const SHEET_GOES_MS = 300;

/**
 * The sheet's items and the dialogs are both mapped from this list, and `View` is derived from it.
 * Adding a name here makes the compiler ask for its label in `VIEW_LABELS` and its content in
 * `views`.
 */
const VIEWS = ['Minimal cart', 'Full cart', 'Price Order Input'] as const;
type View = (typeof VIEWS)[number];
/**
 * Undefined, the starting state, stands for no overlay at all, which is why it isn't a member
 * here.
 */
type Panel = View | 'views' | 'additions' | 'utensils' | 'donations' | 'subtotal';

const VIEW_LABELS: Record<View, string> = {
  'Minimal cart': 'View Minimal Cart',
  'Full cart': 'View Full Cart',
  'Price Order Input': 'View Price Order Input',
};

/**
 * The keys are both the text on the sheet and the React keys, so they have to stay distinct.
 */
const PAGES = {
  'Add Items': routes.menu,
  'Add Offers': routes.offers,
  'Add Rewards': routes.rewards,
};

/** What testers do to the cart of waiting lines, and what they look into. */
export function CartDebugFooter() {
  const { cartEntries, emptyMinimalCart } = useMinimalCart();
  const lines = cartEntries.map(toDebugCartLine);
  // Worked out on every render, whichever panel is open, because a hook can't be called only when
  // its view is wanted.
  const input = usePriceOrderV2Input(lines);
  const [panel, setPanel] = useState<Panel>();
  const close = () => setPanel(undefined);

  // Each value is wrapped in an object so that the JSON names what it shows. A value that is
  // undefined drops out when printed: `{ input: undefined }` becomes `{}`.
  const views: Record<View, object> = {
    'Minimal cart': { cart: lines },
    'Full cart': { cart: cartEntries },
    'Price Order Input': { input },
  };
  // Tapping "View Full Cart" sets `panel` to undefined at once, which closes the sheet, and to
  // 'Full cart' 300 ms later, which opens the dialog.
  const openView = (view: View) => {
    close();
    setTimeout(() => setPanel(view), SHEET_GOES_MS);
  };
  // Without the `close`, `panel` would stay at 'additions' and the sheet would still be open for
  // as long as this footer stays mounted.
  const leaveFor = (path: string) => {
    router.navigate(path);
    close();
  };

  return (
    <Footer style={{ paddingVertical: 0, paddingHorizontal: 0 }}>
      <Text bold fontSize={16} textAlign="center">
        {`SubTotal: ${calculateCartSubTotal(cartEntries)}`}
      </Text>
      <HStack flexWrap="wrap" justifyContent="center" gap="$1">
        <CartDebugActionButton onPress={() => setPanel('subtotal')}>
          Debug subTotal
        </CartDebugActionButton>
        <CartDebugActionButton onPress={emptyMinimalCart}>Clear Cart</CartDebugActionButton>
        <CartDebugActionButton onPress={() => setPanel('views')}>View...</CartDebugActionButton>
        <CartDebugActionButton onPress={() => setPanel('additions')}>Add...</CartDebugActionButton>
      </HStack>

      <Actionsheet isOpen={panel === 'views'} onClose={close}>
        <Actionsheet.Content>
          {VIEWS.map((view) => (
            <Actionsheet.Item key={view} onPress={() => openView(view)}>
              {VIEW_LABELS[view]}
            </Actionsheet.Item>
          ))}
        </Actionsheet.Content>
      </Actionsheet>
      <Actionsheet isOpen={panel === 'additions'} onClose={close}>
        <Actionsheet.Content>
          {Object.entries(PAGES).map(([label, path]) => (
            <Actionsheet.Item key={label} onPress={() => leaveFor(path)}>
              {label}
            </Actionsheet.Item>
          ))}
          <Actionsheet.Item onPress={() => setPanel('utensils')}>Add Utensils</Actionsheet.Item>
          <Actionsheet.Item onPress={() => setPanel('donations')}>Add Donation</Actionsheet.Item>
        </Actionsheet.Content>
      </Actionsheet>

      {VIEWS.map((view) => (
        <InlineModal
          key={view}
          isOpen={panel === view}
          onClose={close}
          header={{ title: `Debug ${view}`, variant: 'light' }}
        >
          <EnvItem envKey={view} value={JSON.stringify(views[view])} />
        </InlineModal>
      ))}
      <CartDebugSubtotalModal
        isOpen={panel === 'subtotal'}
        onClose={close}
        cartEntries={cartEntries}
      />
      <CartDebugManageUtensilsModal isOpen={panel === 'utensils'} onClose={close} />
      <CartDebugManageDonationsModal isOpen={panel === 'donations'} onClose={close} />
    </Footer>
  );
}
