import { ApolloLink } from '@apollo/client';
import { filter, Subject, takeUntil, throwIfEmpty } from 'rxjs';

/** Context member that names the guest whose token a request carries. */
export const GUEST_KEY = 'guest';

const presentGuest = new Subject<string | null>();

/** Ends what is under way or waits for the network in anybody else's name; null stands for nobody. */
export const keepOnlyRequestsOf = (guest: string | null): void => presentGuest.next(guest);

export const guestOf = (operation: ApolloLink.Operation): string | undefined =>
  operation.getContext()[GUEST_KEY] as string | undefined;

/**
 * A request goes with its guest: a change that still waits is not carried out after the sign-out,
 * and no late answer brings back what a former guest saw.
 */
export const endWithGuest = new ApolloLink((operation, forward) => {
  const guest = guestOf(operation);
  if (!guest) return forward(operation);
  return forward(operation).pipe(
    takeUntil(presentGuest.pipe(filter((present) => present !== guest))),
    throwIfEmpty(() => new Error(`${operation.operationName} ended: its guest has left`)),
  );
});
