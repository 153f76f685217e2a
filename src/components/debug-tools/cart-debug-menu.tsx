/*
 * Puts a button on a cart line that opens the product information for it. The sheet first shows
 * the line's own product and then, for a line that has combo slots, what was chosen in each
 * visible slot. The till's name is read once from the debug tool hook and handed to both parts, so
 * they look up their codes for the same till.
 */
import { Fragment } from 'react';

import { Divider } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';
import { CartEntryType, ComboSlotUiPattern, type CartEntry } from '@/state/cart/cart-entry';
import { MenuObjectTypes } from '@/state/menu/menu-object-types';

import { CopyButton, DebugToolButton, PluInfo, useDebugToolPosVendor } from './index';
import { getConfigFor, SelectedItemDebug } from './selected-item-debug';
import { getSanityDocumentUrl } from './studio-links';

/**
 * Typed as plain strings so that `includes` accepts an entry of any type and not just these two.
 */
const WITH_SLOTS: readonly string[] = [CartEntryType.combo, CartEntryType.offerCombo];

/**
 * The result picks the kind of document that the studio link points to. Anything that isn't a
 * plain combo counts as an item.
 */
const getKind = ({ type }: CartEntry): MenuObjectTypes =>
  type === CartEntryType.combo ? MenuObjectTypes.COMBO : MenuObjectTypes.ITEM;

function ComboSlots({ slots, posVendor }: { slots: readonly CartEntry[]; posVendor: string }) {
  // Only children that are slots count, hidden slots are dropped, and the slots themselves give
  // way to their contents. A visible slot holding a burger, a hidden one holding a sauce and a
  // visible one holding fries give burger, fries. Since the same product may fill two slots, the
  // position serves as key below.
  const chosen = slots
    .filter(({ type }) => type === CartEntryType.comboSlot)
    .filter(({ uiPattern }) => uiPattern !== ComboSlotUiPattern.HIDDEN)
    .flatMap(({ children }) => children);
  return (
    <>
      <Header variant="headerOne">Combo Slots:</Header>
      {chosen.map((child, at) => (
        <Fragment key={at}>
          <Divider my="$2" />
          <CopyButton
            variant="headerTwo"
            iconName="mi:content-copy"
            label={child.name ?? ''}
            textToCopy={getSanityDocumentUrl(getKind(child), child._id)}
          />
          <PluInfo vendorConfig={getConfigFor(child, posVendor)} />
        </Fragment>
      ))}
    </>
  );
}

/** Stands at the head of each line of the cart. */
export function CartDebugMenu({ cartEntry }: { cartEntry: CartEntry }) {
  const { storePosVendor } = useDebugToolPosVendor();
  return (
    <DebugToolButton text="View Product info" onOpenEventMessage="Menu Debug Tool: Cart Item">
      <SelectedItemDebug
        selectedItemVendorConfig={cartEntry}
        productName={cartEntry.name}
        posVendor={storePosVendor}
        selectedItemType={getKind(cartEntry)}
      />
      <Divider my="$2" />
      {WITH_SLOTS.includes(cartEntry.type) ? (
        <ComboSlots slots={cartEntry.children} posVendor={storePosVendor} />
      ) : null}
    </DebugToolButton>
  );
}
