import { initialModalAuthState, mergeModalAuthState, ModalAuthScreen } from './sheet';

test('what is known of a guest survives later patches and a closed sheet', () => {
  const open = mergeModalAuthState(initialModalAuthState, { screen: ModalAuthScreen.SIGN_IN });
  const email = mergeModalAuthState(open, {
    screen: ModalAuthScreen.SIGN_UP,
    user: { email: 'kim@velkaro.example' },
    navigateOnSuccessRoute: '/cart',
  });
  const name = mergeModalAuthState(email, { user: { name: 'Kim' } });
  const closed = mergeModalAuthState(name, initialModalAuthState);
  expect(closed).toMatchObject({
    screen: 'closed',
    user: { name: 'Kim', email: 'kim@velkaro.example' },
    navigateOnSuccessRoute: '/cart',
  });
  // Nobody renders again for a patch that changes nothing.
  expect(mergeModalAuthState(closed, { user: { name: 'Kim' }, errorMessage: '' })).toBe(closed);
  // The code was asked for before the sheet was closed.
  expect(mergeModalAuthState(closed, { screen: ModalAuthScreen.OTP })).toBe(closed);
});
