/*
 * Makes the payment accounts of guests: new ones from cards that are saved while the sandbox runs,
 * and fixed ones that the first guests start with. Both kinds get their ids from `accountIds`, so
 * they have the same shape. The fixed accounts are given as functions, so each call makes fresh
 * objects and a change to one guest's account does not reach the next set.
 */
import { randomUUID } from 'node:crypto';

import { brandOf, last4Of, type Card } from '../card-processor/cards';

import type { Guest, PaymentAccount } from './guest';

/**
 * One id serves under two names. Only Canadian accounts have the third.
 */
const accountIds = (id: string, isCanadian: boolean) => ({
  accountIdentifier: id,
  fdAccountId: id,
  orbitalIdentifier: isCanadian ? `orbital-${id}` : null,
});

/** Keeps a card that holds, at the processor of the region in which it was saved. */
export function storeCard(
  guest: Guest,
  card: Card,
  region: 'US' | 'CA',
  billingAddress?: unknown,
): PaymentAccount {
  const alias = last4Of(card);
  // The id is random, so saving the same card twice gives two accounts.
  const account: PaymentAccount = {
    ...accountIds(`account-${randomUUID()}`, region === 'CA'),
    credit: {
      alias,
      billingAddress,
      cardType: brandOf(card.number),
      expiryMonth: card.expiryMonth,
      expiryYear: card.expiryYear,
      panToken: `token-${alias}`,
    },
  };
  // The guest's own list is changed in place, and the caller gets the same object that the list
  // holds.
  guest.accounts.push(account);
  return account;
}

/**
 * The ids are fixed so that tests can pay with an account by its name, such as `account-visa`.
 */
const cardOf = (id: string, expiryYear: string, isCanadian = false): PaymentAccount => ({
  ...accountIds(id, isCanadian),
  credit: {
    alias: '4242',
    cardType: 'VISA',
    expiryMonth: '12',
    expiryYear,
    panToken: `token-${id}`,
  },
});

export function giftCard(id: string, cardNumber: string, currentBalance: number): PaymentAccount {
  return {
    ...accountIds(id, false),
    prepaid: {
      alias: cardNumber.slice(-4),
      cardNumber,
      currentBalance,
      feFormattedCurrentBalance: currentBalance,
      expiryMonth: '01',
      expiryYear: '35',
      shuffledCardNumber: [...cardNumber].reverse().join(''),
    },
  };
}

/** What the first guests have stored, by address. */
export const seedAccounts: Record<string, () => PaymentAccount[]> = {
  'guest@velkaro.example': () => [
    cardOf('account-visa', '30'),
    giftCard('account-gift', '6006491234560007', 1750),
  ],
  'invitee@velkaro.example': () => [cardOf('account-visa-ca', '30', true)],
  'regular@velkaro.example': () => [
    cardOf('account-expired', '24'),
    cardOf('account-visa-2', '31'),
  ],
};
