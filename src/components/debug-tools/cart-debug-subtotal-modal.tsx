/*
 * Shows how the cart's subtotal is made up: for each entry its parts with their prices, then the
 * entry's total, and the subtotal at the end. The totals come from the shared price functions and
 * aren't added up from the rows printed here, so a tester can compare the two.
 */
import { Fragment } from 'react';

import { InlineModal } from '@/components/inline-modal';
import { Divider, HStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import type { MinimalCartEntry, MinimalCartPart } from '@/state/cart/cart-entry';
import { calculateCartSubTotal, calculateEntryTotalPrice } from '@/state/cart/minimal/prices';

/**
 * Per level of nesting: a part of a part stands at level 2 and so is set in by 40 px.
 */
const INDENT_PX = 20;

/**
 * A part without a price leaves the space blank, whereas a price of 0 is printed as 0.
 */
const Amount = ({ children }: { children?: number }) => (
  <Text style={{ fontFamily: 'monospace' }}>{children === undefined ? '' : String(children)}</Text>
);

const Row = HStack.withConfig({ justifyContent: 'space-between', gap: '$2' });

/**
 * Calls itself for the children, one level further in. The amount is the stored price as it
 * stands; the quantity in front of the name isn't multiplied into it.
 */
const PartRows = ({ part, level = 0 }: { part: MinimalCartPart; level?: number }) => (
  <>
    <Row style={{ paddingLeft: level * INDENT_PX }}>
      <Text flexShrink={1}>{`${part.quantity} x ${part.name}`}</Text>
      <Amount>{part.price?.amount}</Amount>
    </Row>
    {part.children.map((child, at) => (
      <PartRows key={at} part={child} level={level + 1} />
    ))}
  </>
);

interface Props {
  isOpen: boolean;
  onClose: () => void;
  cartEntries: readonly MinimalCartEntry[];
}

/** How the subtotal comes about, in cents. */
export const CartDebugSubtotalModal = ({ isOpen, onClose, cartEntries }: Props) => (
  <InlineModal
    isOpen={isOpen}
    onClose={onClose}
    header={{ title: 'Debug SubTotal', variant: 'light' }}
  >
    {cartEntries.map((entry) => (
      <Fragment key={entry.cartId}>
        <PartRows part={entry} />
        <Row>
          <Text>Item Total:</Text>
          <Amount>{calculateEntryTotalPrice(entry)}</Amount>
        </Row>
        <Divider my="$2" />
      </Fragment>
    ))}
    <Row>
      <Text bold fontSize={16}>
        SubTotal:
      </Text>
      <Text bold fontSize={16}>
        {String(calculateCartSubTotal(cartEntries))}
      </Text>
    </Row>
  </InlineModal>
);
