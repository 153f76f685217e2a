import type {
  DeliveryAddressInput,
  EditDeliveryAddressInput,
} from '@/generated/graphql-gateway/types';
import type { AuthContextValue, UserDetails } from '@/state/auth';

import { AliasLabel } from '../aliases';

/** An address in the guest's account. */
export type SavedAddress = NonNullable<UserDetails['deliveryAddresses']>[number];

const normalizeAlias = (alias?: string | null): string =>
  (alias ?? '').toLowerCase().replaceAll(' ', '');

const PLACE = ['addressLine1', 'addressLine2', 'city', 'state', 'zip'] as const;
const isSameAddress = (one: SavedAddress, other: SavedAddress): boolean =>
  PLACE.every((name) => (one[name] ?? '') === (other[name] ?? ''));

/** A label for an address that has to give up its own: "Other", or "Other_01" and on. */
export function generateUniqueAlias(aliases: readonly string[]): string {
  const taken = aliases
    .map(normalizeAlias)
    .filter((alias) => alias.startsWith(normalizeAlias(AliasLabel.Other)));
  if (taken.length === 0) return AliasLabel.Other;
  for (let number = 1; ; number += 1) {
    const candidate = `${AliasLabel.Other}_${String(number).padStart(2, '0')}`;
    if (!taken.includes(normalizeAlias(candidate))) return candidate;
  }
}

/** As the form shows it and the gateway takes it. */
export const toAddressInput = (saved: SavedAddress): EditDeliveryAddressInput => ({
  addressLine1: saved.addressLine1 ?? '',
  addressLine2: saved.addressLine2 ?? '',
  alias: saved.alias ?? '',
  city: saved.city ?? '',
  state: saved.state ?? '',
  zip: saved.zip ?? '',
  route: saved.route ?? '',
  streetNumber: saved.streetNumber ?? '',
  country: saved.country ?? '',
  phoneNumber: saved.phoneNumber ?? '',
  defaultInstruction: saved.defaultInstruction ?? '',
  latitude: saved.latitude ?? undefined,
  longitude: saved.longitude ?? undefined,
});

/** Each label names one address: the one that has it gets another, ready to be written. */
export function relabelHolder(
  alias: string,
  addresses: readonly SavedAddress[],
  edited?: SavedAddress | null,
): EditDeliveryAddressInput | undefined {
  const holder = addresses.find(
    (one) =>
      one.alias?.toLowerCase() === alias.toLowerCase() && !(edited && isSameAddress(one, edited)),
  );
  if (!holder) return undefined;
  const others = addresses.filter((one) => !isSameAddress(one, holder));
  const newAlias = generateUniqueAlias(others.map((one) => one.alias ?? ''));
  return { ...toAddressInput(holder), alias: newAlias };
}

interface Edit {
  saved: SavedAddress;
  /** With the guest's changes. */
  changed: DeliveryAddressInput;
  addresses: readonly SavedAddress[];
  editDeliveryAddress: AuthContextValue['editDeliveryAddress'];
}

/** Writes a changed address to the account. Throws when a part of it fails. */
export async function saveEditedAddress({ saved, changed, addresses, editDeliveryAddress }: Edit) {
  const edit = (input: EditDeliveryAddressInput) =>
    editDeliveryAddress(input, { shouldThrowException: true });
  const alias = changed.alias ?? '';
  if (normalizeAlias(saved.alias) !== normalizeAlias(alias)) {
    const relabelled = relabelHolder(alias, addresses, saved);
    if (relabelled) await edit(relabelled);
    const { defaultInstruction: _kept, ...stored } = toAddressInput(saved);
    await edit({ ...stored, alias });
  }
  const { shouldSave: _never, ...input } = changed;
  await edit(input);
}
