import { render, renderHook } from '@testing-library/react-native';
import type { ComponentType, Context, ReactElement, ReactNode } from 'react';
import { Provider as GlobalStateProvider } from 'react-redux';

import { store as globalState } from '@/state/global-state';
import { IntlContext } from '@/state/intl';
import { createFormatter, FormatterContext } from '@/state/intl/format-message';
import messagesEnCA from '@/state/intl/messages/en-ca';
import messagesEnUS from '@/state/intl/messages/en-us';
import messagesFrCA from '@/state/intl/messages/fr-ca';
import { FlagsLoadStatus, LdReactContext, type LaunchDarklyFlagKey } from '@/state/launchdarkly';
import defaultFlagValues from '@/state/launchdarkly/default-flag-values';
import { ISOs } from '@/utils/geolocation/countries';
import { LOCALE_DATA, type Locale } from '@/utils/intl/locales';
import { noop } from '@/utils/noop';

type Auth = typeof import('@/state/auth');
type Experiments = typeof import('@/state/experiments');
type Geolocation = typeof import('@/state/geolocation');
type Money = typeof import('@/state/ui/money');
type Network = typeof import('@/state/network');
type Order = typeof import('@/state/order');
type Payment = typeof import('@/state/payment');
type ServiceMode = typeof import('@/state/service-mode');
type SmartAlerts = typeof import('@/state/smart-alerts');
type Store = typeof import('@/state/store');
type UI = typeof import('@/state/ui');

/** The contexts that a test can fill, loaded when one does. A new context gets its line here. */
const contexts = {
  auth: () => jest.requireActual<Auth>('@/state/auth').AuthContext,
  experiments: () => jest.requireActual<Experiments>('@/state/experiments').ExperimentsContext,
  geolocation: () => jest.requireActual<Geolocation>('@/state/geolocation').GeolocationContext,
  money: () => jest.requireActual<Money>('@/state/ui/money').MoneyContext,
  network: () => jest.requireActual<Network>('@/state/network').NetworkContext,
  order: () => jest.requireActual<Order>('@/state/order').OrderContext,
  payment: () => jest.requireActual<Payment>('@/state/payment').PaymentContext,
  serviceMode: () => jest.requireActual<ServiceMode>('@/state/service-mode').ServiceModeContext,
  smartAlerts: () => jest.requireActual<SmartAlerts>('@/state/smart-alerts').SmartAlertsContext,
  store: () => jest.requireActual<Store>('@/state/store').StoreContext,
  ui: () => jest.requireActual<UI>('@/state/ui').UIContext,
};

/** A test gives what its component reads, and no more. */
type Some<T> = T extends (...values: never[]) => unknown
  ? T
  : T extends object
    ? { [Key in keyof T]?: Some<T[Key]> }
    : T;

type ContextValues = {
  [Name in keyof typeof contexts]?: ReturnType<(typeof contexts)[Name]> extends Context<infer Value>
    ? Some<Value>
    : never;
};

export interface AppAround extends ContextValues {
  /** Flags that differ from their defaults. */
  flags?: Partial<Record<LaunchDarklyFlagKey, unknown>>;
  /** English in the US unless given. */
  locale?: Locale;
  /** The app's own providers, outermost first, where they are what the test is about. */
  providers?: readonly ComponentType<{ children: ReactNode }>[];
}

const MESSAGES = {
  'en-US': messagesEnUS,
  'en-CA': { ...messagesEnUS, ...messagesEnCA },
  'fr-CA': messagesFrCA,
};
const formatters = new Map<Locale, ReturnType<typeof createFormatter>>();

function getFormatter(locale: Locale) {
  const formatter = formatters.get(locale) ?? createFormatter(locale, MESSAGES[locale]);
  formatters.set(locale, formatter);
  return formatter;
}

const flagService = {
  flagOverrides: {},
  areFlagsFullyLoaded: true,
  flagsLoadStatus: FlagsLoadStatus.Network,
  ldUserIsAuthenticated: false,
  isInitialized: true,
  updateLDUser: async () => ({}),
  updateUserStore: async () => {},
  updateUserLocale: noop,
  login: noop,
  logout: noop,
};

function Around({
  flags,
  locale = 'en-US',
  providers = [],
  children,
  ...values
}: AppAround & { children: ReactNode }) {
  const { language, region, dateFormat } = LOCALE_DATA[locale];
  const intl = { locale, language, region, dateFormat, feCountryCode: ISOs[region] };
  const provided = providers.reduceRight(
    (content, Provider) => <Provider>{content}</Provider>,
    children,
  );
  const inner = Object.entries(values).reduce<ReactNode>((content, [name, value]) => {
    const { Provider } = contexts[name as keyof typeof contexts]() as Context<unknown>;
    return <Provider value={value}>{content}</Provider>;
  }, provided);
  return (
    <GlobalStateProvider store={globalState}>
      <LdReactContext.Provider
        value={{ ...flagService, flags: { ...defaultFlagValues, ...flags } }}
      >
        <IntlContext.Provider value={intl as never}>
          <FormatterContext.Provider value={getFormatter(locale)}>
            {inner}
          </FormatterContext.Provider>
        </IntlContext.Provider>
      </LdReactContext.Provider>
    </GlobalStateProvider>
  );
}

/** The app as it is around a component, and a way to change it while the component stands. */
function createApp(around: AppAround) {
  let current = around;
  return {
    wrapper: ({ children }: { children: ReactNode }) => <Around {...current}>{children}</Around>,
    change: (changes: AppAround) => void (current = { ...current, ...changes }),
  };
}

/**
 * Renders a screen or a part of one with texts, flags and global state as the app has them, and
 * with the contexts that the test gives: `renderInApp(<StoreCard />, { flags: { delivery: true } })`.
 * A context that is read but not given fails by its name.
 */
export function renderInApp(ui: ReactElement, around: AppAround = {}) {
  const { wrapper, change } = createApp(around);
  const view = render(ui, { wrapper });
  const changeApp = (changes: AppAround) => {
    change(changes);
    view.rerender(ui);
  };
  return { ...view, changeApp };
}

/** The same for a hook. */
export function renderHookInApp<Result>(use: () => Result, around: AppAround = {}) {
  const { wrapper, change } = createApp(around);
  const view = renderHook(use, { wrapper });
  const changeApp = (changes: AppAround) => {
    change(changes);
    view.rerender(undefined);
  };
  return { ...view, changeApp };
}
