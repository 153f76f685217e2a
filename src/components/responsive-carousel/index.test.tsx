import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import '@/ruv/themes/theme';

import { ResponsiveCarousel, type ResponsiveCarouselProps } from '.';

const renderItem = ({ item }: { item: string }) => <Text>{item}</Text>;
const data = ['a', 'b', 'c'];

test.each<[string, Partial<ResponsiveCarouselProps<string>>, number, number]>([
  ['its slides', { data }, 3, 3],
  ['grey cards in their place while it loads', { data, isLoading: true }, 3, 0],
  ['five grey cards while it has nothing', { data: [], isLoading: true }, 5, 0],
  ['five grey cards without data', {}, 5, 0],
])('a carousel shows %s', (_name, props, slots, texts) => {
  render(<ResponsiveCarousel renderItem={renderItem} {...props} />);
  const isSlot = ({ type, props: given }: ReactTestInstance) =>
    typeof type === 'string' && given.role === 'listitem';
  expect(screen.root.findAll(isSlot)).toHaveLength(slots);
  expect(screen.queryAllByText(/^[abc]$/)).toHaveLength(texts);
});

test('a carousel follows its active slide, also back from the last one', () => {
  const seen: number[] = [];
  const shown = (activeItemIndex: number) => (
    <ResponsiveCarousel
      data={data}
      renderItem={renderItem}
      activeItemIndex={activeItemIndex}
      snapOnItem={(index) => seen.push(index)}
    />
  );
  const { rerender } = render(shown(0));
  for (const index of [1, 2, 1, 2, 0]) rerender(shown(index));
  expect(seen).toEqual([1, 2, 1, 2, 0]);
});
