import { fireEvent, render, screen } from '@testing-library/react-native';

import '@/ruv/themes/theme';

import { NumberInput, type NumberInputProps } from './number-input';

const labels = { decrementAriaLabel: 'One less', incrementAriaLabel: 'One more' };
const field = () => screen.getByTestId('number-input');

test.each<[string, Partial<NumberInputProps>, number | undefined]>([
  ['7', {}, 7],
  ['2.6', {}, 2],
  ['7', { step: 5 }, 5],
  ['9', { step: 5, max: 8 }, 8],
  ['1', { min: 2 }, 2],
  ['9', { disableIncrement: true }, undefined],
])('%s typed into a quantity', (typed, props, expected) => {
  const onChange = jest.fn();
  render(<NumberInput {...labels} value={3} onChange={onChange} {...props} />);
  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), typed);
  expect(onChange).not.toHaveBeenCalled();
  fireEvent(field(), 'blur');
  expect(onChange.mock.calls).toEqual(expected === undefined ? [] : [[expected]]);
});

test('a quantity follows its order, but not while it is typed', () => {
  const { rerender } = render(<NumberInput {...labels} value={3} onChange={jest.fn()} />);
  rerender(<NumberInput {...labels} value={4} onChange={jest.fn()} />);
  expect(field().props.value).toBe('4');
  fireEvent(field(), 'focus');
  rerender(<NumberInput {...labels} value={5} onChange={jest.fn()} />);
  expect(field().props.value).toBe('4');
});
