import { ApolloLink } from '@apollo/client';
import { formatISO } from 'date-fns/formatISO';

import { requestContext } from '../request-context';

import { addContextHeaders } from './context-headers';

/** Asks for the restaurant's time itself, so the stored one would be out of date. */
const RESTAURANT_OPERATION = 'GetRestaurant';

/** What is on the menu depends on the time at the restaurant, not on the phone's. */
export const withDateTimeHeaders = new ApolloLink((operation, forward) => {
  const storeTime =
    operation.operationName === RESTAURANT_OPERATION ? null : requestContext.getStoreLocalTime();
  addContextHeaders(operation, { 'x-user-datetime': storeTime ?? formatISO(new Date()) });
  return forward(operation);
});
