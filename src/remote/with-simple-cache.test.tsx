import { act, waitFor } from '@testing-library/react-native';

import { Header, setHeaders } from './graphql/headers';
import {
  useLazyQuery,
  useQuery,
  type LazyQueryHookOptions,
  type QueryHookOptions,
} from './graphql/query-hooks';
import { ITEM, renderWithClient, type ItemData } from './graphql/test-client';
import { simpleCacheQuery, withLazySimpleCache, withSimpleCache } from './with-simple-cache';

type Variables = { id?: string };
const makeQueryHook = (language?: string) => (options?: QueryHookOptions<ItemData, Variables>) => ({
  ...useQuery<ItemData, Variables>(ITEM, options),
  language,
});

it('asks once for each item, and after a failure again at the next opening', async () => {
  const useItem = withSimpleCache(makeQueryHook());
  const onCompleted = jest.fn();
  const first = renderWithClient(
    ({ id }: Variables) => useItem({ variables: { id }, onCompleted }),
    { id: 'a' },
  );
  await waitFor(() => expect(first.result.current.data?.item.name).toBe('a'));
  expect(onCompleted).toHaveBeenCalledTimes(1);

  const second = renderWithClient(({ id }: Variables) => useItem({ variables: { id } }), {
    id: 'a',
  });
  expect(second.result.current).toMatchObject({ data: { item: { name: 'a' } }, called: true });

  second.rerender({ id: 'bad' });
  await waitFor(() => expect(second.result.current.error).toBeDefined());
  second.rerender({ id: 'a' });
  expect(second.result.current.error).toBeUndefined();
  second.rerender({ id: 'bad' });
  await waitFor(() => expect(second.result.current.error?.message).toBe('No such item'));
  expect(second.sent).toHaveLength(2);

  await act(() => second.result.current.refetch({ variables: { id: 'b' } }));
  expect(second.result.current).toMatchObject({ data: { item: { name: 'b' } }, error: undefined });
  expect(second.sent).toHaveLength(3);
  // Its answers stay out of the client's own cache.
  expect(second.client.cache.extract()).toEqual({});
});

it('answers a lazy query from before only when it may', async () => {
  const onCompleted = jest.fn();
  const useItem = withLazySimpleCache((options?: LazyQueryHookOptions<ItemData, Variables>) =>
    useLazyQuery<ItemData, Variables>(ITEM, options),
  );
  const { result, sent } = renderWithClient(() => useItem({ onCompleted }), undefined);
  const run = (id: string, allowFromCache?: boolean) =>
    act(() => result.current[0]({ variables: { id }, allowFromCache }));

  await run('a', true);
  await run('b');
  expect(sent).toHaveLength(2);
  await expect(run('a', true)).resolves.toMatchObject({ data: { item: { name: 'a' } } });
  expect(result.current[1].data?.item.name).toBe('a');
  expect(sent).toHaveLength(2);
  await run('a');
  expect(sent).toHaveLength(3);
  expect(onCompleted).toHaveBeenCalledTimes(4);

  // A new try isn't told of the last one's failure.
  await run('bad');
  expect(result.current[1].error).toBeDefined();
  act(() => void result.current[0]({ variables: { id: 'bad' } }));
  expect(result.current[1].error).toBeUndefined();
  await waitFor(() => expect(result.current[1].error).toBeDefined());
});

it('asks for content again when the guest has changed the language', async () => {
  const useContent = withSimpleCache(makeQueryHook('en'));
  const use = () => useContent({ variables: { id: 'a' } });
  setHeaders(Header.LANGUAGE, 'en');
  const before = renderWithClient(use, undefined);
  await waitFor(() => expect(before.result.current.data).toBeDefined());
  expect(renderWithClient(use, undefined).sent).toHaveLength(0);

  setHeaders(Header.LANGUAGE, 'fr');
  const after = renderWithClient(use, undefined);
  await waitFor(() => expect(after.sent).toHaveLength(1));
});

it('keeps the answers of queries outside the screens, too', async () => {
  const { client, sent } = renderWithClient(() => null, undefined);
  const ask = (id: string) => simpleCacheQuery(client, { query: ITEM, variables: { id } });
  await expect(ask('a')).resolves.toMatchObject({ item: { name: 'a' } });
  await ask('a');
  await ask('b');
  expect(sent).toHaveLength(2);
  await expect(ask('bad')).rejects.toThrow('No such item');
});
