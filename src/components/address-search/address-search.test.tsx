import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';
import { logger } from '@/utils/logger';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { AutocompleteAddressInput } from './autocomplete-address-input';

const found = (...names: string[]) => ({
  ok: true,
  json: async () => ({
    predictions: names.map((name) => ({
      place_id: `id of ${name}`,
      description: `${name}, Miami`,
      structured_formatting: { main_text: name, secondary_text: 'Miami' },
    })),
  }),
});

const onAddressSelected = jest.fn();
function Field() {
  const [value, setValue] = useState('');
  return (
    <AutocompleteAddressInput
      testID="field"
      value={value}
      addressesOnly
      onInputValueChange={setValue}
      onAddressSelected={(address, placeId) => {
        setValue(address);
        onAddressSelected(address, placeId);
      }}
    />
  );
}

const answers: ((answer: unknown) => void)[] = [];
const request = jest.fn((_address: string) => new Promise((resolve) => answers.push(resolve)));
const answer = (at: number, value: unknown) => act(async () => answers[at]?.(value));
const type = (text: string) => fireEvent.changeText(screen.getByTestId('field'), text);
const press = (key: string) =>
  fireEvent(screen.getByTestId('field'), 'keyPress', {
    nativeEvent: { key },
    preventDefault: jest.fn(),
  });
const suggestions = () =>
  screen.queryAllByTestId('address-suggestion').map((row) => row.props.accessibilityLabel);

beforeEach(() => {
  answers.length = 0;
  jest.clearAllMocks();
  global.fetch = request as never;
  renderInApp(
    <RuvProvider theme={theme}>
      <Field />
    </RuvProvider>,
  );
  fireEvent(screen.getByTestId('field'), 'focus');
});

it('offers five places for the text as it stands, whichever answer comes last', async () => {
  type('Bi');
  expect(request).not.toHaveBeenCalled();
  type('Bis');
  type('Bis & Co');
  expect(request.mock.calls[1]?.[0]).toMatch(
    /input=Bis%20%26%20Co&types=address&components=country:US$/,
  );
  await answer(1, found('1', '2', '3', '4', '5', '6'));
  await answer(0, found('old'));
  expect(suggestions()).toEqual(['1 Miami', '2 Miami', '3 Miami', '4 Miami', '5 Miami']);
});

it('is worked by touch and by keys, and says when there is nothing', async () => {
  type('Bis');
  await answer(0, found('first', 'second'));
  for (const key of ['ArrowUp', 'Enter', 'ArrowDown', 'ArrowDown', 'ArrowDown', 'Enter'])
    press(key);
  expect(onAddressSelected.mock.calls).toEqual([['second, Miami', 'id of second']]);
  expect(suggestions()).toEqual([]);

  const warn = jest.spyOn(logger, 'warn').mockImplementation();
  type('nowhere');
  await answer(answers.length - 1, { ok: false, status: 503 });
  expect(warn).toHaveBeenCalledTimes(1);
  expect(screen.getByText('No locations match your search')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Clear Text'));
  expect(onAddressSelected).toHaveBeenLastCalledWith('', '');
});
