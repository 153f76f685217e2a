import { ApolloClient, ApolloLink, gql, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { renderHook } from '@testing-library/react-native';
import { GraphQLError } from 'graphql';
import type { ReactNode } from 'react';
import { NEVER, of } from 'rxjs';

export const ITEM = gql`
  query Item($id: ID, $region: String) {
    item(id: $id, region: $region) {
      name
    }
  }
`;

export interface ItemData {
  item: { name: string };
}

/**
 * For tests: a server that answers with the item's id as name, fails for the id "bad" and never
 * answers for "lost".
 */
export function renderWithClient<Result, Props>(
  use: (props: Props) => Result,
  initialProps: Props,
) {
  const sent: ApolloLink.Operation[] = [];
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    devtools: { enabled: false },
    link: new ApolloLink((operation) => {
      sent.push(operation);
      const { id } = operation.variables;
      if (id === 'lost') return NEVER;
      if (id === 'bad') return of({ errors: [new GraphQLError('No such item')] });
      return of({ data: { item: { __typename: 'Dish', name: id } } });
    }),
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  return { client, sent, ...renderHook(use, { wrapper, initialProps }) };
}
