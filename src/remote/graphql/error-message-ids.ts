/*
 * Static tables that lead from an error code to the ids of translated texts. A GraphQL code takes
 * two steps, through paymentErrorModalMaps to a dialog key and from there through
 * messageIdMappingForDialogs to the ids; a payment refusal code takes one, through
 * messageIdForPspRefusedErrors. No text is formatted here: errors.ts looks the ids up and hands
 * them to its caller's formatMessage.
 */
import { GraphQLErrorCodes, PspRefusedCodes } from './error-codes';

/** The codes that have a dialog of their own. */
export const paymentErrorModalMaps = {
  [GraphQLErrorCodes.PAYMENT_NOT_SUPPORTED]: 'paymentNotSupported',
  [GraphQLErrorCodes.PAYMENTS_DECLINED_ERROR]: 'paymentDeclined',
  [GraphQLErrorCodes.PAYMENTS_DETAILS_ERROR]: 'paymentDetailsError',
  [GraphQLErrorCodes.PAYMENTS_ERROR]: 'paymentDeclined',
  [GraphQLErrorCodes.GRAPHQL_VALIDATION_FAILED]: 'validationError',
  [GraphQLErrorCodes.TOO_MANY_REQUESTS]: 'duplicateSupportFormSubmission',
  [GraphQLErrorCodes.COMMIT_ORDER_COOLING_PERIOD]: 'coolingPeriodError',
  [GraphQLErrorCodes.PREPAID_METHOD_NOT_SUPPORTED_BY_STORE]: 'giftCardUnavailableAtLocation',
} as const;

/**
 * The dialog keys, not the codes. `as const` keeps them as literals, so a new key above does not
 * compile until messageIdMappingForDialogs has its texts.
 */
type DialogKey = (typeof paymentErrorModalMaps)[keyof typeof paymentErrorModalMaps];

interface DialogMessageIds {
  title: string;
  body: string;
  message: string;
}

/**
 * One id serves as both body and message, so the two format to the same text.
 */
const texts = (title: string, body: string): DialogMessageIds => ({ title, body, message: body });

export const messageIdMappingForDialogs: Record<DialogKey, DialogMessageIds> = {
  paymentNotSupported: texts('paymentNotSupportedHeading', 'paymentNotSupported'),
  paymentDeclined: texts('paymentDeclinedHeading', 'paymentDeclined'),
  paymentDetailsError: texts('paymentDetailsErrorHeading', 'paymentDetailsError'),
  validationError: texts('validationErrorHeading', 'validationError'),
  duplicateSupportFormSubmission: texts(
    'duplicateSupportFormSubmission',
    'duplicateSupportFormSubmission',
  ),
  coolingPeriodError: texts('errorDialogCooldownTitle', 'errorDialogCooldownMessage'),
  giftCardUnavailableAtLocation: texts(
    'giftCardUnavailableAtLocationErrorHeading',
    'giftCardUnavailableAtLocationError',
  ),
};

/**
 * Builds both ids from one stem: 'pspPaymentExpiredCard' gives 'pspPaymentExpiredCardTitle' and
 * 'pspPaymentExpiredCardMessage'.
 */
const refusal = (name: string) => ({ title: `${name}Title`, message: `${name}Message` });

/**
 * The type demands an entry for each member of the enum, but a code from a server may be none of
 * them, so a lookup by a plain string can still give undefined.
 */
export const messageIdForPspRefusedErrors: Record<
  PspRefusedCodes,
  { title: string; message: string }
> = {
  [PspRefusedCodes.Code105]: refusal('pspPaymentDeclined'),
  [PspRefusedCodes.Code106]: refusal('pspPaymentDeclinedTransactionForter'),
  [PspRefusedCodes.Code107]: refusal('pspPaymentStoreError'),
  [PspRefusedCodes.Code205]: refusal('pspPaymentIncorrectInformation'),
  [PspRefusedCodes.Code305]: refusal('pspPaymentIncorrectInformation'),
  [PspRefusedCodes.Code405]: refusal('pspPaymentInsufficientFunds'),
  [PspRefusedCodes.Code505]: refusal('pspPaymentInvalidCard'),
  [PspRefusedCodes.Code605]: refusal('pspPaymentDeclinedTransaction'),
  [PspRefusedCodes.Code705]: refusal('pspPaymentExpiredCard'),
  [PspRefusedCodes.Code805]: refusal('pspPaymentUnableToProcess'),
  [PspRefusedCodes.Code905]: refusal('pspPaymentRestrictedCard'),
};
