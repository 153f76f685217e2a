import { ApolloLink } from '@apollo/client';
import { defer, finalize, from, switchMap } from 'rxjs';

import { createDeferred } from '@/utils/deferred';

/** Saves parts of one record, the guest's profile, and is repeated after a network failure. */
const SAVE_PROFILE = 'UpdateMe';

let lastSave: Promise<void> = Promise.resolve();

/**
 * What a guest changed last must win, so each save of the profile waits until the one before has
 * its outcome: an older one that is tried again would else undo a newer one.
 */
export const savesInOrder = new ApolloLink((operation, forward) => {
  if (operation.operationName !== SAVE_PROFILE) return forward(operation);
  return defer(() => {
    const before = lastSave;
    const settled = createDeferred();
    lastSave = before.then(() => settled.promise);
    return from(before).pipe(
      switchMap(() => forward(operation)),
      finalize(() => settled.resolve()),
    );
  });
});
