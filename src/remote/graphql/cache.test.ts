import { gql } from '@apollo/client';

import { isObjectType } from 'graphql';

import { readSchema } from '../../../tools/codegen/backend';

import { getConfiguredCache } from './cache';
import { Header, setHeaders } from './headers';

const cache = getConfiguredCache();
beforeEach(() => cache.reset());

it('has one guest, whatever is known of them', () => {
  cache.writeQuery({
    query: gql('{ me { name } }'),
    data: { me: { __typename: 'User', name: 'Ana' } },
  });
  cache.writeQuery({
    query: gql('{ me { email } }'),
    data: { me: { __typename: 'User', email: 'a@b.ca' } },
  });
  expect(cache.readQuery({ query: gql('{ me { name email } }') })).toMatchObject({
    me: { name: 'Ana', email: 'a@b.ca' },
  });
});

it('keeps the lines of a cart apart, though rewards share one line id', () => {
  const query = gql('{ order { tovarOrderId cart { total cartEntries { lineId name } } } }');
  const line = (name: string) => ({ __typename: 'CartEntries', lineId: 'reward', name });
  const write = (cart: object) => ({
    order: { __typename: 'Order', tovarOrderId: '1', cart: { __typename: 'Cart', ...cart } },
  });
  cache.writeQuery({
    query,
    data: write({ total: 5, cartEntries: [line('Fries'), line('Cola')] }),
  });
  cache.writeQuery({
    query: gql('{ order { tovarOrderId cart { total } } }'),
    data: write({ total: 7 }),
  });
  expect(cache.readQuery({ query })).toMatchObject({
    order: { cart: { total: 7, cartEntries: [{ name: 'Fries' }, { name: 'Cola' }] } },
  });
});

it('keeps to each order what it gave for the same cause', () => {
  const query = gql('{ orders { tovarOrderId cart { donations { id totalCents } } } }');
  const order = (tovarOrderId: string, totalCents: number) => ({
    __typename: 'Order',
    tovarOrderId,
    cart: { __typename: 'Cart', donations: [{ __typename: 'Donation', id: 'a', totalCents }] },
  });
  const data = { orders: [order('1', 100), order('2', 500)] };
  cache.writeQuery({ query, data });
  expect(cache.readQuery({ query })).toEqual(data);
});

it('replaces a guest’s notifications by the list that came last', () => {
  const query = gql('{ loyaltyUserV2 { _id notifications { text } } }');
  const write = (notifications: object[] | null) =>
    cache.writeQuery({
      query,
      data: { loyaltyUserV2: { __typename: 'LoyaltyUser', _id: '1', notifications } },
    });
  const read = () => cache.readQuery<{ loyaltyUserV2: object }>({ query })?.loyaltyUserV2;
  write([{ __typename: 'Notification', text: 'Hello' }]);
  write([{ __typename: 'Notification', text: 'Bye' }]);
  expect(read()).toMatchObject({ notifications: [{ text: 'Bye' }] });
  write(null);
  expect(read()).toMatchObject({ notifications: [] });
});

it('answers offers from the cache when it has all that are asked for, in their order', () => {
  const query = gql(`query Offers($ids: [String!]) {
    allConfigOffers(where: { loyaltyEngineId_in: $ids }) { loyaltyEngineId name }
  }`);
  const offer = (id: string) => ({ __typename: 'ConfigOffer', loyaltyEngineId: id, name: id });
  const variables = { ids: ['a', 'b', 'c'] };
  cache.writeQuery({ query, variables, data: { allConfigOffers: ['a', 'b', 'c'].map(offer) } });

  const read = (ids?: string[]) =>
    cache.readQuery<{ allConfigOffers: object[] }>({ query, variables: { ids } })?.allConfigOffers;
  expect(read(['c', 'a'])).toMatchObject([{ name: 'c' }, { name: 'a' }]);
  expect(read(['a', 'd'])).toBeUndefined();
  expect(read()).toBeUndefined();
});

it('keeps every kind of localised content apart by language', () => {
  const types = Object.values(readSchema('schema/content').getTypeMap()).filter(isObjectType);
  const localised = types.filter((type) => 'en' in type.getFields() || 'enRaw' in type.getFields());
  expect(localised.length).toBeGreaterThan(4);
  const query = gql('{ title { en enRaw _LANG_ } }');
  const mixed = localised.filter(({ name }) => {
    setHeaders(Header.LANGUAGE, 'en');
    const title = { __typename: name, en: 'Fries', enRaw: 'Fries', _LANG_: 'Fries' };
    cache.writeQuery({ query, data: { title } });
    setHeaders(Header.LANGUAGE, 'fr');
    return ['en', 'enRaw', '_LANG_'].some((field) =>
      cache.readQuery({ query: gql(`{ title { ${field} } }`) }),
    );
  });
  expect(mixed.map(({ name }) => name)).toEqual([]);
});
