import { fireEvent, screen } from '@testing-library/react-native';

import { createTestStore } from '@/state/store/test-store';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { StoreCard } from './index';

const closed = createTestStore({ _id: 'closed', hasMobileOrdering: false });

it('lets a guest pick a closed restaurant to write about, but not to order', () => {
  const onSelectStore = jest.fn();
  const card = (isInSupportForm: boolean) => (
    <StoreCard
      isSelected
      restaurant={closed}
      isInSupportForm={isInSupportForm}
      onCardPress={() => {}}
      onSelectStore={onSelectStore}
    />
  );
  const { rerender } = renderInApp(card(false), {
    auth: { isAuthenticated: false, modalAuthState: {} },
    geolocation: {},
    order: { reorder: {} },
    serviceMode: {},
    store: { store: {} },
  });
  expect(screen.queryByTestId('store-order-button')).toBeNull();
  rerender(card(true));
  fireEvent.press(screen.getByTestId('store-order-button'));
  expect(onSelectStore).toHaveBeenCalledWith('closed');
});
