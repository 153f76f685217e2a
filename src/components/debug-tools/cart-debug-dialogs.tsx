import type { ReactNode } from 'react';

import { randomUUID } from '@/platform/random';
import { AlertDialog } from '@/ruv/components/alert-dialog';
import { ListItemCheckboxGroup } from '@/ruv/components/list-item-checkbox';
import { Text } from '@/ruv/components/text';
import { ToggleButtonGroup } from '@/ruv/components/toggle-button-group';
import { MinimalCartEntryType, type MinimalCartEntry } from '@/state/cart/cart-entry';
import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { useFormatMessage } from '@/state/intl/format-message';
import { useFormatMoney } from '@/state/ui/money';
import { emptySanityImage } from '@/utils/intl/content-locale';

import { useDonations } from './use-donations';
import { useUtensils } from './use-utensils';

interface Props {
  isOpen: boolean;
  onClose: () => void;
}

const Dialog = ({
  isOpen,
  onClose,
  header,
  children,
}: Props & { header: string; children: ReactNode }) => (
  <AlertDialog isOpen={isOpen} onClose={onClose}>
    <AlertDialog.Content>
      <AlertDialog.CloseButton />
      <AlertDialog.Header>{header}</AlertDialog.Header>
      <AlertDialog.Body pt="$4">{children}</AlertDialog.Body>
    </AlertDialog.Content>
  </AlertDialog>
);

const createEntry = (
  entry: Pick<MinimalCartEntry, 'id' | 'name' | 'type' | 'price'>,
): MinimalCartEntry => ({
  ...entry,
  cartId: randomUUID(),
  quantity: 1,
  image: emptySanityImage(),
  url: '',
  children: [],
});

export function CartDebugManageUtensilsModal(props: Props) {
  const formatMessage = useFormatMessage();
  const { cartEntries, addItemToMinimalCart, removeItemFromMinimalCart } = useMinimalCart();
  const { utensils = [], loading } = useUtensils();
  const extras = cartEntries.filter(({ type }) => type === MinimalCartEntryType.extra);

  const replaceExtras = (ids: readonly string[]) => {
    extras.forEach(removeItemFromMinimalCart);
    for (const id of ids) {
      const name = utensils.find((utensil) => utensil.id === id)?.name ?? '';
      addItemToMinimalCart(createEntry({ id, name, type: MinimalCartEntryType.extra }));
    }
  };
  return (
    <Dialog header="Choose Utensils" {...props}>
      <Text>Utensils</Text>
      {loading ? (
        <Text>Loading...</Text>
      ) : (
        <ListItemCheckboxGroup
          value={extras.map(({ id }) => id)}
          onChange={replaceExtras}
          listItems={utensils.map(({ id, name, isAvailable }) => ({
            value: id,
            label: isAvailable ? name : `${name} (${formatMessage({ id: 'unavailable' })})`,
            accessibilityLabel: name,
            disabled: !isAvailable,
          }))}
        />
      )}
    </Dialog>
  );
}

export function CartDebugManageDonationsModal(props: Props) {
  const { formatCurrencyForLocale } = useFormatMoney();
  const { cartEntries, addItemToMinimalCart, removeItemFromMinimalCart } = useMinimalCart();
  const { donations, loading } = useDonations();
  const selected = cartEntries.find(({ type }) => type === MinimalCartEntryType.donation);

  const toggle = (id: string) => {
    if (selected?.id === id) return removeItemFromMinimalCart(selected);
    const donation = donations.find((one) => one.id === id);
    if (!donation) return undefined;
    const price = { amount: donation.price, currency: 'USD' };
    return addItemToMinimalCart(
      createEntry({ id, name: donation.name, type: MinimalCartEntryType.donation, price }),
    );
  };
  return (
    <Dialog header="Choose Donations" {...props}>
      {loading ? (
        <Text>Loading...</Text>
      ) : (
        <ToggleButtonGroup
          aria-label="Select Donation"
          accessibilityHint="Select Donation"
          options={donations.map(({ id, price }) => ({
            value: id,
            label: formatCurrencyForLocale(price),
          }))}
          value={selected?.id}
          onChangeValue={toggle}
        />
      )}
    </Dialog>
  );
}
