import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import '../themes/theme';

import { Checkbox } from './checkbox';
import { InlineAlert } from './inline-alert';
import { Input, TextArea } from './input';
import { ListItemCheckboxGroup } from './list-item-checkbox';
import { NumberInput, type NumberInputProps } from './number-input';
import { Radio } from './radio';
import { Select } from './select';
import { Switch } from './switch';
import { ToggleButtonGroup } from './toggle-button-group';
import { ValueStepper } from './value-stepper';

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const isOff = (testID: string) => screen.getByTestId(testID).props.accessibilityState?.disabled;

const field = () => screen.getByTestId('number-input-input');
function type(text: string) {
  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), text);
  fireEvent(field(), 'blur');
}

test.each<[string, string, NumberInputProps]>([
  ['1a2', '12', {}],
  ['12.5', '125', {}],
  ['20000', '9999', {}],
  ['-5', '-3', { min: -3 }],
  ['', '2', { min: 2, defaultValue: 4 }],
])('a typed number %s becomes %s', (typed, shown, props) => {
  render(<NumberInput {...props} />);
  type(typed);
  expect(field().props.value).toBe(shown);
});

test('a number steps within its bounds, by buttons and by a screen reader', () => {
  const onChangeValue = jest.fn();
  const { rerender } = render(<NumberInput value={0} max={1} onChangeValue={onChangeValue} />);
  expect(isOff('number-input-decrement-button')).toBe(true);
  press('number-input-increment-button');
  expect(onChangeValue).toHaveBeenLastCalledWith(1);

  rerender(<NumberInput value={1} max={1} onChangeValue={onChangeValue} />);
  const act = (actionName: string) =>
    fireEvent(screen.getByTestId('number-input'), 'accessibilityAction', {
      nativeEvent: { actionName },
    });
  act('increment');
  act('activate');
  expect(onChangeValue).toHaveBeenCalledTimes(1);
  act('decrement');
  expect(onChangeValue).toHaveBeenLastCalledWith(0);

  // What is being typed stays until the field is left.
  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), '7');
  rerender(<NumberInput value={0} max={1} onChangeValue={onChangeValue} />);
  expect(field().props.value).toBe('7');
});

test.each([
  [Input, '123456'],
  [TextArea, '123456\n'],
])('a line break that a phone pastes stays out of a single line', (Field, taken) => {
  const onChangeText = jest.fn();
  render(<Field testID="field" onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByTestId('field'), '123456\n');
  expect(onChangeText).toHaveBeenCalledWith(taken);
});

const toggle = () => fireEvent(screen.getByTestId('switch'), 'valueChange', true);
const tick = () => fireEvent.press(screen.getByRole('checkbox'));
const takeAway = () => fireEvent.press(screen.getByRole('radio', { name: 'Away' }));
const pickLarge = () => {
  fireEvent.press(screen.getByRole('combobox'));
  fireEvent.press(screen.getByText('Large'));
};
const where = [
  <Radio key="here" value="here" aria-label="Here" />,
  <Radio key="away" value="away" aria-label="Away" />,
];
const sizes = ['Small', 'Large'].map((size) => (
  <Select.Item key={size} value={size} label={size} />
));
const metrics = {
  frame: { x: 0, y: 0, width: 412, height: 915 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
);
type Tell = (value: unknown) => void;

test.each<
  [string, (tell: Tell) => ReactElement, (tell: Tell) => ReactElement, () => void, unknown]
>([
  [
    'checkbox',
    (tell) => <Checkbox defaultIsChecked={false} onChange={tell} />,
    (tell) => <Checkbox isChecked={false} onChange={tell} />,
    tick,
    true,
  ],
  [
    'radio group',
    (tell) => (
      <Radio.Group defaultValue="here" onChange={tell}>
        {where}
      </Radio.Group>
    ),
    (tell) => (
      <Radio.Group value="here" onChange={tell}>
        {where}
      </Radio.Group>
    ),
    takeAway,
    'away',
  ],
  [
    'select',
    (tell) => (
      <Select defaultValue="Small" onValueChange={tell}>
        {sizes}
      </Select>
    ),
    (tell) => (
      <Select selectedValue="Small" onValueChange={tell}>
        {sizes}
      </Select>
    ),
    pickLarge,
    'Large',
  ],
  [
    'switch',
    (tell) => <Switch testID="switch" defaultIsChecked={false} onToggle={tell} />,
    (tell) => <Switch testID="switch" isChecked={false} onToggle={tell} />,
    toggle,
    true,
  ],
])('a %s with a starting value moves by itself, one with a value is held', (...row) => {
  const [, free, held, change, told] = row;
  const tell = jest.fn();
  const { rerender, unmount } = render(free(tell), { wrapper });
  const before = JSON.stringify(screen.toJSON());
  change();
  rerender(free(tell));
  expect(JSON.stringify(screen.toJSON())).not.toBe(before);
  unmount();

  render(held(tell), { wrapper });
  const still = JSON.stringify(screen.toJSON());
  change();
  expect(JSON.stringify(screen.toJSON())).toBe(still);
  expect(tell.mock.calls).toEqual([[told], [told]]);
});

test('a stepper goes from option to option, from none to the first', () => {
  const options = ['12:00', '12:15'].map((value) => ({ value, label: value }));
  render(<ValueStepper testID="time" options={options} />);
  expect(isOff('time-decrement-button')).toBe(true);
  press('time-increment-button');
  screen.getByText('12:00');
  press('time-increment-button');
  screen.getByText('12:15');
  expect(isOff('time-increment-button')).toBe(true);
});

test('one button of a group is chosen, and stays so', () => {
  const options = [
    { value: 1, label: '$1' },
    { value: 2, label: '$2' },
    { value: 3, label: '$3', isDisabled: true },
  ];
  render(<ToggleButtonGroup options={options} />);
  const chosen = () => screen.getAllByRole('radio', { checked: true }).length;
  for (const label of ['$1', '$2', '$2', '$3']) fireEvent.press(screen.getByText(label));
  expect(chosen()).toBe(1);
  expect(screen.getByRole('radio', { name: '$2' })).toBeChecked();
});

test('a list keeps the order in which its rows were ticked', () => {
  const onChange = jest.fn();
  const listItems = ['a', 'b', 'c'].map((value) => ({
    value,
    label: value,
    disabled: value === 'b',
  }));
  const { rerender } = render(<ListItemCheckboxGroup listItems={listItems} onChange={onChange} />);
  let value: string[] = [];
  for (const label of ['a', 'b', 'c', 'a']) {
    fireEvent.press(screen.getByRole('checkbox', { name: label }));
    value = onChange.mock.lastCall?.[0] as string[];
    rerender(<ListItemCheckboxGroup listItems={listItems} onChange={onChange} value={value} />);
  }
  expect(onChange.mock.calls).toEqual([[['a']], [['a', 'c']], [['c']]]);
  // A row that can't be changed looks ticked, but says how it is.
  expect(screen.getByRole('checkbox', { name: 'b' })).not.toBeChecked();
});

test('a dismissed alert goes, unless its screen decides', () => {
  const onVisibilityChange = jest.fn();
  const close = () => fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  const { unmount } = render(<InlineAlert isDismissable message="Closed today" />);
  close();
  expect(screen.toJSON()).toBeNull();
  unmount();

  render(<InlineAlert isDismissable message="Held" onVisibilityChange={onVisibilityChange} />);
  close();
  expect(onVisibilityChange).toHaveBeenCalledWith(false);
  screen.getByText('Held');
});
