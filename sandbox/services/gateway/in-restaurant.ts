import { randomInt, randomUUID } from 'node:crypto';

import { loyaltyGuestOf, type Call, type Memory } from './context';
import type { OrderSelection } from './records';
import { refuse } from './refuse';

const CODE_MINUTES = 5;

/** What a survey's code brings: points, or the reason why none. */
const SURVEY_CODES: Record<string, string> = {
  EXPIRED1: 'EXPIRED',
  USEDCODE: 'TRANSACTION_CLAIMED',
  LIMITED1: 'LIMIT_EXCEEDED',
};

interface SelectionInput {
  loyaltyId: string;
  ostType?: string;
  ostTypes?: string[];
}

function create(call: Call, { loyaltyId }: SelectionInput, ostType: string) {
  const guest = loyaltyGuestOf(call, loyaltyId);
  const { memory } = call;
  const key = ostType === 'OTP' ? String(randomInt(100_000, 1_000_000)) : guest.loyaltyId;
  const expiry = memory.iso(CODE_MINUTES * 60_000);
  memory.selections.set(key, { loyaltyId, status: 'PENDING', expiry });
  return { ostType, key, expirationTime: expiry };
}

function find({ memory }: Call, key: string): OrderSelection {
  const selection = memory.selections.get(key);
  // The till's own name for a code that it no longer holds.
  if (!selection || Date.parse(selection.expiry) <= memory.now().getTime()) {
    throw refuse('HashSetNotFoundError');
  }
  return selection;
}

/** The till at the counter reads a guest's code. */
export function claim(memory: Memory, key: string): boolean {
  const selection = memory.selections.get(key);
  if (selection) selection.status = 'CLAIMED';
  return Boolean(selection);
}

export const inRestaurantFields = {
  loyaltyCreateOrderSelectionByMultipleType: (input: SelectionInput, call: Call) =>
    (input.ostTypes ?? []).map((ostType) => create(call, input, ostType)),
  loyaltyCreateOrderSelectionByType: (input: SelectionInput, call: Call) =>
    create(call, input, input.ostType ?? 'OTP'),
  loyaltyGenerateOtp(input: SelectionInput, call: Call) {
    const { key, expirationTime } = create(call, input, 'OTP');
    return { password: key, expirationTime };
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
    if (!/^[A-Z0-9]{8}$/i.test(smgCode)) return { pointsEarned: 0, status: 'INVALID_FORMAT' };
    if (call.memory.usedCodes.has(used)) return { pointsEarned: 0, status: 'CODE_EXISTS' };
    const refusal = SURVEY_CODES[smgCode];
    if (refusal) return { pointsEarned: 0, status: refusal };
    call.memory.usedCodes.add(used);
    guest.points += 50;
    return { pointsEarned: 50, status: 'ACCEPTED' };
  },

  loyaltyCreateOrderlessTransaction(
    { input }: { input: { loyaltyId: string; incentives: { id: string }[] } },
    call: Call,
  ) {
    const guest = loyaltyGuestOf(call, input.loyaltyId);
    guest.transactions.unshift({
      channel: 'ORDERLESS',
      pointsEarned: 0,
      bonusPointsEarned: 0,
      pointsUsed: 0,
      pointsDeducted: 0,
      hasRewards: input.incentives.length > 0,
      transactionDetails: { payments: [] },
      createdAt: call.memory.iso(),
      additionalReferenceIds: [],
    });
    return { id: randomUUID() };
  },
};
