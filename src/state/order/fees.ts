interface Fee {
  name?: string | null;
  totalCents?: number | null;
}

/** Fees whose name at the gateway isn't the one that their label goes by. */
const FEES: Readonly<Record<string, string>> = { single_use_cup_fee: 'singleUseCup' };

/** The name under which the gateway lists what a guest has rounded up for the foundation. */
const ROUND_UP = 'ROUND_UP';

/** Cents by fee name in lower case, in the order in which the names first appear. */
export function getFeesByGroup(fees: readonly Fee[] | null | undefined): Record<string, number> {
  const groups: Record<string, number> = {};
  for (const { name, totalCents } of fees ?? []) {
    const key = (name ?? '').toLowerCase();
    groups[key] = (groups[key] ?? 0) + (totalCents ?? 0);
  }
  return groups;
}

/** The first part of the id of the fee's label, which ends in "Fee". */
export const getStandardizedName = ({ name }: { name: string }): string => FEES[name] ?? name;

interface Donation {
  name?: string | null;
  totalCents?: number | null;
}

export const getRoundUpDonations = <T extends Donation>(
  order: { cart?: { donations?: readonly T[] | null } | null } | null | undefined,
): T | undefined => order?.cart?.donations?.find(({ name }) => name === ROUND_UP);
