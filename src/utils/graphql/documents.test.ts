import * as graphql from 'graphql';

import { createDocuments, type TypedDocument } from './documents';

jest.mock('graphql', () => {
  const actual = jest.requireActual<typeof import('graphql')>('graphql');
  return { ...actual, parse: jest.fn(actual.parse) };
});

const accessor = (kind: string) => (document: unknown) => ({ kind, document });
const create = () =>
  createDocuments(
    {
      queryHook: accessor('query'),
      lazyQueryHook: accessor('lazy'),
      mutationHook: accessor('mutation'),
    },
    [
      'fragment Price on Item{price}',
      'fragment SlotUIFragment on Slot{items{...ItemFragment ...Price}}',
      'fragment ItemFragment on Item{_id ...Price}',
      'query getSlotUI($id:ID!){Slot(id:$id){...on Slot{...SlotUIFragment}}}',
      'mutation PriceItemMutation{priceItem{...Price}}',
    ],
  ) as Record<string, TypedDocument<unknown, unknown>>;

const namesIn = (document?: TypedDocument<unknown, unknown>) =>
  document?.definitions.map((node) => ('name' in node ? node.name?.value : undefined));

test('documents hold their own definition and then, once each, all that they reach', () => {
  const documents = create();
  expect(namesIn(documents.PriceFragmentDoc)).toEqual(['Price']);
  expect(namesIn(documents.SlotUiFragmentDoc)).toEqual(['SlotUIFragment', 'Price', 'ItemFragment']);
  expect(namesIn(documents.GetSlotUiDocument)).toEqual([
    'getSlotUI',
    'Price',
    'SlotUIFragment',
    'ItemFragment',
  ]);
});

test('every operation comes with its accessors', () => {
  const documents = create();
  const query = documents.GetSlotUiDocument;
  const mutation = documents.PriceItemMutationDocument;
  expect(documents).toMatchObject({
    useGetSlotUiQuery: { kind: 'query', document: query },
    useGetSlotUiLazyQuery: { kind: 'lazy', document: query },
    usePriceItemMutation: { kind: 'mutation', document: mutation },
  });
});

test('a definition is read when a document needs it first, and only then', () => {
  const parse = jest.mocked(graphql.parse).mockClear();
  const documents = create();
  expect(parse).not.toHaveBeenCalled();
  expect(namesIn(documents.ItemFragmentDoc)).toHaveLength(2);
  expect(parse).toHaveBeenCalledTimes(2);
  expect(namesIn(documents.SlotUiFragmentDoc)).toHaveLength(3);
  expect(parse).toHaveBeenCalledTimes(3);
});
