import { act, waitFor } from '@testing-library/react-native';

import { useLazyQuery, useQuery } from './query-hooks';
import { ITEM, renderWithClient } from './test-client';

it('tells a query’s completion once for every answer, and its failure', async () => {
  const onCompleted = jest.fn();
  const onError = jest.fn();
  const { result, rerender, sent } = renderWithClient(
    ({ id, skip }: { id: string; skip?: boolean }) =>
      useQuery(ITEM, { variables: { id }, skip, onCompleted, onError }),
    { id: 'a', skip: true } as { id: string; skip?: boolean },
  );
  expect(result.current).toMatchObject({ called: false, loading: false, data: undefined });

  rerender({ id: 'a' });
  await waitFor(() => expect(onCompleted).toHaveBeenCalledTimes(1));
  rerender({ id: 'a' });
  rerender({ id: 'b' });
  await waitFor(() => expect(onCompleted).toHaveBeenCalledTimes(2));
  expect(onCompleted.mock.calls.map(([data]) => data.item.name)).toEqual(['a', 'b']);

  rerender({ id: 'bad' });
  await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
  expect(result.current.error?.message).toBe('No such item');
  expect(onCompleted).toHaveBeenCalledTimes(2);
  expect(sent).toHaveLength(3);
});

it('loads no longer once it is skipped on its way', () => {
  const { result, rerender } = renderWithClient(
    ({ skip }: { skip: boolean }) => useQuery(ITEM, { variables: { id: 'lost' }, skip }),
    { skip: false },
  );
  expect(result.current.loading).toBe(true);
  rerender({ skip: true });
  expect(result.current.loading).toBe(false);
});

it('runs a lazy query with the hook’s options under those of the call', async () => {
  const onCompleted = jest.fn();
  const onError = jest.fn();
  const { result, sent } = renderWithClient(
    () =>
      useLazyQuery(ITEM, {
        variables: { id: 'a', region: 'CA' },
        context: { uri: 'content' },
        onCompleted,
        onError,
      }),
    undefined,
  );
  const [run] = result.current;
  expect(result.current[1].called).toBe(false);

  await act(() => run());
  await act(() => run({ variables: { id: 'b' } }));
  expect(sent.map(({ variables }) => variables)).toEqual([
    { id: 'a', region: 'CA' },
    { id: 'b', region: 'CA' },
  ]);
  expect(sent[0]?.getContext().uri).toBe('content');
  expect(onCompleted).toHaveBeenCalledTimes(2);
  expect(result.current[1]).toMatchObject({ called: true, data: { item: { name: 'b' } } });
  expect(result.current[0]).toBe(run);

  const ofCall = jest.fn();
  await act(() => run({ fetchPolicy: 'network-only', onCompleted: ofCall }));
  expect(sent).toHaveLength(3);
  expect(ofCall).toHaveBeenCalledTimes(1);

  const answer = await act(() => run({ variables: { id: 'bad' } }));
  expect(answer.error?.message).toBe('No such item');
  expect(onError).toHaveBeenCalledTimes(1);
});
