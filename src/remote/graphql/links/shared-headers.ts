import { ApolloLink } from '@apollo/client';

import { Header } from '../headers';
import { requestContext } from '../request-context';

import { addContextHeaders } from './context-headers';

/** Tells the service the flag context, for operations whose answer depends on flags. */
export const withLDFlagsHeader = new ApolloLink((operation, forward) => {
  if (operation.getContext().withLDContext === true) {
    const attributes = requestContext.getFlagContext();
    addContextHeaders(operation, {
      [Header.LD_CONTEXT]: attributes ? toHeaderText(JSON.stringify(attributes)) : '',
    });
  }
  return forward(operation);
});

/** Headers carry plain characters only, and a guest's name may have others. */
const toHeaderText = (json: string) =>
  json.replace(
    /[^\x20-\x7e]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

/** Adds the record's entries as they are when the request leaves, so a new language counts at once. */
export const withHeaders = (record: Record<string, string | undefined>) =>
  new ApolloLink((operation, forward) => {
    addContextHeaders(operation, record as Record<string, string>);
    return forward(operation);
  });
