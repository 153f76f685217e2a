import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { of, throwError } from 'rxjs';

import { IndexedMenu } from '../unified/indexed-menu';
import { applyFiltersForAvailability } from './filter-menu-data';
import { mergeContent } from './load-menu-object';
import { createMenuOptions } from './menu-options';
import { itemOf, pickerOf, TEST_VENDOR } from './test-menu-objects';

const burger = itemOf('the-burger');
const content: Record<string, object> = {
  Item: burger,
  Picker: pickerOf('sizes', [itemOf('gone')]),
  Section: { _id: 'burgers', _type: 'section', options: [burger, itemOf('wrap')] },
};

const asked: string[] = [];
const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: new ApolloLink(({ operationName = '', variables }) => {
    asked.push(`${operationName} ${variables.id}`);
    if (operationName.includes('Combo')) return throwError(() => new Error('Away'));
    const field = operationName.replace(/Get|Availability/g, '');
    return of({ data: { [field]: content[field] } });
  }),
});
beforeEach(() => void (asked.length = 0));

type Inputs = Parameters<typeof createMenuOptions>[0];
const filterWith = (prices: Record<string, number>) =>
  applyFiltersForAvailability({ prices, vendor: TEST_VENDOR });
const createOptions = (changes: Partial<Inputs> = {}) =>
  createMenuOptions({
    client,
    uri: 'https://content.example',
    scope: {},
    filterForAvailability: filterWith({ 'the-burger': 500, wrap: 600 }),
    hasPrices: true,
    dayParts: [],
    activeDayParts: [{ key: 'Main Menu' }],
    isUnified: false,
    indexedMenu: IndexedMenu.EMPTY,
    posServiceMode: 'pickup',
    ...changes,
  });

it('loads an object once, and forgets it with its restaurant', async () => {
  const scope = {};
  const { asyncGetMenuObject } = createOptions({ scope });
  expect((await asyncGetMenuObject('item-the-burger')).data).toMatchObject({ _id: 'the-burger' });
  expect(asked).toEqual(['GetItem the-burger', 'GetItemAvailability the-burger']);
  await asyncGetMenuObject('section-burgers');
  expect((await asyncGetMenuObject('item-wrap')).data).toMatchObject({ _id: 'wrap' });
  expect(asked).toHaveLength(4);

  const notServed = createOptions({ scope, filterForAvailability: filterWith({}) });
  expect((await notServed.asyncGetMenuObject('item-wrap')).data).toBeNull();
  // Its part of the day begins again.
  expect((await asyncGetMenuObject('item-wrap')).data).toMatchObject({ _id: 'wrap' });
  expect(asked).toHaveLength(4);
  expect((await createOptions().asyncGetMenuObject('item-the-burger')).data).not.toBeNull();
  expect(asked).toHaveLength(6);
});

it('says of an object of the older menu whether it can be ordered', async () => {
  const { checkItemAvailability, asyncGetMenuObject } = createOptions();
  const verdict = async (id: string) => (await checkItemAvailability(id)).availabilityStatus;
  expect(await verdict('item-the-burger')).toBe('AVAILABLE');
  expect(await verdict('picker-sizes')).toBe('OUT_OF_MENU');
  await expect(asyncGetMenuObject('combo-meal')).rejects.toThrow(
    'An error occurred loading menu combo',
  );
  await expect(verdict('combo-meal')).rejects.toThrow('unsupported item type combo-meal');
  await expect(asyncGetMenuObject('toString-x')).rejects.toThrow('unsupported item type toString');
  const unpriced = await createOptions({ hasPrices: false }).checkItemAvailability('item-wrap');
  expect(unpriced.availabilityStatus).toBe('UNAVAILABLE');
});

it('merges two views of an object by position', () => {
  expect(
    mergeContent(
      { a: 1, list: [{ a: 1 }, null], none: null },
      { b: 2, list: [{ b: 2 }, { b: 3 }] },
    ),
  ).toEqual({ a: 1, b: 2, list: [{ a: 1, b: 2 }, { b: 3 }], none: null });
});
