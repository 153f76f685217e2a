/*
 * Checks that errors.ts finds the same codes in errors of different shapes and turns them into the
 * right dialog texts. One GraphQL error with a code and one without are wrapped in three ways that
 * must read alike. The formatter only puts an id in angle brackets, so each expected text shows
 * which id was looked up.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { GraphQLError } from '@/remote/content/fetch';
import { PriceOrderError } from '@/utils/network/errors';

import {
  getErrorDialogForGraphQLCode,
  getPspRefusedErrorDialog,
  GraphQLErrorCodes,
  isPspRefusedError,
  parseGraphQLErrorCodes,
} from './errors';

const refused = {
  message: 'Refused',
  extensions: { code: 'PAYMENTS_ERROR', responseMessage: 'Code405' },
};
const uncoded = { message: 'Oops' };
/**
 * The error without a code comes first, so isPspRefusedError has to pass over it to reach
 * 'Code405'.
 */
const ofClient = new CombinedGraphQLErrors({ errors: [uncoded, refused] });
const formatMessage = ({ id }: { id: string }) => `<${id}>`;

it.each([
  ['the GraphQL client', ofClient],
  ['the content fetch', new GraphQLError([uncoded, refused])],
  ['an order that could not be priced', new PriceOrderError('No price', ofClient)],
])('reads the codes from an error of %s', (_origin, error) => {
  expect(parseGraphQLErrorCodes(error)).toEqual([
    { errorCode: 'PAYMENTS_ERROR', message: 'Refused', extensions: refused.extensions },
  ]);
  expect(isPspRefusedError(error)).toBe('Code405');
});

it('finds no codes where there are none', () => {
  // The last of these does carry a GraphQL error, but one without a code, which the parser drops.
  const errors = [undefined, 'text', new Error('Offline'), new GraphQLError([uncoded])];
  expect(errors.flatMap(parseGraphQLErrorCodes)).toEqual([]);
  expect(isPspRefusedError(new Error('Offline'))).toBeNull();
});

it('gives a code its dialog, with the server’s words for a refused field', () => {
  const getDialog = (errorCode: string, message = '') =>
    getErrorDialogForGraphQLCode({ errorCode, message }, formatMessage);
  const { PAYMENTS_DECLINED_ERROR, GRAPHQL_VALIDATION_FAILED } = GraphQLErrorCodes;
  // Both codes share the key paymentDeclined, and 'Refused' is ignored because only a failed
  // validation shows the server's words.
  expect(getDialog('PAYMENTS_ERROR', 'Refused')).toEqual(getDialog(PAYMENTS_DECLINED_ERROR));
  expect(getDialog(GRAPHQL_VALIDATION_FAILED, 'Name is too long')?.body).toBe('Name is too long');
  // With an empty message the dialog falls back to the translated body.
  expect(getDialog(GRAPHQL_VALIDATION_FAILED)?.body).toBe('<validationError>');
  expect(getDialog('VOUCHER_USED')).toBeUndefined();
  expect(getPspRefusedErrorDialog('Code305', formatMessage)).toEqual({
    title: '<pspPaymentIncorrectInformationTitle>',
    message: '<pspPaymentIncorrectInformationMessage>',
  });
  expect(getPspRefusedErrorDialog('Code1', formatMessage)).toBeUndefined();
});
