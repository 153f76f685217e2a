/*
 * A guest's choice of rewards becomes a key that lasts five minutes, and a till later hands that
 * key to `claim`, which books the points, uses up the offers and may take the money. The two sides
 * meet in the selections map of the gateway's memory: `create` writes to it, while `find` and
 * `claim` read it through `findHeld`, so expiry is judged in one place. Survey codes and orderless
 * transactions need no key and are booked on the guest at once.
 */
import { randomInt, randomUUID } from 'node:crypto';

import { rewards } from '../../brand/loyalty';

import { guestOf, loyaltyGuestOf, type Call, type Memory } from './context';
import type { Guest } from './guest';
import { DECLINED_CENTS } from './payments';
import type { OrderSelection } from './records';
import { refuse } from './refuse';

const CODE_MINUTES = 5;
/**
 * The usual 899 cents earn 89 points, since the part below a whole point is dropped.
 */
const CENTS_PER_POINT = 10;
/** A till that nobody tells a sum rings up a meal. */
const USUAL_CENTS = 899;

const SURVEY_POINTS = 50;
/** How a survey's twenty digits end, when they bring nothing, and why. */
const REFUSED_SURVEYS: Record<string, string> = {
  '01': 'EXPIRED',
  '02': 'TRANSACTION_CLAIMED',
  '03': 'LIMIT_EXCEEDED',
  '04': 'INVALID_RESTAURANT',
  '05': 'NOT_FOUND',
  '06': 'RETRY_REQUESTED',
  '07': 'THROTTLING_ERROR',
};
/** These refusals come as an error, as when the survey service itself answers the gateway so. */
const FAILED_SURVEYS: Record<string, string | undefined> = { '08': 'EXPIRED', '09': undefined };
/**
 * A code with this ending is accepted and used up like a good one, but earns 0 points.
 */
const WORTHLESS_SURVEY = '10';

interface SelectionInput {
  loyaltyId: string;
  ostType?: string;
  ostTypes?: string[];
  inRestaurantOrder: { incentive: { id: string }; quantity: number }[];
}

/** One selection under a key of each kind. It takes the place of the guest's last one. */
function create(call: Call, input: SelectionInput, ostTypes: string[]) {
  const { loyaltyId } = loyaltyGuestOf(call, input.loyaltyId);
  const { selections, iso } = call.memory;
  // The old keys must go before the new ones are set, or this loop would delete the new selection
  // too. A Map allows deletion while it is being iterated.
  for (const [key, old] of selections) if (old.loyaltyId === loyaltyId) selections.delete(key);
  // All keys made below point to this one object, so a claim through one of them shows as claimed
  // under the others.
  const selection: OrderSelection = {
    loyaltyId,
    status: 'PENDING',
    expiry: iso(CODE_MINUTES * 60_000),
    incentives: input.inRestaurantOrder.map(({ incentive: { id }, quantity }) => ({
      id,
      quantity,
    })),
  };
  return ostTypes.map((ostType) => {
    // The upper bound of `randomInt` is exclusive, so a code runs from 100000 to 999999 and always
    // has six digits. Types other than OTP share the loyalty id as their key.
    const key = ostType === 'OTP' ? String(randomInt(100_000, 1_000_000)) : loyaltyId;
    selections.set(key, selection);
    return { ostType, key, expirationTime: selection.expiry };
  });
}

/**
 * An expired selection stays in the map but counts as absent, from the very millisecond of its
 * expiry.
 */
function findHeld({ selections, now }: Memory, key: string): OrderSelection | undefined {
  const selection = selections.get(key);
  return selection && Date.parse(selection.expiry) > now().getTime() ? selection : undefined;
}

function find(call: Call, key: string): OrderSelection {
  const selection = findHeld(call.memory, key);
  // The till's own name for a code that it no longer holds.
  if (selection?.loyaltyId !== guestOf(call).loyaltyId) throw refuse('HashSetNotFoundError');
  return selection;
}

