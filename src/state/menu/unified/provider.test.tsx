import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import { print } from 'graphql';
import type { ReactNode } from 'react';
import { Subject } from 'rxjs';

import { ServiceMode } from '@/state/service-mode/modes';
import { createTestStore } from '@/state/store/test-store';

import { renderHookInApp, type AppAround } from '../../../../tools/jest/render-in-app';

import { useUnifiedMenuContext } from './context';
import { UnifiedMenuProvider } from './provider';
import { createTestMenu, entryOf } from './test-menu';

/** The gateway answers each request when the test says so. */
const requests: { language?: string; answer: (name?: string | null) => Promise<void> }[] = [];
const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: new ApolloLink(({ query }) => {
    const answers = new Subject<ApolloLink.Result>();
    const answer = (name?: string | null) =>
      act(async () => {
        if (name === null) return answers.next({ data: { OneStoreMenu: null } });
        if (!name) return answers.error(new Error('The gateway is away'));
        const product = entryOf('ITEM', name, [], { price: { pickup: 500, delivery: 600 } });
        const entries = [entryOf('MENU', 'menu', [name]), { ...product, dayParts: ['Main Menu'] }];
        answers.next({ data: { OneStoreMenu: createTestMenu({ entries }) } });
        answers.complete();
      });
    requests.push({ language: /name {\s+locale: (\w+)/.exec(print(query))?.[1], answer });
    return answers;
  }),
});
const GatewayProvider = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

const storeAround = (number: string) => ({
  store: createTestStore({ number }),
  availableDayParts: [{ key: 'Main Menu' }],
});

function start(number: string, flags: AppAround['flags'] = { 'enable-one-menu': true }) {
  const { result, changeApp } = renderHookInApp(useUnifiedMenuContext, {
    flags,
    store: storeAround(number),
    serviceMode: { serviceMode: ServiceMode.TAKEOUT },
    providers: [GatewayProvider, UnifiedMenuProvider],
  });
  return {
    shown: () => {
      const { mainMenu, isLoading, hasError } = result.current;
      return { menu: mainMenu.map(({ id, product }) => [id, product?.price]), isLoading, hasError };
    },
    reload: () => act(async () => void result.current.refetchMenu()),
    changeApp,
    goTo: (next: string) => changeApp({ store: storeAround(next) }),
  };
}
const last = () => requests.at(-1)!;

it('shows the menu of the chosen restaurant, never that of another', async () => {
  const { shown, reload, goTo, changeApp } = start('1');
  expect(shown()).toEqual({ menu: [], isLoading: true, hasError: false });
  await last().answer('burger');
  expect(shown()).toEqual({ menu: [['burger', 500]], isLoading: false, hasError: false });
  changeApp({ serviceMode: { serviceMode: ServiceMode.DELIVERY } });
  expect(shown().menu).toEqual([['burger', 600]]);

  await reload();
  const late = last();
  goTo('2');
  expect(shown()).toEqual({ menu: [], isLoading: true, hasError: false });
  await last().answer('wrap');
  await late.answer('new burger');
  expect(shown()).toEqual({ menu: [['wrap', 600]], isLoading: false, hasError: false });

  const count = requests.length;
  goTo('1');
  expect(shown()).toEqual({ menu: [['new burger', 600]], isLoading: false, hasError: false });
  expect(requests).toHaveLength(count);
});

it('speaks the language of the guest, as soon as the gateway does', async () => {
  const { shown, reload, changeApp } = start('6');
  expect(last().language).toBe('en');
  await last().answer('burger');
  await reload();
  const late = last();

  changeApp({ locale: 'fr-CA' });
  expect(shown()).toEqual({ menu: [['burger', 500]], isLoading: true, hasError: false });
  expect(last().language).toBe('fr');
  await last().answer();
  // The menu's pages ask again when they open.
  expect(shown()).toMatchObject({ menu: [['burger', 500]], hasError: true });
  await reload();
  await last().answer('hambourgeois');
  await late.answer('new burger');
  expect(shown().menu).toEqual([['hambourgeois', 500]]);

  const count = requests.length;
  changeApp({ locale: 'en-CA' });
  expect(shown()).toEqual({ menu: [['new burger', 500]], isLoading: false, hasError: false });
  expect(requests).toHaveLength(count);
});

it('gets over a failure', async () => {
  const { shown, reload, goTo } = start('3');
  await last().answer();
  expect(shown()).toEqual({ menu: [], isLoading: false, hasError: true });
  await reload();
  expect(shown().isLoading).toBe(true);
  await last().answer('burger');
  expect(shown()).toEqual({ menu: [['burger', 500]], isLoading: false, hasError: false });
  // What is there stays when a reload fails.
  await reload();
  await last().answer();
  expect(shown()).toEqual({ menu: [['burger', 500]], isLoading: false, hasError: false });

  // The next visit asks again.
  goTo('4');
  await last().answer();
  goTo('3');
  goTo('4');
  expect(shown()).toEqual({ menu: [], isLoading: true, hasError: false });
  await last().answer('wrap');
  expect(shown().menu).toEqual([['wrap', 500]]);

  // No menu in the answer is a failure too: the guest doesn't wait for one.
  goTo('7');
  await last().answer(null);
  expect(shown()).toEqual({ menu: [], isLoading: false, hasError: true });
  await reload();
  await last().answer('burger');
  expect(shown()).toEqual({ menu: [['burger', 500]], isLoading: false, hasError: false });
});

it('asks for nothing while the restaurants have the older menu', () => {
  const count = requests.length;
  expect(start('5', {}).shown()).toEqual({ menu: [], isLoading: false, hasError: false });
  expect(requests).toHaveLength(count);
});
