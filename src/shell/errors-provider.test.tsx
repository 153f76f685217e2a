import { render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { crashReporter } from '@/platform/crash-reporter';
import '@/ruv/themes/theme';
import { useErrorContext } from '@/state/errors';
import { logger } from '@/utils/logger';
import { setStaticPath } from '@/utils/route-path-keeper';

import { ErrorsProvider } from './errors-provider';

jest.mock('@/state/amplitude/log-event', () => ({ logEvent: jest.fn() }));

const menu = { data: { section: 'Burgers' } };

/** Shows its content, then fails as a screen does whose data has an unknown form. */
function Menu({ isBroken }: { isBroken: boolean }) {
  const { setCurrentOrderId, setSanityDataRef } = useErrorContext();
  useEffect(() => {
    setCurrentOrderId('order-1');
    setSanityDataRef(menu);
  }, [setCurrentOrderId, setSanityDataRef]);
  if (isBroken) throw new Error('No price');
  return <Text>Menu</Text>;
}

it('replaces a broken screen by the error page and reports what the screen showed', () => {
  const fatal = jest.spyOn(logger, 'fatal').mockReturnValue(undefined);
  const record = jest.spyOn(crashReporter, 'recordError').mockReturnValue(undefined);
  const quiet = jest.spyOn(console, 'error').mockReturnValue(undefined);
  setStaticPath('/menu');

  const app = (isBroken: boolean) => (
    <ErrorsProvider>
      <Menu isBroken={isBroken} />
    </ErrorsProvider>
  );
  const { rerender } = render(app(false));
  rerender(app(true));

  expect(screen.getByTestId('error-boundary-reload-btn')).toBeTruthy();
  expect(fatal).toHaveBeenCalledWith(
    expect.objectContaining({
      message: 'Error Boundary: No price',
      'Transaction TOVAR Cloud Order ID': 'order-1',
      'Source Page': '/menu',
      containsSanityData: true,
      sanityData: menu,
    }),
  );
  expect(record).toHaveBeenCalledTimes(1);
  quiet.mockRestore();
});
