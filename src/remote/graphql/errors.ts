import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { GraphQLFormattedError } from 'graphql';

import { GraphQLErrorCodes, PspRefusedCodes } from './error-codes';
import {
  messageIdForPspRefusedErrors,
  messageIdMappingForDialogs,
  paymentErrorModalMaps,
} from './error-message-ids';
import { REQUEST_CANCELLED_KEY } from './links/cancel-request';

export { GraphQLErrorCodes, paymentErrorModalMaps, PspRefusedCodes };

type GqlErrors = readonly GraphQLFormattedError[];
type Format = (message: { id: string }) => string;

export interface ParsedGraphQLError {
  errorCode: string;
  message: string;
  extensions: Record<string, unknown>;
}

/** The GraphQL errors that a failed request carries, whichever client sent it. */
export function getGraphQLErrors(error: unknown): GqlErrors {
  if (CombinedGraphQLErrors.is(error)) return error.errors;
  const { originalError } = (error ?? {}) as { originalError?: unknown };
  if (Array.isArray(originalError)) return originalError as GqlErrors;
  // The errors of a domain keep the request's failure in there.
  return originalError ? getGraphQLErrors(originalError) : [];
}

/** A request in the guest's name for which no session was to be had: nothing was carried out. */
export const lacksSession = (error: unknown): boolean =>
  getGraphQLErrors(error).some(({ extensions }) => extensions?.[REQUEST_CANCELLED_KEY] === true);

/** Those of an error's GraphQL errors that have a code. */
export const parseGraphQLErrorCodes = (error: unknown): ParsedGraphQLError[] =>
  getGraphQLErrors(error).flatMap(({ message, extensions }) =>
    extensions?.code ? [{ errorCode: String(extensions.code), message, extensions }] : [],
  );

/** The processor's reason when it refused a payment, else null. */
export function isPspRefusedError(error: unknown): string | null {
  const [first] = parseGraphQLErrorCodes(error);
  return (first?.extensions.responseMessage as string | undefined) || null;
}

export const graphQLErrorsIncludeExtensionCode = (
  errors: GqlErrors = [],
  code: GraphQLErrorCodes,
): boolean => errors.some(({ extensions }) => extensions?.code === code);

/** The texts of a code's dialog; a code without one gives nothing. */
export function getErrorDialogForGraphQLCode(
  { errorCode, message }: Pick<ParsedGraphQLError, 'errorCode' | 'message'>,
  formatMessage: Format,
): { title: string; body: string; message: string } | undefined {
  const key = (paymentErrorModalMaps as Record<string, keyof typeof messageIdMappingForDialogs>)[
    errorCode
  ];
  const ids = key && messageIdMappingForDialogs[key];
  if (!ids) return undefined;
  const title = formatMessage({ id: ids.title });
  // The server names the field that it refused.
  if (errorCode === GraphQLErrorCodes.GRAPHQL_VALIDATION_FAILED && message) {
    return { title, body: message, message };
  }
  return {
    title,
    body: formatMessage({ id: ids.body }),
    message: formatMessage({ id: ids.message }),
  };
}

export function getPspRefusedErrorDialog(
  code: string,
  formatMessage: Format,
): { title: string; message: string } | undefined {
  const ids = messageIdForPspRefusedErrors[code as PspRefusedCodes];
  return (
    ids && { title: formatMessage({ id: ids.title }), message: formatMessage({ id: ids.message }) }
  );
}

const WALLET_FAILURES: Record<string, string> = {
  APPLE_PAY: 'orderFailureMessageForApplePay',
  GOOGLE_PAY: 'orderFailureMessageForGooglePay',
};

/** The message id for an order that failed with a wallet's card. */
export const getAppleOrGooglePayError = (
  cardType: string | null | undefined,
  fallback: string,
): string => WALLET_FAILURES[cardType ?? ''] ?? fallback;

/** For the log, which keeps records apart better than lists. */
export const createGqlErrorMap = (errors: GqlErrors): Record<string, GraphQLFormattedError> =>
  Object.fromEntries(
    errors.map((error, at) => [`${String(error.extensions?.code ?? 'GQL_ERROR')}_${at}`, error]),
  );
