import { renderAsync } from '@testing-library/react-native';
import { Profiler, useEffect, useState, type ReactNode } from 'react';
import { Text } from 'react-native';

import { Freeze } from './freeze';

function Tab({ isInFront, children }: { isInFront: boolean; children: ReactNode }) {
  const [hasLeft, setHasLeft] = useState(false);
  // oxlint-disable-next-line react/set-state-in-effect -- the navigator, too, lets it draw once more
  useEffect(() => setHasLeft(!isInFront), [isInFront]);
  return <Freeze freeze={hasLeft && !isInFront}>{children}</Freeze>;
}

test('screens out of sight stay as they were, go on where the app is by then, and let it rest', async () => {
  const draw = jest.fn();
  const Screen = ({ name, news }: { name: string; news: string }) => {
    draw(name, news);
    return <Text>{news}</Text>;
  };
  let commits = 0;
  const count = () => {
    commits += 1;
    if (commits > 100) throw new Error('The app never comes to rest');
  };
  const show = (inFront: string, news: string) => (
    <Profiler id="app" onRender={count}>
      {['home', 'menu', 'offers'].map((name) => (
        <Tab key={name} isInFront={name === inFront}>
          <Screen name={name} news={news} />
        </Tab>
      ))}
    </Profiler>
  );
  const { rerenderAsync } = await renderAsync(show('home', 'opened'));
  await rerenderAsync(show('menu', 'opened'));
  await rerenderAsync(show('offers', 'opened'));
  draw.mockClear();
  await rerenderAsync(show('offers', 'closed'));
  expect(draw.mock.calls).toEqual([['offers', 'closed']]);
  await rerenderAsync(show('home', 'closed'));
  expect(draw).toHaveBeenCalledWith('home', 'closed');
  expect(draw).not.toHaveBeenCalledWith('menu', 'closed');
});