/** The till reads a guest's code: it takes the rewards, the money if it may, and gives the points. */
export function claim(
  memory: Memory,
  key: string,
  { amount = USUAL_CENTS, isCash = false } = {},
): boolean {
  const selection = findHeld(memory, key);
  const guest = [...memory.guests.values()].find((one) => one.loyaltyId === selection?.loyaltyId);
  if (!selection || !guest) return false;
  // A second reading of the same code succeeds without booking again, as long as the code has not
  // expired.
  if (selection.status === 'CLAIMED') return true;
  selection.status = 'CLAIMED';
  // An id that is not a reward, such as an offer's, adds 0. Three pieces of a 250-point reward
  // cost 750.
  const pointsUsed = selection.incentives.reduce(
    (sum, { id, quantity }) =>
      sum + (rewards.find((reward) => reward.id === id)?.points ?? 0) * quantity,
    0,
  );
  guest.book({
    channel: 'RESTAURANT',
    pointsEarned: Math.floor(amount / CENTS_PER_POINT),
    pointsUsed,
    hasRewards: pointsUsed > 0,
    transactionDetails: { payments: [{ amount }] },
  });
  guest.useOffers(selection.incentives.map(({ id }) => id));
  if (guest.idPay.enabled && !isCash) payAtTill(guest, amount);
  return true;
}

function payAtTill(guest: Guest, amount: number): void {
  const account = guest.findAccount(guest.idPay.storedPaymentMethodId);
  // A prepaid card is limited by its balance, another stored account has no limit, and without an
  // account the balance is 0.
  const balance = account?.prepaid?.currentBalance ?? (account ? Infinity : 0);
  const hasFailed = amount === DECLINED_CENTS || balance < amount;
  if (account && !hasFailed) guest.chargeGiftCard(account.accountIdentifier, amount);
  // A failed payment is listed too, newest first, and `claim` still reports success after it.
  guest.payments.unshift({
    amount,
    client: 'restaurant',
    createdAt: guest.time.iso(),
    orderId: null,
    restaurant: undefined,
    method: account?.prepaid ? 'PREPAID' : 'SCHEME',
    type: 'PAYMENT',
    hasFailed,
  });
}

export const inRestaurantFields = {
  loyaltyCreateOrderSelectionByMultipleType: (input: SelectionInput, call: Call) =>
    create(call, input, input.ostTypes ?? []),
  loyaltyCreateOrderSelectionByType: (input: SelectionInput, call: Call) =>
    create(call, input, [input.ostType ?? 'OTP'])[0],
  loyaltyGenerateOtp(input: SelectionInput, call: Call) {
    const [created] = create(call, input, ['OTP']);
    return { password: created?.key, expirationTime: created?.expirationTime };
  },

  loyaltyOrderSelection: ({ otp }: { otp: string }, call: Call) => find(call, otp),
  loyaltyOrderSelectionByType: ({ key }: { key: string }, call: Call) => find(call, key),
  loyaltyOrderSelectionByMultipleType: ({ Input }: { Input: { key: string }[] }, call: Call) =>
    Input.map(({ key }) => find(call, key)),

  loyaltyProcessSmgCode(
    { loyaltyId, smgCode }: { loyaltyId: string; smgCode: string },
    call: Call,
  ) {
    const guest = loyaltyGuestOf(call, loyaltyId);
    const used = `survey-${smgCode}`;
    const ending = smgCode.slice(-2);
    // The test is `in` and not a lookup, because '09' is listed with no status at all. It runs
    // before the format check, so a code of any length with such an ending throws.
    if (ending in FAILED_SURVEYS) {
      const status = FAILED_SURVEYS[ending];
      throw refuse('SMG_CODE_REFUSED', undefined, status ? { details: { status } } : {});
    }
    // Only an accepted code is remembered below, so a refused one gets the same refusal when it is
    // sent again.
    const refusal = !/^\d{20}$/.test(smgCode)
      ? 'INVALID_FORMAT'
      : call.memory.usedCodes.has(used)
        ? 'CODE_EXISTS'
        : REFUSED_SURVEYS[ending];
    if (refusal) return { pointsEarned: 0, status: refusal };
    call.memory.usedCodes.add(used);
    const pointsEarned = ending === WORTHLESS_SURVEY ? 0 : SURVEY_POINTS;
    guest.book({ channel: 'RECEIPT', pointsEarned });
    return { pointsEarned, status: 'ACCEPTED' };
  },

  loyaltyCreateOrderlessTransaction(
    { input }: { input: { loyaltyId: string; incentives: { id: string }[] } },
    call: Call,
  ) {
    const guest = loyaltyGuestOf(call, input.loyaltyId);
    const ids = input.incentives.map(({ id }) => id);
    guest.book({ channel: 'ORDERLESS', hasRewards: ids.length > 0 });
    guest.useOffers(ids);
    return { id: randomUUID() };
  },
};
