import { initialModalAuthState, mergeModalAuthState, ModalAuthScreen } from './sheet';

test('what is known of a guest survives later patches and a closed sheet', () => {
  const email = mergeModalAuthState(initialModalAuthState, {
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
});
