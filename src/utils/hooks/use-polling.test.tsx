import { renderAsync } from '@testing-library/react-native';
import { useEffect } from 'react';

import { Freeze } from '@/platform/screen-containers/freeze';

import { usePolling } from './use-polling';

test('a screen out of sight asks nothing until it is back', async () => {
  jest.useFakeTimers();
  const ask = jest.fn(async () => {});
  const Screen = () => {
    usePolling(ask, 1000);
    return null;
  };
  const show = (isInSight: boolean) => (
    <Freeze freeze={!isInSight}>
      <Screen />
    </Freeze>
  );
  const { rerenderAsync } = await renderAsync(show(true));
  await jest.advanceTimersByTimeAsync(1000);
  expect(ask).toHaveBeenCalledTimes(2);
  await rerenderAsync(show(false));
  await jest.advanceTimersByTimeAsync(5000);
  expect(ask).toHaveBeenCalledTimes(2);
  await rerenderAsync(show(true));
  await jest.advanceTimersByTimeAsync(1000);
  expect(ask).toHaveBeenCalledTimes(3);
});

test('asks once the effects of the query have run, which the client would send twice before', async () => {
  const order: string[] = [];
  const Screen = () => {
    useEffect(() => void order.push('effect'), []);
    usePolling(async () => void order.push('question'), 1000);
    return null;
  };
  await renderAsync(<Screen />);
  expect(order).toEqual(['effect', 'question']);
});
