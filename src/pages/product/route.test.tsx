import { screen } from '@testing-library/react-native';
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { Text } from 'react-native';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { MenuObject } from './route';

/** As the real pages do, it holds the product with which it was opened. */
function MockPage() {
  const { id } = useLocalSearchParams<{ id: string }>();
  const [opened] = useState(id);
  return <Text>{opened}</Text>;
}
jest.mock('./documents/product-page', () => ({ MenuObjectPage: MockPage }));
jest.mock('./unified/product-page', () => ({ MenuProductPage: MockPage }));

test('a link from outside brings its product to the page on which another one is open', () => {
  const open = (id: string) => jest.mocked(useLocalSearchParams).mockReturnValue({ id });
  open('burger');
  const { rerender } = renderInApp(<MenuObject />, { store: { noStoreSelected: false } });
  open('shake');
  rerender(<MenuObject />);
  expect(screen.getByText('shake')).toBeOnTheScreen();
});
