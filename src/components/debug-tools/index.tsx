/*
 * Holds the building blocks that the debug tools share: the name of the current till, text that
 * copies itself when pressed, a button that opens a sheet, and the list of a product's codes with
 * their prices. A tool wraps its content in the button and hands a till configuration to the code
 * list. That list gets its rows from `getPluRows` and looks up each price in the current store.
 * The store context supplies both the till and the prices, so the two belong to the same
 * restaurant.
 */
import { useState, type ReactNode } from 'react';

import { ActionsheetWrapper, KeyboardAwareActionSheetContent } from '@/components/action-sheet';
import { LayoutContainer } from '@/components/layout-container';
import { toaster } from '@/components/toaster';
import { copyToClipboard } from '@/platform/clipboard';
import { Divider, HStack, VStack } from '@/ruv/components/box';
import { Button, type ButtonProps } from '@/ruv/components/button';
import { Icon, type IconName } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Text, type TextProps } from '@/ruv/components/text';
import { pluIsAvailable } from '@/state/menu/documents/availability';
import type { VendorConfig } from '@/state/menu/pos-vendors';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { centsToDollarString } from '@/utils/intl/format-currency';

import { getPluRows, type PluRow } from './plu-rows';

/** What the tools are made of that show testers how the menu reaches a restaurant's till. */

/** As typed into the restaurant's record, whether or not the app knows that make of till. */
export function useDebugToolPosVendor() {
  // The suffix is added after lower-casing and so keeps its capital: ' Till ' becomes 'till', or
  // 'tillDelivery' when the order is a delivery. A restaurant without a vendor gives an empty
  // name, or just 'Delivery'.
  const { store } = useStoreContext();
  const { isDelivery } = useServiceModeContext();
  const vendor = store.pos?.vendor?.trim().toLowerCase() ?? '';
  return {
    storeNumber: store.number ?? '',
    storePosVendor: `${vendor}${isDelivery ? 'Delivery' : ''}`,
  };
}

/**
 * `label` is what is shown and `textToCopy` what is copied; the two often differ, as with a
 * product's name over its link.
 */
interface CopyButtonProps {
  label: string;
  textToCopy: string;
  variant?: TextProps['variant'];
  iconName?: IconName;
}

export function CopyButton({ label, textToCopy, variant, iconName }: CopyButtonProps) {
  // The toast waits for the clipboard's answer and appears only if that is truthy, so a tester
  // isn't told of a copy that didn't happen.
  const copy = async () => {
    if (await copyToClipboard(textToCopy)) toaster.neutral('Copied to clipboard');
  };
  return (
    <Pressable
      role="button"
      flexDirection="row"
      alignItems="center"
      flexShrink={1}
      gap="$1"
      py="$1"
      onPress={() => void copy()}
    >
      <Text variant={variant} flexShrink={1} mb="$0">
        {label}
      </Text>
      {iconName ? <Icon name={iconName} size="xs" aria-hidden /> : null}
    </Pressable>
  );
}

/**
 * The label shows number and till together, but only the number is copied.
 */
export function StoreInfo() {
  const { storeNumber, storePosVendor } = useDebugToolPosVendor();
  return (
    <CopyButton
      variant="headerTwo"
      label={`Store Number: ${storeNumber} - ${storePosVendor}`}
      textToCopy={storeNumber}
    />
  );
}

/**
 * `onOpenEventMessage` does double duty: it is handed to the sheet as its event message and also
 * names the sheet for screen readers.
 */
interface DebugToolModalProps {
  onOpenEventMessage: string;
  onClose: () => void;
  children?: ReactNode;
}

/**
 * It is open for as long as it is mounted. Whoever renders it has to remove it in `onClose`, as
 * `DebugToolButton` does.
 */
export const DebugToolModal = ({ onOpenEventMessage, onClose, children }: DebugToolModalProps) => (
  <ActionsheetWrapper
    isOpen
    aria-label={onOpenEventMessage}
    onClose={onClose}
    onOpenEventMessage={onOpenEventMessage}
  >
    <KeyboardAwareActionSheetContent>
      <LayoutContainer isModal width="full" pt="$3" pb="$4">
        {children}
      </LayoutContainer>
    </KeyboardAwareActionSheetContent>
  </ActionsheetWrapper>
);

/** The way into a tool. Its content is built while it is open, and so follows restaurant and cart. */
export function DebugToolButton({
  text,
  onOpenEventMessage,
  children,
  ...button
}: Omit<DebugToolModalProps, 'onClose'> & { text: string } & Omit<ButtonProps, 'children'>) {
  // The order of the props on the button matters. A caller may replace the variant and the icon,
  // but `onPress` comes after the spread, so nothing passed in can take away the opening of the
  // sheet.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button
        variant="ghost"
        startIcon={<Icon name="mi:bug-report" aria-hidden />}
        {...button}
        onPress={() => setIsOpen(true)}
      >
        {text}
      </Button>
      {isOpen ? (
        <DebugToolModal onOpenEventMessage={onOpenEventMessage} onClose={() => setIsOpen(false)}>
          {children}
        </DebugToolModal>
      ) : null}
    </>
  );
}

function PluPrice({ plu }: { plu: string }) {
  const { prices } = useStoreContext();
  // The price is converted only once the code is known to be available, so a missing one never
  // reaches `Number`. The dollar sign is put in the label alone; what gets copied is the bare
  // amount.
  const price = pluIsAvailable(plu, prices)
    ? centsToDollarString(Number(prices?.[plu]))
    : undefined;
  return (
    <CopyButton
      variant="copyOne"
      label={price ? `Price: $${price}` : 'Price: Not Available'}
      textToCopy={price ?? 'Not Available'}
    />
  );
}

/**
 * Stacked rows put the price under the code, the others put it at the far end of the same line.
 * Both copy the code without the words in its label.
 */
const PluLine = ({ label, plu, isStacked, hasDivider }: PluRow) => (
  <>
    {isStacked ? (
      <VStack>
        <CopyButton variant="copyOne" label={label} textToCopy={plu} />
        <PluPrice plu={plu} />
      </VStack>
    ) : (
      <HStack justifyContent="space-between" gap="16px">
        <CopyButton variant="copyOne" label={label} textToCopy={plu} />
        <PluPrice plu={plu} />
      </HStack>
    )}
    {hasDivider ? <Divider my="$1" /> : null}
  </>
);

/** The codes under which a till rings something up, and what the restaurant charges for each. */
export function PluInfo({ vendorConfig }: { vendorConfig: VendorConfig | null | undefined }) {
  // `getPluRows` has no case for 'ignore' and would return no rows, which would look like missing
  // content. The labels serve as keys below; a parent and a child with the same code stay apart
  // through their prefixes.
  if (vendorConfig?.pluType === 'ignore') return <Text>PLU: ignore</Text>;
  return getPluRows(vendorConfig).map((row) => <PluLine key={row.label} {...row} />);
}
