import { act } from '@testing-library/react-native';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';
import { mapLegacyToMinimalCartEntries } from '@/state/cart/minimal/minimal-entries';
import { lineOf } from '@/state/cart/test-lines';
import { actions, store } from '@/state/global-state';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { Lines } from './lines';

const mockShown = new Set<string>();
jest.mock('./waiting-line', () => ({
  WaitingLine: ({ line }: { line: { name: string } }) => {
    mockShown.add(line.name);
    return null;
  },
}));
jest.mock('@/state/content/use-foodware', () => ({
  useFoodware: () => ({ isFoodware: () => false }),
}));

it('shows a waiting donation among the lines only when it could not be built', () => {
  const { ordering } = actions;
  const waiting = [lineOf('burger'), lineOf('donation', { isDonation: true })];
  const minimalCartEntries = mapLegacyToMinimalCartEntries(waiting);
  const sent = { burger: { id: '1', storeId: '1101' }, donation: { id: '1', storeId: '1101' } };
  store.dispatch(ordering.setCart({ cartEntries: [], minimalCartEntries, sent }));
  renderInApp(
    <RuvProvider theme={theme}>
      <Lines readOnly={false} />
    </RuvProvider>,
  );
  expect([...mockShown]).toEqual(['burger']);
  act(() => void store.dispatch(ordering.forgetRequests()));
  expect([...mockShown]).toEqual(['burger', 'donation']);
});
