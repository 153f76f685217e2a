import { act, fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';

import '@/ruv/themes/theme';
import { nativeSplashScreenHiddenDeferred } from '@/utils/splash-screen';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { useTermsDialog } from './terms-dialog';

it('closes the terms with a link to a page of the app, which they would cover', async () => {
  nativeSplashScreenHiddenDeferred.resolve();
  const content = [
    {
      _type: 'block',
      markDefs: [{ _key: 'link', _type: 'link', href: '/privacy-policy' }],
      children: [{ _type: 'span', text: 'Privacy', marks: ['link'] }],
    },
  ];
  let showTerms: ReturnType<typeof useTermsDialog>[1];
  function Page() {
    const [dialog, show] = useTermsDialog();
    showTerms = show;
    return dialog;
  }
  renderInApp(<Page />);
  await act(async () => showTerms({ heading: 'Terms', content } as never));
  fireEvent.press(screen.getByText('Privacy'));
  expect(router.navigate).toHaveBeenCalledWith('/privacy-policy');
  expect(screen.queryByText('Privacy')).toBeNull();
});
