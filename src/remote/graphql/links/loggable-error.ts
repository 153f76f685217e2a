import { ServerError, ServerParseError } from '@apollo/client/errors';

/** A failed exchange for the log: without the answer itself, which may hold a guest's data. */
export function loggableError(error: unknown): unknown {
  if (!ServerError.is(error) && !ServerParseError.is(error)) return error;
  const { name, message, stack, statusCode } = error;
  return { name, message, stack, statusCode };
}
