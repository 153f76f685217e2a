import { getGraphQLErrors } from '@/remote/graphql/errors';
import { HttpErrorCodes } from '@/utils/network/http-error-codes';

/** The HTTP status that the gateway passes on with its refusal. */
export const getGatewayStatus = (error: unknown): unknown =>
  getGraphQLErrors(error)[0]?.extensions?.statusCode;

export const hasTooManyTries = (error: unknown): boolean =>
  getGatewayStatus(error) === HttpErrorCodes.TooManyRequests;
