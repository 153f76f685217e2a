import { IntlMessageFormat } from 'intl-messageformat';

import {
  messageIdForPspRefusedErrors,
  messageIdMappingForDialogs,
} from '@/remote/graphql/error-message-ids';
import { MapInputNameWithTranslationKey } from '@/utils/form-validation/rules';

import messagesEnCA from './en-ca';
import messagesEnUS from './en-us';
import messagesFrCA from './fr-ca';
import type { MessageId, MessageTable } from './types';

/**
 * The compiler finds an id without a French text and a call with a wrong argument. What it can't
 * see is a text that doesn't parse, or asks for other arguments than the English one.
 */
const LEAVES_OUT: readonly string[] = [
  'en-CA loyaltyProfileEarnMirelsBody',
  'fr-CA loyaltyProfileEarnMirelsBody',
  'fr-CA addToCartError',
  'fr-CA bonusPointsLabel',
  'fr-CA bonusPointsEarned',
];

type Element = { type: number; value: string; options?: Record<string, { value: Element[] }> };
const LITERAL = 0;
const POUND = 7;

function argumentsOf(elements: Element[]): string[] {
  return elements.flatMap(({ type, value, options = {} }) => [
    ...(type === LITERAL || type === POUND ? [] : [value]),
    ...Object.values(options).flatMap((branch) => argumentsOf(branch.value)),
  ]);
}

const read = (text: string, locale: string) =>
  new Set(
    argumentsOf(
      new IntlMessageFormat(text, locale, undefined, { ignoreTag: true }).getAst() as Element[],
    ),
  );

function findFaults(locale: string, table: MessageTable): string[] {
  return Object.entries(table).flatMap(([id, text]) => {
    const name = `${locale} ${id}`;
    if (!text.trim()) return `${name} is empty`;
    try {
      const given = read(messagesEnUS[id as MessageId], 'en-US');
      const asked = read(text, locale);
      const unknown = [...asked].filter((argument) => !given.has(argument));
      const missing = LEAVES_OUT.includes(name) ? [] : [...given].filter((a) => !asked.has(a));
      return [
        ...unknown.map((argument) => `${name} asks for {${argument}}, which nobody passes`),
        ...missing.map((argument) => `${name} doesn't show {${argument}}`),
      ];
    } catch (error) {
      return `${name} doesn't parse: ${String(error)}`;
    }
  });
}

it.each([
  ['en-US', messagesEnUS],
  ['en-CA', messagesEnCA],
  ['fr-CA', messagesFrCA],
])('the texts in %s can be shown', (locale, table) => {
  expect(findFaults(locale, table)).toEqual([]);
});

it('finds a text that a guest could not read', () => {
  expect(
    findFaults('fr-CA', {
      closesAt: 'Ferme à {heure}',
      bonusPoints: '{points, plural, one {Mirelle}',
      about: ' ',
    }),
  ).toEqual([
    'fr-CA closesAt asks for {heure}, which nobody passes',
    "fr-CA closesAt doesn't show {time}",
    expect.stringContaining("fr-CA bonusPoints doesn't parse"),
    'fr-CA about is empty',
  ]);
});

it('has the texts that the client and the form rules name, which know no message types', () => {
  const named = [
    ...Object.values(messageIdMappingForDialogs),
    ...Object.values(messageIdForPspRefusedErrors),
    MapInputNameWithTranslationKey,
  ].flatMap((ids) => Object.values<string>({ ...ids }));
  expect(named.filter((id) => !(id in messagesEnUS))).toEqual([]);
});

it.each([
  [messagesEnUS, /order number/],
  [messagesFrCA, /(numéro|nº) de commande/],
])(
  'asks a guest at the drive-thru for the same thing before and after the order',
  (table, asked) => {
    expect(table.serviceModeDetailsDriveThruDescriptionV2).toMatch(asked);
    expect(table.orderConfirmationInstructionsDriveThru).toMatch(asked);
  },
);
