import { ApolloProvider } from '@apollo/client/react';
import { ApolloClient, ApolloLink, gql } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createContext, useContext, useState, type ReactNode } from 'react';
import { delay, of } from 'rxjs';

import { forgetReadContent, getConfiguredCache } from '@/remote/graphql/cache';
import { Header, headers, setHeaders } from '@/remote/graphql/headers';
import type { QueryHookOptions } from '@/remote/graphql/query-hooks';
import { withSimpleCache } from '@/remote/with-simple-cache';

import { ContentServiceContext } from './content-service-context';
import { useSanityQuery } from './use-sanity-query';

const NAMES = { en: 'Fries', fr: 'Frites' } as Record<string, string>;
const ITEM = gql`
  query Item {
    Item(id: "fries") {
      _id
      name {
        locale: en
      }
    }
  }
`;
const ITEM_DETAILS = gql`
  query ItemDetails {
    Item(id: "fries") {
      _id
      name {
        locale: en
      }
      calories
    }
  }
`;

interface Content {
  Item: { name: { locale: string } };
}

let sent: { name?: string; uri: string; language?: string }[] = [];
/** Answers in the language of the request, a while later. */
const client = new ApolloClient({
  cache: getConfiguredCache(),
  devtools: { enabled: false },
  link: new ApolloLink((operation) => {
    const language = headers[Header.LANGUAGE] ?? '';
    sent.push({ name: operation.operationName, uri: operation.getContext().uri, language });
    const name = { __typename: 'LocaleString', locale: NAMES[language] };
    const item = { __typename: 'Item', _id: 'fries', name, calories: 380 };
    return of({ data: { Item: item } }).pipe(delay(5));
  }),
});

const LanguageSwitch = createContext((_language: string): void => undefined);
function App({ children }: { children: ReactNode }) {
  const [language, setLanguage] = useState('en');
  const changeLanguage = (next: string) => {
    setHeaders(Header.LANGUAGE, next);
    forgetReadContent();
    setLanguage(next);
  };
  const endpoints = { graphql: 'https://content/graphql', groq: '' };
  return (
    <ApolloProvider client={client}>
      <ContentServiceContext.Provider value={{ endpoints, language, region: 'CA' }}>
        <LanguageSwitch value={changeLanguage}>{children}</LanguageSwitch>
      </ContentServiceContext.Provider>
    </ApolloProvider>
  );
}

beforeEach(async () => {
  jest.useFakeTimers();
  sent = [];
  setHeaders(Header.LANGUAGE, 'en');
  await client.clearStore();
});

it('follows a change of language with one request, also for what is still under way', async () => {
  const { result } = renderHook(
    () => ({
      changeLanguage: useContext(LanguageSwitch),
      item: useSanityQuery<Content>(ITEM, { context: { uri: 'elsewhere' } }),
      details: useSanityQuery<Content>(ITEM_DETAILS),
      skipped: useSanityQuery<Content>(gql('query Skipped { Item { _id } }'), { skip: true }),
    }),
    { wrapper: App },
  );
  const names = () => [
    result.current.item.data?.Item.name.locale,
    result.current.details.data?.Item.name.locale,
  ];
  await waitFor(() => expect(names()).toEqual(['Fries', 'Fries']));
  expect(sent.every(({ uri }) => uri === 'https://content/graphql')).toBe(true);

  sent = [];
  act(() => result.current.changeLanguage('fr'));
  await waitFor(() => expect(names()).toEqual(['Frites', 'Frites']));
  act(() => result.current.changeLanguage('en'));
  act(() => result.current.changeLanguage('fr'));
  await act(() => jest.advanceTimersByTimeAsync(20));
  expect(names()).toEqual(['Frites', 'Frites']);
  expect(sent.map(({ name, language }) => `${name} ${language}`)).toEqual([
    'Item fr',
    'ItemDetails fr',
    'Item en',
    'ItemDetails en',
    'Item fr',
    'ItemDetails fr',
  ]);
});

it('doesn’t read the old language from the cache on a screen that opens later', async () => {
  const use = () => useSanityQuery<Content>(ITEM);
  const english = renderHook(use, { wrapper: App });
  await waitFor(() => expect(english.result.current.data?.Item.name.locale).toBe('Fries'));
  english.unmount();
  setHeaders(Header.LANGUAGE, 'fr');
  forgetReadContent();
  const french = renderHook(use, { wrapper: App });
  await waitFor(() => expect(french.result.current.data?.Item.name.locale).toBe('Frites'));
});

it('replaces an answer that was kept for the whole run when the language changes', async () => {
  const useItem = withSimpleCache((options?: QueryHookOptions<Content, object>) =>
    useSanityQuery<Content, object>(ITEM, options),
  );
  const { result } = renderHook(
    () => ({ changeLanguage: useContext(LanguageSwitch), item: useItem() }),
    { wrapper: App },
  );
  const name = () => result.current.item.data?.Item.name.locale;
  await waitFor(() => expect(name()).toBe('Fries'));
  act(() => result.current.changeLanguage('fr'));
  expect(name()).toBe('Fries');
  await waitFor(() => expect(name()).toBe('Frites'));
  expect(sent).toHaveLength(2);
});
