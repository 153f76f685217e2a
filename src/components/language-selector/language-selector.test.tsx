import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { graphQLClient } from '@/remote/graphql/client';
import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';
import { logEvent } from '@/state/amplitude/log-event';
import { IntlContext } from '@/state/intl';
import {
  LOCALE_DATA,
  READABLE_LANGUAGES,
  READABLE_REGIONS,
  type Locale,
} from '@/utils/intl/locales';

import { LanguageSelectorModal } from './modal';

import { LanguageSelector } from '.';

jest.mock('@/state/amplitude/log-event');

const setCurrentLocale = jest.fn();

function show(locale: Locale, content = <LanguageSelector />) {
  const { language, region } = LOCALE_DATA[locale];
  const value = {
    locale,
    language,
    region,
    supportedLocales: Object.values(LOCALE_DATA),
    readableLanguages: READABLE_LANGUAGES[language],
    readableRegions: READABLE_REGIONS[language],
    setCurrentLocale,
    setHasShownLocaleSelector: jest.fn(),
  } as unknown as React.ContextType<typeof IntlContext>;
  render(
    <RuvProvider theme={theme}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <IntlContext value={value}>{content}</IntlContext>
      </SafeAreaInsetsContext>
    </RuvProvider>,
  );
}
const open = () => fireEvent.press(screen.getByTestId('language-selector-button'));
const choose = (tag: string) => fireEvent.press(screen.getByTestId(`dialog-button-${tag}`));
const apply = () => fireEvent.press(screen.getByTestId('action-button-apply-language-selection'));
const offered = () => screen.getAllByRole('radio').map((radio) => radio.props.testID as string);

const PAGES = { id: 'StaticPage:1', __typename: 'StaticPage' };
const MENU = { id: 'Menu:1', __typename: 'Menu' };

beforeEach(() => {
  jest.clearAllMocks();
  graphQLClient.cache.restore({ [PAGES.id]: PAGES, [MENU.id]: MENU } as never);
});
const cached = () => Object.keys(graphQLClient.cache.extract() as object);

it('offers the languages of Canada, and applies the choice with the button', () => {
  show('en-CA');
  expect(within(screen.getByTestId('language-selector-button')).getByText('en/CA')).toBeTruthy();
  open();
  expect(screen.getByText('Select Language')).toBeTruthy();
  expect(offered()).toEqual(['dialog-button-en-ca', 'dialog-button-fr-ca']);
  expect(screen.queryByText('Canada')).toBeNull();

  choose('fr-ca');
  expect(setCurrentLocale).not.toHaveBeenCalled();
  apply();
  expect(setCurrentLocale).toHaveBeenCalledWith('fr', 'CA');
  expect(cached()).toEqual([MENU.id]);
  expect(screen.queryByRole('radio')).toBeNull();
  const shown = jest.mocked(logEvent).mock.calls.filter(([name]) => name.startsWith('Locale'));
  expect(shown).toHaveLength(1);
});

it('changes nothing when the guest keeps the language', () => {
  show('fr-CA');
  open();
  choose('en-ca');
  choose('fr-ca');
  apply();
  expect(setCurrentLocale).not.toHaveBeenCalled();
  expect(cached()).toHaveLength(2);
});

it('offers every region elsewhere, unless the caller refuses some', () => {
  show('en-US');
  open();
  expect(screen.getByText('Select Language and Region')).toBeTruthy();
  expect(offered()).toHaveLength(3);
  expect(screen.getByLabelText('Select English / US')).toBeTruthy();
  expect(screen.getByTestId('dialog-code-fr-ca')).toHaveTextContent('Canada');
  screen.unmount();

  const isCanada = (region: string) => region === 'CA';
  show('en-US', <LanguageSelectorModal onModalDismiss={jest.fn()} regionFilter={isCanada} />);
  expect(offered()).toHaveLength(2);
});
