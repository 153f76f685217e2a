import { ApolloClient, ApolloLink, gql } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import { useEffect, type ReactNode } from 'react';
import { of } from 'rxjs';

import { useLazySanityQuery } from '@/remote/content/use-sanity-query';
import { getConfiguredCache } from '@/remote/graphql/cache';
import { Header, headers, setHeaders } from '@/remote/graphql/headers';
import { useLocale } from '@/state/intl';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { NetworkProvider } from '.';

jest.mock('./use-network', () => ({ useNetwork: () => ({ sanityEndpoints: {} }) }));
jest.mock('@/utils/network/connection-status', () => ({ startConnectionTracking: () => {} }));

interface Content {
  Item: { name: { locale: string } };
}

const client = new ApolloClient({
  cache: getConfiguredCache(),
  devtools: { enabled: false },
  link: new ApolloLink(() => {
    const name = { __typename: 'LocaleString', locale: headers[Header.LANGUAGE] };
    return of({ data: { Item: { __typename: 'Item', _id: 'fries', name } } });
  }),
});
function ClientProvider({ children }: { children: ReactNode }) {
  setHeaders(Header.LANGUAGE, useLocale().language);
  return <ApolloProvider client={client}>{children}</ApolloProvider>;
}

it('lets a screen that asks again in a new language have its answer in that one', async () => {
  const names: string[] = [];
  const useScreen = () => {
    const { language } = useLocale();
    const [ask] = useLazySanityQuery<Content>(gql('{ Item { _id name { locale: en } } }'));
    useEffect(
      () => void ask().then(({ data }) => names.push(data!.Item.name.locale)),
      [ask, language],
    );
  };
  const { changeApp } = renderHookInApp(useScreen, {
    locale: 'en-CA',
    providers: [ClientProvider, NetworkProvider],
  });
  await act(async () => {});
  changeApp({ locale: 'fr-CA' });
  await act(async () => {});
  expect(names).toEqual(['en', 'fr']);
});
