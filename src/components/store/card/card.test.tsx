import { fireEvent, screen } from '@testing-library/react-native';

import { OrderingStatus } from '@/generated/graphql-gateway/enums';
import type { Store } from '@/state/store/record';
import { createTestStore } from '@/state/store/test-store';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { StoreCard } from './index';

const onSelectStore = jest.fn();

function showCard(restaurant: Store) {
  const card = (isInSupportForm: boolean) => (
    <StoreCard
      isSelected
      restaurant={restaurant}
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
  return { moveToSupportForm: () => rerender(card(true)) };
}

it('lets a guest pick a closed restaurant to write about, but not to order', () => {
  const { moveToSupportForm } = showCard(
    createTestStore({ _id: 'closed', hasMobileOrdering: false }),
  );
  expect(screen.queryByTestId('store-order-button')).toBeNull();
  moveToSupportForm();
  fireEvent.press(screen.getByTestId('store-order-button'));
  expect(onSelectStore).toHaveBeenCalledWith('closed');
});

it("leads to the restaurant's page only where that can be seen", () => {
  const { moveToSupportForm } = showCard(
    createTestStore({ mobileOrderingStatus: OrderingStatus.DEV }),
  );
  expect(screen.getByLabelText('Info')).toBeTruthy();
  moveToSupportForm();
  expect(screen.queryByLabelText('Info')).toBeNull();
});
