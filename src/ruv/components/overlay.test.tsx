import { fireEvent, screen } from '@testing-library/react-native';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { Overlay } from './overlay';

it('stays open under the second tap of a double tap', () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(1000);
  const onClose = jest.fn();
  renderInApp(<Overlay isOpen onClose={onClose} aria-label="Sign in" />);
  const backdrop = screen.UNSAFE_getByProps({ 'aria-hidden': true, tabIndex: -1 });

  now.mockReturnValue(1400);
  fireEvent.press(backdrop);
  expect(onClose).not.toHaveBeenCalled();

  now.mockReturnValue(1600);
  fireEvent.press(backdrop);
  expect(onClose).toHaveBeenCalledTimes(1);
});
