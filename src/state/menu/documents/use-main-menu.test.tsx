import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { ApolloProvider } from '@apollo/client/react';
import { act } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { of, Subject } from 'rxjs';

import { BrazeContext } from '@/state/braze';
import { ServiceMode } from '@/state/service-mode/modes';
import { createTestStore } from '@/state/store/test-store';
import { logger } from '@/utils/logger';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useMenuDayParts } from '../use-day-parts';
import { useMainMenu } from './use-main-menu';

const featureMenu = {
  _id: 'feature-menu-singleton',
  defaultMenu: { _id: 'usual' },
  dayParts: [{ key: 'Main Menu', startTime: '00:00', endTime: '23:59' }],
  variants: [{ key: { current: 'late' }, menuVariantReference: { _id: 'late-menu' } }],
};

/** The restaurant's menu is answered when the test says so, all content at once. */
const requests: {
  asked: Record<string, unknown>;
  answer: (price?: number | Error | null) => Promise<void>;
}[] = [];
const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: new ApolloLink(({ operationName, variables }) => {
    if (operationName === 'featureMenu') return of({ data: { FeatureMenu: featureMenu } });
    if (operationName === 'GetMenuSections') {
      return of({
        data: { Menu: { _id: variables.id, options: [{ _id: `${variables.id}-burgers` }] } },
      });
    }
    const answers = new Subject<ApolloLink.Result>();
    const answer = (price?: number | Error | null) =>
      act(async () => {
        if (price === undefined || price instanceof Error)
          return answers.error(price ?? new Error('The gateway is away'));
        const entities = [{ id: 'burger', isAvailable: true, price: { default: price } }];
        const menu = price === null ? null : { entities, dayParts: [] };
        answers.next({ data: { storeMenuWithDayParts: menu } });
        answers.complete();
      });
    requests.push({ asked: variables, answer });
    return answers;
  }),
});
const Around = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>
    <BrazeContext.Provider value={{ setActiveDayParts: jest.fn() } as never}>
      {children}
    </BrazeContext.Provider>
  </ApolloProvider>
);

const noneOfItsOwn = { storeDayParts: [], isLoading: false };
const useMenu = () => ({ ...useMainMenu(), ...useMenuDayParts(noneOfItsOwn) });
const refetchPosData = jest.fn();
const at = (number: string) => ({ store: { store: createTestStore({ number }), refetchPosData } });
const by = (serviceMode: ServiceMode) => ({
  serviceMode: { serviceMode, isDelivery: serviceMode === ServiceMode.DELIVERY },
});

const among = (variants: Record<string, { value: string }>) => ({
  experiments: { getVariantValue: (key: string) => variants[key], logExposure: jest.fn() },
});

async function start(number: string) {
  const { result, changeApp } = renderHookInApp(useMenu, {
    ...at(number),
    ...by(ServiceMode.TAKEOUT),
    ...among({}),
    providers: [Around],
  });
  await act(async () => {});
  return {
    changeApp,
    load: (storeId: string, more: { menuId?: string; forceRefresh?: boolean } = {}) =>
      act(
        async () =>
          void result.current.getMainMenu({ menuId: 'usual', region: 'US', storeId, ...more }),
      ),
    shown: () => {
      const { getStoreMenuEntity, isMenuLoading, hasError } = result.current;
      return { price: getStoreMenuEntity('burger')?.price?.default, isMenuLoading, hasError };
    },
    menu: () => result.current,
  };
}
const last = () => requests.at(-1)!;
const settled = { isMenuLoading: false, hasError: false };

it('shows what the chosen restaurant asks for the way of service, never what another does', async () => {
  const { changeApp, load, shown, menu } = await start('1');
  expect(menu().getMainMenu({ menuId: 'usual', region: 'US' })).toBe(false);
  expect(shown()).toEqual({ price: undefined, ...settled });
  await load('1');
  expect(shown().isMenuLoading).toBe(true);
  await last().answer(500);
  expect(shown()).toEqual({ price: 500, ...settled });
  expect(menu().getSection('usual-burgers')).toBeDefined();
  expect(menu().activeDayParts.map(({ key }) => key)).toEqual(['Main Menu']);

  const { getMainMenu } = menu();
  changeApp(by(ServiceMode.DELIVERY));
  expect(shown().price).toBeUndefined();
  expect(menu().getMainMenu).not.toBe(getMainMenu);
  await load('1');
  expect(last().asked).toMatchObject({ serviceMode: 'delivery', storeId: '1' });
  const late = last();
  changeApp(at('2'));
  await load('2');
  await last().answer(700);
  await late.answer(600);
  expect(shown()).toEqual({ price: 700, ...settled });

  const count = requests.length;
  changeApp(at('1'));
  await load('1');
  expect(shown()).toEqual({ price: 600, ...settled });
  expect(requests).toHaveLength(count);
});

it('gets over a failure, and keeps what it has when a reload fails', async () => {
  const { load, shown } = await start('3');
  // No menu in the answer is a failure too.
  for (const failure of [undefined, null]) {
    await load('3');
    await last().answer(failure);
    expect(shown()).toEqual({ price: undefined, isMenuLoading: false, hasError: true });
  }
  await load('3');
  expect(shown()).toMatchObject({ isMenuLoading: true, hasError: false });
  await last().answer(500);
  await load('3', { forceRefresh: true });
  expect(refetchPosData).toHaveBeenCalledWith({ storeNumber: '3', forceRefresh: true });
  await last().answer();
  expect(shown()).toEqual({ price: 500, ...settled });
});

it('asks for the variant once it is known, and does without where a restaurant lacks it', async () => {
  const warn = jest.spyOn(logger, 'warn').mockReturnValue(undefined);
  const { changeApp, load, shown } = await start('4');
  await load('4');
  await last().answer(400);
  changeApp(among({ 'menu-a-b': { value: 'second' }, second: { value: 'late' } }));
  expect(shown().price).toBeUndefined();
  await load('4', { menuId: 'late-menu' });
  expect(last().asked).toMatchObject({ variantName: 'late' });
  const missing = { message: 'No such menu', extensions: { code: '404' } };
  await last().answer(new CombinedGraphQLErrors({ errors: [missing] }));
  expect(last().asked.variantName).toBeUndefined();
  expect(shown()).toMatchObject({ isMenuLoading: true, hasError: false });
  await last().answer(500);
  expect(shown()).toEqual({ price: 500, ...settled });
  expect(warn).toHaveBeenCalledTimes(1);
});
